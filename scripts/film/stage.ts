import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import {
  type CDPSession,
  chromium,
  type Frame,
  type FrameLocator,
  type Locator,
  type Page,
} from '@playwright/test';
import { chromiumOptions } from '../../e2e/chromium.ts';
import { skipFirstSteps } from '../../e2e/first-steps.ts';
import { drawScene, type Place, type Scene, type Target } from './scene.ts';

export interface Caption {
  start: number;
  end: number;
  text: string;
}

export interface Opening {
  /** Address of the page that the chapter begins with. */
  path: string;
  room?: keyof typeof rooms;
  /** Brings the app, unseen, into the state that the chapter begins with. */
  prepare?: (stage: Stage) => Promise<void>;
}

interface Tap {
  /** Where in a text that runs over several lines. */
  line?: number;
  /** From its left end, 0, to its right end, 1. */
  at?: number;
  /** What appears after it, when that takes the app a while. */
  opens?: Locator;
}

type Numbers = Record<string, Record<string, number>>;

const perSecond = 30;
/** The stage in CSS pixels; the film has 1080 × 1440. */
const size = { width: 480, height: 640 };
const sharpness = 2.25;
/**
 * The app's window on the stage, and how large the page in it believes to be. On the stage, edges
 * lie on multiples of 4, which are whole pixels of the film.
 */
const rooms = {
  phone: { x: 44, y: 24, width: 392, height: 540, page: 392 },
  computer: { x: 16, y: 140, width: 448, height: 308, page: 1280 },
};
const below = 620;

/**
 * The running app on a stage, filmed picture by picture: time only passes when a picture is taken,
 * so the film is smooth however long a picture takes.
 */
export class Stage {
  readonly captions: Caption[] = [];
  readonly page: Page;
  readonly app: FrameLocator;
  readonly #devtools: CDPSession;
  readonly #encoder;
  readonly #scene: Scene = {
    view: { x: 0, y: 0, scale: 1 },
    window: { y: below },
    title: { y: 0, opacity: 0 },
    ribbon: { y: -160 },
    finger: { x: 0, y: 0, press: 0, opacity: 0 },
    second: { x: 0, y: 0, press: 0, opacity: 0 },
    before: { opacity: 0 },
  };
  #room = rooms.phone;
  #frames = 0;
  #picture: Buffer = Buffer.alloc(0);

  /** Films into `file`, without loss. */
  static async open(origin: string, file: string, start: Opening): Promise<Stage> {
    // On phones scroll bars take no room.
    const args = ['--enable-features=OverlayScrollbar'];
    const browser = await chromium.launch({ ...chromiumOptions(), args });
    const context = await browser.newContext({
      baseURL: origin,
      viewport: size,
      deviceScaleFactor: sharpness,
      hasTouch: true,
      locale: 'de-DE',
      timezoneId: 'Europe/Berlin',
    });
    await skipFirstSteps(context);
    await context.route('**/film-stage', (route) =>
      route.fulfill({ contentType: 'text/html', body: readFileSync(beside('stage.html')) }),
    );
    await context.route('**/film-font/*', (route) =>
      route.fulfill({
        contentType: 'font/woff2',
        body: fonts[route.request().url().split('/').pop() ?? ''],
      }),
    );
    context.setDefaultTimeout(20_000);
    const page = await context.newPage();
    await page.clock.install({ time: '2026-10-15T09:41:00+02:00' });
    await page.goto('/film-stage');
    const stage = new Stage(page, await context.newCDPSession(page), file);
    await stage.#load(start.path, start.room);
    await start.prepare?.(stage);
    await stage.settle();
    await stage.#stopTime();
    return stage;
  }

  private constructor(page: Page, devtools: CDPSession, file: string) {
    this.page = page;
    this.app = page.frameLocator('iframe');
    this.#devtools = devtools;
    this.#encoder = spawn('ffmpeg', [
      ...['-v', 'error', '-y', '-f', 'image2pipe', '-framerate', `${perSecond}`, '-c:v', 'png'],
      ...['-i', '-', '-c:v', 'libx264rgb', '-preset', 'ultrafast', '-qp', '0', file],
    ]);
    this.#encoder.stderr.pipe(process.stderr);
  }

  async close(): Promise<void> {
    this.#encoder.stdin.end();
    await once(this.#encoder, 'close');
    await this.page.context().browser()?.close();
  }

  /** What the film shows last; look at it when a step fails. */
  get picture(): Buffer {
    return this.#picture;
  }

  get seconds(): number {
    return this.#frames / perSecond;
  }

  get frame(): Frame {
    const frame = this.page.frames()[1];
    if (!frame) throw new Error('Die App ist noch nicht geladen.');
    return frame;
  }

  async #load(path: string, room: keyof typeof rooms = 'phone'): Promise<void> {
    const { x, y, width, height, page } = rooms[room];
    const scale = width / page;
    this.#room = rooms[room];
    this.#scene.view = { x: 0, y: 0, scale };
    const place = `left: ${x}px; top: ${y}px; width: ${width}px; height: ${height}px`;
    await this.page.locator('#window').evaluate((element, css) => {
      element.style.cssText += css;
    }, place);
    await this.page.locator('iframe').evaluate(
      (frame: HTMLIFrameElement, [src = '', ...size]) => {
        [frame.width = '', frame.height = ''] = size;
        frame.src = src;
      },
      [path, `${page}`, `${height / scale}`],
    );
    // In its place, where `prepare` can touch it. No picture is taken meanwhile.
    await this.#draw({ ...this.#scene, window: { y: 0 } });
    await this.app.locator('.bible-screen[aria-busy="false"]').waitFor({ state: 'attached' });
    await this.frame.addStyleTag({ content: appStyle });
    await this.frame.evaluate(() => document.fonts.ready.then(() => null));
  }

  /** Another page takes the place of this one, in the middle of a chapter. */
  async turnTo({ path, room, prepare }: Opening): Promise<void> {
    await this.move(0.4, { window: { y: below }, finger: { opacity: 0 } }, leaving);
    await this.#load(path, room);
    await prepare?.(this);
    await this.settle();
    await this.move(0.6, { window: { y: 0 } }, arriving);
  }

  /** For `prepare`: after a change the app still loads something, or holds the reader's place. */
  async settle(): Promise<void> {
    for (let step = 0; step < 10; step += 1) {
      await this.page.clock.runFor(70);
      await this.page.waitForTimeout(40);
    }
  }

  // Captions

  /** The caption from now on; it stays until the next one, but not longer than anybody reads. */
  say(text: string): void {
    this.silence();
    this.captions.push({ start: this.seconds, end: Number.POSITIVE_INFINITY, text });
  }

  silence(): void {
    const last = this.captions.at(-1);
    if (last) last.end = Math.min(last.end, this.seconds - 0.1, last.start + 6);
  }

  // Beginning and end of a chapter: both on the empty stage, so that chapters join without a cut

  async title(name: string, line = ''): Promise<void> {
    await this.page
      .locator('#name')
      .evaluate((element, text) => element.replaceChildren(text), name);
    await this.page
      .locator('#line')
      .evaluate((element, text) => element.replaceChildren(text), line);
    this.#scene.title = { y: 16, opacity: 0 };
    await this.move(0.5, { title: { y: 0, opacity: 1 }, ribbon: { y: 0 } }, arriving);
  }

  async curtainUp(): Promise<void> {
    await this.rest(0.8);
    await this.move(0.7, { window: { y: 0 }, title: { y: -40, opacity: 0 }, ribbon: { y: -160 } });
  }

  async curtainDown(end: number): Promise<void> {
    await this.until(end - 0.5);
    this.silence();
    const away = { window: { y: below }, title: { opacity: 0 }, ribbon: { y: -160 } };
    await this.move(0.5, { ...away, finger: { opacity: 0 } }, leaving);
  }

  // Time

  /** Nothing new for a while. The picture is repeated: real stillness, and it costs no bytes. */
  async rest(seconds: number): Promise<void> {
    const end = this.#frames + Math.round(seconds * perSecond);
    const settled = Math.min(end, this.#frames + 12);
    while (this.#frames < settled) await this.#take();
    if (this.#frames === end) return;
    await this.page.clock.runFor(((end - this.#frames - 1) * 1000) / perSecond);
    while (this.#frames < end - 1) await this.#keep();
    await this.#take();
  }

  /** Rests until the chapter has lasted that long. */
  async until(seconds: number): Promise<void> {
    const left = seconds - this.seconds;
    if (left < -0.01) throw new Error(`Das Kapitel dauert ${-left.toFixed(1)} s zu lange.`);
    await this.rest(left);
  }

  // What a reader does

  async tap(target: Locator, { line = 0, at = 0.5, opens }: Tap = {}): Promise<void> {
    const place = await this.#placeOf(target, line, at);
    await this.#reach(place);
    await this.move(0.13, { finger: { press: 1 } }, arriving);
    await this.#touch('touchStart', place);
    await this.#touch('touchEnd');
    await this.#answer(opens);
    await this.move(0.3, { finger: { press: 0 } }, arriving);
  }

  /** The finger leaves, so that what it has done can be read. */
  async lift(): Promise<void> {
    await this.move(0.25, { finger: { opacity: 0 } });
  }

  /** Turns the page. The touch follows the finger at once: the app only takes a quick one for a swipe. */
  async swipe(from: Place, to: Place): Promise<void> {
    await this.#reach(from);
    await this.move(0.12, { finger: { press: 1 } }, arriving);
    await this.move(0.28, { finger: to });
    await this.#touch('touchStart', from);
    await this.#touch('touchMove', to);
    await this.#touch('touchEnd');
    await this.#answer();
    await this.move(0.25, { finger: { press: 0, opacity: 0 } }, arriving);
  }

  /** Scrolls the page, or what scrolls `inside` it, as a thumb does: pushed along, then running out. */
  async scroll(pixels: number, inside = this.app.locator('html')): Promise<void> {
    const begin = await inside.evaluate((element) => element.scrollTop);
    const to = (y: number) =>
      inside.evaluate((element, top) => element.scrollTo(0, top), begin + y);
    const pushed = Math.sign(pixels) * Math.min(150, Math.abs(pixels) * 0.45);
    const start = { x: 360, y: pixels > 0 ? 430 : 280 };
    await this.#reach(start);
    await this.move(0.1, { finger: { press: 1 } }, arriving);
    await this.move(
      0.35,
      { finger: { y: start.y - pushed } },
      (t) => t * t,
      (share) => to(pushed * share),
    );
    // Friction: the same loss of speed in every moment, so it stops instead of creeping.
    const left = pixels - pushed;
    const running = (t: number) => 1 - (1 - t) ** 2;
    await this.move(
      (0.35 * left) / pushed,
      { finger: { press: 0, opacity: 0 } },
      running,
      (share) => to(pushed + left * share),
    );
  }

  /** Types into the field tapped last, at the pace of a thumb that knows what it wants. */
  async write(text: string): Promise<void> {
    for (const [place, letter] of [...text].entries()) {
      await this.page.keyboard.type(letter);
      await this.move(letter === ' ' || place % 3 === 0 ? 0.17 : 0.1, {});
    }
    await this.rest(0.3);
  }

  /** Draws something along, a grip for instance; the app follows in every picture. */
  async drag(target: Locator, by: Partial<Place>, seconds = 0.9): Promise<void> {
    const from = await this.#placeOf(target);
    const to = { x: from.x + (by.x ?? 0), y: from.y + (by.y ?? 0) };
    await this.#reach(from);
    await this.move(0.13, { finger: { press: 1 } }, arriving);
    await this.#touch('touchStart', from);
    await this.move(seconds, { finger: to }, gentle, () =>
      this.#touch('touchMove', this.#scene.finger),
    );
    await this.#touch('touchEnd');
    await this.#answer();
    await this.move(0.25, { finger: { press: 0 } }, arriving);
  }

  /** Two fingers around a place, from one distance to another. */
  async pinch(middle: Place, from: number, to: number, seconds = 1.1): Promise<void> {
    const { finger, second } = this.#scene;
    // Two fingers of one hand lie aslant.
    const apart = (distance: number) => ({
      finger: { x: middle.x + distance * 0.42, y: middle.y - distance * 0.28 },
      second: { x: middle.x - distance * 0.42, y: middle.y + distance * 0.28 },
    });
    Object.assign(finger, apart(from).finger, { opacity: 0, press: 0 });
    Object.assign(second, apart(from).second, { opacity: 0, press: 0 });
    const both = (state: Target['finger']) => ({ finger: state, second: state });
    await this.move(0.3, both({ opacity: 1 }));
    await this.move(0.13, both({ press: 1 }), arriving);
    await this.#touch('touchStart', finger, second);
    await this.move(seconds, apart(to), gentle, () => this.#touch('touchMove', finger, second));
    await this.#touch('touchEnd');
    await this.#answer();
    await this.move(0.3, both({ press: 0, opacity: 0 }), arriving);
  }

  // Camera

  /**
   * As near as the whole of it still fits, at most twice its size. `lower` moves the view by so many
   * pixels of the page, where its edge would cut through something.
   */
  async near(target: Locator, lower = 0): Promise<void> {
    const box = await this.#boxOf(target);
    const { width, height, page } = this.#room;
    const fitting = Math.min(2, width / (box.width + 28), height / (box.height + 28));
    const scale = Math.max(fitting, width / page);
    const inside = (middle: number, seen: number, all: number) =>
      Math.min(Math.max(middle - seen / 2, 0), all - seen);
    const x = inside(box.x + box.width / 2, width / scale, page);
    const y = inside(box.y + box.height / 2 + lower, height / scale, (height * page) / width);
    await this.move(0.8, { view: { x, y, scale } });
  }

  /** Everything that moves at the same time goes into one call. */
  async move(
    seconds: number,
    target: Target,
    course: (share: number) => number = gentle,
    meanwhile?: (share: number) => Promise<unknown>,
  ): Promise<void> {
    const count = Math.max(1, Math.round(seconds * perSecond));
    const before = structuredClone(this.#scene) as unknown as Numbers;
    const scene = this.#scene as unknown as Numbers;
    for (let step = 1; step <= count; step += 1) {
      const share = course(step / count);
      for (const [part, values] of Object.entries(target)) {
        for (const [key, end] of Object.entries(values)) {
          const start = before[part]?.[key] ?? 0;
          Object.assign(scene[part] ?? {}, { [key]: start + (end - start) * share });
        }
      }
      await meanwhile?.(share);
      await this.#take();
    }
  }

  // Pictures

  async #stopTime(): Promise<void> {
    await this.#devtools.send('Animation.enable');
    await this.#devtools.send('Animation.setPlaybackRate', { playbackRate: 0 });
    await this.page.clock.pauseAt('2026-10-15T09:45:00+02:00');
  }

  async #take(): Promise<void> {
    const now = (this.#frames * 1000) / perSecond;
    const next = ((this.#frames + 1) * 1000) / perSecond;
    await this.page.clock.runFor(Math.round(next) - Math.round(now));
    this.#scene.before.opacity = Math.max(0, this.#scene.before.opacity - 1 / 7);
    await this.#draw(this.#scene);
    const { data } = await this.#devtools.send('Page.captureScreenshot', {
      clip: { x: 0, y: 0, ...size, scale: sharpness },
      optimizeForSpeed: true,
    });
    this.#picture = Buffer.from(data, 'base64');
    await this.#keep();
  }

  async #draw(scene: Scene): Promise<void> {
    await this.page.evaluate(drawScene, { scene, now: (this.#frames * 1000) / perSecond });
  }

  async #keep(): Promise<void> {
    this.#frames += 1;
    if (!this.#encoder.stdin.write(this.#picture)) await once(this.#encoder.stdin, 'drain');
  }

  /** Workers and the database answer in real time. What changes then, changes softly. */
  async #answer(opens?: Locator): Promise<void> {
    const picture = `data:image/png;base64,${this.#picture.toString('base64')}`;
    await this.page.locator('#before').evaluate((image: HTMLImageElement, src) => {
      image.src = src;
      return image.decode();
    }, picture);
    this.#scene.before.opacity = 1;
    await this.page.waitForTimeout(80);
    const patience = Date.now() + 20_000;
    while (opens && !(await opens.isVisible())) {
      if (Date.now() > patience) throw new Error(`Erscheint nicht: ${opens}`);
      // What waits for the next frame needs the clock.
      await this.page.clock.runFor(20);
      await this.page.waitForTimeout(20);
    }
  }

  async #reach(place: Place): Promise<void> {
    const { finger } = this.#scene;
    const hidden = finger.opacity === 0;
    if (hidden) Object.assign(finger, { x: place.x + 14, y: place.y + 46, press: 0 });
    const way = Math.hypot(place.x - finger.x, place.y - finger.y);
    await this.move(0.3 + way / 900, { finger: { ...place, opacity: 1 } });
  }

  #touch(type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: Place[]) {
    const touchPoints = places.map(({ x, y }, id) => ({ x, y, id }));
    return this.#devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  }

  async #boxOf(target: Locator, line = 0) {
    return target.first().evaluate((element, number) => {
      const { x, y, width, height } = element.getClientRects()[number] as DOMRect;
      return { x, y, width, height };
    }, line);
  }

  /** Fails when something else lies there: a finger never misses. */
  async #placeOf(target: Locator, line = 0, at = 0.5): Promise<Place> {
    const box = await this.#boxOf(target, line);
    const [x, y] = [box.x + box.width * at, box.y + box.height / 2];
    const free = await target.first().evaluate(
      (element, [left = 0, top = 0]) => {
        const found = document.elementFromPoint(left, top);
        return element.contains(found) || found?.contains(element);
      },
      [x, y],
    );
    const { view } = this.#scene;
    const room = this.#room;
    const place = { x: (x - view.x) * view.scale, y: (y - view.y) * view.scale };
    const seen = place.x > 0 && place.x < room.width && place.y > 0 && place.y < room.height;
    if (!free || !seen) throw new Error(`Verdeckt oder nicht im Bild: ${target}`);
    return { x: room.x + place.x, y: room.y + place.y };
  }
}

// How things move: hardly anything in the world starts or stops at full speed.
const gentle = (t: number) => t * t * t * (t * (6 * t - 15) + 10);
const arriving = (t: number) => 1 - (1 - t) ** 3;
const leaving = (t: number) => t ** 3;

const beside = (name: string) => new URL(name, import.meta.url);
const font = (path: string) => readFileSync(beside(`../../node_modules/${path}`));

/** The same letters on every machine: Georgia and the phone's own font by free look-alikes. */
const fonts: Record<string, Buffer> = {
  serif: font('@fontsource/gelasio/files/gelasio-latin-400-normal.woff2'),
  ui: font('@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2'),
};
const appStyle = `
  @font-face { font-family: Georgia; src: url(/film-font/serif); }
  @font-face { font-family: FilmUi; src: url(/film-font/ui); font-weight: 100 900; }
  :root { --font-ui: FilmUi, sans-serif !important; }
  * { caret-animation: manual; }`;
