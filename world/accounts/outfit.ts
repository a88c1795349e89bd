import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { TablesRecord } from '~/data/rows';
import { type Player, places } from '../player';
import { giveOne, piecesOf, rowOf, single } from '../things';
import { deploy, isOpen, wear, wearAt } from '../wear';

/** Steps that recipes of players are made of. */

type Row = { id: number; star?: number; rarity?: number; type?: number; level?: number };
type Table = keyof TablesRecord;

export const rowsOf = <R extends Row>(table: Table): R[] =>
  Object.values(modelData.data?.[table] ?? {}) as unknown as R[];

/** Gives so many of each thing. */
export function gather(me: Player, ids: readonly number[], num: number): void {
  for (const id of ids) giveOne(me, id, num);
}

/** Makes heroes travel in the formation, each grown so far. Every ten advancements are a reincarnation. */
export function team(me: Player, heroes: readonly number[], level: number, advanced = 0): void {
  heroes.forEach((xmlId, location) => {
    const isFree = () => piecesOf(me, 4).find(piece => rowOf(piece) === xmlId && !piece.status);
    if (!isFree()) giveOne(me, xmlId, 1);
    const hero = single(me, 4, isFree()!.id)!;
    Object.assign(hero, {
      level,
      intensifyLevel: advanced % 10,
      reincarnateLevel: Math.floor(advanced / 10),
      skillLevel: Array(6).fill(Math.max(1, Math.min(level, me.title + 1))),
    });
    deploy(me, location, hero.id);
  });
}

const best = order<Row>(
  down(row => row.star),
  down(row => row.rarity),
  down(row => row.level),
);

/** Rows up to a star, the best first. */
const upTo = (table: Table, star: number, fits: (row: Row) => boolean = () => true): Row[] =>
  rowsOf(table)
    .filter(row => (row.star ?? 0) <= star && fits(row))
    .sort(best);

/** Gives every hero of the formation new gear up to a star: a whole set each, and what its places hold. */
export function dress(me: Player, star: number, level: number): void {
  const fresh = (row: Row) => giveOne(me, row.id, 1).id;
  me.stanceList.forEach(({ location, generalId }) => {
    if (!generalId) return;
    for (let place = 0; place < places.equipment; place++) {
      const pieces = upTo('Equipments', star, row => row.type === place + 1);
      wearAt(me, location, 'equipment', place, fresh(pieces[location % pieces.length]));
      const piece = me.equipmentList.find(({ id }) => id === me.stanceList[location].equipment[place])!;
      piece.level = level;
    }
    const sorts = {
      gem: (place: number) =>
        upTo('Gems', star, row => (row as { gemType?: number }).gemType === 1 + (place % 4)),
      rune: (place: number) => upTo('Runes', star, row => row.id % 100 === 1 + place),
      magic: (place: number) => upTo('Magics', star, row => row.type === 1 + place),
    };
    for (const [field, rows] of Object.entries(sorts) as [keyof typeof sorts, (typeof sorts)['gem']][]) {
      for (let place = 0; place < places[field]; place++)
        if (isOpen(me, field, place)) wearAt(me, location, field, place, fresh(rows(place)[0]));
    }
    wear(me, location, 'relic', fresh(upTo('Relics', star)[location]));
    if (star >= 7) wear(me, location, 'magicWeapon', fresh(upTo('MagicWeapons', star)[location % 4]));
  });
}
