import { testShortWay } from '../short-way.ts';
import { Firefox } from './browser.ts';

/**
 * `npm run test:firefox`. A script of your own can drive Firefox, too: `tsx --experimental-websocket`,
 * with the switch for Node.js before version 22.
 */
await testShortWay(Firefox);
