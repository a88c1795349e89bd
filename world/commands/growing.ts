import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import { refuse } from '../refusal';
import { Counts, count } from '../tasks';
import { giveOne, pay, payOne, remove, single } from '../things';
import { climb } from '../verbs';

const COINS = 10001;
const HERO_EXP = 10004;
const RELIC_ESSENCE = 20110;

const HIGHEST_HERO = 200;
const ROLE_TOO_LOW = -2000;
const NO_ROW = -10_000;

const REFINED_STAR = 7;
const MOST_REFINED = 20;
const NOT_REFINED = { star: -1, top: -2, material: -3 };

const RUNE_FOOD = 2;
const MOST_FOOD = 500;

/** Raising what the player has: a level needs its price, and nothing grows beyond the role. */
export const growing: Handlers = {
  generalLevelUp(me, { id, level }) {
    const hero = single(me, 4, id) as (typeof me.generalList)[number] | undefined;
    const star = (hero && modelData.getHeroXmlInfo(hero.generalXmlId)?.star) ?? refuse();
    if (!hero) return refuse();
    const raised = climb(level, () => {
      if (hero.level >= Math.min(me.level, HIGHEST_HERO)) refuse(ROLE_TOO_LOW);
      payOne(me, HERO_EXP, modelData.getGeneralLevelModel(star, hero.level)?.levelUpExp ?? refuse(NO_ROW));
      hero.level++;
    });
    count(me, Counts.heroLevel, raised, hero.level);
    return undefined;
  },

  /** Strengthening for coins. */
  equipmentLvUpSend(me, { ids, nums }) {
    const crtLog: number[] = [];
    ids.slice(0, 6).forEach((id, i) => {
      const piece = (single(me, 3, id) as (typeof me.equipmentList)[number]) ?? refuse();
      const star = modelData.getEquipXmlInfo(piece.equipmentId)?.star ?? refuse();
      const raised = climb(nums[i], () => {
        if (piece.level >= me.level) refuse();
        const price = modelData.getCostByNTAndStar(piece.level, piece.level + 1, star);
        payOne(me, COINS, price);
        piece.level++;
        piece.cost += price;
      });
      crtLog.push(...Array(raised).fill(1));
    });
    count(me, Counts.strengthen, crtLog.length);
    return { equipmentList: me.equipmentList.filter(({ id }) => ids.includes(id)), crtLog };
  },

  /** Refining takes materials and a plain piece of the same star, whose coins come back. */
  intensifyEquipmentSend(me, { id, consumeId }) {
    const piece = single(me, 3, id) as (typeof me.equipmentList)[number];
    const star = (piece && modelData.getEquipXmlInfo(piece.equipmentId)?.star) ?? refuse();
    if (star < REFINED_STAR) refuse(NOT_REFINED.star);
    if (piece.enchantLevel >= MOST_REFINED) refuse(NOT_REFINED.top);
    const food = me.equipmentList.find(one => one.id === consumeId) ?? refuse(NOT_REFINED.material);
    const isPlain = !food.status && !food.enchantLevel && !food.breachLevel;
    if (!isPlain || food === piece || modelData.getEquipXmlInfo(food.equipmentId)?.star !== star)
      refuse(NOT_REFINED.material);
    pay(
      me,
      modelData.getRefiningInfoByStarAndLevel(star, piece.enchantLevel + 1)?.material ?? refuse(NO_ROW),
    );
    const { cost } = food;
    remove(me, 3, consumeId);
    piece.enchantLevel++;
    return { itemVoList: cost ? [giveOne(me, COINS, cost)] : [] };
  },

  /** Runes eat other runes, with what those have eaten, and runic experience. */
  runeLevelUp(me, { id, consumeItems, consumeRuneIds }) {
    if (consumeItems.length + consumeRuneIds.length > MOST_FOOD) refuse();
    const rune = single(me, 5, id) as (typeof me.runeList)[number];
    const star = (rune && modelData.getRuneXmlInfoById(rune.xmlId)?.star) ?? refuse();
    const stepOf = (level: number, of = star) => modelData.getRuneLevels(level, of)?.cost ?? 0;
    if (!stepOf(rune.level)) refuse();

    let exp = 0;
    for (const { itemId, num } of consumeItems) {
      const item = modelData.getItemXmlInfo(itemId);
      if (item?.useEffect !== RUNE_FOOD || num < 1) refuse();
      payOne(me, itemId, num);
      exp += num * Number(item?.usePara);
    }
    for (const foodId of consumeRuneIds) {
      const food = me.runeList.find(one => one.id === foodId && !one.status && one !== rune) ?? refuse();
      const row = modelData.getRuneXmlInfoById(food.xmlId) ?? refuse();
      exp += row.offerExp;
      for (let level = 1; level < food.level; level++) exp += stepOf(level, row.star);
      remove(me, 5, foodId);
    }
    if (!exp) refuse();

    rune.exp += exp;
    for (let need = stepOf(rune.level); need && rune.exp >= need; need = stepOf(rune.level)) {
      rune.exp -= need;
      rune.level++;
    }
    if (!stepOf(rune.level)) rune.exp = 0;
    return undefined;
  },

  relicLevelUp(me, { id, level }) {
    const relic = single(me, 9, id) as (typeof me.relicList)[number];
    const row = (relic && modelData.getRelicById(relic.xmlId)) ?? refuse();
    climb(level, () => {
      if (relic.level >= me.level) refuse();
      payOne(me, RELIC_ESSENCE, row.expParam + row.expParam2 * relic.level);
      relic.level++;
    });
    return {};
  },
};
