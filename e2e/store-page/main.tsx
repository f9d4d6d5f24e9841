import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import '../../src/shell/theme.css';
import Collection from '../../src/store/Collection.tsx';
import DataManager from '../../src/store/DataManager.tsx';
import { useReaderStore } from '../../src/store/reader-store.ts';

function Page() {
  const reader = useReaderStore();
  const [notice, setNotice] = useState('');
  useEffect(() => {
    Object.assign(window, { reader });
  }, [reader]);
  const { state, library, ready, busy } = reader;
  const nothing = () => {};
  return (
    <main
      style={{ maxWidth: '60rem', margin: 'auto', padding: '1rem', display: 'grid', gap: '2rem' }}
    >
      <p id="error">{reader.error}</p>
      <p id="status">{notice}</p>
      <DataManager reader={reader} notify={setNotice} showTextManagement />
      <Collection
        state={state}
        pack={library.current}
        openVerse={nothing}
        edit={nothing}
        editWord={nothing}
        removeBookmark={nothing}
        updateBookmarkTags={nothing}
        disabled={!ready || busy}
      />
    </main>
  );
}

const root = document.getElementById('root');
if (root) createRoot(root).render(<Page />);
