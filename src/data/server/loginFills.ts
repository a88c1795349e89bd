import { guard } from '~/engine/guard';
import type { loginBack } from '~/net/messages.generated';
import { callStore, setStore } from '../callStore';
import { fullBody } from './fullBody';

type Fill = (body: loginBack) => unknown;

/** What only the first login brings, in this order. */
const first: Fill[] = [
  body => callStore('packageData', 'initItemList', body.backpackList),
  body => callStore('packageData', 'initEquipList', body.equipmentList),
  body => callStore('packageData', 'initGeneralList', body.generalList),
  body => callStore('packageData', 'initRuneList', body.runeList),
  body => callStore('packageData', 'initGemList', body.gemList),
  body => callStore('packageData', 'initrelicList', body.relicList),
  body => callStore('packageData', 'initMagicList', body.magicList),
  body => callStore('packageData', 'initDragonBallList', body.dragonBallList),
  body => callStore('packageData', 'initMagicWeaponList', body.magicWeaponList),
  body => callStore('goldLoadData', 'initLogin', body.canGetReward, body.lastWorkingTimes),
  () => callStore('TaskData', 'getThisLoginTime'),
  body => callStore('stanceData', 'initStanceList', body.stanceList),
];

/** What a later login brings up to date in place, so that open panels keep their objects. */
const again: Fill[] = [
  body => callStore('packageData', 'matchLogin', body),
  body => callStore('stanceData', 'updateInfo', body.stanceList),
];

/** What every login brings. Bag and formations are there before it. */
const every: Fill[] = [
  body => callStore('PlayerTitleData', 'initPlayerTitleList', body.playerTitles),
  body => callStore('heroContractData', 'initInfoList', body.deedList),
  body => callStore('fightBeastData', 'initpetList', body.petList),
  body => callStore('PlayerTitleData', 'initFeteMsg', body.heroFeteLv, body.equipFeteLv),
  body => setStore('RechargeInfo', { totalRecharge: body.totalRecharge }),
  body => callStore('activeData', 'initDataList', body.activityConfigList),
  body => callStore('SummonVo', 'initsummonVo', body.playerLog ?? {}),
  body => callStore('AssistantData', 'inithelpBattleGenera', body.helpBattleGeneralId),
  body => callStore('stanceData', 'initAideHeroVoList', body.aideHeroIdList),
  body => callStore('InstanceData', 'initData', body.instanceVo),
  body => callStore('InstanceData', 'initOutLineData', body.offlineLoot),
  body => callStore('TaskData', 'initTaskList', body.taskList),
  body => callStore('TaskData', 'getlastShareTime', body.playerLog?.lastShareTime ?? 0),
  body => callStore('TaskData', 'getlastLoginTime', body.lastLoginTime),
  body => callStore('LawMasterData', 'initMatrixStoneList', body.matrixStone),
  body => callStore('LawMasterData', 'initEquipMatrixStone', body.equipMatrixStone),
  body => callStore('TalentTreeData', 'initTalentList', body.talentList),
  body => callStore('TaskData', 'updateDataLimitTask', body.timeLimitTaskList, 3),
  () => callStore('SevenCamivalData', 'init'),
  body => callStore('loopGiftData', 'initLoopGifts', body.loopGifts, true),
];

/** Spreads a login reply over the stores; one that fails doesn't keep the others from theirs. */
export function spreadLogin(reply: Partial<loginBack>, isFirst: boolean): void {
  const body = fullBody('loginBack', reply);
  for (const fill of [...(isFirst ? first : again), ...every]) guard(fill, undefined, body);
}
