import type { Plugin } from 'vite';
import { config } from '../src/core/config.ts';

/** The page's security policy allows no foreign server; a build with an update channel adds its one. */
export function updateChannelPolicy(channel = config.updateChannel): Plugin {
  const own = "connect-src 'self'";
  return {
    name: 'update-channel-policy',
    transformIndexHtml(html) {
      if (!channel.enabled) return html;
      if (!html.includes(own)) throw new Error(`The security policy lacks "${own}".`);
      return html.replace(own, `${own} ${new URL(channel.manifestUrl).origin}`);
    },
  };
}
