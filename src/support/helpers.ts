import { percent } from '~/data/attr/numbers';
import { getOneHelpAttr } from '~/data/attr/teamSources';
import { standing } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import { down, order } from '~/data/kit/order';
import { canImprove } from '~/data/kit/socket';
import modelData from '~/data/modelData';
import { assistantOpens, assistantSockets, assisting, strengthSlots } from '~/data/sockets';
import assistantData from '~/data/stores/AssistantData';
import type HeroVo from '~/data/vo/HeroVo';
import type { SlotShown } from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import Lang from '~/words/Lang';

/** Helpers' slots as the scene shows them: eight on its left, eight on its right. */
export const helpSlots = [
  [0, 1, 2, 3, 4, 5, 12, 13],
  [6, 7, 8, 9, 10, 11, 14, 15],
] as const;

/** What the last slots wait for. */
const strengths = [Lang[105418], Lang[105419], Lang[105420], Lang[105421]];

const opensWith = (slot: number): string =>
  strengths[slot - strengthSlots] ??
  modelData.getTitlesById(assistantSockets.title!({ location: 0, position: slot }) ?? 0)?.name2 ??
  '';

/** Whose helpers are shown. */
export interface HelpedTeam {
  helpers: readonly (HeroVo | 0 | undefined)[];
  title: number;
  /** How far the heroes of the formation have been advanced. */
  levels: readonly number[];
  isOwn: boolean;
}

/** What a slot shows: the helper with its share, or what opens the slot. */
export function helpSlot(slot: number, { helpers, title, levels, isOwn }: HelpedTeam): SlotShown {
  const hero = helpers[slot];
  if (hero) {
    const share = getOneHelpAttr(hero);
    const { info, kind, star } = ownedThing(hero);
    const grade = share > 0 ? `+${percent(share)}%` : '';
    return { thing: { info, kind, star, grade, name: hero.getShowName() } };
  }
  if (!assistantOpens(slot, title, levels)) return { locked: `${opensWith(slot)}\n${Lang[101338]}` };
  return { closed: !isOwn, dot: isOwn && canImprove(assistantSockets, { location: 0, position: slot }) };
}

/** A hero who could help, and how many bonds of the formation that would complete. */
export interface Candidate {
  hero: HeroVo;
  bonds: number;
}

const rank = order<Candidate>(
  down(({ bonds }) => bonds),
  down(({ hero }) => hero.xmlInfo.star),
  down(({ hero }) => hero.xmlInfo.rarity),
  down(({ hero }) => hero.srcId),
  down(({ hero }) => hero.reincarnateLevel),
  down(({ hero }) => hero.intensifyLevel),
);

/** Who can help, the best first; before them who does so in the slot now. */
export function helpCandidates(current?: HeroVo): Candidate[] {
  const told = (hero: HeroVo) => ({ hero, bonds: assistantData.getHelpHeroList(hero.srcId).length });
  const free = assistantData.critprocessing(heroes.list, [...standing(), ...assisting()]);
  return [...(current ? [told(current)] : []), ...free.map(told).sort(rank)];
}
