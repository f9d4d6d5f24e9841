import { testShortWay } from '../short-way.ts';
import { WebKit } from './browser.ts';

/** `npm run test:webkit`: the engine of Apple's phones. */
await testShortWay(WebKit);
