/*
 * Opens a player's share boxes and pays the rewards that hang on them. Only opening times, the
 * wait and the claims are stored; the friends are worked out anew for each request from seeded
 * chances and the clock. One command serves all kinds of claim: it checks the claim against those
 * records, notes it, and then gives the reward.
 */
import { DAY, midnight } from '~/data/kit/days';
import { hasId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { HelpBoxFriendVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { chanceOf, moments } from '../shared/moments';
import { anyOf } from '../shared/odds';
import { somebody } from '../shared/people';
import { ASSISTS, COINS, HELPS, items } from '../tables/kit';
import { give, giveOne } from '../things';
import type { World } from '../world';

/**
 * Boxes that are opened by sharing the game. No channel tells who comes through them: friends do so by the clock, grow,
 * and pay now and then.
 */

const HOUR = 3600;
/** Seconds that each box adds to the time to wait; from this many on no other can be opened. */
const PAUSE = 300;
/**
 * Two boxes can be opened in a row: the first makes the wait 300, the second 600. A third is
 * refused until the wait has dropped below 600.
 */
const LONG = 600;
/** What kinds of `getHelpBoxShareReward` ask for. */
const Asks = { FIRST: 0, BOX: 1, TIMES: 2, HELPER: 3, GROWN: 4, BACK: 5 } as const;
/**
 * The level a friend must have reached. The same number is entered as the mark of a paid reward,
 * so the two must stay different.
 */
const levels: { readonly [type: number]: number } = { [Asks.HELPER]: 5, [Asks.GROWN]: 80 };
const MISSING = -5;
const MOST_LEVEL = 150;
/** Help coins for what friends pay: a tenth of its diamonds. */
const orders = [6, 30, 98, 198];
const PAYS_EVERY = 2 * DAY;

const settings = () => modelData.gethelpBoxReward() ?? refuse();

interface Friend extends HelpBoxFriendVo {
  /** When he came, and what he has paid since then, in help coins. */
  since: number;
  paid: number;
}

/** Who has come through a player's boxes: two in three bring somebody. */
function friendsOf(me: Player, world: World): Friend[] {
  const now = world.seconds();
  return me.own.help.opened.flatMap((opened, i) => {
    // The seed and the friend's id both rest on the box's place in the list, so removing or
    // reordering entries would change friends and part them from their claims. The order of the
    // draws matters as well: time, whether anybody comes, name, head.
    const chance = chanceOf(`box ${me.userId} ${i}`);
    // Somebody comes 6 to 60 minutes after the opening.
    const since = Math.floor(opened + (0.1 + 0.9 * chance()) * HOUR);
    // The first box skips this draw and so brings somebody without fail.
    if ((i && chance() > 2 / 3) || since > now) return [];
    const friendId = 100 * me.userId + i;
    // Level 9 after one hour, 17 after four, and 80 after about 97.5 hours.
    const lv = Math.min(MOST_LEVEL, Math.floor(1 + 8 * Math.sqrt((now - since) / HOUR)));
    const paid = moments(`pays ${friendId}`, PAYS_EVERY, since, now).reduce(
      (sum, one) => sum + anyOf(orders, one.chance)!,
      0,
    );
    const userName = somebody(world, chance);
    const head = 1 + Math.floor(chance() * 20);
    const rewardLog = (me.own.help.friends[friendId] ?? []).join('|');
    return [{ friendId, lv, head, userName, rewardLog, showOrder: i + 1, since, paid }];
  });
}

/**
 * What is still to be had: with 36 paid and 30 noted as settled, 6 are left.
 */
const backOf = (me: Player, { friendId, paid }: Friend): number => paid - (me.own.help.backs[friendId] ?? 0);

const countsOf = ({ own: { help } }: Player, world: World) => ({
  sumTimes: help.opened.length,
  dailyTimes: help.opened.filter(time => time >= midnight(world.seconds())).length,
  cdTime: Math.max(0, help.until - world.seconds()),
});

function open(me: Player, world: World, rewards: string) {
  const { help } = me.own;
  const { dailyTimes, cdTime } = countsOf(me, world);
  if (dailyTimes >= settings().dailyLimit || cdTime >= LONG) refuse();
  help.opened.push(world.seconds());
  // The new pause is added to what is left of the old one: with 120 seconds to go, the wait
  // becomes 420.
  help.until = world.seconds() + cdTime + PAUSE;
  return { ...countsOf(me, world), itemVoList: give(me, rewards) };
}

export const helpBox: Handlers = {
  getHelpBoxInfo(me, _, world) {
    const friends = friendsOf(me, world);
    return {
      ...countsOf(me, world),
      helpNum: friends.filter(({ since }) => since > world.seconds() - DAY).length,
      timesRewardLog: me.own.help.taken.join('|'),
      friendList: friends.map(({ since: _, paid: __, ...friend }) => friend),
      backList: friends.flatMap(one => {
        const value = backOf(me, one);
        return value ? { friendId: one.friendId, value } : [];
      }),
    };
  },

  getHelpBoxShareReward(me, { type, friendId, times }, world) {
    const { help } = me.own;
    if (type === Asks.FIRST && !help.opened.length) return open(me, world, settings().firstReward);
    if (type === Asks.BOX && help.opened.length)
      return open(me, world, items([HELPS, 10], [ASSISTS, 10], [COINS, 20_000]));
    if (type === Asks.TIMES) {
      const row = Object.values(modelData.getHelpBoxTimesReward() ?? {}).find(one => one.times === times);
      if (!row || times > help.opened.length || help.taken.includes(times)) return refuse(MISSING);
      help.taken.push(times);
      return { itemVoList: give(me, row.rewards) };
    }
    // Box requests that did not fit above end in a refusal too, here or at the lookup of the
    // level.
    const friend = friendsOf(me, world).find(one => one.friendId === friendId) ?? refuse(MISSING);
    if (type === Asks.BACK) {
      const value = backOf(me, friend) || refuse(MISSING);
      // Notes the friend's whole total, not the part given now, because the difference is taken
      // from it next time.
      help.backs[friendId] = friend.paid;
      return { itemVoList: [giveOne(me, HELPS, value)] };
    }
    const level = levels[type] ?? refuse();
    if (friend.lv < level || hasId(friend.rewardLog, level)) refuse(MISSING);
    help.friends[friendId] = [...(help.friends[friendId] ?? []), level];
    const { helpReward, levelReward } = settings();
    return { itemVoList: give(me, type === Asks.HELPER ? helpReward : levelReward) };
  },
};
