import { Info, X } from 'lucide-react';
import {
  Popover,
  PopoverClose,
  PopoverContent,
  PopoverTitle,
  PopoverTrigger,
} from '../Popover.tsx';
import './app-info.css';

interface AppInfoPopoverProps {
  version: string;
  platform: string;
  privateTest: boolean;
}

export function AppInfoPopover({ version, platform, privateTest }: AppInfoPopoverProps) {
  return (
    <Popover>
      <PopoverTrigger
        className="app-info-trigger button button-quiet"
        aria-label="App-Informationen öffnen"
      >
        <Info aria-hidden size={18} />
        App-Info
      </PopoverTrigger>
      <PopoverContent className="app-info-popup" align="end" sideOffset={8}>
        <div className="popup-heading">
          <PopoverTitle>App-Informationen</PopoverTitle>
          <PopoverClose className="icon-button" aria-label="App-Informationen schließen">
            <X aria-hidden size={20} />
          </PopoverClose>
        </div>
        <dl>
          <dt>Version</dt>
          <dd>{version}</dd>
          <dt>Plattform</dt>
          <dd>{platform}</dd>
          {privateTest && (
            <>
              <dt>Ausgabe</dt>
              <dd>Privater Test</dd>
            </>
          )}
        </dl>
      </PopoverContent>
    </Popover>
  );
}
