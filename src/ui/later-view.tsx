import { Component, type ComponentType, lazy, type ReactNode, Suspense, useState } from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A view whose code is fetched when it is first shown. Where that fails, a sentence stands in its place
 * and the rest of the app goes on.
 */
export function laterView<Props extends object>(
  load: Load<Props>,
  waiting: ReactNode = <p className="screen-loading">Wird geladen …</p>,
): ComponentType<Props> {
  let View: ComponentType<Props> = lazy(load);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each view, by its module
  return function LaterView(props) {
    const [attempt, setAttempt] = useState(0);
    function retry() {
      View = lazy(load);
      setAttempt(attempt + 1);
    }
    return (
      <LoadBoundary key={attempt} onRetry={retry}>
        <Suspense fallback={waiting}>
          <View {...props} />
        </Suspense>
      </LoadBoundary>
    );
  };
}

interface LoadBoundaryProps {
  onRetry: () => void;
  children: ReactNode;
}

class LoadBoundary extends Component<LoadBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <div className="view-missing" role="alert">
        <p>
          Dieser Teil der App konnte nicht geladen werden. Prüfe die Internetverbindung und versuche
          es noch einmal.
        </p>
        <button type="button" className="button" onClick={this.props.onRetry}>
          Noch einmal versuchen
        </button>
      </div>
    );
  }
}
