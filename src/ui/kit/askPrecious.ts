import uicreator from '../uicreator';
import ColorType from '../uiUtils/ColorType';

const coloured = (colour: string, text: string): string => `<color=${colour}>${text}</c>`;

/** Asks before something precious is used up; with nothing precious among it the step is taken at once. */
export function askPrecious(
  go: () => void,
  title: string,
  [before, what, after]: readonly [before: string, what: string | undefined, after: string],
): void {
  const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_RED: red } = ColorType;
  const text = coloured(white, before) + coloured(red, what ?? '') + coloured(white, after);
  if (what) uicreator.showImperialCityRefreshAtkPanel(go, title, text);
  else go();
}
