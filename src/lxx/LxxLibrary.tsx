import { useRef } from 'react';
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../ui/Dialog.tsx';
import { typeInto } from '../ui/focus-field.ts';
import LxxCatalogueSection from './LxxCatalogueSection.tsx';
import './lxx-library.css';

interface LxxLibraryProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** What is looked up at first. */
  initialQuery?: string;
}

/** The Septuagint catalogue in a window of its own. */
export default function LxxLibrary({ open, onOpenChange, initialQuery }: LxxLibraryProps) {
  const title = useRef<HTMLHeadingElement>(null);
  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogContent
        className="lxx-library-dialog"
        initialFocus={title}
        onKeyDown={typeInto('input[type="search"]')}
      >
        <DialogTitle ref={title} tabIndex={-1}>
          LXX-Bibliothek
        </DialogTitle>
        <div className="dialog-scroll">
          <DialogDescription>
            Griechische Texte und deutsche Übersetzungen nach Büchern.
          </DialogDescription>
          <LxxCatalogueSection initialQuery={initialQuery} />
        </div>
      </DialogContent>
    </Dialog>
  );
}
