/*
 * Gives every hero six bond rows: four with other heroes, then two with pieces of equipment. The
 * parties decide who the friends are, and bondsOf fixes the ids, so other tables can name a bond
 * without reading this one.
 */
import type { AttrMap, PartnerRow } from '~/data/rows';
import { heroes } from '~art/figures/cast';
import { attack, table } from './kit';

/** Friends who like to travel together. */
export const companions = [
  [1, 2, 3, 5],
  [4, 13, 19, 7],
  [6, 17, 15, 10],
  [8, 14, 11, 21],
  [9, 24, 16, 22],
  [12, 18, 20, 23],
];

/** Three friends of the own party and one of the next. */
export function friendsOf(id: number): number[] {
  // A hero missing from all parties gives -1 here, and the next line then throws, so each new hero
  // needs a place in a party.
  const party = companions.findIndex(one => one.includes(id));
  const place = companions[party].indexOf(id);
  // The last party wraps round to the first: hero 23, fourth in its party, gets 12, 18, 20 and
  // then 5.
  const next = companions[(party + 1) % companions.length];
  return [...companions[party].filter(other => other !== id), next[place]];
}

const titles = ['同行', '旧识', '知音', '约定'];
const effects: AttrMap[] = [
  { phyAtk: 0.12, magAtk: 0.12 },
  { hpMax: 0.12 },
  { phyDef: 0.1, magDef: 0.1 },
  { phyAtk: 0.08, magAtk: 0.08, hpMax: 0.08 },
];
const gear = [
  { partner: 30701, name: '惯用之刃' },
  { partner: 30706, name: '贴身信物' },
];
const nameOf = new Map(heroes.map(({ id, name }) => [id, name]));

/** Ids of a hero's bonds: four with heroes, then two with equipment. */
export const bondsOf = (id: number): number[] => [1, 2, 3, 4, 5, 6].map(place => 10 * id + place);

export default table<PartnerRow>(
  heroes.flatMap(({ id }) => {
    // Hero 13 has the ids 131 to 136.
    const [a, b, c, d, weapon, ring] = bondsOf(id);
    const friends = friendsOf(id);
    return [
      ...[a, b, c, d].map((row, i) => ({
        id: row,
        name: `${titles[i]}·${nameOf.get(friends[i])}`,
        type: 1,
        partner: friends[i],
        effect: effects[i],
      })),
      ...[weapon, ring].map((row, i) => ({
        id: row,
        type: 2,
        ...gear[i],
        effect: i ? { hpMax: 0.15 } : attack(0.15),
      })),
    ];
  }),
);
