import { nearest } from '~/data/attr/numbers';
import type ShownHero from '~/data/attr/ShownHero';
import ColorType from '~/ui/uiUtils/ColorType';

/** Attack, defences and life, as boards tell them below their hero. */
export const mainValues = ({ lines }: ShownHero): string[] =>
  lines.map(({ name, value }) => `${name}：${value}`);

type Bonus = readonly [from: string, what: string, share: number];

/** Shares on all attributes with what they come from, in one coloured line. */
export function bonusText(bonuses: readonly Bonus[]): string {
  const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_GREEN: green } = ColorType;
  const told = bonuses.map(
    ([from, what, share]) => `<color=${white}>${from}</c><color=${green}>${what}${nearest(100 * share)}%</c>`,
  );
  return `<color=${white}>(</c>${told.join('   ')}<color=${white}>)</c>`;
}
