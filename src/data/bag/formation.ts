import { Store } from '~/data/kit/store';
import type HeroVo from '~/data/vo/HeroVo';
import type { StanceRecord } from '~/data/vo/records';
import StanceVo from '~/data/vo/StanceVo';
import { heroes } from './stores';

/** The five slots of the formation, in the server's order. */
export const slots = new Store<StanceVo, StanceRecord>({
  key: slot => slot.location,
  keyOf: record => record.location,
  make: record => {
    const slot = new StanceVo();
    slot.init(record);
    return slot;
  },
  change: (slot, record) => slot.updateData(record),
});

/** Aides by site, from 0: a hero, or 0 or -1 for none. Whether a site is open its conditions tell. */
export const aides: (HeroVo | 0 | -1)[] = [];

/** The hero in a slot. */
export const heroAt = (location: number): HeroVo | undefined => {
  const id = slots.find(location)?.generalId;
  return id ? heroes.find(id) : undefined;
};

/** The heroes of the formation, without those of the slots named. */
export const standing = (except?: number): HeroVo[] =>
  slots.list.flatMap(slot => (slot.location === except ? [] : (heroAt(slot.location) ?? [])));

/** The aides, without the one at a site. */
export const aiding = (except?: number): HeroVo[] =>
  aides.flatMap((aide, site) => (typeof aide === 'object' && site !== except ? aide : []));
