/*
 * Gives each hero up to six rows, one for each partner, where the partner's index also picks the
 * row's id, name and gain.
 */
import type { AttrMap, FightFriendRow } from '~/data/rows';
import { heroes } from '~art/figures/cast';
import { allBase, table } from './kit';
import { friendsOf } from './Partners';

const places = ['左翼', '右翼', '前哨', '后卫', '旗手', '向导'];
/**
 * Taken in turn by index modulo 3, so the first and the fourth place both give life.
 */
const gains: AttrMap[] = [
  { hpMax_R: 0.05 },
  { phyAtk_R: 0.05, magAtk_R: 0.05 },
  { phyDef_R: 0.05, magDef_R: 0.05 },
];

/** Ids of the six partner places of a hero. */
export const placesOf = (id: number): number[] => places.map((_, i) => 100 * id + i + 1);

/** Of all attributes, the place's own ones first: the game names the first. */
const shares = (own: AttrMap, value: number): AttrMap => {
  // A Set keeps the order of first insertion, so the place's own names stay in front and aren't
  // repeated further down.
  const names = new Set([...Object.keys(own), ...Object.keys(allBase(0)).map(name => `${name}_R`)]);
  return Object.fromEntries([...names].map(name => [name, value]));
};

export default table<FightFriendRow>(
  heroes.flatMap(({ id }) => {
    const friends = friendsOf(id);
    // Fills up from the friends of the fourth friend, leaving out the hero himself and those he
    // already has.
    const more = friendsOf(friends[3]).filter(other => other !== id && !friends.includes(other));
    const partners = [...friends, ...more].slice(0, places.length);
    return partners.map((partner, i) => {
      const gain = gains[i % gains.length];
      return {
        id: placesOf(id)[i],
        name: places[i],
        partner,
        effectStr: '',
        baseAttr: gain,
        attr1: shares(gain, 0.01),
        attr2: shares(gain, 0.02),
        attr3: shares(gain, 0.03),
      };
    });
  }),
);
