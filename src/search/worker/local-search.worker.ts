import remembered from 'virtual:edition/remembered';
import { executeSearch } from '../engine/execute.ts';
import { serveSearches } from './protocol.ts';
import { provideRememberedWords } from './remembered-words.ts';

provideRememberedWords(remembered);
serveSearches(executeSearch);
