import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { joinAssetPath } from '../src/core/asset-path.ts';

const names = ['boot-theme.js', 'boot-library.js'];
const policy = "script-src 'self'";
const headEnd = '</head>';
const styleSheets = /<link rel="stylesheet"[^>]*>/g;

/**
 * Writes the scripts into the pages that must run before anything is drawn, or as soon as can be: a file
 * would cost each start a trip to the server. The security policy allows these very lines, by their digest.
 *
 * They stand below the app's scripts, which are asked for first, and above the style sheets, for which a
 * script would have to wait.
 */
export function inlineBootScripts(): Plugin {
  const scripts = names.map((name) => {
    const text = readFileSync(new URL(`../public/${name}`, import.meta.url), 'utf8');
    const digest = createHash('sha256').update(text).digest('base64');
    return { text, source: `'sha256-${digest}'` };
  });
  const sources = scripts.map(({ source }) => source).join(' ');
  let tags: string[] = [];
  return {
    name: 'inline-boot-scripts',
    configResolved({ base }) {
      tags = names.map((name) => `<script src="${joinAssetPath(`/${name}`, base)}"></script>`);
    },
    transformIndexHtml: {
      order: 'post',
      handler(html) {
        for (const part of [...tags, policy, headEnd]) {
          if (!html.includes(part)) throw new Error(`The page lacks ${part}`);
        }
        const sheets = html.match(styleSheets) ?? [];
        const inline = scripts.map(({ text }) => `<script>${text}</script>`);
        const end = [...inline, ...sheets, headEnd].join('\n');
        return tags
          .reduce((page, tag) => page.replace(tag, ''), html)
          .replaceAll(styleSheets, '')
          .replace(headEnd, () => end)
          .replace(policy, `${policy} ${sources}`);
      },
    },
  };
}
