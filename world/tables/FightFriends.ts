import type { AttrMap, FightFriendRow } from '~/data/rows';
import { heroes } from '~art/figures/cast';
import { allBase, table } from './kit';
import { friendsOf } from './Partners';

const places = ['左翼', '右翼', '前哨', '后卫', '旗手', '向导'];
const gains: AttrMap[] = [
  { hpMax_R: 0.05 },
  { phyAtk_R: 0.05, magAtk_R: 0.05 },
  { phyDef_R: 0.05, magDef_R: 0.05 },
];

/** Ids of the six partner places of a hero. */
export const placesOf = (id: number): number[] => places.map((_, i) => 100 * id + i + 1);

const shares = (value: number) =>
  Object.fromEntries(Object.entries(allBase(value)).map(([name, part]) => [`${name}_R`, part]));

export default table<FightFriendRow>(
  heroes.flatMap(({ id }) => {
    const friends = friendsOf(id);
    const more = friendsOf(friends[3]).filter(other => other !== id && !friends.includes(other));
    const partners = [...friends, ...more].slice(0, places.length);
    return partners.map((partner, i) => ({
      id: placesOf(id)[i],
      name: places[i],
      partner,
      effectStr: '',
      baseAttr: gains[i % gains.length],
      attr1: shares(0.01),
      attr2: shares(0.02),
      attr3: shares(0.03),
    }));
  }),
);
