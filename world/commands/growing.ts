import { growth } from '~/data/growth';
import { LUCKIER_VIP } from '~/data/growth/equipment';
import { runeRoom, runeWorth, wakingGem } from '~/data/growth/gear';
import ItemXmlId from '~/data/ItemXmlId';
import { type Amount, Costs } from '~/data/kit/costs';
import modelData from '~/data/modelData';
import RuneVo from '~/data/vo/RuneVo';
import type { GeneralVo } from '~/net/messages.generated';
import { noteDone } from '../events/ledger';
import { Grown } from '../events/racePoints';
import { deedForm, equipForm, type Form, heroForm, relicForm, runeForm, weaponForm } from '../forms';
import { giveAll, isWayOpen, keeperOf, payStep, spentOn, step, stepBack, type Way } from '../growth';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { rowNamed } from '../rows';
import { announce, circles } from '../shared/messages';
import { chanceOf } from '../shared/moments';
import { DIAMONDS } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { fresh, giveOne, type Kind, pay, payOne, remove, rowOf, single } from '../things';
import { climb } from '../verbs';
import { slotAt } from '../wear';
import { makePetYoung } from './pets';

const HERO = 4;
const WEAPON = 13;
/** What `rebirth` calls pets. */
const PET = 8;

const ROLE_TOO_LOW = -2000;
const AT_TOP = -10_000;

const REFINED_STAR = 7;
const LUCKY = 0.1;
const RUNE_FOOD = 2;
const MOST_FOOD = 500;
/** Steps of a command that raises as far as the means go. */
const ALL_AT_ONCE = 100;

/** From here on emblems and shields are raised many steps at once. */
const MANY_FROM = 100;

const heroOf = (me: Player, id: number): GeneralVo =>
  (single(me, HERO, id) as GeneralVo | undefined) ?? refuse();

/** Takes a step back, for a diamond. */
function goBack<Data, Vo extends object>(me: Player, form: Form<Data, Vo>, way: Way, id: number) {
  payOne(me, DIAMONDS, 1);
  return { itemVoList: stepBack(me, form, way, id) };
}

/** Now and then a level that is paid for brings two, and to some players four. */
function luck({ userId, vipLv, own }: Player): number {
  const chance = chanceOf(`${userId} ${own.done[Counts.STRENGTHEN] ?? 0}`);
  return chance() >= LUCKY ? 1 : vipLv >= LUCKIER_VIP ? 4 : 2;
}

/** A contract takes cards of its own kind; the first one becomes the contract. */
function raiseDeed(me: Player, xmlId: number): void {
  const deed = me.deedList.find(one => one.xmlId === xmlId) ?? refuse();
  const vo = deedForm.of(deed);
  payStep(me, 'contract', vo, { top: -2, short: -3 });
  const cards = growth.contract.price(vo)?.spares ?? 0;
  if ((growth.contract.spares?.(vo, keeperOf(me)) ?? 0) < cards) refuse();
  if (deed.level) deed.num -= cards;
  deedForm.enter(deed, growth.contract.next(vo));
}

/** The row of `MsgTemplates` for a hero's rebirth. */
const REBORN = 10002;

/** Raising what the player has, by the rules that the game's own panels show. */
export const growing: Handlers = {
  // Heroes

  generalLevelUp(me, { id, level }) {
    const results = { gate: ROLE_TOO_LOW, top: ROLE_TOO_LOW };
    const raised = climb(level, () => step(me, heroForm, 'heroLevel', id, results));
    count(me, Counts.HERO_LEVEL, raised);
    return undefined;
  },

  /** The second id is a hero's, or the item's that stands in for one. */
  generalIntensify(me, { id, id2 }, world) {
    const hero = heroForm.of(me.generalList.find(one => one.id === id) ?? refuse());
    const takesHero = !!growth.advancement.price(hero)?.spares;
    const results = { top: -5, spares: -4 };
    const itemVoList = step(me, heroForm, 'advancement', id, results, takesHero ? [id2] : []);
    const { generalXmlId, reincarnateLevel } = me.generalList.find(one => one.id === id)!;
    if (reincarnateLevel > hero.reincarnateLevel) {
      const raised = `12|${generalXmlId}_${10 * reincarnateLevel}`;
      announce(world, REBORN, [`6|${me.userName}`, raised], circles.server(me.own.zone));
    }
    return { itemVoList };
  },
  generalDegeneration: (me, { id }) => goBack(me, heroForm, 'advancement', id),

  generalAwaken(me, { id, costIds }) {
    const itemVoList = step(me, heroForm, 'awakening', id, { top: AT_TOP }, costIds);
    return { generalList: [heroOf(me, id)], itemVoList };
  },
  generalAwakenReturn(me, { id }) {
    const given = goBack(me, heroForm, 'awakening', id);
    return { generalList: [heroOf(me, id)], ...given };
  },

  /** Location -1 raises all skills, the lowest first, as far as the coins go. */
  generalSkillLevelUp(me, { id, skillLocation }) {
    const record = heroOf(me, id);
    const raise = (slot: number) => {
      const hero = heroForm.of(record);
      if (!slot) refuse(-1);
      if (!hero.getSkillLevelArray(me.title)[slot]) refuse(-2);
      payStep(me, 'skill', { hero, slot }, { gate: -4, top: -4 });
      record.skillLevel[slot]++;
      count(me, Counts.SKILL);
    };
    if (skillLocation >= 0) raise(skillLocation);
    else
      climb(ALL_AT_ONCE, () => {
        const open = heroForm.of(record).getSkillLevelArray(me.title);
        const levels = open.map((level, slot) => (slot && level) || Number.POSITIVE_INFINITY);
        raise(levels.indexOf(Math.min(...levels)));
      });
    return undefined;
  },
  magicSkillLevelUp(me, { id }) {
    step(me, heroForm, 'magicSkill', id);
    return undefined;
  },

  troopEquipLevelUp(me, { id, equipIndex }) {
    const steps = equipIndex === 100 && me.level >= MANY_FROM ? ALL_AT_ONCE : 1;
    climb(steps, () => step(me, heroForm, 'emblems', id, { top: -2 }));
    return {};
  },
  generalShieldLevelUp(me, { id, type }) {
    const steps = type === 1 && me.level >= MANY_FROM ? ALL_AT_ONCE : 1;
    climb(steps, () => step(me, heroForm, 'shield', id, { gate: -2 }));
    return undefined;
  },
  levelUpStarForceBead(me, { generalId, location }) {
    const record = heroOf(me, generalId);
    const hero = heroForm.of(record);
    const power = modelData.getAllStarPowerNames()?.[location + 1] ?? refuse();
    payStep(me, 'starPower', { hero, bead: location, power });
    record.starForceBead = hero.starForceBead.map((level, bead) => level + (bead === location ? 1 : 0));
    return undefined;
  },

  /** Levels and skills go back to 1. */
  generalRebirth(me, { id }) {
    const record = heroOf(me, id);
    const hero = heroForm.of(record);
    const costs = new Costs().addItems(growth.heroLevel.refund(hero));
    for (const slot of hero.skillLevel.keys()) costs.addItems(growth.skill.refund({ hero, slot }));
    const spent = costs.list();
    if (!spent.length) refuse();
    Object.assign(record, { level: 1, exp: 0, skillLevel: hero.skillLevel.map(() => 1) });
    payOne(me, DIAMONDS, 1);
    return { itemVoList: giveAll(me, spent) };
  },

  /** A free hero, piece of equipment or rune becomes as it was when it was new; a magic weapon also while it is worn. */
  rebirth(me, { type, id }) {
    if (type === PET) return makePetYoung(me, id);
    const form = { 3: equipForm, 4: heroForm, 5: runeForm, 13: weaponForm }[type] ?? refuse();
    const kind = form.kind as Kind;
    const piece = single(me, kind, id) ?? refuse();
    const { status } = piece;
    if (status && kind !== WEAPON) refuse();
    const vo = form.of(piece as never);
    const spent = spentOn(vo);
    if (!spent.some(({ num }) => num > 0)) refuse(-2);
    Object.assign(piece, fresh(kind, rowOf(piece)), { id, num: 1, status });
    // Runes are made new for nothing
    if (!(vo instanceof RuneVo)) payOne(me, DIAMONDS, 1);
    return { itemVoList: giveAll(me, spent) };
  },

  // Equipment

  /** Strengthening for coins. Levels that come by luck don't make the next ones dearer: all cost what was shown. */
  equipmentLvUpSend(me, { ids, nums }) {
    const crtLog: number[] = [];
    ids.slice(0, 6).forEach((id, i) => {
      const piece = (single(me, 3, id) as (typeof me.equipmentList)[number]) ?? refuse();
      const paid = equipForm.of(piece);
      climb(nums[i], () => {
        if (piece.level >= me.level) refuse();
        const { coins } = me;
        payStep(me, 'strengthening', paid);
        paid.LV++;
        piece.cost += coins - me.coins;
        const more = Math.min(luck(me), me.level - piece.level);
        piece.level += more;
        crtLog.push(more);
        count(me, Counts.STRENGTHEN);
      });
    });
    return { equipmentList: me.equipmentList.filter(({ id }) => ids.includes(id)), crtLog };
  },

  /** Refining takes materials and a plain piece of the same star, whose coins come back. */
  intensifyEquipmentSend(me, { id, consumeId }) {
    const piece = me.equipmentList.find(one => one.id === id) ?? refuse();
    if ((modelData.getEquipXmlInfo(piece.equipmentId)?.star ?? 0) < REFINED_STAR) refuse(-1);
    return { itemVoList: step(me, equipForm, 'refining', id, { top: -2, spares: -3 }, [consumeId]) };
  },
  intensifyEquipmentBackSend: (me, { id }) => goBack(me, equipForm, 'refining', id),

  equipBreach(me, { id, costIds }) {
    const results = { gate: ROLE_TOO_LOW, top: -2 };
    return { itemVoList: step(me, equipForm, 'breach', id, results, costIds) };
  },
  equipBreachReturn: (me, { id }) => goBack(me, equipForm, 'breach', id),
  equipEnchantment(me, { id }) {
    step(me, equipForm, 'enchantment', id);
    noteDone(me, Grown.ENCHANTED);
    return undefined;
  },

  // Runes

  /** Runes eat runic experience and other runes, with what those have eaten, as far as they can use it. */
  runeLevelUp(me, { id, consumeItems, consumeRuneIds }) {
    if (consumeItems.length + consumeRuneIds.length > MOST_FOOD) refuse();
    const rune = single(me, 5, id) as (typeof me.runeList)[number];
    const star = (rune && modelData.getRuneXmlInfoById(rune.xmlId)?.star) ?? refuse();
    const stepOf = (level: number) => modelData.getRuneLevels(level, star)?.cost ?? 0;
    if (!stepOf(rune.level)) refuse();

    const room = runeRoom(runeForm.of(rune));
    let exp = 0;
    const given: Amount[] = [];
    for (const { itemId, num } of consumeItems) {
      const item = modelData.getItemXmlInfo(itemId);
      if (item?.useEffect !== RUNE_FOOD || num < 1) refuse();
      const worth = Number(item?.usePara);
      const used = Math.min(num, Math.ceil(Math.max(0, room - exp) / worth));
      payOne(me, itemId, used);
      exp += used * worth;
    }
    for (const foodId of consumeRuneIds) {
      if (exp >= room) break;
      const food = me.runeList.find(one => one.id === foodId && !one.status && one !== rune) ?? refuse();
      const vo = runeForm.of(food);
      exp += runeWorth(vo);
      // Its levels are eaten, all else comes back
      given.push(...spentOn(Object.assign(vo, { LV: 1 })));
      remove(me, 5, foodId);
    }
    if (!exp) refuse();

    rune.exp += exp;
    for (let need = stepOf(rune.level); need && rune.exp >= need; need = stepOf(rune.level)) {
      rune.exp -= need;
      rune.level++;
    }
    giveAll(me, given);
    return undefined;
  },
  runeEnhance(me, { id, costIds }) {
    const results = { top: -2, short: -3, spares: -4 };
    return { itemVoList: step(me, runeForm, 'runeGrade', id, results, costIds) };
  },
  runeEnchantment(me, { id }) {
    step(me, runeForm, 'runeSeal', id);
    noteDone(me, Grown.ENGRAVED);
    return undefined;
  },

  // Relics

  relicLevelUp(me, { id, level }) {
    climb(level, () => step(me, relicForm, 'relicLevel', id));
    return {};
  },
  relicLevelUpReturn: (me, { id }) => goBack(me, relicForm, 'relicLevel', id),
  relicEnhance: (me, { id, costIds }) => ({
    itemVoList: step(me, relicForm, 'relicAdvance', id, { top: AT_TOP }, costIds),
  }),
  relicEnhanceReturn: (me, { id }) => goBack(me, relicForm, 'relicAdvance', id),

  // Gem souls, contracts and talents

  /** The first step wakes the soul, for which the player needs a good gem of its type. */
  gemSoulLevelUp(me, { stanceLocation, gemSoulLocation }) {
    const { gemSoul } = slotAt(me, stanceLocation);
    if (!(gemSoulLocation in gemSoul)) refuse();
    const soul = { position: gemSoulLocation, id: gemSoul[gemSoulLocation] };
    const gems = me.gemList.map(({ xmlId }) => modelData.getGemXmlInfo(xmlId));
    if (!isWayOpen(me, 'gemSoul')) refuse(-4);
    if (soul.id >= 0) payStep(me, 'gemSoul', soul, { short: -2, top: -3, gate: -4 });
    else if (!gems.some(gem => gem?.gemType === gemSoulLocation + 1 && gem.level >= wakingGem)) refuse(-4);
    gemSoul[gemSoulLocation] = growth.gemSoul.next(soul).id;
    return { afterGemSoulId: gemSoul[gemSoulLocation] };
  },

  deedLevelUp(me, { xmlId }) {
    raiseDeed(me, xmlId);
    return undefined;
  },
  deedEnhance(me, { id }) {
    raiseDeed(me, id);
    return undefined;
  },

  /** All spare cards that can't raise their contract any more, or never could. */
  decomposeDeed(me) {
    let exp = 0;
    for (const deed of me.deedList) {
      const { isMax, xmlInfo } = deedForm.of(deed);
      if (deed.num < 2 || (xmlInfo.star > 4 && !isMax)) continue;
      exp += (deed.num - 1) * xmlInfo.expParam;
      deed.num = 1;
    }
    if (!exp) refuse(-1);
    giveOne(me, ItemXmlId.CONTRACTEXP, exp);
    return { exp };
  },

  talentLevelUp(me, { id }) {
    const row = rowNamed('Talents', id);
    const levelOf = (talentId: number) => me.talentList.find(one => one.talentId === talentId)?.level ?? 0;
    const level = levelOf(id) + 1;
    if (row.parent.some(before => levelOf(before) < level * row.unLockLevel)) refuse(-1);
    const next = modelData.getTalentInfoByStarAndLevel(row.star, level) || refuse(-2);
    pay(me, next.costNum);
    me.talentList = [...me.talentList.filter(one => one.talentId !== id), { talentId: id, level }];
    return { talentList: [{ talentId: id, level }] };
  },
};
