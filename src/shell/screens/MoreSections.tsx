import { CircleHelp } from 'lucide-react';
import { version } from '../../../package.json';
import { config } from '../../core/config.ts';
import { imprintLines } from '../../help/imprint.ts';
import { helpSections } from '../../help/sections.ts';
import { getPlatform } from '../../ui/native-bridge.ts';
import { AppInfoPopover } from '../../ui/reader/AppInfoPopover.tsx';
import { useReader } from '../reader-context.ts';
import { DisplaySettings } from '../settings/DisplaySettings.tsx';
import './more-screen.css';

const platformNames = { ios: 'iOS', android: 'Android', web: 'Web' };

export function MoreSections() {
  const { show } = useReader();
  return (
    <>
      <header className="screen-header">
        <h1>Mehr</h1>
        <AppInfoPopover
          version={version}
          platform={platformNames[getPlatform()]}
          privateTest={false}
        />
      </header>
      <section className="more-card">
        <h2>Darstellung</h2>
        <DisplaySettings />
      </section>
      <section className="more-card">
        <h2>Hilfe</h2>
        {helpSections.map(({ key, title }) => (
          <button
            key={key}
            type="button"
            className="more-link"
            onClick={() => show({ helpOpen: true, helpSection: key })}
          >
            <CircleHelp aria-hidden size={20} /> {title}
          </button>
        ))}
      </section>
      {config.operator.displayName && (
        <details className="more-card">
          <summary>Impressum</summary>
          {imprintLines.map((line) => (
            <p key={line}>{line}</p>
          ))}
        </details>
      )}
    </>
  );
}
