/**
 * Films the introduction from the built app. Needs ffmpeg.
 *
 *     npm run film           films everything and puts it into the app
 *     npm run film -- 3 5    films chapters 3 and 5 and lays their pictures side by side
 *     npm run film -- join   puts into the app what has been filmed last of each chapter
 */
import { execFile } from 'node:child_process';
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { promisify } from 'node:util';
import { preview } from 'vite';
import { introVideoChapters } from '../../src/help/guide/video-chapters.ts';
import { captionFaults, webVtt } from './captions.ts';
import { script } from './script.ts';
import { type Caption, Stage } from './stage.ts';

const film = 'public/app-introduction/rundgang';
const workshop = 'node_modules/.film';
const port = Number(process.env.FILM_PORT ?? 4174);
/** With 30 the letters are sharp and four minutes have less than 8 MB. */
const encoding = [
  // Otherwise the film's green differs from the app's green around it.
  ...['-vf', 'scale=out_color_matrix=bt709:out_range=tv,format=yuv420p'],
  ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709'],
  ...['-c:v', 'libx264', '-profile:v', 'high', '-level', '4.0'],
  ...['-preset', 'slower', '-tune', 'animation', '-g', '300', '-crf', '30'],
];

const chapters = introVideoChapters.chapters.map(({ title, startSeconds }, index, all) => ({
  title,
  start: startSeconds,
  end: all[index + 1]?.startSeconds ?? introVideoChapters.durationSeconds,
  /** Where its pictures lie, without the ending. */
  reel: `${workshop}/${index + 1}`,
}));

const words = process.argv.slice(2);
const waiting = chapters.filter((_, index) => !words.length || words.includes(`${index + 1}`));

mkdirSync(workshop, { recursive: true });
const server = await preview({ preview: { host: '127.0.0.1', port, strictPort: true } });
await Promise.all(Array.from({ length: 4 }, filmNext));
await server.close();
if (!words.length || words.includes('join')) await join();

async function filmNext(): Promise<void> {
  for (let chapter = waiting.shift(); chapter; chapter = waiting.shift()) {
    const { title, reel } = chapter;
    const scenes = script[title];
    if (!scenes) throw new Error(`Kein Drehbuch für „${title}“.`);
    const length = chapter.end - chapter.start;
    const stage = await Stage.open(`http://127.0.0.1:${port}`, `${reel}.mkv`, scenes);
    try {
      const [name, line] = scenes.card ?? [title];
      await stage.title(name, line);
      await scenes.play(stage);
      const left = (length - 0.5 - stage.seconds).toFixed(1);
      // The player keeps the film's last picture.
      if (chapter === chapters.at(-1)) await stage.until(length);
      else await stage.curtainDown(length);
      await stage.close();
      console.log(`${title}: zuletzt ${left} s Stillstand, ${reel}.jpg`);
    } catch (cause) {
      writeFileSync(`${reel}.png`, stage.picture);
      throw new Error(`${title}: siehe ${reel}.png`, { cause });
    }
    writeFileSync(`${reel}.json`, JSON.stringify(stage.captions));
    for (const fault of captionFaults(stage.captions)) console.log(`  ${fault}`);
    const sheet = 'fps=2,scale=240:-1,tile=10x9';
    await ffmpeg('-i', `${reel}.mkv`, '-vf', sheet, '-frames:v', '1', `${reel}.jpg`);
    await ffmpeg('-i', `${reel}.mkv`, ...encoding, `${reel}.mp4`);
  }
}

/** Each chapter begins with a whole picture, so a jump to it lands there. */
async function join(): Promise<void> {
  const captions = chapters.flatMap(({ start: before, reel }) => {
    const own: Caption[] = JSON.parse(readFileSync(`${reel}.json`, 'utf8'));
    return own.map(({ start, end, text }) => ({ start: before + start, end: before + end, text }));
  });
  mkdirSync('public/app-introduction', { recursive: true });
  writeFileSync(`${film}.vtt`, webVtt(captions));
  await ffmpeg('-ss', '3', '-i', `${workshop}/1.mkv`, '-frames:v', '1', '-q:v', '3', `${film}.jpg`);

  const reels = chapters.map((_, index) => `file ${index + 1}.mp4\n`);
  writeFileSync(`${workshop}/reels.txt`, reels.join(''));
  const all = ['-f', 'concat', '-i', `${workshop}/reels.txt`];
  await ffmpeg(...all, '-c', 'copy', '-movflags', '+faststart', `${film}.mp4`);
  console.log(`${film}.mp4: ${(statSync(`${film}.mp4`).size / 1e6).toFixed(2)} MB`);
}

function ffmpeg(...words: string[]) {
  return promisify(execFile)('ffmpeg', ['-v', 'error', '-y', ...words]);
}
