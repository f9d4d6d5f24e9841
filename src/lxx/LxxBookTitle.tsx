import { showsLxxBookNames } from '../core/native-reader.ts';
import { lxxBookDisplayParts } from './book-names.ts';
import { compressLxxAddressList } from './lxx-references.ts';

/** A reference with the Septuagint's own name of the book and, where it differs, the German one. */
export function LxxBookTitle({ reference, fallback }: { reference: string; fallback?: string }) {
  if (!showsLxxBookNames()) return fallback ?? compressLxxAddressList(reference);
  return (
    <span className="lxx-book-title">
      {lxxBookDisplayParts(reference).map(({ primary, secondary }) => (
        <span key={primary} className="lxx-book-title-pair">
          <span className="lxx-book-title-primary">{primary}</span>
          {secondary && ' '}
          {secondary && <span className="lxx-book-title-secondary">{secondary}</span>}
        </span>
      ))}
    </span>
  );
}
