import FightType from '~/data/enums/FightType';
import { priceAfter, readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import type { AttrMap, SecretAreaRow } from '~/data/rows';
import { type BattleRecord, foes, type Side } from '../battle';
import type { Handlers } from '../handler';
import { blank, type Player } from '../player';
import { refuse } from '../refusal';
import { DIAMONDS } from '../tables/kit';
import { SIZES } from '../tables/SecretAreaBuffs';
import { easeOf, levelOfSecret, PER_GROUP, SECRET_STAGES } from '../tables/SecretAreas';
import { give, giveTogether, payOne } from '../things';
import { battle, sideNow } from '../verbs';
import { functionOpen } from '../wear';

const SECRET = 28;
const RESET_PRICES = 10_180;
const ALL_STARS = 3;
/** Who stands beside the boss of a stage. */
const folk = [1004, 1005, 1006, 1004];

const ALL_PASSED = -10_000;
const NOT_OFFERED = -1;
const TOO_FEW_STARS = -2;
const NOTHING_TO_RESET = -1;
const NOTHING_TO_SWEEP = -1;

/** A side with what its run's bonuses add: shares of attack, defence and life, and points of the rates. */
function strengthened(side: Side, bonuses: AttrMap): Side {
  const {
    phyAtk = 0,
    phyDef = 0,
    magDef = 0,
    hpMax = 0,
    hitRat = 0,
    evdRat = 0,
    crtRat = 0,
    atcRat = 0,
  } = bonuses;
  return {
    ...side,
    heroes: side.heroes.map(({ attr, ...hero }) => ({
      ...hero,
      attr: {
        ...attr,
        phyAtk: attr.phyAtk * (1 + phyAtk),
        magAtk: attr.magAtk * (1 + phyAtk),
        phyDef: attr.phyDef * (1 + phyDef),
        magDef: attr.magDef * (1 + magDef),
        hpMax: attr.hpMax * (1 + hpMax),
        hitRat: attr.hitRat + hitRat,
        evdRat: attr.evdRat + evdRat,
        crtRat: attr.crtRat + crtRat,
        atcRat: attr.atcRat + atcRat,
      },
    })),
  };
}

const HALF = 0.5;
const MOST_FALLEN = 2;

/** Whether a won battle passes its stage. No battle lasts longer than the 30 seconds that the second condition gives. */
export function isPassed(passCondition: number, { attFightPlayerVo, fightResult }: BattleRecord): boolean {
  const heroes = (attFightPlayerVo?.fightUnitVos ?? []).filter(({ hpMax }) => hpMax);
  const left = new Map(
    fightResult?.atkResidueHpList?.map(({ unitId, residueHp = 0 }) => [unitId, residueHp]),
  );
  const leftOf = ({ id }: (typeof heroes)[number]) => left.get(id) ?? 0;
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
  if (passCondition === 1) return sum(heroes.map(leftOf)) > HALF * sum(heroes.map(({ hpMax = 0 }) => hpMax));
  if (passCondition === 3) return heroes.filter(hero => !leftOf(hero)).length <= MOST_FALLEN;
  return true;
}

/** A bonus of each size, for three attributes. */
export function offer(): number[] {
  const attributes = Object.keys(modelData.getAllsecretAreaBuff() ?? {}).length / SIZES;
  const left = Array.from({ length: attributes }, (_, at) => at);
  return Array.from({ length: SIZES }, (_, size) => {
    const [attribute] = left.splice(Math.floor(Math.random() * left.length), 1);
    return SIZES * attribute! + size + 1;
  });
}

/** Notes a passed stage. The last one of a group pays for the group's stars and brings an offer. Answers the rewards. */
function pass(me: Player, { instanceId, difficulty, group }: SecretAreaRow): string[] {
  const run = me.own.secret;
  run.curInstanceId = instanceId;
  run.curStar += difficulty;
  run.usableStar += difficulty;
  run.maxStar = Math.max(run.maxStar, run.curStar);
  run.instanceVoList.push({ instanceId, curStar: difficulty });
  if (instanceId % PER_GROUP) return [];
  run.buffIds = instanceId < SECRET_STAGES ? offer() : [0, 0, 0];
  const stars = run.instanceVoList.slice(-PER_GROUP).reduce((sum, { curStar }) => sum + curStar, 0);
  return modelData
    .getAllsecretAreaRewardByGroup(group)
    .filter(({ needStar }) => stars >= needStar)
    .map(({ reward }) => reward);
}

/** The secret area: a run from its first stage on, in which the stars of each group buy strength for the next ones. */
export const secret: Handlers = {
  getSecretAreaInfo: ({ own }) => own.secret,

  secretAreaFight(me, { difficulty }) {
    if (!functionOpen(me, SECRET)) refuse();
    const run = me.own.secret;
    const rows = modelData.getSecretAreasByInstanse(run.curInstanceId + 1);
    if (!rows.length) refuse(ALL_PASSED);
    const row = rows.find(one => one.difficulty === difficulty) ?? refuse();
    const { instanceId, icon, passCondition, bossReward } = row;
    const guards = foes([icon, ...folk], levelOfSecret(instanceId), easeOf(difficulty), true);
    const fightData = battle(strengthened(sideNow(me), run.prop), guards, FightType.SECRET_AREA);
    if (!fightData.fightResult.winResult && !isPassed(passCondition, fightData))
      fightData.fightResult.winResult = 1;
    if (fightData.fightResult.winResult) return { fightData };
    // The battle's end shows what the boss had; what the group gives comes after it
    const rewardItemList = give(me, bossReward);
    return { fightData: { ...fightData, rewardItemList }, rewardList: giveTogether(me, pass(me, row)) };
  },

  /** An offer ends with its purchase. */
  buySecretAreaBuff(me, { buffId }) {
    const run = me.own.secret;
    const { prop, needStar } = modelData.getAllsecretAreaBuff()?.[buffId] ?? refuse(NOT_OFFERED);
    if (!run.buffIds.includes(buffId)) refuse(NOT_OFFERED);
    if (run.usableStar < needStar) refuse(TOO_FEW_STARS);
    run.usableStar -= needStar;
    for (const [attribute, share] of Object.entries(prop))
      run.prop[attribute] = (run.prop[attribute] ?? 0) + share;
    run.buffIds = [0, 0, 0];
    return undefined;
  },

  resetSecretArea(me) {
    const run = me.own.secret;
    if (!run.curInstanceId) refuse(NOTHING_TO_RESET);
    if (run.resetCount >= Number(modelData.getVipItemByVipLv(me.vipLv)?.secretAreaResetTimes ?? 0)) refuse();
    payOne(
      me,
      DIAMONDS,
      priceAfter(readPrices(modelData.getConfigById(RESET_PRICES)?.value), run.resetCount),
    );
    const { resetCount, maxStar } = run;
    me.own.secret = { ...blank('getSecretAreaInfoBack'), resetCount: resetCount + 1, maxStar };
    return undefined;
  },

  /** Passes the rest of a group with all stars, as far as they don't come to more than the best run had. */
  moppingSecretArea(me) {
    const run = me.own.secret;
    const first = run.curInstanceId + 1;
    const last = Math.min(Math.ceil(first / PER_GROUP) * PER_GROUP, Math.floor(run.maxStar / ALL_STARS));
    if (last < first) refuse(NOTHING_TO_SWEEP);
    const found: string[] = [];
    for (let stage = first; stage <= last; stage++) {
      const row = modelData.getSecretAreasByInstanse(stage).find(one => one.difficulty === ALL_STARS)!;
      found.push(row.bossReward, ...pass(me, row));
    }
    const { curInstanceId, curStar, usableStar, instanceVoList, prop } = me.own.secret;
    return { rewardList: giveTogether(me, found), curInstanceId, curStar, usableStar, instanceVoList, prop };
  },
};
