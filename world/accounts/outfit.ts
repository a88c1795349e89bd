import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { Player } from '../player';
import { blank, places } from '../player';
import { Refusal } from '../refusal';
import { giveOne, piecesOf, single } from '../things';
import { aide, assist, deploy, heroRow, isOpen, wear } from '../wear';

/** Steps that recipes of players are made of. */

interface Row {
  id: number;
  star?: number;
  rarity?: number;
  type?: number;
  level?: number;
  gemType?: number;
}

export const rowsOf = (table: string): Row[] =>
  Object.values((modelData.data as Record<string, Record<string, Row>> | undefined)?.[table] ?? {});

/** Gives so many of each thing. */
export function gather(me: Player, ids: readonly number[], num: number): void {
  for (const id of ids) giveOne(me, id, num);
}

/** The last row of the table is only shown. */
const mostAdvanced = ({ star, rarity }: Row): number =>
  -1 +
  Math.max(
    ...Object.values(modelData.data?.GeneralIntensifys ?? {}).flatMap(row =>
      row.star === star && (row.rarity ?? 0) === rarity ? row.intensifyLevel : [],
    ),
  );

/** Makes heroes travel in the formation, each grown so far. Every ten advancements are a reincarnation. */
export function team(me: Player, heroes: readonly number[], level: number, advanced = 0): void {
  heroes.forEach((xmlId, location) => {
    const hero = single(me, 4, giveOne(me, xmlId, 1).id)!;
    const steps = Math.min(advanced, mostAdvanced(modelData.getHeroXmlInfo(xmlId)!));
    Object.assign(hero, {
      level,
      intensifyLevel: steps % 10,
      reincarnateLevel: Math.floor(steps / 10),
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

/** Rows of a table up to a star, the best first. */
const upTo = (table: string, star: number, fits: (row: Row) => boolean = () => true): Row[] =>
  rowsOf(table)
    .filter(row => (row.star ?? 0) <= star && fits(row))
    .sort(best);

/** Gives every hero of the formation new gear up to a star: a whole set each, and what its open places hold. */
export function dress(me: Player, star: number, level: number): void {
  const sorts = {
    gem: (place: number) => upTo('Gems', star, row => row.gemType === 1 + (place % 4)),
    rune: (place: number) => upTo('Runes', star, row => row.id % 100 === 1 + place),
    magic: (place: number) => upTo('Magics', star, row => row.type === 1 + place),
  };
  const fresh = (row: Row) => giveOne(me, row.id, 1).id;

  for (const { location, generalId } of me.stanceList) {
    if (!generalId) continue;
    for (let place = 0; place < places.equipment; place++) {
      const pieces = upTo('Equipments', star, row => row.type === place + 1);
      const id = fresh(pieces[location % pieces.length]);
      wear(me, location, 'equipment', id, place);
      me.equipmentList.find(piece => piece.id === id)!.level = level;
    }
    for (const field of ['gem', 'rune', 'magic'] as const) {
      for (let place = 0; place < places[field]; place++)
        if (isOpen(me, field, place)) wear(me, location, field, fresh(sorts[field](place)[0]), place);
    }
    const relics = upTo('Relics', star);
    if (relics.length) wear(me, location, 'relic', fresh(relics[location % relics.length]));
    if (heroRow(me, generalId)?.star === 7 && star === 7)
      wear(me, location, 'magicWeapon', fresh(upTo('MagicWeapons', star)[location % 4]));
  }
}

/** Fills posts beside the formation with whoever fits. */
export function post(me: Player, assistants: number, aides: number): void {
  const fill = (wanted: number, take: (place: number, id: number) => void) => {
    let place = 0;
    for (const { id } of [...piecesOf(me, 4)]) {
      if (place >= wanted) return;
      try {
        take(place, id);
        place++;
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
      }
    }
  };
  fill(aides, (site, id) => aide(me, site, id));
  fill(assistants, (place, id) => assist(me, place, id));
}

/** Pets by their kinds; the last one fights. */
export function tame(me: Player, kinds: readonly number[], level: number): void {
  me.petList = kinds.map(petId => ({ ...blank('PetVo'), petId, level, dragoBallList: Array(6).fill(0) }));
  me.petId = kinds.at(-1) ?? 0;
}

/** All talents at a level. */
export function learn(me: Player, level: number): void {
  me.talentList = rowsOf('Talents').map(({ id }) => ({ talentId: id, level }));
}
