import { CaseSensitive, X } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import type { ReaderFontSize } from '../../core/reader-settings.ts';
import { FingerMagnifier } from '../gestures/finger-magnifier.ts';
import { ReaderPinch, type SizeAction } from '../gestures/reader-pinch.ts';
import {
  Popover,
  PopoverClose,
  PopoverContent,
  PopoverDescription,
  PopoverTitle,
  PopoverTrigger,
} from '../Popover.tsx';
import { SizeControls } from './SizeControls.tsx';
import './reading-aid.css';

interface ReadingAidPopupProps {
  size: number;
  disabled: boolean;
  onChange: (action: SizeAction) => void;
  /** Stores the size two fingers have chosen; a rejection means that the old one stays. */
  onPinchChange: (size: ReaderFontSize) => Promise<unknown>;
  /** Further settings of the text. */
  children?: ReactNode;
}

/** Larger print, and a lens under the finger that is off at every start. */
export function ReadingAidPopup(props: ReadingAidPopupProps) {
  const { size, disabled, onChange, onPinchChange } = props;
  const [magnifier, setMagnifier] = useState(false);
  return (
    <>
      <ReaderPinch size={size} disabled={disabled} onChange={onPinchChange} />
      <FingerMagnifier enabled={magnifier && !disabled} />
      <Popover>
        <PopoverTrigger
          className="reading-aid-trigger bar-button"
          data-finger-active={magnifier}
          aria-label="Lesehilfe: Schrift vergrößern"
          title={magnifier ? 'Lesehilfe · Fingerlupe eingeschaltet' : 'Lesehilfe · größere Schrift'}
          disabled={disabled}
        >
          <CaseSensitive aria-hidden size={24} />
          <span>Lesehilfe</span>
        </PopoverTrigger>
        <PopoverContent
          className="reading-aid-popup"
          align="end"
          sticky
          // Beside its button it would cover the text whose size is being chosen.
          collisionAvoidance={{ fallbackAxisSide: 'none' }}
        >
          <div className="popup-heading">
            <PopoverTitle>Lesehilfe</PopoverTitle>
            <PopoverClose className="icon-button" aria-label="Lesehilfe schließen">
              <X aria-hidden size={20} />
            </PopoverClose>
          </div>
          <PopoverDescription>
            Passt die Größe des Bibeltextes an. Bei großer Schrift werden auch Studiennotizen und
            Vergleichstexte größer angezeigt.
          </PopoverDescription>
          <SizeControls size={size} disabled={disabled} onChange={onChange} />
          <p className="reading-aid-hint">
            Die Schriftgröße bleibt auf diesem Gerät gespeichert. Der Text bricht passend zum
            Bildschirm um.
          </p>
          {props.children}
          <button
            type="button"
            role="switch"
            className="reading-aid-switch"
            aria-checked={magnifier}
            aria-label="Fingerlupe"
            aria-describedby="finger-magnifier-help"
            disabled={disabled}
            onClick={() => setMagnifier(!magnifier)}
          >
            <span>Fingerlupe</span>
            <strong>{magnifier ? 'Ein' : 'Aus'}</strong>
          </button>
          <p id="finger-magnifier-help" className="reading-aid-hint">
            Text kurz gedrückt halten, dann den Finger bewegen. Beim Loslassen verschwindet die
            Lupe. Zum Markieren und Kopieren die Fingerlupe ausschalten. Sie ist beim nächsten Start
            wieder aus.
          </p>
        </PopoverContent>
      </Popover>
    </>
  );
}
