import { drawings } from './ink/drawings.ts';
import { maps } from './maps/maps.ts';
import type { Picture } from './picture.ts';

/** Every study picture that scripts draw. */
export const pictures: Picture[] = [...maps, ...drawings];
