import { useState } from 'react';
import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';
import { rememberFor } from '../../core/remember.ts';
import type { StudyNote, TextPack, Verse } from '../../core/text-pack.ts';
import { isTextQuestion } from '../../display/notes.ts';
import { ImageStudyDialog } from '../../images/ImageStudyDialog.tsx';
import type { NeighbouringPlaces } from '../../images/StudyImages.tsx';
import type { StudyImage } from '../../images/study-images.ts';
import { laterView } from '../../ui/later-view.tsx';
import { Q1PassageBlock } from '../../xref/Q1PassageBlock.tsx';
import { formatReferenceRange, type ReferenceRange } from '../../xref/ranges.ts';
import { type BackgroundCard, passagesOf } from '../background-cards.ts';
import { StudyNoteView, TextQuestionContext } from '../StudyNoteView.tsx';
import '../../ui/choice-list.css';

const OverviewImage = laterView(() => import('../../images/OverviewImage.tsx'));

/* What the overview shows of a place once it is opened, for each kind of study material. */

export interface DetailProps<Item> {
  verse: Verse;
  items: readonly Item[];
  pack: TextPack;
  /** Opens a verse in the main text. */
  onGo: (verse: Verse) => void;
  places?: NeighbouringPlaces;
}

/** All notes below each other. In a list of places swipes lead on there instead of turning pages. */
export function NoteDetail({ verse, items, pack, places }: DetailProps<StudyNote>) {
  // The heading above says it already.
  const compact = isAndroidEdgeStudySheets() || !places;
  return items.map((note) => (
    <section key={note.id} className="overview-note">
      {isTextQuestion(note) && (
        <>
          {!compact && <h3>◆ Textfrage</h3>}
          <TextQuestionContext {...{ verse, note }} showReference={!compact} />
        </>
      )}
      {note.reference && <p className="note-reference">Bezug: {note.reference}</p>}
      <StudyNoteView {...{ verse, note }} demo={pack.status === 'demo'} swipe={!places} />
    </section>
  ));
}

/** One passage at a time: a verse may refer to more than a dozen. */
export function ReferenceDetail(props: DetailProps<ReferenceRange>) {
  const { verse, items, pack, onGo } = props;
  const [index, setIndex] = useState(0);
  const range = items[index];
  const isSingle = items.length === 1;
  return (
    <>
      {!isSingle && (
        <label className="overview-choice">
          Vergleichsstelle
          <select
            className="field"
            aria-label="Q1-Vergleichsstelle auswählen"
            value={index}
            onChange={(event) => setIndex(Number(event.target.value))}
          >
            {items.map((item, position) => (
              <option key={items.indexOf(item)} value={position}>
                {formatReferenceRange(item)}
              </option>
            ))}
          </select>
        </label>
      )}
      {range && <Q1PassageBlock {...{ range, pack, onGo }} origin={verse} showHeading={isSingle} />}
    </>
  );
}

export function ImageDetail({ items, places }: DetailProps<StudyImage>) {
  return places && <ListedImages {...{ items, places }} />;
}

/** The dialog stays open while the reader goes on to other places in it. */
function ListedImages(props: { items: readonly StudyImage[]; places: NeighbouringPlaces }) {
  const { items, places } = props;
  const [opened, setOpened] = useState<StudyImage | null>(null);
  const shown = items.find((image) => image === opened) ?? items[0];
  return (
    <>
      {items.map((image) => (
        <OverviewImage
          key={image.id}
          image={image}
          onSwipe={places.onStep}
          onOpen={() => setOpened(image)}
        />
      ))}
      {shown && (
        <ImageStudyDialog
          images={[shown]}
          open={opened !== null}
          onOpenChange={() => setOpened(null)}
          finalFocus={() => document.querySelector<HTMLElement>('.overview-image-open')}
          places={places}
        />
      )}
    </>
  );
}

/** Each card with the passages that it rests on. */
export function CardDetail({ items, ...place }: DetailProps<BackgroundCard>) {
  return items.map((card) => (
    <section key={card.id} className="overview-note overview-card">
      <h3>{card.title}</h3>
      <p>{card.summary}</p>
      <p>{card.background}</p>
      <p className="overview-card-limit">{card.limit}</p>
      <ReferenceDetail {...place} items={cardPassages(card)} />
    </section>
  ));
}

const cardPassages = rememberFor(passagesOf);
