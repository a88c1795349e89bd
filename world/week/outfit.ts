/*
 * Turns what a player holds into strength, by sending the guest's commands and taking a refusal as
 * the sign to try the next place or to stop. useAll sets the order: open the bag, fill the
 * formation and dress it, join what is spare, fill the outer posts, then feed, train, grow and
 * buy. Growing is driven by Steps, which stepsOf builds from what is worn and grow sends until
 * each one is stuck. What grow found short goes to shop, and after a last round to the caller.
 * Nothing is kept between calls; the player's state is read again after commands that change it.
 */
import { FOUR, joined } from '~/data/compounds';
import { type Growth, growth, isPaid, lacking } from '~/data/growth';
import { infoOf } from '~/data/itemKinds';
import { down, order, up } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { CommandName } from '~/net/cmdConfig';
import type { Fields } from '~/net/codec';
import { equipForm, type Form, heroForm, relicForm, runeForm, weaponForm } from '../forms';
import { isWayOpen, keeperOf, type Way } from '../growth';
import type { Player } from '../player';
import { DIAMONDS } from '../tables/kit';
import { type Kind, type Piece, piecesOf, rowOf } from '../things';
import { heroRow } from '../wear';
import type { Guest } from './Guest';

/** How a diligent player uses what he has: wears the best of it, and lets grow what is worn. */

const HERO = 4;
/**
 * Kinds differ in which of these fields they have, so each is optional.
 */
const infoFor = (piece: Piece) => infoOf(rowOf(piece)) as { star?: number; rarity?: number; level?: number };
/**
 * Star decides first, then rarity, then level: star 5 with rarity 1 comes before star 4 with
 * rarity 3. The level is the one in the piece's info, not the one on the piece itself.
 */
const quality = order<Piece>(
  down(piece => infoFor(piece).star),
  down(piece => infoFor(piece).rarity),
  down(piece => infoFor(piece).level),
);
/**
 * Best first, which deploy and dress rely on and sparesFor turns round. The filter makes a new
 * list, so sorting it leaves the player's own order alone.
 */
const free = (me: Player, kind: Kind): Piece[] =>
  piecesOf(me, kind)
    .filter(({ status }) => !status)
    .sort(quality);
const pieceOf = (me: Player, kind: Kind, id: number) => piecesOf(me, kind).find(piece => piece.id === id);

type Slot = Player['stanceList'][number];

/** What a hero wears, and how it is put on. */
const worn: {
  kind: Kind;
  /**
   * The ids by place; the index is the place that wear is given. Kinds with a single place wrap it
   * in a list of one.
   */
  at: (slot: Slot) => readonly number[];
  /**
   * Must answer something falsy when refused, as dress then tries the next place.
   */
  wear: (guest: Guest, location: number, place: number, id: number) => unknown;
}[] = [
  {
    kind: 3,
    at: slot => slot.equipment,
    wear: (guest, location, _, id) => guest.ask('equipEquipmentSend', { location, ids: [id] }),
  },
  {
    kind: 5,
    at: slot => slot.rune,
    wear: (guest, stanceLocation, runeLocation, runeId) =>
      guest.ask('equipRune', { stanceLocation, runeLocation, runeId }),
  },
  {
    kind: 6,
    at: slot => slot.gem,
    wear: (guest, stanceLocation, gemLocation, gemId) =>
      guest.ask('equipGem', { stanceLocation, gemLocation, gemId }),
  },
  {
    kind: 11,
    at: slot => slot.magic,
    wear: (guest, stanceLocation, magicLocation, magicId) =>
      guest.ask('equipMagic', { stanceLocation, magicLocation, magicId }),
  },
  {
    kind: 9,
    at: slot => [slot.relic],
    wear: (guest, location, _, relicId) => guest.ask('equipRelic', { location, relicId }),
  },
  {
    kind: 13,
    at: slot => [slot.magicWeapon],
    wear: (guest, location, _, id) => guest.ask('equipMagicWeapon', { location, id }),
  },
];

/** Sends the best heroes out. Who gives way to a better one gives back what he had cost. */
function deploy(guest: Guest): void {
  // The heroes are listed once, but the places are read again for each, since the hero before may
  // have changed them.
  for (const hero of free(guest.me, HERO)) {
    // Empty places come first, then the weakest hero: places with star 5, nobody and star 3 are
    // tried as nobody, star 3, star 5. So a newcomer drives out the weakest he can.
    const places = guest.me.stanceList
      .map(({ location, generalId }) => ({ location, old: pieceOf(guest.me, HERO, generalId) }))
      .sort((a, b) => (a.old && b.old ? quality(b.old, a.old) : Number(!!a.old) - Number(!!b.old)));
    for (const { location, old } of places) {
      if (old && !quality.beats(hero, old)) continue;
      // A refusal for one place doesn't rule out the others.
      if (!guest.ask('generalBattle', { id: hero.id, location })) continue;
      // Only once the new hero stands in his place, so a refused change costs the old one nothing.
      if (old) guest.ask('rebirth', { type: HERO, id: old.id });
      break;
    }
  }
}

/** Whether a thing could take the place of another: pieces of equipment have their own, gems and the like their sorts. */
function replaces(piece: Piece, old: Piece): boolean {
  // The first of the three fields that is there names the sort. Where neither thing has one, both
  // are undefined and equal, and quality alone decides.
  const sort = ({ type, gemType, attribute }: Record<string, unknown>) => type ?? gemType ?? attribute;
  const [one, other] = [piece, old].map(thing => sort(infoOf(rowOf(thing)) as never));
  return one === other && quality.beats(piece, old);
}

/** Puts on whatever is better than what is worn. */
function dress(guest: Guest): void {
  // Tries each free piece, best first, on the places of heroes in the formation, and stops at the
  // first that takes it. The places are read again for each piece, so a better one put on just
  // before isn't replaced by a worse.
  for (const { kind, at, wear } of worn) {
    for (const piece of free(guest.me, kind)) {
      const places = guest.me.stanceList.flatMap(slot =>
        slot.generalId ? at(slot).map((id, place) => ({ location: slot.location, place, id })) : [],
      );
      places.some(({ location, place, id }) => {
        // Types of equipment count from 1 and places from 0, so type 1 fits place 0 alone.
        if (kind === 3 && (infoOf(rowOf(piece)) as { type: number }).type !== place + 1) return false;
        // An id of 0 or less means that nothing is worn there, and the piece needs no comparison.
        const old = id > 0 && pieceOf(guest.me, kind, id);
        if ((old && !replaces(piece, old)) || !wear(guest, location, place, piece.id)) return false;
        if (old) guest.ask('rebirth', { type: kind, id: old.id });
        return true;
      });
    }
  }
}

/**
 * How many places are tried in each list. The lists may be shorter, as empty counts what lies
 * beyond their end as free: [7, 0] with 4 places gives 1, 2 and 3.
 */
const POSTS = 16;
const AIDES = 4;
const COMPANIONS = 6;
const STONES = 9;

/** The places of a list where nobody is. */
const empty = (list: readonly number[], places: number): number[] =>
  Array.from({ length: places }, (_, place) => place).filter(place => !list[place]);

/** Gives the posts outside the formation to those who are left. */
function post(guest: Guest): void {
  // Each hero gets one post at most, and the lists are read again for each, as the one before may
  // have taken a place.
  for (const { id } of free(guest.me, HERO)) {
    const { aideHeroIdList: aides, helpBattleGeneralId: assistants, stanceList } = guest.me;
    const srcId = heroRow(guest.me, id)?.srcId;
    // Aide comes first, then companion, then helper. As a companion he is asked for only where the
    // friendship of the hero in the formation names his srcId as partner.
    const isTaken =
      empty(aides, AIDES).some(site => guest.ask('equipAide', { site, id })) ||
      stanceList.some(({ generalId, battlePartner }) =>
        empty(battlePartner, COMPANIONS).some(
          location =>
            modelData.getFightFriendById(heroRow(guest.me, generalId)?.fightFriend?.[location] ?? 0)
              ?.partner === srcId &&
            guest.ask('equipBattlePartner', { generalId, battlePartnerId: id, location }),
        ),
      );
    if (!isTaken)
      empty(assistants, POSTS).some(location =>
        guest.ask('changeHelpBattleGeneral', { location, generalId: id }),
      );
  }
  for (const { id } of free(guest.me, 10))
    empty(guest.me.equipMatrixStone, STONES).some(formation =>
      guest.ask('equipMatrixStone', { formation, id }),
    );
}

const BEST_STAR = 7;
/** So many make one of the next star; so many heroes are kept for each in the formation, who may need them. */
const SET = 5;
const KEPT = 3;
/**
 * The most that one command asks for. When joining by star, a larger number is split, 120 into 50,
 * 50 and 20; when opening the bag, the rest stays for another time.
 */
const MOST = 50;

/** Joins spare things: four equal ones, and five of a star that nobody wears any more. */
function join(guest: Guest): void {
  // Pairs the type that the command knows with the kind that the pieces have; the two numbers
  // needn't agree.
  for (const [type, kind] of [
    [4, 6],
    [11, 11],
    [10, 10],
  ] as const) {
    // The list is taken once per kind, so what comes out of a joining is not joined further before
    // the next call.
    for (const piece of free(guest.me, kind))
      if (piece.num >= FOUR && joined(rowOf(piece)))
        guest.ask('compoundSend', {
          action: 1,
          type,
          star: rowOf(piece),
          num: type === 10 ? 50 : 2,
          ids: [],
        });
  }
  for (const [type, kind] of [
    [1, 4],
    [2, 3],
  ] as const) {
    // Stays empty for equipment, so nothing of that is held back.
    const heroes = piecesOf(guest.me, kind).filter(({ status }) => kind === HERO && status === 1);
    // Goes upwards and reads the spare things anew for each star, so that what star 2 yields can
    // be joined at star 3.
    for (let star = 2; star < BEST_STAR; star++) {
      // A pile counts as often as it has pieces: a num of 3 puts the same id in three times.
      const spare = free(guest.me, kind)
        .filter(piece => infoFor(piece).star === star)
        .flatMap(({ id, num }) => Array<number>(num).fill(id));
      // Counts only heroes in the formation with this very star, as it is their needs that are
      // provided for.
      const kept = KEPT * heroes.filter(piece => infoFor(piece).star === star).length;
      // With 23 spare heroes and one of that star in the formation 3 are kept, and the other 20
      // make 4. If fewer are spare than are kept, the number is negative and nothing is sent.
      for (let num = Math.floor((spare.length - kept) / SET); num > 0; num -= MOST) {
        const ask = { type, star, num: Math.min(MOST, num) };
        // Only the last star before the best names its pieces; below it the ids stay empty.
        if (star < BEST_STAR - 1) guest.ask('compoundSend', { action: 1, ...ask, ids: [] });
        else guest.ask('compoundSend', { action: 0, ...ask, ids: spare.splice(0, SET) });
      }
    }
  }
}

/**
 * Values of useEffect that are acted on here; items with others stay in the bag.
 */
const OPEN = [1, 91];
const JOIN = 5;
const CHOOSE = 102;

/** Opens what lies in the bag. */
function open(guest: Guest): void {
  // Walks over a copy, since using an item can change the bag meanwhile.
  for (const { itemId, num } of [...guest.me.backpackList]) {
    const { useEffect = 0, usePara = '' } = modelData.getItemXmlInfo(itemId) ?? {};
    if (OPEN.includes(useEffect))
      guest.ask('useItemSend', { itemId, num: useEffect === 91 ? 1 : Math.min(num, MOST) });
    if (useEffect === CHOOSE) guest.ask('useItemSend', { itemId, num: -1 });
    const need = Number(usePara);
    // Only whole sets are used: with 100 pieces and a need of 30, 90 go and 10 stay. A usePara
    // that is no number gives NaN, and the comparison fails.
    if (useEffect === JOIN && num >= need)
      guest.ask('useItemSend', { itemId, num: need * Math.min(MOST, Math.floor(num / need)) });
  }
}

/** What is missing for the next steps: ids of items, and the names of spare things. */
export type Short = Set<number | string>;

/** One thing and one way in which it could grow now. */
interface Step {
  /**
   * Tells steps apart in grow's list of stuck ones. Since the steps are built anew each round, it
   * must come out the same for the same thing and way, and differ for any other.
   */
  name: string;
  way: Way;
  /**
   * What the growth record of the way takes; its shape differs from way to way.
   */
  thing: object;
  /**
   * Gets as many spare ids as the price asks for, and answers something falsy when refused.
   */
  send: (guest: Guest, spares: number[]) => unknown;
  /** Kind of the things that are used up for it. */
  uses?: keyof typeof spareForms;
}

/**
 * For each kind that can be used up, the keeper's list it belongs in and the form that makes its
 * entry.
 */
const spareForms = {
  3: ['equips', equipForm],
  4: ['heroes', heroForm],
  5: ['runes', runeForm],
  9: ['relics', relicForm],
} as const;

/**
 * The cast drops the type of the thing, so it rests on stepsOf to pair each way with a thing of
 * the right shape.
 */
const recordOf = (way: Way) => growth[way] as unknown as Growth<object>;

/** A rare thing is never used up for a plain one. */
const PRECIOUS = 2;

/** The ids of what can be used up for a step. */
function sparesFor(me: Player, { way, thing, uses }: Step): number[] {
  if (!uses) return [];
  const [list, form] = spareForms[uses];
  // Reversed, so that the poorest come first and are the first to be used up.
  return free(me, uses)
    .reverse()
    .filter(piece => (infoFor(piece).rarity ?? 0) < PRECIOUS && piece.id !== (thing as { id: number }).id)
    .flatMap(piece => {
      // Each piece is tested alone, as a single one in a keeper with nothing else in that list; if
      // it fits, its id counts once for each of the pile.
      const vo = (form as Form<object, object>).of({ ...piece, num: 1 });
      const fits = recordOf(way).spares?.(thing, keeperOf(me, { [list]: [vo] }));
      return fits ? Array<number>(piece.num).fill(piece.id) : [];
    });
}

/**
 * These go into a Short beside the item ids. They match no item in a shop, and are there to be
 * read.
 */
const spareNames = { 3: 'spare equipment', 4: 'spare heroes', 5: 'spare runes', 9: 'spare relics' } as const;

/**
 * Serves twice: as the number of levels asked for at once, and as how far a thing may run ahead of
 * the lowest one.
 */
const BATCH = 5;

type Asked = <N extends CommandName>(name: N, body: Fields<N>) => (guest: Guest) => unknown;
/**
 * For steps that use up no pieces: the body is settled when the step is built, and the spares are
 * ignored.
 */
const asks: Asked = (name, body) => guest => guest.ask(name, body);

/** All that is worn, with the ways in which it grows. */
function stepsOf(me: Player): Step[] {
  const steps: Step[] = [];
  // Drops ways that aren't open to the player yet. The last argument is needed where one thing has
  // several steps of the same way.
  const add = (
    way: Way,
    thing: object,
    send: Step['send'],
    uses?: Step['uses'],
    at: number | string = '',
  ) => {
    if (isWayOpen(me, way))
      steps.push({ name: `${way} ${(thing as { id?: number }).id} ${at}`, way, thing, send, uses });
  };
  // Only pieces with status 1 are grown, in the form that the growth records read.
  const used = <Data, Vo extends { id: number }>(kind: Kind, form: Form<Data, Vo>): Vo[] =>
    piecesOf(me, kind).flatMap(piece => (piece.status === 1 ? form.of(piece as Data) : []));

  for (const hero of used(HERO, heroForm)) {
    const { id } = hero;
    add('heroLevel', hero, asks('generalLevelUp', { id, level: BATCH }));
    // The id is put beside the hero because the step's name is made from it.
    add(
      'skill',
      Object.assign({ hero, slot: 1 }, { id }),
      asks('generalSkillLevelUp', { id, skillLocation: -1 }),
    );
    // The id falls back to 0 when the price asks for no spare hero.
    add('advancement', hero, (guest, [id2 = 0]) => guest.ask('generalIntensify', { id, id2 }), 4);
    add('emblems', hero, asks('troopEquipLevelUp', { id, equipIndex: 0 }));
    add('shield', hero, asks('generalShieldLevelUp', { id, type: 0 }));
    add('magicSkill', hero, asks('magicSkillLevelUp', { id }));
    add('awakening', hero, (guest, costIds) => guest.ask('generalAwaken', { id, costIds }), 4);
    // All beads of a hero share his id, so the bead goes into the name; otherwise one that is
    // stuck would stop the others.
    Object.values(modelData.getAllStarPowerNames() ?? {}).forEach((power, bead) => {
      const thing = Object.assign({ hero, bead, power }, { id });
      add(
        'starPower',
        thing,
        asks('levelUpStarForceBead', { generalId: id, location: bead }),
        undefined,
        bead,
      );
    });
  }
  for (const equip of used(3, equipForm)) {
    const { id } = equip;
    add('strengthening', equip, asks('equipmentLvUpSend', { ids: [id], nums: [BATCH] }));
    // Equipment below the best star is not refined at all.
    if (equip.xmlInfo.star === BEST_STAR)
      add(
        'refining',
        equip,
        (guest, [consumeId = 0]) => guest.ask('intensifyEquipmentSend', { id, consumeId }),
        3,
      );
    add('breach', equip, (guest, costIds) => guest.ask('equipBreach', { id, costIds }), 3);
    add('enchantment', equip, asks('equipEnchantment', { id }));
  }
  for (const rune of used(5, runeForm)) {
    const { id } = rune;
    add('runeSeal', rune, asks('runeEnchantment', { id }));
    add('runeGrade', rune, (guest, costIds) => guest.ask('runeEnhance', { id, costIds }), 5);
  }
  for (const relic of used(9, relicForm)) {
    const { id } = relic;
    add('relicLevel', relic, asks('relicLevelUp', { id, level: 1 }));
    add('relicAdvance', relic, (guest, costIds) => guest.ask('relicEnhance', { id, costIds }), 9);
  }
  for (const weapon of used(13, weaponForm))
    add('magicWeapon', weapon, asks('levelUpMagicWeapon', { id: weapon.id }));
  for (const { location, gemSoul, generalId } of me.stanceList) {
    if (!generalId) continue;
    gemSoul.forEach((id, position) => {
      const send = asks('gemSoulLevelUp', { stanceLocation: location, gemSoulLocation: position });
      // Location and position are both in the name, as equal ids in two places would otherwise
      // pass for one step.
      add('gemSoul', { id, position }, send, undefined, `${location} ${position}`);
    });
  }
  return steps;
}

/** The steps of those things that are behind in each way. */
function lowest(steps: readonly Step[]): Step[] {
  // The least level is found for each way by itself, since levels of different ways can't be
  // compared.
  const least = new Map<Way, number>();
  const levelOf = ({ way, thing }: Step) => recordOf(way).level(thing);
  for (const step of steps)
    least.set(step.way, Math.min(levelOf(step), least.get(step.way) ?? Number.POSITIVE_INFINITY));
  // With levels 3, 7 and 8 the first two may grow and 8 waits, as it isn't below 3 + 5.
  return steps.filter(step => levelOf(step) < least.get(step.way)! + BATCH);
}

/** Lets everything that is worn grow evenly, until nothing more is possible. Answers what is short. */
function grow(guest: Guest, ways?: readonly Way[]): Short {
  const short: Short = new Set();
  const stuck = new Set<string>();
  // Each step of a round either succeeds or becomes stuck, and the loop ends when no step is left.
  // So a success has to use something up or bring the thing nearer its top.
  for (;;) {
    // Stuck steps are taken out before the lowest are sought, or one that can't grow would hold
    // back all others of its way. Without ways the test gives undefined, which isn't false, and
    // all pass.
    const steps = lowest(
      stepsOf(guest.me).filter(({ name, way }) => !stuck.has(name) && ways?.includes(way) !== false),
    );
    if (!steps.length) return short;
    for (const step of steps) {
      const { way, thing, send } = step;
      const record = recordOf(way);
      const price = record.price(thing);
      // Made anew for each step, as the one before may have spent what this one needs.
      const keeper = keeperOf(guest.me);
      const isHeld = record.gates?.(thing, keeper).some(({ holds }) => !holds);
      // A step without a price, behind a gate or at its top becomes stuck without being noted as
      // short, since buying wouldn't help it.
      if (price && !isHeld && record.level(thing) < record.top(thing)) {
        const spares = price.spares ? sparesFor(guest.me, step) : [];
        // Payment is reckoned here first, so that a command is sent only when it can be met. If it
        // is refused all the same, the step is stuck too.
        if (isPaid(price, keeper, spares.length) && send(guest, spares.slice(0, price.spares))) continue;
        for (const { id } of [...lacking(price, keeper), ...(price.experience?.from ?? [])]) short.add(id);
        // A way whose price has spares must therefore be added with its kind in uses.
        if ((price.spares ?? 0) > spares.length) short.add(spareNames[step.uses!]);
      }
      // Holds for this call only; the next one tries the step again.
      stuck.add(step.name);
    }
  }
}

/** Feeds the runes that are worn with all that nobody wears. */
function feedRunes(guest: Guest): void {
  const food = modelData.getItemsByUseEffect(2).map(({ id }) => id);
  for (;;) {
    const { me } = guest;
    // The worn rune with the lowest level, chosen anew each round, so that the food is spread.
    // Within this method the name hides the function lowest.
    const [lowest] = piecesOf(me, 5)
      .filter(({ status }) => status === 1)
      .sort(order(up(rune => rune.level)));
    // At most 20 of each item go into one command; the rest follows in the next rounds.
    const consumeItems = me.backpackList.flatMap(({ itemId, num }) =>
      food.includes(itemId) ? { type: 2, itemId, num: Math.min(num, 20) } : [],
    );
    const star = infoFor(lowest ?? ({ id: 0 } as Piece))?.star ?? 0;
    // Only runes with fewer stars than the one that is fed are used up. With no rune worn the star
    // is 0, and none qualifies.
    const consumeRuneIds = free(me, 5).flatMap(rune => ((infoFor(rune).star ?? 0) < star ? rune.id : []));
    if (!lowest || !(consumeItems.length || consumeRuneIds.length)) return;
    // A refusal ends the feeding, as the same request would only be made again.
    if (!guest.ask('runeLevelUp', { id: lowest.id, consumeItems, consumeRuneIds })) return;
  }
}

/** What is learned and kept for all heroes together, and the souls that good gems wake. */
function study(guest: Guest): void {
  // Only negative ids are asked for here; the others grow step by step in grow.
  for (const { location, gemSoul } of guest.me.stanceList)
    if (isWayOpen(guest.me, 'gemSoul'))
      for (const [gemSoulLocation, id] of gemSoul.entries())
        if (id < 0) guest.ask('gemSoulLevelUp', { stanceLocation: location, gemSoulLocation });
  // askOn repeats until a refusal, so each talent is raised as far as it goes before the next gets
  // its turn.
  for (const { id } of Object.values(modelData.getAllTalents() ?? {})) guest.askOn('talentLevelUp', { id });
  for (const id of [1, 2, 3]) guest.askOn('magicTrain', { id });
  for (let id = 0; id < 17; id++) guest.askOn('magicTrainMedal', { id });
  for (const { xmlId } of guest.me.deedList) guest.askOn('deedLevelUp', { xmlId });
  for (const { id, evoLevel } of Object.values(modelData.data?.Pets ?? {}))
    if (!evoLevel) guest.ask('petActivate', { petId: id });
  // Read after the activations, so pets that were just gained are raised as well.
  for (const { petId } of guest.me.petList) {
    guest.askOn('petLevelUp', { id: 0, petId });
    guest.askOn('petStarUp', { petId });
  }
  for (const { id } of Object.values(modelData.getAllPetPartners() ?? {}))
    guest.ask('petPartnerActivate', { partnerId: id });
  // Chosen after the pets have grown. toSorted leaves the player's list in its order, and among
  // equal levels the earlier pet wins.
  const best = guest.me.petList.toSorted((a, b) => b.level - a.level)[0];
  if (best && best.petId !== guest.me.petId) guest.ask('petSetBattle', { petId: best.petId, type: 1 });
}

/** What everybody can use: draws, souls of heroes, gems. */
const ALWAYS: Short = new Set([20_016, 20_015, 20_181, 20_182, 20_183, 20_832]);

/** Buys what is short with the currencies of the modes. Diamonds have better uses. */
function shop(guest: Guest, short: Short): void {
  // parseInt takes the number at the front of the price, which is compared as the currency.
  const all = Object.values(modelData.data?.Shops ?? {}).filter(
    ({ price }) => Number.parseInt(price, 10) !== DIAMONDS,
  );
  // What is short comes first, so that the lasting wishes get only what is left of the currencies.
  for (const wanted of [short, ALWAYS]) {
    let goods = all.filter(({ itemId }) => wanted.has(itemId));
    // Buys one of each per round and drops what is refused, so the money is spread: if B of A, B
    // and C is refused, the next round has A and C.
    while (goods.length) goods = goods.filter(({ id }) => guest.ask('shop_Buy', { id, num: 1 }));
  }
}

/** Uses all that the player has. Answers what is short then. */
export function useAll(guest: Guest): Short {
  // First of all, so that what comes out of the bag can be used by all that follows.
  open(guest);
  // Before dressing, as places without a hero are passed over there.
  deploy(guest);
  dress(guest);
  // Before they are joined, spare ones may serve what is worn
  grow(guest, ['breach', 'awakening']);
  join(guest);
  // Once more, as joining may have made something better than what is worn.
  dress(guest);
  post(guest);
  feedRunes(guest);
  study(guest);
  // The inner call runs first, and its list of what is short is what gets bought.
  shop(guest, grow(guest));
  // Spends what was just bought, and answers only what is lacking even then.
  return grow(guest);
}
