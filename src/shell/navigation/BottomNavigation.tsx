import { useLayoutEffect, useRef } from 'react';
import { trackBottomNavHeight } from '../../ui/reader/bottom-nav.ts';
import { Destinations } from './Destinations.tsx';
import './bottom-navigation.css';

/** On phones and in narrow windows; wide ones have the `Sidebar`. */
export function BottomNavigation() {
  const element = useRef<HTMLElement>(null);
  useLayoutEffect(() => trackBottomNavHeight(element.current), []);
  return (
    <nav ref={element} className="bottom-nav" aria-label="Hauptbereiche">
      <Destinations />
    </nav>
  );
}
