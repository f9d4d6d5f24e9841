import { executeFilteredSearch } from '../engine/execute-filtered.ts';
import { serveSearches } from './protocol.ts';

serveSearches(executeFilteredSearch);
