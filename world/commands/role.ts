import ItemXmlId from '~/data/ItemXmlId';
import { hasId, readIds, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { special } from '../shared/names';
import { personOf } from '../shared/people';
import { claim, hasPromotion, openPromotion } from '../tasks';
import { teamOf } from '../team';
import { give, payOne } from '../things';

const EMPTY = -5000;
const FORBIDDEN = -99;
const TOO_LONG = -2;
const TAKEN = -1;

const LONGEST_NAME = 6;
/** Seconds for which the gifts of a new rank lie there, and why one isn't given. */
const GIFTS_LAST = 7200;
const [NO_GIFT, GIFTS_OVER, OTHER_GIFTS, GIFT_TAKEN, LOW_VIP] = [-1, -2, -3, -5, -6] as const;
const REVIEW_GIFT = 10178;
const REAL_NAME_GIFT = 10235;
const FOLLOW_GIFT = 10110;

function checkName(name: string, others: readonly Player[]): void {
  if (!name.trim()) refuse(EMPTY);
  if ([...name].length > LONGEST_NAME) refuse(TOO_LONG);
  if (special.test(name)) refuse(FORBIDDEN);
  if (others.some(({ userName }) => userName === name)) refuse(TAKEN);
}

/** The role itself, and what others see of it. */
export const role: Handlers = {
  /** The first name is free. */
  changeName(me, { name }, world) {
    checkName(name, world.players());
    if (me.userName) {
      const [price] = readItems(modelData.getConfigById(ItemXmlId.CHANGE_NAME)?.value);
      payOne(me, price.id, price.num);
    }
    me.userName = name;
    me.new = false;
    return undefined;
  },

  /** Any hero that the player has ever had lends its face. */
  changeHead(me, { head }) {
    if (!me.playerLog?.generalLogList.includes(Number(head))) refuse();
    me.headIcon = Number(head);
    return undefined;
  },

  firstBattleDone(me) {
    me.firstBattle = 0;
    return undefined;
  },

  equipPlayerTitle(me, { id }, world) {
    const isHeld = me.playerTitles.some(({ xmlId, endTime }) => xmlId === id && endTime > world.seconds());
    if (id && !isHeld) refuse();
    me.playerTitle = id;
    return undefined;
  },

  /** The first title asks for nothing, each later one for all tasks of the present one. */
  promoteTitle(me, _, world) {
    const title = modelData.getTitlesById(me.title + 1) ?? refuse();
    if (!hasPromotion(me)) refuse();
    me.title++;
    me.playerLog!.getSalaryLog = 0;
    // The first title of a rank
    if (modelData.getTitleGiftsByTitleIdAndDate(title.id, 1).length)
      me.own.titleGifts = { id: title.id, date: 1, endTime: world.seconds() + GIFTS_LAST, buyLog: '' };
    return { newTaskList: openPromotion(me), itemVoList: give(me, title.award) };
  },

  /** Once a day, and once for each new title. */
  getSalary(me) {
    const title = modelData.getTitlesById(me.title) ?? refuse();
    if (me.playerLog!.getSalaryLog) refuse(TAKEN);
    me.playerLog!.getSalaryLog = 1;
    return { itemVoList: give(me, title.award) };
  },

  getTitleGiftInfo: ({ own: { titleGifts } }, _, world) =>
    titleGifts.endTime > world.seconds() ? titleGifts : { ...titleGifts, endTime: 0 },

  getTitleGiftReward(me, { id }, world) {
    const { titleGifts } = me.own;
    const gift = modelData.data?.TitleGifts?.[id] ?? refuse(NO_GIFT);
    if (!titleGifts.endTime) refuse(NO_GIFT);
    if (titleGifts.endTime <= world.seconds()) refuse(GIFTS_OVER);
    if (gift.titleId !== titleGifts.id || gift.date !== titleGifts.date) refuse(OTHER_GIFTS);
    if (hasId(titleGifts.buyLog, id)) refuse(GIFT_TAKEN);
    if (me.vipLv < gift.vip) refuse(LOW_VIP);
    titleGifts.buyLog = [...readIds(titleGifts.buyLog), id].join('|');
    return { itemVoList: give(me, gift.rewardItem) };
  },

  getTaskReward: (me, { taskId }, world) => claim(me, taskId, world),

  /** For telling the channel one's real name, and for following it: once each. */
  getRealNameReward(me) {
    if (me.playerLog!.realNameReward) refuse();
    me.playerLog!.realNameReward = true;
    return { itemVoList: give(me, String(modelData.getConfigById(REAL_NAME_GIFT)?.value)) };
  },
  getCollectionReward(me, _, world) {
    if (me.playerLog!.lastCollectionTime) refuse();
    me.playerLog!.lastCollectionTime = world.seconds();
    return { itemVoList: give(me, String(modelData.getConfigById(FOLLOW_GIFT)?.value)) };
  },

  /** Thanks for a review, or for keeping the game in the chat app's list, once. */
  getCollectReward(me) {
    if (me.playerLog!.collectTime) refuse();
    me.playerLog!.collectTime = 1;
    return { itemVoList: give(me, String(modelData.getConfigById(REVIEW_GIFT)?.value)) };
  },

  getTeamInfo: (_, { userId }, world) => ({
    teamInfo: teamOf(personOf(world, userId) ?? refuse()),
  }),
};
