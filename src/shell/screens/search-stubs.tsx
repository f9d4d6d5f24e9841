import { lazy } from 'react';

export const NativeSearchPanel = lazy(() => import('../../search/NativeSearchPanel.tsx'));
export const ReaderQuickSearchPanel = lazy(() => import('../../search/ReaderQuickSearchPanel.tsx'));
