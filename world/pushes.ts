import type { CommandName, ReplyMessage } from '~/net/cmdConfig';
import type { Fields } from '~/net/codec';
import type { AbstractItemVo, PlayerPropVo } from '~/net/messages.generated';
import { cardOf } from './card';
import { spentIn, todayOf } from './events/ledger';
import { loopGiftNews } from './events/loopGifts';
import { taskNews } from './events/taskSets';
import { goalsOf } from './events/titleGoals';
import { feedbackOf, rechargedSince } from './events/told';
import type { Player } from './player';
import { friendCard } from './shared/friends';
import { DIAMONDS, PRESTIGE } from './tables/kit';
import { currencies, lists } from './things';
import type { World } from './world';

export type Push = { [N in CommandName]: { name: N; body: Fields<ReplyMessage<N>> } }[CommandName];

const CLAIMED = 2;
/** What has changed between players, in `syncFriendInfo`. */
const Social = { FRIEND: 1, PARTED: 2, ASKS: 3, ANSWERED: 4 };
/** Sort of tasks in `syncTriggerTask`. */
const GENERAL = 0;

/**
 * Lists of what was ever owned, the counters of draws, wishes bought today, and raids, which others win as well. The game
 * itself counts on in the rest of the player's log.
 */
const told = [
  'generalLogList',
  'equipLogList',
  'relicLogList',
  'magicWeaponLogList',
  'recruitGeneralFreeTimes',
  'recruitGeneralTimes',
  'recruitEquipmentFreeTimes',
  'recruitEquipmentTimes',
  'levyBuyNum',
  'killBanditTimes',
] as const;
const wishes = ['levyNum', 'lastLevyNumRecoverTime'] as const;

/** Entries that are new or changed, and those that are gone. Records that were left alone are the same objects. */
function compare<T>(before: readonly T[], after: readonly T[], key: (one: T) => number) {
  if (before === after) return { changed: [], gone: [] };
  const old = new Map(before.map(one => [key(one), one]));
  const changed = after.filter(one => old.get(key(one)) !== one);
  for (const one of after) old.delete(key(one));
  return { changed, gone: [...old.values()] };
}

/**
 * What to tell a player whose record has changed. The order matters: levels first, then things, then the formation,
 * which looks its ids up among the things.
 */
export function pushesFor(before: Player, after: Player, world: World): Push[] {
  const pushes: Push[] = [];
  const differs = (...names: (keyof Player)[]) => names.some(name => before[name] !== after[name]);

  const isMoved = differs('corpsId', 'corpsName') || before.own.legion.post !== after.own.legion.post;
  if (isMoved || differs('level', 'totalRecharge', 'capacity', 'vipLv')) {
    const { level, totalRecharge, capacity: power, vipLv, corpsId, corpsName } = after;
    const legion = { corpsId, corpsName, corpsPost: after.own.legion.post };
    pushes.push({ name: 'syncPlayerInfo', body: { level, totalRecharge, power, vipLv, ...legion } });
  }
  if (after.level > before.level)
    pushes.push({ name: 'updatePlayerLevelUp', body: { level: after.level, time: world.seconds() } });

  const changeList: Partial<AbstractItemVo>[] = [];
  const delList: Partial<AbstractItemVo>[] = [];
  for (const [kind, list] of Object.entries(lists)) {
    const type = Number(kind);
    const { changed, gone } = compare<{ id: number }>(before[list], after[list], one => one.id);
    changeList.push(...changed.map(one => ({ ...one, type })));
    delList.push(...gone.map(({ id }) => ({ type, id })));
  }
  const items = compare(before.backpackList, after.backpackList, one => one.itemId);
  changeList.push(...items.changed.map(one => ({ ...one, type: 2 })));
  delList.push(...items.gone.map(({ itemId }) => ({ type: 2, itemId, id: itemId })));
  const deeds = compare(before.deedList, after.deedList, one => one.xmlId);
  changeList.push(...deeds.changed.map(one => ({ ...one, type: 7 })));

  const propList: PlayerPropVo[] = [];
  // The game counts as spent what goes out of the purse, so it hears of that before diamonds that came back
  const spent = spentIn(after, todayOf(after)) - spentIn(before, todayOf(after));
  const purse = { ...before, diamond: before.diamond - spent };
  if (spent) propList.push({ itemId: DIAMONDS, num: purse.diamond });
  for (const [id, name] of Object.entries(currencies)) {
    const itemId = Number(id);
    // The game itself counts prestige: what it is given, spends, and what comes back
    const isCounted = itemId === PRESTIGE;
    // The game draws a new level with its experience
    const isTold = after[name] !== purse[name] || (name === 'exp' && differs('level'));
    if (isTold && !isCounted) propList.push({ itemId, num: after[name] });
  }
  if (changeList.length || delList.length || propList.length)
    pushes.push({ name: 'syncItemInfo', body: { changeList, delList, propList } });

  const [log, newLog] = [before.playerLog!, after.playerLog!];
  // Of those who wait on the road the game asks when somebody has come; it knows itself who has gone
  const isMet = newLog.mysteriousCount > log.mysteriousCount;
  // Wishes that come out of the bag: the game counts only those that it spends
  const names = before.own.gained.wish === after.own.gained.wish ? told : [...told, ...wishes];
  // With a new level there is room for more of what comes back
  if (isMet || after.level > before.level || names.some(name => log[name] !== newLog[name])) {
    const playerLog = { ...log, ...Object.fromEntries(names.map(name => [name, newLog[name]])) };
    playerLog.mysteriousCount = isMet ? newLog.mysteriousCount : 0;
    pushes.push({ name: 'syncPlayerLog', body: { playerLog } });
  }

  if (differs('generalKingGiftStartTime')) {
    const { generalKingGiftIds: giftIds, generalKingGiftStartTime: startTime } = after;
    pushes.push({ name: 'updateGeneralKingGift', body: { giftIds, startTime } });
  }
  if (differs('playerTitle', 'playerTitles')) {
    const { playerTitle, playerTitles } = after;
    pushes.push({ name: 'updatePlayerTitle', body: { playerTitle, playerTitles } });
  }

  if (differs('stanceList')) pushes.push({ name: 'syncStanceInfo', body: { stanceInfo: after.stanceList } });

  // Claimed tasks and those that follow them come with the reply
  const known = new Set(before.taskList.map(({ taskId }) => taskId));
  const taskList = compare(before.taskList, after.taskList, one => one.taskId).changed.filter(
    one => known.has(one.taskId) && one.status !== CLAIMED,
  );
  if (taskList.length) pushes.push({ name: 'syncTriggerTask', body: { type: GENERAL, taskList } });

  const { own } = after;
  pushes.push(...taskNews(before, after, world));
  for (const body of rechargedSince(before, after, world))
    pushes.push({ name: 'updateRechargeActivity', body });
  if (before.own.ledger !== own.ledger) {
    const [old, now] = [before, after].map(one => feedbackOf(one, world));
    if (old.consumeSum !== now.consumeSum || old.consumeRechargeSum !== now.consumeRechargeSum)
      pushes.push({ name: 'updateConsumeActivity', body: now });
  }

  // An empty list would take the last one away, which stays as claimed
  const taskVo = before.own.goal.id === own.goal.id && before.own.goal.since ? [] : goalsOf(after);
  if (taskVo.length) pushes.push({ name: 'updateTimeLimitTask', body: { taskVo } });

  const { id, date, endTime } = own.titleGifts;
  if (endTime > before.own.titleGifts.endTime)
    pushes.push({ name: 'updategetTitleGift', body: { id, date, endTime } });

  if (differs('flySkyRewardId', 'flySkyEndTime')) {
    const { flySkyRewardId, flySkyEndTime } = after;
    pushes.push({ name: 'updateFlySky', body: { flySkyRewardId, flySkyEndTime } });
  }
  if (differs('vipSupplyRewardId', 'vipSupplyEndTime')) {
    const { vipSupplyRewardId, vipSupplyStartTime, vipSupplyEndTime } = after;
    const body = { vipSupplyRewardId, vipSupplyStartTime, vipSupplyEndTime };
    pushes.push({ name: 'updateVipSupply', body });
  }

  if (own.vipShop.endTime > before.own.vipShop.endTime)
    pushes.push({ name: 'updateActivityVipLimitBuy', body: { endTime: own.vipShop.endTime } });
  if (differs('loopGifts'))
    for (const body of loopGiftNews(before.loopGifts, after.loopGifts))
      pushes.push({ name: 'updateLoopGift', body });

  const last = before.own.letters.at(-1)?.id ?? 0;
  // What the player does with a letter is known to the game
  const messageList = own.letters.filter(({ id }) => id > last);
  if (messageList.length) pushes.push({ name: 'getGameMessage', body: { messageList } });

  const friends = compare(before.own.friends, own.friends, one => one.id);
  const asking = compare(before.own.asking, own.asking, id => id);
  const syncFriendVoList = [
    ...friends.changed.map(friend => ({ type: Social.FRIEND, friendVo: friendCard(world, friend) })),
    ...friends.gone.map(({ id }) => ({ type: Social.PARTED, deleteId: id })),
    ...asking.changed.map(id => ({
      type: Social.ASKS,
      friendVo: cardOf('FriendVo', world.state.players[id], world),
    })),
    ...asking.gone.map(id => ({ type: Social.ANSWERED, deleteId: id })),
  ];
  if (syncFriendVoList.length) pushes.push({ name: 'syncFriendInfo', body: { syncFriendVoList } });
  return pushes;
}
