/*
 * Requests a role's feature data from the server once it has entered and hands the answers to the
 * stores, in two stages. The first sends one combined request, spreads the parts of its answer
 * over several stores and then calls the caller back. The second sends many separate requests and
 * lets further stores load themselves, without telling the caller when any of it is finished.
 * Entries of both stages run one by one through guard, in list order.
 */
import { callStore, setStore } from '~/data/callStore';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { guard } from '~/engine/guard';
import type { getReadInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';

// What the game asks for once a role has entered. Stores that are not there yet are skipped.

interface Answer<B> {
  /**
   * Only 1 counts as success here.
   */
  head: { result: number };
  /**
   * The type is a promise to the compiler alone: nothing checks the body at run time.
   */
  body: B;
}
/** Uses the body of a good answer. */
const good =
  <B>(use: (body: B) => unknown) =>
  ({ head, body }: Answer<B>): void => {
    // With any other result the body is dropped silently, without a message or a second try.
    if (head.result === 1) use(body);
  };

/** What one answer brings for recharging, welfare, chat, friends and mail. */
const fills: ((body: getReadInfoBack) => unknown)[] = [
  body => callStore('RechargeInfo', 'init', body.getRechargeActivityInfoBack ?? {}),
  body => callStore('activeData', 'initServerData', body.getActivityDataBack ?? {}),
  body => callStore('welfareData', 'initFirst', body.getWelfareRecordBack ?? {}),
  body => callStore('chatData', 'initChatList', body.getChatMessageBack?.msgList ?? []),
  body => callStore('friendData', 'initFriendBlackList', body.getBlacklistBack?.blacklist ?? []),
  body =>
    callStore('friendData', 'initFriendApplyList', body.getRequestFriendInfoBack?.requestFriendList ?? []),
  body => callStore('friendData', 'initFriendList', body.getFriendInfoBack?.friendList ?? []),
  body => callStore('mailData', 'initEmailData', body.getGameMessageBack?.messageList ?? []),
];

/** Fills those stores, then calls on: a feature in trouble doesn't keep the player out. */
export function askReadInfo(done: () => void): void {
  // A part missing from the body still reaches its store as {} or []: without getChatMessageBack,
  // initChatList gets an empty list.
  serviceProxy.getReadInfo(({ head, body }) => {
    // Guarding each fill by itself, rather than the whole loop, keeps the stores independent of
    // one another.
    if (head.result === 1) for (const fill of fills) guard(fill, undefined, body);
    // Stands outside the check, so it also runs when the result is not 1 and no store was filled;
    // done must not count on their data.
    done();
  });
}

/**
 * The type is sent and also passed to initData, so the store can tell the answers apart.
 */
const askKillGeneral = (type: number, fromLevel: number): void => {
  // The level is read when the request is due, so roleVo must be set by then. A role of level 100
  // asks for types 1 and 2 but not 3, which starts at 150.
  if (gameRoleDataManager.roleVo.level < fromLevel) return;
  serviceProxy.getKillGeneralInfo(
    { type },
    good(body => callStore('killGeneralData', 'initData', body, type)),
  );
};

/** The requests that nothing waits for, in their order. */
const questions: (() => void)[] = [
  () =>
    serviceProxy.getTitleGiftInfo(good(body => callStore('PlayerTitleData', 'initKingWelfareData', body))),
  () =>
    serviceProxy.getTotalRechargeActivityInfo(
      { type: 3 },
      good(body => callStore('activeData', 'initTodaySpecial', body)),
    ),
  () =>
    serviceProxy.getActivityPuzzleInfo(
      good(body => callStore('WildBossData', 'initGoldPigList', body.taskList)),
    ),
  () =>
    serviceProxy.getActivityFestivalBossInfo(good(body => callStore('WildBossData', 'initNianData', body))),
  () => serviceProxy.getWildBossInfo(good(body => callStore('WildBossData', 'initwildbosslist', body))),
  () =>
    serviceProxy.getCrossWildBossInfo(good(body => callStore('WildBossData', 'initCorssWildbosslist', body))),
  () => serviceProxy.getPoachHeroInfo(good(body => callStore('WildBossData', 'initzhengzhaoData', body))),
  () => askKillGeneral(1, 10),
  () => askKillGeneral(2, 100),
  () => askKillGeneral(3, 150),
  () => serviceProxy.getTopBattlefieldInfo(good(body => setStore('PealBattleModel', { allInfo: body }))),
  () => serviceProxy.getGloryTeamInfo(good(body => setStore('gloryTeamData', { gloryTeamInfo: body }))),
  () => serviceProxy.getHeroKingInfo(good(body => callStore('HeroKingData', 'init', body))),
  () => serviceProxy.getMySlaveInfo(good(body => callStore('catchLoserData', 'init', body, 99))),
  () =>
    serviceProxy.getActivityVipLimitBuyInfo(
      good(({ totalMoney, drawId, totalHadDraw }) =>
        setStore('WildBossData', {
          activityVipLimitBuyTotalMoney: totalMoney,
          activityVipLimitBuyDrawId: drawId,
          activityVipLimitBuyHadDraw: totalHadDraw,
        }),
      ),
    ),
];

/** What the features' stores ask for themselves. */
const ownLoads: (() => unknown)[] = [
  () => callStore('LegendData', 'initLegendIsHaveBuy'),
  () => callStore('WildBossData', 'getsecret'),
  () => callStore('WildBossData', 'initdiamondCarnivalData'),
  () => callStore('WildBossData', 'getforhelpdata'),
  () => callStore('SummonData', 'getNewData'),
  () => callStore('SummonData', 'getNeweverydayGiftsData'),
  () => callStore('SummonData', 'getNewlist'),
  () => callStore('SummonData', 'refreshMagicTrainData'),
  () => callStore('WildBossData', 'getCrossMineData'),
  () => callStore('WildBossData', 'initRollingDrawData'),
  () => callStore('leagueInvadeData', 'invadedInfo'),
  () => callStore('LimitActivitiesData', 'initData'),
  () => callStore('MergeServerActivityData', 'initData'),
  () => callStore('CrossActivityData', 'initData'),
  () => callStore('HolidayActivityData', 'initData'),
  () => callStore('SecretOrderData', 'initData'),
  () => callStore('PlayerTitleData', 'initDoubleElevenData'),
];

/** Sends everything that the city can do without for a moment. */
export function askTheRest(): void {
  // The loop doesn't wait for replies, so no entry may rely on the answer to an earlier one.
  for (const ask of questions) guard(ask, undefined);
  // These start once the questions are sent, not once they are answered: initDoubleElevenData may
  // run before initKingWelfareData has filled the same store.
  for (const load of ownLoads) guard(load, undefined);
}
