import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const tag = '<script src="/boot-theme.js"></script>';
const policy = "script-src 'self'";

/**
 * Writes `public/boot-theme.js` into the pages: it must run before anything is drawn, and a file would cost
 * each start a trip to the server. The security policy allows these very lines, by their digest.
 */
export function inlineBootTheme(): Plugin {
  const script = readFileSync(new URL('../public/boot-theme.js', import.meta.url), 'utf8');
  const digest = createHash('sha256').update(script).digest('base64');
  return {
    name: 'inline-boot-theme',
    transformIndexHtml(html) {
      for (const part of [tag, policy]) {
        if (!html.includes(part)) throw new Error(`The page lacks ${part}`);
      }
      return html
        .replace(tag, () => `<script>${script}</script>`)
        .replace(policy, `${policy} 'sha256-${digest}'`);
    },
  };
}
