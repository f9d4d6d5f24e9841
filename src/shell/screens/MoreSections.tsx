import { CircleHelp } from 'lucide-react';
import { appVersion, platformName } from '../../help/app-version.ts';
import { FeedbackDialog } from '../../help/feedback/FeedbackDialog.tsx';
import { InfoCard } from '../../help/InfoCard.tsx';
import { helpSections } from '../../help/sections.ts';
import { laterView } from '../../ui/later-view.tsx';
import { AppInfoPopover } from '../../ui/reader/AppInfoPopover.tsx';
import { SizeControls } from '../../ui/reader/SizeControls.tsx';
import { useReader } from '../reader-context.ts';
import { DisplayChoices } from '../settings/DisplayChoices.tsx';
import { ShareApp } from '../sharing/ShareApp.tsx';
import { WorkspaceLink } from '../workspace/WorkspaceLink.tsx';
import './more-screen.css';

const AboutTranslation = laterView(() => import('../../help/about/AboutTranslation.tsx'));

export function MoreSections() {
  const { show, store, display } = useReader();
  return (
    <>
      <header className="screen-header">
        <h1>Mehr</h1>
        <AppInfoPopover version={appVersion} platform={platformName()} privateTest={false} />
      </header>
      <section className="more-card">
        <h2>Darstellung</h2>
        <SizeControls size={display.size} disabled={!store.ready} onChange={display.changeSize} />
        <DisplayChoices />
      </section>
      <section className="more-card">
        <h2>Hilfe</h2>
        {helpSections.map(({ key, title }) => (
          <button
            key={key}
            type="button"
            className="entry"
            onClick={() => show({ helpOpen: true, helpSection: key })}
          >
            <CircleHelp aria-hidden size={20} />
            <span>{title}</span>
          </button>
        ))}
      </section>
      <div className="screen-aside">
        <WorkspaceLink />
        <AboutTranslation />
        <InfoCard
          title="Rückmeldung"
          line="Ein Fehler im Text, eine Idee oder etwas, das nicht klappt? Schreib es auf."
        >
          <FeedbackDialog
            reference="Brevanto NT"
            title="Rückmeldung geben"
            initialKind="Allgemeines Feedback"
          />
        </InfoCard>
        <ShareApp />
      </div>
    </>
  );
}
