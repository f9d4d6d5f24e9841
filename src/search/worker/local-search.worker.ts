import { executeSearch } from '../engine/execute.ts';
import { serveSearches } from './protocol.ts';

serveSearches(executeSearch);
