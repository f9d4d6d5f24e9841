import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as pause } from 'node:timers/promises';
import { findProgram } from '../../scripts/find-program.ts';
import { freePort } from '../free-port.ts';

/** Something on the page is not as it should be. Anything else that goes wrong is WebKit's matter. */
export class Unmet extends Error {}

/** A busy machine is slow, and nothing here takes a healthy one longer than some seconds. */
const patience = 120_000;

/** WebKit in a window that nobody sees, driven over the WebDriver protocol. */
export class WebKit {
  readonly #programs: ChildProcess[] = [];
  #address = '';
  /** Whether a page can be opened. */
  isOpen = false;

  static isInstalled(): boolean {
    return findProgram('WebKitWebDriver') !== null && findProgram('Xvfb') !== null;
  }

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

  /** Runs in the page: it sees its arguments and nothing else of this program. */
  async evaluate<Values extends unknown[], Result>(
    look: (...values: Values) => Result,
    ...values: Values
  ): Promise<Result> {
    const script = `return (${look}).apply(null, arguments)`;
    return (await this.#ask('POST', '/execute/sync', { script, args: values })) as Result;
  }

  /** The window as a PNG file's bytes. */
  async picture(): Promise<Buffer> {
    return Buffer.from((await this.#ask('GET', '/screenshot')) as string, 'base64');
  }

  /** Waits until the page shows what `look` looks for. */
  async expect<Values extends unknown[]>(
    what: string,
    look: (...values: Values) => unknown,
    ...values: Values
  ): Promise<void> {
    const isMet = await within(patience, () => this.evaluate(look, ...values).catch(notYet));
    if (!isMet) throw new Unmet(what);
  }

  /** Clicks as a finger would: what is covered or still moving has to wait. */
  async click(name: string): Promise<void> {
    await this.#use(name, 'click', {});
  }

  async type(name: string, text: string): Promise<void> {
    await this.#use(name, 'value', { text });
  }

  /** `name` is a control's own name or what stands on it, or a selector such as ".verse". */
  async #use(name: string, action: string, input: object): Promise<void> {
    const control = '*[self::button or self::input or self::textarea]';
    const query = /^[.#]/.test(name)
      ? { using: 'css selector', value: name }
      : {
          using: 'xpath',
          value: `//${control}[@aria-label="${name}" or normalize-space()="${name}"]`,
        };
    const use = async () => {
      const element = (await this.#ask('POST', '/element', query)) as Record<string, string>;
      await this.#ask('POST', `/element/${Object.values(element)[0]}/${action}`, input);
      return true;
    };
    const isDone = await within(patience, () => use().catch(notYet));
    if (!isDone) throw new Unmet(`"${name}" can be used`);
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

/** What is asked for isn't there yet, or something covers it. */
class TooEarly extends Error {}

function notYet(error: unknown): false {
  if (error instanceof TooEarly) return false;
  throw error;
}

async function within<Result>(
  milliseconds: number,
  attempt: () => Promise<Result>,
): Promise<Result> {
  const end = Date.now() + milliseconds;
  for (;;) {
    const result = await attempt();
    if (result || Date.now() > end) return result;
    await pause(100);
  }
}
