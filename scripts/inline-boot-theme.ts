import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const tag = '<script src="/boot-theme.js"></script>';
const policy = "script-src 'self'";
const headEnd = '</head>';
const styleSheets = /<link rel="stylesheet"[^>]*>/g;

/**
 * Writes `public/boot-theme.js` into the pages: it must run before anything is drawn, and a file would cost
 * each start a trip to the server. The security policy allows these very lines, by their digest.
 *
 * They stand below the app's scripts, which are asked for first, and above the style sheets, for which a
 * script would have to wait.
 */
export function inlineBootTheme(): Plugin {
  const script = readFileSync(new URL('../public/boot-theme.js', import.meta.url), 'utf8');
  const digest = createHash('sha256').update(script).digest('base64');
  return {
    name: 'inline-boot-theme',
    transformIndexHtml: {
      order: 'post',
      handler(html) {
        for (const part of [tag, policy, headEnd]) {
          if (!html.includes(part)) throw new Error(`The page lacks ${part}`);
        }
        const sheets = html.match(styleSheets) ?? [];
        const end = [`<script>${script}</script>`, ...sheets, headEnd].join('\n');
        return html
          .replace(tag, '')
          .replaceAll(styleSheets, '')
          .replace(headEnd, () => end)
          .replace(policy, `${policy} 'sha256-${digest}'`);
      },
    },
  };
}
