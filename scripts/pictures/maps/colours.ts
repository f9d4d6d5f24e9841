import { colours } from '../svg.ts';

/** The colours of all maps. */
export const mapColours = {
  ...colours,
  land: '#f3ead3',
  sea: '#c3d6d6',
  /** Below words that stand on water. */
  seaHalo: '#d3e1df',
  shore: '#5f8288',
  river: '#6b959e',
  waterNames: '#2f5c69',
  regionNames: '#7a5a35',
  light: '#fffdf4',
  shade: '#6d4a2b',
};
