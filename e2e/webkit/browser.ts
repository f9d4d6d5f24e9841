import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { findProgram } from '../../scripts/find-program.ts';
import {
  type Control,
  callInPage,
  EnginePage,
  patience,
  TooEarly,
  within,
} from '../engine-page.ts';
import { freePort } from '../free-port.ts';

/** WebKit in a window that nobody sees, driven over the WebDriver protocol. */
export class WebKit extends EnginePage {
  static readonly packages = 'webkit2gtk-driver, xvfb';

  static isInstalled(): boolean {
    return findProgram('WebKitWebDriver') !== null && findProgram('Xvfb') !== null;
  }

  readonly #programs: ChildProcess[] = [];
  #address = '';

  async start(): Promise<void> {
    // The display takes a free number and writes it to its fourth channel.
    const display = this.#run('Xvfb', ['-displayfd', '3', '-screen', '0', '1000x1000x24']);
    const [number] = await once(display.stdio[3] as NodeJS.ReadableStream, 'data', {
      signal: AbortSignal.timeout(patience),
    });
    const port = await freePort();
    this.#run('WebKitWebDriver', [`--port=${port}`], `:${String(number).trim()}`);
    this.#address = `http://127.0.0.1:${port}`;
    await within(patience, () => this.#ask('GET', '/status').catch(() => null));
    const session = (await this.#ask('POST', '/session', {
      capabilities: { alwaysMatch: { browserName: 'MiniBrowser' } },
    })) as { sessionId: string };
    this.#address += `/session/${session.sessionId}`;
    // As narrow as the window can be.
    await this.#ask('POST', '/window/rect', { width: 390, height: 844 });
    this.isOpen = true;
  }

  async stop(): Promise<void> {
    await this.#ask('DELETE', '').catch(() => null);
    for (const program of this.#programs.reverse()) program.kill();
  }

  async open(url: string): Promise<void> {
    await this.#ask('POST', '/url', { url });
  }

  async evaluate<Values extends unknown[], Result>(
    look: (...values: Values) => Result,
    ...values: Values
  ): Promise<Awaited<Result>> {
    const script = `return ${callInPage(look, 'arguments')}`;
    return (await this.#ask('POST', '/execute/sync', { script, args: values })) as Awaited<Result>;
  }

  async picture(): Promise<Buffer> {
    return Buffer.from((await this.#ask('GET', '/screenshot')) as string, 'base64');
  }

  protected override async clickOn(control: Control): Promise<void> {
    await this.#use(control, 'click', {});
  }

  protected override async typeInto(control: Control, text: string): Promise<void> {
    await this.#use(control, 'value', { text });
  }

  async #use({ by, value }: Control, action: string, input: object): Promise<void> {
    const using = by === 'css' ? 'css selector' : by;
    const element = (await this.#ask('POST', '/element', { using, value })) as Record<
      string,
      string
    >;
    await this.#ask('POST', `/element/${Object.values(element)[0]}/${action}`, input);
  }

  async #ask(method: string, path: string, body?: object): Promise<unknown> {
    const response = await fetch(this.#address + path, {
      method,
      ...(body && { body: JSON.stringify(body) }),
      signal: AbortSignal.timeout(patience),
    });
    const { value } = (await response.json()) as { value: unknown };
    if (response.ok) return value;
    const { error, message } = value as { error: string; message: string };
    const isEarly = /^(no such element|stale element|element|javascript error)/.test(error);
    throw new (isEarly ? TooEarly : Error)(`${error}: ${message}`);
  }

  #run(program: string, options: string[], display = ''): ChildProcess {
    const child = spawn(program, options, {
      stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
      env: { ...process.env, DISPLAY: display },
    });
    child.on('error', () => {});
    this.#programs.push(child);
    return child;
  }
}
