import { Component, type ComponentType, lazy, type ReactNode, Suspense, useState } from 'react';
import { loadPart, MissingPartError } from './load-part.ts';
import { MissingPart, type MissingPartProps } from './MissingPart.tsx';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A view whose code is fetched when it is first shown. Where that fails, a sentence stands in its place,
 * or what `Missing` makes of it, and the rest of the app goes on.
 */
export function laterView<Props extends object>(
  load: Load<Props>,
  waiting: ReactNode = <p className="screen-loading">Wird geladen …</p>,
  Missing: ComponentType<MissingPartProps & Props> = MissingPart,
): ComponentType<Props> {
  const loadView = () => lazy(() => loadPart(load));
  let View: ComponentType<Props> = loadView();
  return function LaterView(props) {
    const [attempt, setAttempt] = useState(0);
    function retry() {
      View = loadView();
      setAttempt(attempt + 1);
    }
    return (
      <LoadBoundary
        key={attempt}
        substitute={(error) => <Missing {...props} error={error} onRetry={retry} />}
      >
        <Suspense fallback={waiting}>
          <View {...props} />
        </Suspense>
      </LoadBoundary>
    );
  };
}

interface LoadBoundaryProps {
  substitute: (error: MissingPartError) => ReactNode;
  children: ReactNode;
}

class LoadBoundary extends Component<LoadBoundaryProps, { error: MissingPartError | null }> {
  override state = { error: null };

  /** A view that fails although it is there may do better after a fresh start. */
  static getDerivedStateFromError(error: unknown) {
    return { error: error instanceof MissingPartError ? error : new MissingPartError(true) };
  }

  override render() {
    const { error } = this.state;
    return error ? this.props.substitute(error) : this.props.children;
  }
}
