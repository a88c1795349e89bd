// The colours of every drawn part.

/** From light to dark. */
export const gold = {
  light: '#fff0b8',
  bright: '#ffdf86',
  mid: '#e7a431',
  deep: '#c97c1b',
  edge: '#d9ad4e',
  dark: '#6b3d0d',
};
/**
 * Blues that darken from line to dark. Note that line is brighter than light, so it stands out as
 * an edge on any of the others.
 */
export const night = { line: '#6f86c2', light: '#344878', mid: '#24345e', deep: '#1a2747', dark: '#0c1327' };
/**
 * Warm tones, also from light to dark, but close together: even deep is still a pale colour,
 * unlike the deep of gold.
 */
export const cream = { light: '#fffdf2', mid: '#fff3d2', deep: '#f2d9a4' };

/** Ground and edge of the quality grades. */
export const quality: { dark: string; light: string }[] = [
  { dark: '#18223f', light: '#3c4d7d' },
  { dark: '#56607a', light: '#b9c3d8' },
  { dark: '#2f7d3b', light: '#7fd36b' },
  { dark: '#2158a8', light: '#6fb6ff' },
  { dark: '#8a2f93', light: '#f08bf0' },
  { dark: '#a8791a', light: '#ffe07a' },
  { dark: '#b3521a', light: '#ffae5e' },
  { dark: '#9c2222', light: '#ff7d6a' },
  { dark: '#a01c28', light: '#ff8a5e' },
  { dark: '#96142c', light: '#ff8a5e' },
  { dark: '#8a0f34', light: '#ff9a6a' },
];
