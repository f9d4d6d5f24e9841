import { setTimeout as pause } from 'node:timers/promises';

/** Something on the page is not as it should be. Anything else that goes wrong is the browser's matter. */
export class Unmet extends Error {}

/** What is asked for isn't there yet, or something covers it. */
export class TooEarly extends Error {}

/** A busy machine is slow, and nothing here takes a healthy one longer than some seconds. */
export const patience = 120_000;

/** A page in a browser that Playwright can't drive. A class of its own speaks to each of them. */
export abstract class EnginePage {
  /** Whether a page can be opened. */
  isOpen = false;

  abstract start(): Promise<void>;
  abstract stop(): Promise<void>;
  abstract open(url: string): Promise<void>;

  /** The window as a PNG file's bytes. */
  abstract picture(): Promise<Buffer>;

  /** Runs in the page: it sees its arguments and nothing else of this program. */
  abstract evaluate<Values extends unknown[], Result>(
    look: (...values: Values) => Result,
    ...values: Values
  ): Promise<Awaited<Result>>;

  /** One attempt; throws `TooEarly` as long as there is nothing to use. */
  protected abstract clickOn(control: Control): Promise<void>;
  protected abstract typeInto(control: Control, text: string): Promise<void>;

  /** Waits until the page shows what `look` looks for. */
  async expect<Values extends unknown[]>(
    what: string,
    look: (...values: Values) => boolean | undefined,
    ...values: Values
  ): Promise<void> {
    const isMet = await within(patience, () => this.evaluate(look, ...values).catch(notYet));
    if (!isMet) throw new Unmet(what);
  }

  /** Clicks as a finger would: what is covered or still moving has to wait. */
  async click(name: string): Promise<void> {
    await this.#use(name, (control) => this.clickOn(control));
  }

  async type(name: string, text: string): Promise<void> {
    await this.#use(name, (control) => this.typeInto(control, text));
  }

  async #use(name: string, use: (control: Control) => Promise<void>): Promise<void> {
    const attempt = () => use(controlNamed(name)).then(() => true, notYet);
    if (!(await within(patience, attempt))) throw new Unmet(`"${name}" can be used`);
  }
}

/** The call of a function as the page understands it. */
export function callInPage(look: (...values: never[]) => unknown, values: string): string {
  // The compiler of these scripts wraps functions to keep their names.
  return `((__name) => (${look})(...${values}))((wrapped) => wrapped)`;
}

/** Where a control is found, as both WebDriver protocols write it. */
export interface Control {
  by: 'css' | 'xpath';
  value: string;
}

/** `name` is a control's own name, what stands on it, alone or in bold, or a selector such as ".verse". */
function controlNamed(name: string): Control {
  if (/^[.#]/.test(name)) return { by: 'css', value: name };
  const control = '*[self::button or self::input or self::textarea]';
  return {
    by: 'xpath',
    value: `//${control}[@aria-label="${name}" or normalize-space()="${name}" or .//strong="${name}"]`,
  };
}

function notYet(error: unknown): false {
  if (error instanceof TooEarly) return false;
  throw error;
}

export async function within<Result>(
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
