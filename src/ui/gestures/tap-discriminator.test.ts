import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TapDiscriminator } from './tap-discriminator.ts';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
});

function press({ kind = 'touch', moved = 0, held = 50, button = 0, clicks = 1, selected = false }) {
  const opened = vi.fn();
  const tap = new TapDiscriminator(opened, () => selected);
  const pointer = { pointerId: 1, pointerType: kind, isPrimary: true, button };
  for (let click = 1; click <= clicks; click += 1) {
    tap.down({ ...pointer, clientX: 0, clientY: 0, timeStamp: 0 });
    tap.up({ ...pointer, clientX: moved, clientY: 0, timeStamp: held });
    tap.click(click);
  }
  const atOnce = opened.mock.calls.length;
  vi.advanceTimersByTime(400);
  return { atOnce, afterAWhile: opened.mock.calls.length };
}

it.each([
  ['a tap', {}, 1, 1],
  ['a finger held long', { held: 450 }, 0, 0],
  ['a finger held just short enough', { held: 449 }, 1, 1],
  ['a finger that moves', { moved: 9 }, 0, 0],
  ['a mouse click, which may become a double click', { kind: 'mouse' }, 0, 1],
  ['a double click', { kind: 'mouse', clicks: 2 }, 0, 0],
  ['the right button', { kind: 'mouse', button: 2 }, 0, 0],
  ['a tap while text is selected', { selected: true }, 0, 0],
])('%s', (_name, how, atOnce, afterAWhile) => {
  expect(press(how)).toEqual({ atOnce, afterAWhile });
});
