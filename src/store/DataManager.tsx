import { useState } from 'react';
import { BackupCard } from './data-manager/BackupCard.tsx';
import { PlausibilityReportButton } from './data-manager/PlausibilityReportButton.tsx';
import { TextPackCard } from './data-manager/TextPackCard.tsx';
import { useFileTask } from './data-manager/use-file-task.tsx';
import type { ReaderStore } from './reader-store.ts';
import './store.css';

export interface DataManagerProps {
  reader: ReaderStore;
  /** Tells the reader in one short German sentence what has been done. */
  notify(message: string): void;
  /** The phone app takes only packs that the publisher has signed. */
  readerOnly?: boolean;
  showTextManagement?: boolean;
}

/** What is stored on the device: the text packs and the reader's own entries. */
export default function DataManager({
  reader,
  notify,
  readerOnly = false,
  showTextManagement = false,
}: DataManagerProps) {
  const task = useFileTask();
  const [toolsOpen, setToolsOpen] = useState(false);
  const shared = { reader, notify, task, disabled: !reader.ready || reader.busy || task.working };
  return (
    <div className="data-manager">
      {showTextManagement && (
        <details
          className="text-tools"
          open={toolsOpen}
          onToggle={(event) => setToolsOpen(event.currentTarget.open)}
        >
          <summary>Textpakete verwalten</summary>
          <PlausibilityReportButton pack={reader.library.current} />
          <TextPackCard {...shared} readerOnly={readerOnly} />
        </details>
      )}
      <BackupCard {...shared} showsTask={!toolsOpen} />
    </div>
  );
}
