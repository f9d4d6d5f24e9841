import { ReadingAidPopup } from '../../ui/reader/ReadingAidPopup.tsx';
import { useStudyWorkspace } from '../../ui/workspace/workspace.ts';
import { ChapterControls } from '../navigation/ChapterControls.tsx';
import { useReader } from '../reader-context.ts';
import { DisplayChoices } from '../settings/DisplayChoices.tsx';
import { ReaderSearchButton } from './header-buttons.tsx';

/** Stays at the top of the window while the chapter scrolls. */
export function ReaderToolbar() {
  const { page, store, place, view, show, navigation, display, crossReferences } = useReader();
  const { size } = display;
  const workspace = useStudyWorkspace();
  const disabled = !store.ready;

  async function storePinchedSize(next: typeof size) {
    if (!(await display.change({ size: next }))) throw new Error('Nicht gespeichert.');
  }

  return (
    <div className="reader-search-sticky">
      <div className="reader-toolbar">
        <ReaderSearchButton
          web={page === 'workspace'}
          docked={workspace.enabled}
          open={view.quickSearchOpen}
          onToggle={workspace.enabled ? workspace.search : crossReferences.toggleQuickSearch}
          disabled={disabled}
        />
        <ChapterControls
          pack={place.pack}
          index={place.index}
          disabled={disabled}
          goChapter={navigation.turnTo}
          openPicker={() => show({ pickerOpen: true })}
        />
        <ReadingAidPopup
          size={size}
          disabled={disabled}
          onChange={display.changeSize}
          onPinchChange={storePinchedSize}
        >
          <DisplayChoices />
        </ReadingAidPopup>
      </div>
    </div>
  );
}
