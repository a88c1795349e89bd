/*
 * Lets a player challenge the next stage of the main road. The stage is worked out from the
 * player's own progress; the request only confirms it, and a win moves that progress on.
 */
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import { sideOfStage } from '../battle';
import type { Handlers } from '../handler';
import { jumpFrom, passStage } from '../progress';
import { refuse, UNKNOWN } from '../refusal';
import { announce, circles } from '../shared/messages';
import { BEFORE_FIRST, PER_CHAPTER } from '../tables/road';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { battle } from '../verbs';

const BEHIND_THE_TIMES = -1;
const NO_MORE = -10_000;
/** The row of `MsgTemplates` that praises who has passed a chapter. */
const PASSED = 10_004;

/** Battles of the main road. */
export const fighting: Handlers = {
  /** Challenges the next stage; a victory passes it. */
  attack(me, { fightType, hitUserId }, world) {
    if (fightType !== FightType.ZHUXIAN) refuse(UNKNOWN);
    // Whoever stands below BEFORE_FIRST is treated as standing right on it, so the first challenge
    // is BEFORE_FIRST + 1.
    const next = Math.max(me.instanceVo!.instanceCityId, BEFORE_FIRST) + 1;
    if (!modelData.getInstancesInfoById(next)) refuse(NO_MORE);
    // A client that names another stage gets a copy of the present progress along with the
    // refusal.
    if (hitUserId !== next) refuse(BEHIND_THE_TIMES, { info: { ...me.instanceVo } });
    const record = battle(me, sideOfStage(next), fightType);
    // Zero is a victory, so a truthy result leaves before passStage.
    if (record.fightResult.winResult) {
      count(me, Counts.ANY_STAGE);
      return record;
    }
    const rewardItemList = passStage(me);
    // Whole only at a chapter's last stage: were PER_CHAPTER 10, the tenth stage would give 1 and
    // the eleventh 1.1, which is not announced.
    const chapter = (next - BEFORE_FIRST) / PER_CHAPTER;
    if (Number.isInteger(chapter))
      announce(world, PASSED, [`6|${me.userName}`, `2|${chapter}`], circles.server(me.own.zone));
    const { instanceGold } = me.own.recharge;
    return { ...record, rewardItemList, instanceGold, jumpInstance: jumpFrom(me, world.seconds()) };
  },
};
