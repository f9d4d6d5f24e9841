import { useEffect } from 'react';
import { focusField } from '../../ui/focus-field.ts';

/** The search screen opens ready to type. On a phone the keyboard would cover the hits there. */
export function useReadyField(): void {
  useEffect(() => focusField('[data-wide-window] .search-screen input'), []);
}
