import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { findProgram } from '../../scripts/find-program.ts';
import { type Control, callInPage, EnginePage, patience, TooEarly } from '../engine-page.ts';
import { type Ask, converse } from './bidi.ts';

interface FirefoxOptions {
  /** The page's own size, as narrow as any phone. */
  width?: number;
  height?: number;
  /** As in about:config, for instance `{ 'ui.systemUsesDarkTheme': 1 }`. */
  preferences?: Record<string, boolean | number | string>;
}

const asOnPhones = { 'intl.accept_languages': 'de-DE, de', 'ui.useOverlayScrollbars': 1 };

/** Firefox without a window. Each one begins with an empty profile. */
export class Firefox extends EnginePage {
  static readonly packages = 'firefox-esr';

  static isInstalled(): boolean {
    return findFirefox() !== null;
  }

  readonly #options: FirefoxOptions;
  readonly #profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  #program: ChildProcess | null = null;
  #ask: Ask = () => Promise.reject(new Error('Firefox was not started'));

  constructor(options: FirefoxOptions = {}) {
    super();
    this.#options = options;
  }

  async start(): Promise<void> {
    const { width = 390, height = 844, preferences = {} } = this.#options;
    const ask = await converse(`${await this.#launch(preferences)}/session`, patience);
    await ask('session.new', { capabilities: {} });
    const { contexts } = await ask('browsingContext.getTree', {});
    const { context } = contexts[0];
    this.#ask = (method, params) => ask(method, { context, target: { context }, ...params });
    await this.resize(width, height);
    this.isOpen = true;
  }

  async stop(): Promise<void> {
    if (this.#program?.exitCode === null) {
      this.#program.kill();
      await once(this.#program, 'exit');
    }
    rmSync(this.#profile, { recursive: true, force: true, maxRetries: 5 });
  }

  async open(url: string): Promise<void> {
    await this.#ask('browsingContext.navigate', { url, wait: 'complete' });
  }

  async resize(width: number, height: number): Promise<void> {
    await this.#ask('browsingContext.setViewport', { viewport: { width, height } });
  }

  async evaluate<Values extends unknown[], Result>(
    look: (...values: Values) => Result,
    ...values: Values
  ): Promise<Awaited<Result>> {
    const call = callInPage(look, JSON.stringify(values));
    const { result, exceptionDetails } = await this.#ask('script.callFunction', {
      functionDeclaration: `async () => JSON.stringify(await ${call})`,
      awaitPromise: true,
    });
    if (exceptionDetails) throw new TooEarly(exceptionDetails.text);
    return result.value && JSON.parse(result.value);
  }

  async picture(): Promise<Buffer> {
    const { data } = await this.#ask('browsingContext.captureScreenshot', {});
    return Buffer.from(data, 'base64');
  }

  /** One key after the other; `\uE004` is Tab, `\uE007` Enter, `\uE00C` Escape. */
  async press(keys: string): Promise<void> {
    await this.#act(
      'key',
      [...keys].flatMap((value) => [
        { type: 'keyDown', value },
        { type: 'keyUp', value },
      ]),
    );
  }

  protected override async clickOn(control: Control): Promise<void> {
    const place = await this.evaluate(freePlaceOn, control);
    await this.#act('pointer', [
      { type: 'pointerMove', ...place },
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ]);
  }

  protected override async typeInto(control: Control, text: string): Promise<void> {
    await this.clickOn(control);
    await this.press(text);
  }

  async #act(type: 'key' | 'pointer', actions: object[]): Promise<void> {
    await this.#ask('input.performActions', { actions: [{ type, id: type, actions }] });
  }

  /** Says where Firefox listens: it takes a free port and writes it down. */
  async #launch(preferences: object): Promise<string> {
    const settings = Object.entries({ ...asOnPhones, ...preferences });
    const lines = settings.map(
      ([name, value]) => `user_pref("${name}", ${JSON.stringify(value)});`,
    );
    writeFileSync(join(this.#profile, 'user.js'), lines.join('\n'));

    const options = ['--headless', '--profile', this.#profile, '--remote-debugging-port=0'];
    const program = spawn(findFirefox() ?? '', options, { stdio: ['ignore', 'ignore', 'pipe'] });
    this.#program = program;
    process.on('exit', () => program.kill());
    return new Promise((resolve, reject) => {
      program.on('error', reject).on('exit', () => reject(new Error('it ended at once')));
      setTimeout(reject, patience, new Error('it never listened')).unref();
      createInterface(program.stderr).on('line', (line) => {
        const address = /ws:\/\/\S+/.exec(line);
        if (address) resolve(address[0]);
      });
    });
  }
}

function findFirefox(): string | null {
  return findProgram('firefox-esr', 'firefox');
}

/** The middle of a control that a finger would reach; in the page. */
async function freePlaceOn({ by, value }: Control): Promise<{ x: number; y: number }> {
  const element =
    by === 'css'
      ? document.querySelector(value)
      : document.evaluate(value, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE)
          .singleNodeValue;
  if (!(element instanceof HTMLElement)) throw new Error('it is not there');
  const before = element.getBoundingClientRect();
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
  const { left, top, width, height } = element.getBoundingClientRect();
  if (left !== before.left || top !== before.top) throw new Error('it moves');
  const x = Math.round(left + width / 2);
  const y = Math.round(top + height / 2);
  if (element.contains(document.elementFromPoint(x, y))) return { x, y };
  element.scrollIntoView({ block: 'center', behavior: 'instant' });
  throw new Error('it is covered or out of sight');
}
