import {
  Component,
  type ComponentType,
  type ReactNode,
  useCallback,
  useEffect,
  useState,
} from 'react';
import { loadPart, MissingPartError } from './load-part.ts';
import { MissingPart, type MissingPartProps } from './MissingPart.tsx';

/**
 * A view whose code is fetched when it is first shown. Where that fails, a sentence stands in its place,
 * or what `Missing` makes of it, and the rest of the app goes on.
 *
 * React's own `lazy` would do it with fewer lines, but shows what has arrived up to 300 ms late.
 */
export function laterView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  waiting: ReactNode = <p className="screen-loading">Wird geladen …</p>,
  Missing: ComponentType<MissingPartProps & Props> = MissingPart,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | null = null;
  return function LaterView(props) {
    const [View, setView] = useState(() => loaded);
    const [error, setError] = useState<MissingPartError | null>(null);
    const loadView = useCallback(() => {
      setError(null);
      loadPart(load).then((part) => {
        loaded = part.default;
        setView(() => loaded);
      }, setError);
    }, []);
    useEffect(() => {
      if (!View) loadView();
    }, [View, loadView]);

    const missing = (error: MissingPartError) => (
      <Missing {...props} error={error} onRetry={loadView} />
    );
    if (error) return missing(error);
    if (!View) return waiting;
    // A view that fails although it is there may do better after a fresh start.
    return (
      <FailureBoundary substitute={() => missing(new MissingPartError(true))}>
        <View {...props} />
      </FailureBoundary>
    );
  };
}

interface FailureBoundaryProps {
  substitute: () => ReactNode;
  children: ReactNode;
}

class FailureBoundary extends Component<FailureBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    return this.state.failed ? this.props.substitute() : this.props.children;
  }
}
