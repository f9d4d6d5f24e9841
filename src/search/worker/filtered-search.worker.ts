import { executeFilteredSearch, prepareFilteredSearch } from '../engine/execute-filtered.ts';
import { serveSearches } from './protocol.ts';

serveSearches(executeFilteredSearch, prepareFilteredSearch);
