import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { Player } from '../player';
import { blank, places } from '../player';
import { Refusal } from '../refusal';
import { giveOne, piecesOf, single } from '../things';
import { aide, assist, befriend, deploy, functionOpen, heroRow, isOpen, setStone, wear } from '../wear';

/** Steps that recipes of players are made of. All keep to the rules of the game; only prices aren't asked. */

interface Row {
  id: number;
  star?: number;
  rarity?: number;
  type?: number;
  level?: number;
  gemType?: number;
  evoLevel?: number;
}

const TALENTS = 21;
const PETS = 29;
const SCHOOL = 55;
/** From this level on a skill of the school opens those after it. */
const SKILL_LEVEL = 3;

export const rowsOf = (table: string): Row[] =>
  Object.values((modelData.data as Record<string, Record<string, Row>> | undefined)?.[table] ?? {});

/** Gives so many of each thing. */
export function gather(me: Player, ids: readonly number[], num: number): void {
  for (const id of ids) giveOne(me, id, num);
}

/** Makes heroes travel in the formation. The first lends a new role its picture. */
export function team(me: Player, heroes: readonly number[]): void {
  if (!modelData.getHeroXmlInfo(me.headIcon)) me.headIcon = heroes[0];
  heroes.forEach((xmlId, location) => {
    deploy(me, location, giveOne(me, xmlId, 1).id);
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
export function dress(me: Player, star: number): void {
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
      wear(me, location, 'equipment', fresh(pieces[location % pieces.length]), place);
    }
    for (const field of ['gem', 'rune', 'magic'] as const) {
      for (let place = 0; place < places[field]; place++)
        if (isOpen(me, field, place)) wear(me, location, field, fresh(sorts[field](place)[0]), place);
    }
    const relics = upTo('Relics', star);
    if (relics.length && isOpen(me, 'relic', 0))
      wear(me, location, 'relic', fresh(relics[location % relics.length]));
    if (heroRow(me, generalId)?.star === 7 && isOpen(me, 'magicWeapon', 0))
      wear(me, location, 'magicWeapon', fresh(upTo('MagicWeapons', star)[location % 4]));
  }
}

/** Lets go of the gear that nobody wears. */
export function dropSpare(me: Player): void {
  for (const kind of [3, 5, 6, 9, 11, 13] as const) {
    const pieces = piecesOf(me, kind);
    pieces.splice(0, pieces.length, ...pieces.filter(({ status }) => status));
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

/** Every hero of the formation gets the companions that it fights best with. */
export function accompany(me: Player): void {
  for (const { generalId } of me.stanceList) {
    (heroRow(me, generalId)?.fightFriend ?? []).forEach((row, place) => {
      const { partner } = modelData.getFightFriendById(row)!;
      befriend(me, generalId, place, giveOne(me, partner, 1).id);
    });
  }
}

/** The kind of pet that somebody has: there are so many. */
export const petOf = (i: number): number => 1 + (i % 13);

/** Pets by their kinds, with the dragon balls that they can wear; the last one fights. */
export function tame(me: Player, kinds: readonly number[], level: number, stars = 0): void {
  if (!functionOpen(me, PETS)) return;
  const slots = Object.values(modelData.getAllDragonBallLocation() ?? {});
  const balls = upTo('DragonBalls', stars > 5 ? 7 : 5);
  me.petList = kinds.map(petId => {
    const { star } = modelData.getPetById(petId)!;
    const dragoBallList = slots.map(({ needStar, needEnhanceLv }, place) => {
      if (star < needStar || stars < needEnhanceLv) return 0;
      const ball = single(me, 12, giveOne(me, balls.find(({ type }) => type === 1 + place)!.id, 1).id)!;
      ball.status = 1;
      return ball.id;
    });
    return { ...blank('PetVo'), petId, level, intensifyLevel: stars, dragoBallList };
  });
  me.petId = kinds.at(-1) ?? 0;
  const bonds = Object.values(modelData.getAllPetPartners() ?? {});
  me.petPartnerIds = bonds.flatMap(({ id, partner }) =>
    partner.every(pet => kinds.includes(pet)) ? id : [],
  );
}

/** Sets stones of a level into the formation, each kind in turn. */
export function setStones(me: Player, level: number): void {
  const stones = rowsOf('MatrixStones').filter(row => row.level === level);
  for (let place = 0; place < 9; place++)
    setStone(me, place, giveOne(me, stones[place % stones.length].id, 1).id);
}

/** Raises all talents to a level, as far as those before them allow. */
export function learn(me: Player, level: number): void {
  if (!functionOpen(me, TALENTS)) return;
  const levels = new Map<number, number>();
  for (const { id, star, parent = [], unLockLevel } of Object.values(modelData.getAllTalents() ?? {})) {
    const allowed = parent.map(before => Math.floor((levels.get(before) ?? 0) / (unLockLevel || 1)));
    levels.set(id, Math.min(level, modelData.getTalentCountByStar(star), ...(unLockLevel ? allowed : [])));
  }
  me.talentList = [...levels].map(([talentId, reached]) => ({ talentId, level: reached }));
}

/** Studies at the school of magic so far in each tier, and learns its skills one after the other. */
export function study(me: Player, lowLevel: number, middleLevel: number, highLevel: number): void {
  if (!functionOpen(me, SCHOOL)) return;
  const reached = [lowLevel, middleLevel, highLevel];
  let point = 0;
  for (const row of Object.values(modelData.data?.MagicTrains ?? {}))
    if (row.level <= reached[row.type - 1]) point += row.point ?? 0;
  const medal = me.own.training.medal.split('|').map(() => {
    const level = Math.min(SKILL_LEVEL, point);
    point -= level;
    return level;
  });
  me.own.training = { lowLevel, middleLevel, highLevel, point, medal: medal.join('|') };
}
