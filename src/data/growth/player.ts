/*
 * Numbers and functions ask `owner` on every use, while the lists are taken once on import, so
 * they stay current only if the stores change them in place.
 */
import { dragonBalls, equips, heroes, relics, runes } from '~/data/bag/stores';
import { owner } from '~/data/vo/owner';
import type { Keeper } from './step';

/** The player whose bag this is. */
export const player: Keeper = {
  get level() {
    return owner.role?.()?.level ?? 0;
  },
  get title() {
    return owner.role?.()?.title ?? 0;
  },
  count: id => owner.bag?.getItemNumByXmlId(id) ?? 0,
  // Until `owner` can answer, a function counts as open.
  functionOpen: id => owner.functionOpen?.(id) ?? true,
  heroes: heroes.list,
  equips: equips.list,
  runes: runes.list,
  relics: relics.list,
  dragonBalls: dragonBalls.list,
};
