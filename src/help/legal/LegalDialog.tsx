import { useState } from 'react';
import { config } from '../../core/config.ts';
import type { TextPack } from '../../core/text-pack.ts';
import { Dialog, DialogClose, DialogContent, DialogTitle } from '../../ui/Dialog.tsx';
import { getPlatform } from '../../ui/native-bridge.ts';
import { InfoCard } from '../InfoCard.tsx';
import { buildLegalSections } from './legal-texts.ts';
import { OutsideLink, SourcesAndLicenses } from './SourcesAndLicenses.tsx';
import './legal.css';

const publicPages = [
  ['Impressum im Web', 'impressum/'],
  ['Datenschutz im Web', 'datenschutz/'],
  ['Support', 'support/'],
] as const;

/** Who is responsible, what happens to the reader's data, and where the contents come from. */
export function LegalDialog({ pack }: { pack: TextPack }) {
  const [open, setOpen] = useState(false);
  // The imprint has to be found at once, except in the Android app.
  const imprintOpen = getPlatform() !== 'android';
  return (
    <InfoCard
      title="Rechtliches"
      line="Impressum, Datenschutz, Nutzungsbedingungen und Quellen & Lizenzen."
    >
      <button type="button" className="button" onClick={() => setOpen(true)}>
        Rechtliches öffnen
      </button>
      <Dialog open={open} onOpenChange={setOpen}>
        <DialogContent className="legal-dialog">
          <DialogTitle className="sr-only">Rechtliches</DialogTitle>
          <div className="dialog-scroll">
            {buildLegalSections(config).map(({ title, paragraphs }, index) => (
              <details key={title} className="help-legend" open={index === 0 && imprintOpen}>
                <summary>{title}</summary>
                {index === 0 && <Address />}
                {paragraphs.map((text) => (
                  <p key={text}>{text}</p>
                ))}
              </details>
            ))}
            <details className="help-legend">
              <summary>Quellen & Lizenzen</summary>
              <SourcesAndLicenses pack={pack} />
            </details>
            {config.productSiteAddress && (
              <nav aria-label="Öffentliche Rechtstexte">
                {publicPages.map(([label, page]) => (
                  <OutsideLink key={page} href={config.productSiteAddress + page}>
                    {label}
                  </OutsideLink>
                ))}
              </nav>
            )}
          </div>
          <div className="dialog-actions">
            <DialogClose className="button button-primary">Schließen</DialogClose>
          </div>
        </DialogContent>
      </Dialog>
    </InfoCard>
  );
}

function Address() {
  const { addressLines, secondContactUrl } = config.operator;
  return (
    <>
      {addressLines.length > 0 && <address>{addressLines.join('\n')}</address>}
      {secondContactUrl && (
        <p>
          <OutsideLink href={secondContactUrl}>Zweiter Kontaktweg</OutsideLink>
        </p>
      )}
    </>
  );
}
