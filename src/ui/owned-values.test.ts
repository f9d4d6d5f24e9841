// @vitest-environment jsdom
import { expect, it } from 'vitest';
import { ownAttributes, ownStyles } from './owned-values.ts';

it('gives back what stood there, except where somebody else has written since', () => {
  const element = document.createElement('div');
  element.style.setProperty('min-height', '10px', 'important');
  element.setAttribute('data-kind', 'phone');
  const styles = ownStyles(element);
  const attributes = ownAttributes(element);
  for (const height of ['20px', '30px']) styles.set('min-height', height);
  styles.set('--width', '5px');
  attributes.set('data-kind', 'tablet');
  attributes.set('data-open', 'true');

  element.style.setProperty('--width', '7px');
  attributes.restore();
  styles.restore();
  expect(element.outerHTML).toBe(
    '<div style="min-height: 10px; --width: 7px;" data-kind="phone"></div>',
  );
  expect(element.style.getPropertyPriority('min-height')).toBe('important');
});
