import { formatVerseReference } from '../../core/references.ts';
import type { Verse } from '../../core/text-pack.ts';
import { displayVerseText } from '../../display/reading-text.ts';
import { buildShareText } from '../../search/share-text.ts';
import { noteAt } from '../../store/personal-entries.ts';
import { copyToClipboard } from '../../ui/native-bridge.ts';
import type { ReaderBase } from '../reader-base.ts';
import { useStableActions } from '../stable-actions.ts';

/** The ways in which a verse leaves the app. */
export function useSharing({ store, place, view, show, announce }: ReaderBase) {
  const { pack } = place;

  async function copyVerse(verse: Verse) {
    const reference = formatVerseReference(verse);
    try {
      await copyToClipboard(buildShareText(reference, displayVerseText(verse)));
      announce(`${reference} wurde kopiert.`);
      show({ versePopup: null });
    } catch {
      announce(
        'Kopieren nicht möglich. Du kannst den Vers markieren und über das Auswahlmenü kopieren.',
      );
    }
  }

  function shareVerse(verse: Verse) {
    show({
      versePopup: null,
      share: {
        reference: formatVerseReference(verse),
        text: displayVerseText(verse),
        personalNote: noteAt(store.state, pack.id, verse.id)?.text ?? '',
      },
    });
  }

  function reportVerse(verse: Verse) {
    show({
      versePopup: null,
      report: {
        reference: formatVerseReference(verse),
        quote: displayVerseText(verse),
        context: `Ansicht: ${view.screen} · Modus: ${view.mode} · Textpaket-Revision: ${pack.revision}`,
      },
    });
  }

  return useStableActions({ copyVerse, shareVerse, reportVerse });
}
