import type { StudyImageView } from './study-images.ts';

/** What stands below a picture: what it shows, what it doesn't claim, and what its pins mean. */
export function StudyImageTexts({ view }: { view: StudyImageView }) {
  return (
    <>
      <p className="study-image-view-caption">{view.caption}</p>
      {view.limit && <p className="study-image-view-limit">{view.limit}</p>}
      {view.annotations.length > 0 && (
        <div className="study-image-legend">
          <strong>Was ist auf dem Bild zu sehen?</strong>
          <ol>
            {view.annotations.map(({ number, label }) => (
              <li key={number} value={number}>
                {label}
              </li>
            ))}
          </ol>
        </div>
      )}
    </>
  );
}
