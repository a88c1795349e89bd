import { guard } from '~/engine/guard';
import { good } from '~/net/good';
import type { getReadInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import gameRoleDataManager from '../gameRoleDataManager';
import { midnight } from '../kit/days';
import { stores, write } from '../stores';
import altarData from '../stores/altarData';
import instanceData from '../stores/InstanceData';
import timeUtil from '../timeUtil';
import { tellNewDay } from './newDay';

// What the game asks for beside the login. Stores that are not there yet are skipped.

/** What one answer brings for recharging, welfare, chat, friends and mail. */
const fills: ((body: getReadInfoBack) => unknown)[] = [
  body => stores.RechargeInfo?.init(body.getRechargeActivityInfoBack ?? {}),
  body => stores.activeData?.initServerData?.(body.getActivityDataBack ?? {}),
  body => stores.welfareData?.initFirst?.(body.getWelfareRecordBack ?? {}),
  body => stores.chatData?.initChatList?.(body.getChatMessageBack?.msgList ?? []),
  body => stores.friendData?.initFriendBlackList(body.getBlacklistBack?.blacklist),
  body => stores.friendData?.initFriendApplyList(body.getRequestFriendInfoBack?.requestFriendList),
  body => stores.friendData?.initFriendList(body.getFriendInfoBack?.friendList),
  body => stores.mailData?.initEmailData?.(body.getGameMessageBack?.messageList ?? []),
];

/** Fills those stores, then calls on: a feature in trouble doesn't keep the player out. */
export function askReadInfo(done: () => void): void {
  serviceProxy.getReadInfo(({ head, body }) => {
    if (head.result === 1) for (const fill of fills) guard(fill, undefined, body);
    done();
  });
}

const askKillGeneral = (type: number, fromLevel: number): void => {
  if (gameRoleDataManager.roleVo.level < fromLevel) return;
  serviceProxy.getKillGeneralInfo(
    { type },
    good(body => stores.killGeneralData?.initData?.(body, type)),
  );
};

/** Who caught the player and who calls for help may have changed while nobody was here. */
const askCaptives = (): void =>
  serviceProxy.getMySlaveInfo(good(body => stores.catchLoserData?.init(body, 99)));

/** The requests that nothing waits for, in their order. */
const questions: (() => void)[] = [
  () => serviceProxy.getTitleGiftInfo(good(body => stores.PlayerTitleData?.initKingWelfareData(body))),
  () =>
    serviceProxy.getTotalRechargeActivityInfo(
      { type: 3 },
      good(body => stores.activeData?.initTodaySpecial(body)),
    ),
  () =>
    serviceProxy.getActivityPuzzleInfo(good(body => stores.WildBossData?.initGoldPigList?.(body.taskList))),
  () => serviceProxy.getActivityFestivalBossInfo(good(body => stores.WildBossData?.initNianData?.(body))),
  () => serviceProxy.getWildBossInfo(good(body => stores.WildBossData?.initwildbosslist?.(body))),
  () => serviceProxy.getCrossWildBossInfo(good(body => stores.WildBossData?.initCorssWildbosslist?.(body))),
  () => serviceProxy.getPoachHeroInfo(good(body => stores.WildBossData?.initzhengzhaoData?.(body))),
  () => askKillGeneral(1, 10),
  () => askKillGeneral(2, 100),
  () => askKillGeneral(3, 150),
  () => serviceProxy.getTopBattlefieldInfo(good(body => write(stores.PealBattleModel, { allInfo: body }))),
  () => serviceProxy.getScoreArenaInfo(good(body => stores.integralArenaData?.initInfoList(body))),
  () => serviceProxy.getGloryTeamInfo(good(body => stores.gloryTeamData?.init(body))),
  () =>
    serviceProxy.getHeroKingInfo(
      good(body => {
        const { generalKingGiftIds: gifts, generalKingGiftStartTime: start } = gameRoleDataManager.roleVo;
        stores.HeroKingData?.init?.(body);
        if (gifts) stores.HeroKingData?.getHeroKingGiftEndTime?.(gifts, start);
      }),
    ),
  askCaptives,
];

/** What the features' stores ask for themselves. */
const ownLoads: (() => unknown)[] = [
  () => stores.LegendData?.initLegendIsHaveBuy?.(),
  () => stores.WildBossData?.getsecret?.(),
  () => stores.diamondCarnivalData?.load(),
  () => stores.WildBossData?.getforhelpdata?.(),
  () => stores.SummonData?.getNewData(),
  () => stores.SummonData?.getNeweverydayGiftsData(),
  () => stores.SummonData?.getNewlist(),
  () => stores.SummonData?.refreshMagicTrainData(),
  () => stores.WildBossData?.getCrossMineData?.(),
  () => stores.rollingDrawData?.load(),
  () => stores.leagueInvadeData?.invadedInfo?.(),
  () => stores.LimitActivitiesData?.initData?.(),
  () => stores.MergeServerActivityData?.initData?.(),
  () => stores.CrossActivityData?.initData?.(),
  () => stores.HolidayActivityData?.initData?.(),
  () => stores.SecretOrderData?.initData?.(),
  () => stores.vipLimitData?.initData(),
  () => stores.treasureData?.initData(),
  () => stores.PlayerTitleData?.initDoubleElevenData(),
  () => altarData.ask(),
  () => stores.legionData?.getCrossCorpsBattleInfo?.(),
];

/** The server's midnight before all was last known. */
let knownOn = 0;

/**
 * The server sells the new day's goods from midnight on, and the game learns of them a little later. From a second before
 * until then, nobody here can tell what a purchase would bring.
 */
export const isDayKnown = (): boolean => midnight(timeUtil.getCurTime() + 1) === knownOn;

/** Asks for everything, as after the first sign-in; the city can do without most of it for a moment. */
export function askAll(done: () => void): void {
  const today = timeUtil.getZoreTime();
  askReadInfo(() => {
    guard(done, undefined);
    // Answers come in the order of the questions: with this one all is known that was asked until now
    serviceProxy.heartbeat(() => {
      knownOn = today;
    });
  });
  for (const ask of questions) guard(ask, undefined);
  for (const load of ownLoads) guard(load, undefined);
}

/**
 * After a later sign-in: what was paid, written or said unheard meanwhile. On a new day, and where answers were lost,
 * everything.
 */
export function askAgain(isBehind: boolean): void {
  const isNewDay = timeUtil.getZoreTime() !== knownOn;
  const asksAll = isNewDay || isBehind;
  const city = gameContext.mainCity;
  const ask = asksAll ? askAll : askReadInfo;
  ask(() => {
    if (asksAll) guard(city?.refresh, city);
    guard(city?.refreshRed, city);
    guard(city?.showCatchLoserTanChuang, city);
    if (isNewDay) tellNewDay();
    // Where answers were lost, only once what was open has closed: the reward would go with it
    if (city && !isBehind && !city.isFighting) instanceData.claimOpenBox();
  });
  if (asksAll) guard(city?.askModes, city);
  else guard(askCaptives, undefined);
  // Posts are told only to who is there
  guard(stores.legionData?.askPosts, stores.legionData);
  if (isBehind) guard(city?.startAnew, city);
  offerEarnings();
}

/**
 * What the heroes earned while the line was away for long. The next sign-in may replace it before the offer has its turn.
 */
function offerEarnings(): void {
  const { offlineLoot: loot } = instanceData;
  if (loot?.itemVoList?.length)
    gameContext.mainCity?.offer?.(`earned until ${timeUtil.SERVER_TIME}`, () =>
      uicreator.showOutLineRewardUI(loot),
    );
}
