import type { AttachedAddition } from '../../display/reader-additions.ts';
import type { VerseHandlers } from './verse-handlers.ts';

export function OmittedVerseMarker(_props: {
  addition: AttachedAddition;
  handlers: VerseHandlers;
}) {
  return null;
}
