import { useLayoutEffect } from 'react';
import { focusField } from '../../ui/focus-field.ts';

/** The search screen opens ready to type. On a phone the keyboard would cover the hits there. */
export function useReadyField(): void {
  useLayoutEffect(() => focusField('[data-wide-window] .search-screen input'), []);
}
