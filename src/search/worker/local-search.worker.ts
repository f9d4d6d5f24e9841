import remembered from 'virtual:edition/remembered';
import { executeSearch } from '../engine/execute.ts';
import { provideRememberedWords } from '../engine/remembered-words.ts';
import { serveSearches } from './protocol.ts';

provideRememberedWords(remembered);
serveSearches(executeSearch);
