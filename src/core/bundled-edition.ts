import edition from 'virtual:edition';
import { validateTextPack } from './validate.ts';

/**
 * The edition that ships with the app. Import this module on demand only: it is by far the
 * largest one, and the first screen doesn't need it.
 */
export const bundledEdition = validateTextPack(edition);
