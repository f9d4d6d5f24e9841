import { Component, type ReactNode } from 'react';
import { getPlatform } from '../ui/native-bridge.ts';
import './startup-error.css';

/** One failing screen replaces the whole app by a way to start it again; nothing stored is touched. */
export class StartupErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    return this.state.failed ? <RestartScreen /> : this.props.children;
  }
}

function RestartScreen() {
  return (
    <main className="restart-screen">
      <h1>Die App konnte nicht vollständig starten.</h1>
      <p>
        {getPlatform() === 'ios'
          ? 'Bitte die App neu starten und gegebenenfalls iOS aktualisieren.'
          : 'Bitte Android System WebView beziehungsweise Chrome aktualisieren und die App neu starten.'}{' '}
        Deine Daten werden dabei nicht gelöscht.
      </p>
      <button type="button" className="button button-primary" onClick={() => location.reload()}>
        Erneut starten
      </button>
    </main>
  );
}
