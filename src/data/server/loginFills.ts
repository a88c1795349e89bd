/*
 * Hands a login reply to the stores as an ordered run of small functions, each passing a part of
 * the reply to its store. spreadLogin completes the reply, passes on the server's time, then runs
 * either the first-login list or the in-place list, followed by the list shared by both. Order
 * matters: the bag comes before the formations, and both before the stores that look at them.
 */
import { guard } from '~/engine/guard';
import type { loginBack } from '~/net/messages.generated';
import { liveBy } from '../kit/days';
import { stores, write } from '../stores';
import { fullBody } from './fullBody';

/**
 * The result is ignored, so a function may return whatever its store's operation gives back.
 */
type Fill = (body: loginBack) => unknown;

/** What only the first login brings, in this order. */
const first: Fill[] = [
  body => stores.packageData?.initItemList(body.backpackList),
  body => stores.packageData?.initEquipList(body.equipmentList),
  body => stores.packageData?.initGeneralList(body.generalList),
  body => stores.packageData?.initRuneList(body.runeList),
  body => stores.packageData?.initGemList(body.gemList),
  body => stores.packageData?.initrelicList(body.relicList),
  body => stores.packageData?.initMagicList(body.magicList),
  body => stores.packageData?.initDragonBallList(body.dragonBallList),
  body => stores.packageData?.initMagicWeaponList(body.magicWeaponList),
  body => stores.stanceData?.initStanceList(body.stanceList),
];

/** What a later login brings up to date in place, so that open panels keep their objects. */
const again: Fill[] = [
  body => stores.packageData?.matchLogin(body),
  body => stores.stanceData?.updateInfo(body.stanceList),
];

/** What every login brings. Bag and formations are there before it. */
const every: Fill[] = [
  () => stores.TaskData?.getThisLoginTime(),
  body => stores.PlayerTitleData?.initPlayerTitleList(body.playerTitles),
  body => stores.heroContractData?.initInfoList(body.deedList),
  body => stores.fightBeastData?.initpetList(body.petList),
  body => stores.PlayerTitleData?.initFeteMsg(body.heroFeteLv, body.equipFeteLv),
  body => write(stores.RechargeInfo, { totalRecharge: body.totalRecharge }),
  body => stores.activeData?.initDataList(body.activityConfigList),
  body => stores.SummonVo?.initsummonVo(body.playerLog ?? {}),
  body => stores.AssistantData?.inithelpBattleGenera(body.helpBattleGeneralId),
  body => stores.stanceData?.initAideHeroVoList(body.aideHeroIdList),
  body => stores.InstanceData?.initData(body.instanceVo),
  body => stores.InstanceData?.initOutLineData(body.offlineLoot),
  body => stores.TaskData?.initTaskList(body.taskList),
  body => stores.TaskData?.getlastShareTime(body.playerLog?.lastShareTime ?? 0),
  body => stores.TaskData?.getlastLoginTime(body.lastLoginTime),
  body => stores.LawMasterData?.initMatrixStoneList(body.matrixStone),
  body => stores.LawMasterData?.initEquipMatrixStone(body.equipMatrixStone),
  body => stores.TalentTreeData?.initTalentList(body.talentList),
  body => stores.TaskData?.updateDataLimitTask(body.timeLimitTaskList, 3),
  () => stores.SevenCamivalData?.init?.(),
  body => stores.loopGiftData?.initLoopGifts?.(body.loopGifts, true),
  () => stores.CustomVipGiftData?.init?.(),
  () => stores.moneyWingsData?.initOnce(),
  body => stores.goldLoadData?.initLogin?.(body.canGetReward, body.lastWorkingTimes),
];

/** Spreads a login reply over the stores; one that fails doesn't keep the others from theirs. */
export function spreadLogin(reply: Partial<loginBack>, isFirst: boolean): void {
  // Fields that the server left out get their defaults here, such as an empty list for a missing
  // gemList, so the functions can pass lists on without checking them.
  const body = fullBody('loginBack', reply);
  // This comes before the fills, so those that reckon with time find that of this reply.
  // Milliseconds become seconds: 1,700,000,000,000 is passed on as 1,700,000,000.
  liveBy(body.utcOffset, body.serverDate / 1000);
  // A first login goes through first and then every, a later one through again and then every.
  // Each function gets its own guard, so a store that throws costs only its own part.
  for (const fill of [...(isFirst ? first : again), ...every]) guard(fill, undefined, body);
}
