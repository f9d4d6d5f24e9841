import { Tabs as Toolkit } from '@base-ui/react/tabs';
import type { ComponentProps } from 'react';
import { slotted } from './slotted.tsx';
import './surfaces.css';

export function Tabs(props: ComponentProps<typeof Toolkit.Root>) {
  const { orientation = 'horizontal' } = props;
  return <Toolkit.Root {...props} data-slot="tabs" data-orientation={orientation} />;
}

export function TabsList({
  variant = 'default',
  ...props
}: ComponentProps<typeof Toolkit.List> & { variant?: 'default' | 'line' }) {
  return <Toolkit.List {...props} data-slot="tabs-list" data-variant={variant} />;
}

export const TabsTrigger = slotted(Toolkit.Tab, 'tabs-trigger');
export const TabsContent = slotted(Toolkit.Panel, 'tabs-content');
