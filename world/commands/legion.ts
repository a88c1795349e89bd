/*
 * Answers the commands about legions. Those on the player's own legion start with mine, which
 * refuses a player without one, or with ruled, which also asks whether his post has the right;
 * both ways of joining end in comeIn. Where something is paid, the checks come before the payment
 * and the change after it. Legions live in the shared state of the world: a field of a legion that
 * is written directly here is followed by world.save(), while other changes go through helpers
 * such as admit, setPost and rename.
 */
import ItemXmlId from '~/data/ItemXmlId';
import { countOf } from '~/data/kit/textLists';
import { JoinWay, limits, longest, Post } from '~/data/legions';
import modelData from '~/data/modelData';
import { cardOf } from '../card';
import { type Handlers, RESULT } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { rowNamed } from '../rows';
import { firstLegion, worshipsOf } from '../shared/firstLegion';
import { daysOf, weekNotes } from '../shared/legionDays';
import { greet } from '../shared/legionLife';
import {
  admit,
  boxesOf,
  donate,
  fits,
  foundLegion,
  hasRoom,
  isResting,
  type Legion,
  leaderOf,
  legionOf,
  legionsOn,
  mayDo,
  memberOf,
  nameOf,
  nextLeader,
  powerOf,
  priceOf,
  progressOf,
  remember,
  rename,
  setPost,
  shownLegion,
  shownMember,
  takeOut,
  weekOf,
} from '../shared/legions';
import { special } from '../shared/names';
import { countRun, runsToday } from '../shared/runs';
import { Deed } from '../tables/CorpsLogs';
import { CONTRIBUTION } from '../tables/kit';
import { give, giveOne, pay, payOne } from '../things';
import type { World } from '../world';

const APPLIED = 2;
/**
 * These numbers mean something only together with the command: -2 is a missing right when putting
 * somebody out, but a taken name when founding.
 */
const NO_RIGHT = -2;
const TAKEN = -2;
const ILLEGAL = -99;
const TOO_LONG = -5000;
/** Chapters that were passed raise what a gift earns (`InstanceProps`). */
const BONUS = 10;
/** Seconds for which a leader must be away to be impeached. */
const LONG_AWAY = 48 * 3600;
const LOGGED = 48 * 3600;
const SHOWN = 50;

/**
 * Counts code points, so a character that takes two units of a JavaScript string, as many emoji
 * do, counts as 1.
 */
const lengthOf = (text: string): number => [...text].length;

const mine = (me: Player, world: World): Legion => legionOf(world, me) ?? refuse();

/** The own legion, where the post allows something. */
function ruled(me: Player, world: World, right: Parameters<typeof mayDo>[2], result = NO_RIGHT): Legion {
  const legion = mine(me, world);
  return mayDo(legion, me.userId, right) ? legion : refuse(result);
}

/**
 * Names are compared exactly and only within one zone. The last parameter leaves out the legion
 * that is being renamed, so that it can keep its name and change just the sign.
 */
const isTaken = (world: World, zone: number, name: string, but?: Legion): boolean =>
  legionsOn(world, zone).some(legion => legion !== but && legion.name === name);

/** A name and a sign that can stand on a flag. */
function isLegal(name: string, iconTitle: string): boolean {
  // The sign must have exactly the longest length, not at most that. The length of the name is
  // left to the callers, which answer it with different results.
  return !!name && lengthOf(iconTitle) === longest.iconTitle && !special.test(name + iconTitle);
}

/** Legions: finding and founding one, leading it, and giving to it. */
export const legion: Handlers = {
  /** All legions of the server, or those with the words in their name. */
  findCorps: (me, { name }, world) => ({
    corpsVoList: legionsOn(world, me.own.zone)
      .filter(one => one.name.includes(name.trim()))
      .slice(0, SHOWN)
      .map(one => shownLegion(world, one, me.userId)),
  }),

  getCorpsInfo(me, _, world) {
    const home = mine(me, world);
    const { paid: lastHeroStageTime, week } = daysOf(world, home);
    const { guessed: lastGuessTime, bags: guessReward } = weekNotes(me, week);
    return {
      corpsVo: shownLegion(world, home),
      donate: runsToday(me, 'legion gift'),
      donateRewardLog: boxesOf(me, world.seconds()),
      ...{ lastGuessTime, guessReward, lastHeroStageTime },
      lastHeroStageRequestSupportTime: me.own.legionDays.called,
    };
  },
  getCorpsMemberInfo: (me, _, world) => ({
    memberList: mine(me, world).members.map(member => shownMember(world, member.id, member)),
  }),

  createCorps(me, { name, icon, iconTitle }, world) {
    if (me.corpsId) refuse(-3);
    if (isResting(me, world.seconds())) refuse(-4);
    if (lengthOf(name) > longest.name) refuse(TOO_LONG);
    if (!isLegal(name, iconTitle)) refuse(ILLEGAL);
    if (isTaken(world, me.own.zone, name)) refuse(TAKEN);
    const price = priceOf(ItemXmlId.LEGIONCTRATE);
    payOne(me, price.id, price.num);
    // An icon outside 0 to 3 is moved to the nearest end: 7 becomes 3.
    foundLegion(world, me.userId, { name, icon: clamp(icon, 0, 3), iconTitle });
    return undefined;
  },

  joinCorps(me, { corpsId }, world) {
    const found = world.state.legions.all[corpsId];
    // Covers an unknown id as well, since nothing is found then, and keeps legions of other zones
    // out of reach.
    if (found?.zone !== me.own.zone) refuse();
    if (me.corpsId) refuse(-3);
    if (isResting(me, world.seconds())) refuse(-4);
    if (!hasRoom(found)) refuse(-2);
    if (me.level < found.lvLimit) refuse(-6);
    if (found.applicants.some(({ id }) => id === me.userId)) refuse(-5);
    return comeIn(me, found, world);
  },

  /** The first one that lets the player in, else the first that he can ask. */
  fastJoinCorps(me, _, world) {
    if (me.corpsId) refuse();
    if (isResting(me, world.seconds())) refuse(-3);
    const open = legionsOn(world, me.own.zone).filter(
      one => fits(one, me) && !one.applicants.some(({ id }) => id === me.userId),
    );
    // The lower joinWay goes first, and among equals the legion with more members: 30 comes before
    // 12. The filter above made a new array, so sorting it leaves the world's list as it is.
    const found = open.sort((a, b) => a.joinWay - b.joinWay || b.members.length - a.members.length)[0];
    return comeIn(me, found ?? refuse(-2), world);
  },

  quitCorps(me, _, world) {
    const left = mine(me, world);
    // A leader has to hand over the lead first; one who is alone can dissolve the legion instead.
    if (leaderOf(left).id === me.userId) refuse(NO_RIGHT);
    takeOut(world, me.userId);
    remember(world, left, Deed.LEFT, [me.userName]);
    me.own.legion.left = world.seconds();
    return undefined;
  },
  dissolveCorps(me, _, world) {
    const { members } = mine(me, world);
    if (members.length > 1) refuse(NO_RIGHT);
    takeOut(world, me.userId);
    return undefined;
  },

  /** Those who have found another legion meanwhile are no longer among them. */
  getCorpsRequestInfo(me, _, world) {
    const { applicants } = mine(me, world);
    // Without the right the answer is an empty list, not a refusal.
    const mayAnswer = mayDo(mine(me, world), me.userId, 'audit');
    const waiting = mayAnswer ? applicants.filter(({ id }) => !world.state.players[id]?.corpsId) : [];
    return { requestList: waiting.map(({ id }) => shownMember(world, id)) };
  },
  agreeJoinCorps(me, { ids }, world) {
    const home = ruled(me, world, 'audit');
    // Applicants join in the order in which they stand in the legion's list, not that of the ids
    // sent. Room is asked anew for each one, because those admitted just before may have taken the
    // last place; whoever is left over is skipped without an error.
    const joined = home.applicants.flatMap(({ id }) => {
      const isFree = ids.includes(id) && world.state.players[id] && !world.state.players[id].corpsId;
      if (!isFree || !hasRoom(home)) return [];
      admit(world, home, id);
      return shownMember(world, id, memberOf(home, id));
    });
    return { joinList: joined };
  },
  rejectJoinCorps(me, { ids }, world) {
    const home = ruled(me, world, 'audit');
    if (!ids.length) refuse(TOO_LONG);
    home.applicants = home.applicants.filter(({ id }) => !ids.includes(id));
    world.save();
    return undefined;
  },

  amendCorpsNotice(me, { notice }, world) {
    const home = ruled(me, world, 'rename');
    if (lengthOf(notice) > longest.notice) refuse(UNKNOWN);
    home.notice = notice;
    world.save();
    return undefined;
  },
  setCorpsJoinWay(me, { joinWay, lvLimit, manifesto }, world) {
    const home = ruled(me, world, 'setJoin');
    if (lvLimit < limits.from || lvLimit > limits.to || lengthOf(manifesto) > longest.manifesto)
      refuse(UNKNOWN);
    // 0 means free entry, and any other number means that somebody has to approve.
    Object.assign(home, { joinWay: joinWay ? JoinWay.APPROVAL : JoinWay.FREE, lvLimit, manifesto });
    world.save();
    return undefined;
  },
  /** The colour of the flag stays. */
  corpsRename(me, { name, iconTitle }, world) {
    const home = ruled(me, world, 'rename');
    if (lengthOf(name) > longest.name || !isLegal(name, iconTitle) || isTaken(world, home.zone, name, home))
      refuse(-4);
    const price = priceOf(ItemXmlId.LEGIONRENAME);
    payOne(me, price.id, price.num);
    // Has to come before the renaming, after which the old name could no longer be compared. A
    // change of the sign alone costs the same but isn't logged.
    if (name !== home.name) remember(world, home, Deed.RENAMED, [me.userName, name]);
    rename(world, home, { name, iconTitle });
    return undefined;
  },

  /** A leader can put out anybody else, a vice leader plain members. */
  kickOutCorps(me, { kickUserId }, world) {
    const home = ruled(me, world, 'kick');
    const them = memberOf(home, kickUserId) ?? refuse(NO_RIGHT);
    // A smaller number is a higher post. Equal posts are refused too, which also keeps somebody
    // from putting himself out.
    if (them.post <= memberOf(home, me.userId)!.post) refuse(NO_RIGHT);
    takeOut(world, kickUserId);
    remember(world, home, Deed.PUT_OUT, [nameOf(world, kickUserId), me.userName]);
    return undefined;
  },
  giveCorpsPost(me, { receiveUserId, post }, world) {
    const home = mine(me, world);
    if (leaderOf(home).id !== me.userId) refuse(NO_RIGHT);
    const row = rowNamed('CorpsPositions', post, UNKNOWN);
    const them = memberOf(home, receiveUserId) ?? refuse(-3);
    if (them.post === post) refuse(-5);
    // Only vice leaders are limited: with a statusCount of 2 and two of them in office, a third is
    // refused. The receiver isn't among those counted, as one who already holds the post has been
    // refused just before.
    if (post === Post.VICE && home.members.filter(one => one.post === post).length >= row.statusCount)
      refuse(-4);
    // Whoever leads can only hand that over
    if (receiveUserId === me.userId) refuse(NO_RIGHT);
    setPost(world, home, receiveUserId, post);
    const deed = { [Post.LEADER]: Deed.LEADS, [Post.VICE]: Deed.VICE }[post] ?? Deed.PLAIN;
    remember(world, home, deed, [me.userName, nameOf(world, receiveUserId)]);
    return undefined;
  },
  /** Whoever takes the lead may be somebody else than the one who asked for it. */
  dismissCorpsLeader(me, _, world) {
    const home = mine(me, world);
    const { id } = leaderOf(home);
    if (id === me.userId) refuse(-2);
    const { logoutTime } = cardOf('CorpsPlayerVo', world.state.players[id], world);
    // Without a logout time there is no absence to measure, so that is refused like one below 48
    // hours. At exactly 172800 seconds the leader can be replaced.
    if (!logoutTime || world.seconds() - logoutTime < LONG_AWAY) refuse(-4);
    const heir = nextLeader(home)!;
    setPost(world, home, heir.id, Post.LEADER);
    remember(world, home, Deed.IMPEACHED, [me.userName, nameOf(world, id), nameOf(world, heir.id)]);
    return undefined;
  },

  /** Type 1 ranks by level, any other by power. */
  getCorpsRank(me, { type }, world) {
    const value = (one: Legion) => (type === 1 ? one.level : powerOf(world, one));
    // The value is worked out once for each legion before sorting, not at each comparison. Equal
    // values are parted by exp.
    const ranked = legionsOn(world, me.own.zone)
      .map(one => ({ one, value: value(one) }))
      .sort((a, b) => b.value - a.value || b.one.exp - a.one.exp);
    // The list ends after 50, but myRank is sought in the whole ranking and can be 73. Without a
    // place, -1 + 1 gives 0, which the last operator turns into -1.
    return {
      rankList: ranked.slice(0, SHOWN).map(({ one, value: rankValue }, i) => ({
        rank: i + 1,
        corpsId: one.id,
        icon: one.icon,
        iconTitle: one.iconTitle,
        name: one.name,
        leaderName: nameOf(world, leaderOf(one).id),
        rankValue,
        memberNum: one.members.length,
        memberLimit: modelData.getCorpsByLevel(one.level)?.memberCount ?? 0,
      })),
      myRank: ranked.findIndex(({ one }) => one.id === me.corpsId) + 1 || -1,
    };
  },
  getCorpsLog: (me, _, world) => ({
    logList: mine(me, world).log.filter(({ time }) => time >= world.seconds() - LOGGED),
  }),

  /** Once a day, whichever legion it is. */
  corpsDonate(me, { type }, world) {
    const home = mine(me, world);
    const row = modelData.data?.CorpsDonates?.[type] ?? refuse(UNKNOWN);
    if (runsToday(me, 'legion gift')) refuse(-3);
    if (me.vipLv < row.vip) refuse(-4);
    pay(me, row.cost);
    countRun(me, 'legion gift');
    const share = countOf(me.instanceVo?.prop, BONUS, ',');
    // A share of 0.15 on a contribution of 50 adds 7.5, rounded down to 7, so 57 are earned.
    const earned = row.contribution + Math.floor(share * row.contribution);
    donate(world, home, memberOf(home, me.userId)!, row, earned);
    return { itemVoList: [giveOne(me, CONTRIBUTION, earned)] };
  },
  getCorpsDonateReward(me, { type }, world) {
    const home = mine(me, world);
    // Types count from 1 and the list from 0: type 1 is the first box, while type 0 looks at index
    // -1, finds nothing and is refused.
    const box = modelData.getCorpsDonateRewardsByLevel(home.level)[type - 1] ?? refuse(UNKNOWN);
    const taken = boxesOf(me, world.seconds());
    if (taken.includes(type)) refuse(-3);
    if (progressOf(home, world.seconds()) < box.grade) refuse(-2);
    // The week is written with the boxes, so that the notes tell to which week they belong.
    Object.assign(me.own.legion, { week: weekOf(world.seconds()), boxes: [...taken, type] });
    return { itemVoList: give(me, box.fixedReward) };
  },

  getCorpsOverlordInfo(me, _, world) {
    const first = firstLegion(world, me.own.zone);
    if (!first) return {};
    const leader = world.state.players[leaderOf(first).id];
    return {
      corpsOverlordWorshipTimes: worshipsOf(world, me.own.zone),
      worship: runsToday(me, 'first leader'),
      worshipDays: worshipDays(me, leader.userId),
      overlordVo: {
        corpsId: first.id,
        corpsName: first.name,
        corpsLeaderName: leader.userName,
        heroXmlId: cardOf('SimplePlayerVo', leader, world).heroXmlId,
      },
    };
  },
  /** Each day pays its own list, from the third on the third; twice as much to members of the first legion. */
  worshipCorpsOverlord(me, _, world) {
    if (runsToday(me, 'first leader')) refuse();
    const first = firstLegion(world, me.own.zone) ?? refuse(-2);
    const leader = leaderOf(first).id;
    // Read before the notes change below. A player who last worshipped another leader gets 0 and
    // starts again with the first list; with 1 he gets the second, and past the end the last one.
    const days = worshipDays(me, leader);
    countRun(me, 'first leader');
    Object.assign(me.own.legion, { leader, worshipDays: days + 1 });
    world.state.legions.first[me.own.zone].worships++;
    const lists = String(modelData.getConfigById(WORSHIP)?.value).split('|');
    return { itemVoList: give(me, lists[days] ?? lists.at(-1)!, me.corpsId === first.id ? 2 : 1) };
  },
};

/**
 * Names a config row whose value holds the lists of rewards, parted by a vertical bar. It stands
 * below the handlers but is read only when one of them runs.
 */
const WORSHIP = 10132;

const clamp = (value: number, from: number, to: number): number => Math.max(from, Math.min(to, value));

/** The days on which a player has worshipped the present first leader. */
const worshipDays = ({ own: { legion: notes } }: Player, leader: number): number =>
  notes.leader === leader ? notes.worshipDays : 0;

/** Joins where everybody may, and asks elsewhere. */
function comeIn(me: Player, found: Legion, world: World): { [RESULT]: number } {
  if (found.joinWay === JoinWay.FREE) {
    admit(world, found, me.userId);
    greet(world, found, me.userId);
    // 1 tells that he is in at once, APPLIED that he now waits for an answer.
    return { [RESULT]: 1 };
  }
  // Nothing here looks for a double entry: one caller has refused, and the other has skipped, a
  // legion that he has already asked.
  found.applicants.push({ id: me.userId, at: world.seconds() });
  world.save();
  return { [RESULT]: APPLIED };
}
