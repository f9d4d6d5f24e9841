import { Copy, Share2 } from 'lucide-react';
import { config } from '../../core/config.ts';
import { InfoCard } from '../../help/InfoCard.tsx';
import { canShare, copyToClipboard, shareText } from '../../ui/native-bridge.ts';
import { useReader } from '../reader-context.ts';
import { shareFailureMessage } from './share-status.ts';

/** Readers recommend the app with the address of its website; without one there is nothing to send. */
export function ShareApp() {
  const { announce } = useReader();
  if (!config.productSiteAddress) return null;
  const text = `Brevanto NT – Bibel & Studium: ${config.productSiteAddress}`;

  const share = () =>
    shareText('Brevanto NT', text).catch((error) => announce(shareFailureMessage(error)));
  const copy = () =>
    copyToClipboard(text).then(
      () => announce('Text kopiert. Du kannst ihn jetzt selbst einfügen.'),
      () => announce('Kopieren nicht möglich. Bitte den Text auswählen und manuell kopieren.'),
    );

  return (
    <InfoCard title="App weiterempfehlen" line={text}>
      {canShare() ? (
        <button type="button" className="button" onClick={share}>
          <Share2 aria-hidden size={18} /> Teilen
        </button>
      ) : (
        <button type="button" className="button" onClick={copy}>
          <Copy aria-hidden size={18} /> Kopieren
        </button>
      )}
    </InfoCard>
  );
}
