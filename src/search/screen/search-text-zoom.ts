import { useCallback, useRef, useState } from 'react';
import { isAndroidEdgeStudySheets } from '../../core/native-reader.ts';
import { attachComparisonPinchZoom } from '../../ui/gestures/comparison-zoom.ts';

const scaleVariable = '--comparison-text-scale';

/** Two fingers scale the texts of the hits, where study sheets run from edge to edge. */
export function useSearchTextZoom() {
  const [percent, setPercent] = useState(100);
  const committed = useRef(percent);
  const element = useRef<HTMLElement | null>(null);

  const bind = useCallback((root: HTMLElement | null) => {
    element.current = root;
    if (!root || !isAndroidEdgeStudySheets()) return;
    root.classList.add('comparison-text-zoom');
    root.dataset.searchTextZoom = 'true';
    root.style.setProperty(scaleVariable, String(committed.current / 100));
    const detach = attachComparisonPinchZoom(root, {
      percent: () => committed.current,
      minimum: 75,
      contentSelector: '.search-result-text',
      pageScrollAnchor: true,
      onChange(next) {
        committed.current = next;
        setPercent(next);
      },
    });
    return () => {
      detach();
      root.classList.remove('comparison-text-zoom');
      delete root.dataset.searchTextZoom;
      root.style.removeProperty(scaleVariable);
    };
  }, []);

  const reset = useCallback(() => {
    committed.current = 100;
    setPercent(100);
    element.current?.style.setProperty(scaleVariable, '1');
  }, []);

  return { bind, percent, reset };
}
