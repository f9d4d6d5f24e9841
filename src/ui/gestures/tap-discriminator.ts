/** What a press says about itself. */
export interface TapPointer {
  pointerId: number;
  pointerType: string;
  isPrimary: boolean;
  button: number;
  clientX: number;
  clientY: number;
  /** When the finger did it; a busy page hears of it later. */
  timeStamp: number;
}

interface Press {
  id: number;
  kind: string;
  x: number;
  y: number;
  at: number;
  /** No tap any more: moved, held, cancelled or made with another button. */
  blocked: boolean;
  ended: boolean;
}

const tolerance = 8;
const longPress = 450;
/** A mouse waits this long, because the second click of a double click may follow. */
const doubleClickTime = 400;

/**
 * Tells a tap on a text from everything else that readers do there: selecting words with a double
 * click, a long press or a drag must never open the text.
 */
export class TapDiscriminator {
  readonly #activate: () => void;
  readonly #isBlocked: () => boolean;
  #press: Press | null = null;
  #timer: ReturnType<typeof setTimeout> | undefined;

  /** `isBlocked` holds for instance while text is selected. */
  constructor(activate: () => void, isBlocked: () => boolean) {
    this.#activate = activate;
    this.#isBlocked = isBlocked;
  }

  down(pointer: TapPointer): void {
    clearTimeout(this.#timer);
    if (!pointer.isPrimary || (this.#press && !this.#press.ended)) {
      if (this.#press) this.#press.blocked = true;
      return;
    }
    this.#press = {
      id: pointer.pointerId,
      kind: pointer.pointerType,
      x: pointer.clientX,
      y: pointer.clientY,
      at: pointer.timeStamp,
      blocked: pointer.button !== 0 || this.#isBlocked(),
      ended: false,
    };
  }

  move(pointer: TapPointer): void {
    const press = this.#press;
    if (!press) return;
    const distance = Math.hypot(pointer.clientX - press.x, pointer.clientY - press.y);
    if (pointer.pointerId !== press.id || distance > tolerance) press.blocked = true;
  }

  up(pointer: TapPointer): void {
    this.move(pointer);
    const press = this.#press;
    if (!press) return;
    press.ended = true;
    if (pointer.timeStamp - press.at >= longPress || this.#isBlocked()) press.blocked = true;
  }

  cancel(): void {
    clearTimeout(this.#timer);
    if (this.#press) Object.assign(this.#press, { blocked: true, ended: true });
  }

  /** A finger "leaves" when it is lifted; only a mouse really goes elsewhere. */
  leave(): void {
    if (!this.#press?.ended || this.#press.kind === 'mouse') this.cancel();
  }

  /** `detail` is the event's click count, 0 for a click made by a key or a program. */
  click(detail: number, defaultPrevented = false): void {
    clearTimeout(this.#timer);
    if (defaultPrevented || detail > 1 || this.#isBlocked()) return;
    const press = this.#press;
    this.#press = null;
    if (detail === 0) {
      this.#activate();
    } else if (press?.ended && !press.blocked) {
      if (press.kind !== 'mouse') this.#activate();
      else this.#timer = setTimeout(() => this.#isBlocked() || this.#activate(), doubleClickTime);
    }
  }

  keyboard(): void {
    this.dispose();
    this.#activate();
  }

  dispose(): void {
    clearTimeout(this.#timer);
    this.#press = null;
  }
}
