import type { KeyTerm } from '../../core/text-pack.ts';
import { neutralizeWording } from '../../review/wording.ts';
import { MarkerPopup, PopupWords } from '../../ui/MarkerPopup.tsx';

/** Word help: what the Greek word behind the German one means. */
export function KeyTermPopup({ term }: { term: KeyTerm }) {
  return (
    <MarkerPopup
      className="key-term-marker"
      marker="[!]"
      label={`Begriffshinweis zu ${term.traditional} öffnen`}
      popup={{ className: 'alternative-popup key-term-popup' }}
    >
      <PopupWords>
        <p>
          <b>{term.traditional}</b> · Begriffshinweis
        </p>
        {term.greek && (
          <p>
            Griechisch: <span lang="grc">{term.greek}</span>
            {term.lemma && (
              <>
                {' '}
                (von <span lang="grc">{term.lemma}</span>)
              </>
            )}
          </p>
        )}
        <p>{neutralizeWording(term.explanation)}</p>
      </PopupWords>
    </MarkerPopup>
  );
}
