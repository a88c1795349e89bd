/*
 * Plays a player's visit by sending commands through a Guest and reading the state in guest.me
 * between them. claimAll collects waiting rewards, draw spends tokens and diamonds, travel goes
 * along the main road, and playAll runs the remaining activities in a fixed order. Most loops have
 * no list to walk: they repeat a command until it is refused, so a falsy answer is the normal way
 * out. Limits such as 20 turns or 12 blows bound those loops whose answers alone might not end
 * them. Opponents are mostly picked through beatable, which measures them against the player's own
 * capacity.
 */
import { drawPrice } from '~/data/draws';
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import { comingHero } from '../commands/bosses';
import { SECRET_STAGES } from '../tables/SecretAreas';
import { Counts } from '../tables/Tasks';
import { functionOpen } from '../wear';
import type { Guest } from './Guest';

/** What a diligent player does when he comes: takes what waits, and fights wherever there is something to win. */

/** He dares to fight whoever is no stronger than this, beside him. */
const DARES = 1.05;

/**
 * The least that beatable needs to know. It is generic over this type, so callers get their own
 * rows back and can still read fields such as rank.
 */
interface Rival {
  userId: number;
  capacity: number;
}

/** Those whom he dares to fight, the weakest first. */
const beatable = <R extends Rival>(guest: Guest, rivals: readonly R[] = []): R[] =>
  rivals
    .filter(({ capacity }) => capacity <= DARES * guest.me.capacity)
    .sort((a, b) => a.capacity - b.capacity);

/**
 * Integer keys come out in ascending order, which the loops that stop at the first refused id rely
 * on. A table that isn't there gives an empty list.
 */
const idsOf = (rows: Record<number, { id: number }> | undefined): number[] =>
  Object.values(rows ?? {}).map(({ id }) => id);

/**
 * The status at which a reward can be claimed, in the seven-day list as well as in the ordinary
 * task list.
 */
const DONE = 1;
/**
 * A charge must match both columns before claimAll asks for its daily card reward.
 */
const FIRST_CARD = { buyType: 2, type2: 1 };

/** Claims whatever waits. */
export function claimAll(guest: Guest): void {
  const { me } = guest;
  guest.ask('firstBattleDone');
  // Asked only while the role has no name, so a chosen name is never overwritten.
  if (!me.userName) guest.ask('changeName', { name: '周行者' });
  guest.ask('getGameRessageReward', { messageId: -1 });
  guest.ask('signIn');
  guest.ask('emperorFeast');
  guest.ask('onlineTurn');
  // The boxes follow signIn, so the day just signed already counts for them. A full round has to
  // be emptied of its boxes before the next can begin.
  for (const day of [7, 14, 21, 28]) guest.ask('getTotalSignInReward', { day });
  // One gift for each VIP level reached: level 3 asks for 1, 2 and 3, level 0 for none.
  for (let id = 1; id <= me.vipLv; id++) guest.ask('getVipDailyGift', { id });
  for (const { id, buyType, type2 } of Object.values(modelData.data?.Charges ?? {}))
    if (buyType === FIRST_CARD.buyType && type2 === FIRST_CARD.type2) guest.ask('getMonthCardReward', { id });
  for (const type of [1, 2]) guest.ask('getSuperFundReward', { type });
  for (const { id: day } of modelData.getAllDiamondInvest()) guest.ask('getDiamondInvestReward', { day });
  for (const { id } of modelData.getAllGrowthFunds()) guest.ask('getGrowthFundReward', { id });
  guest.ask('getInstanceGoldReward');
  guest.ask('getInstanceReward');
  for (const type of [1, 2, 3]) guest.ask('worship', { type, message: '' });
  for (const id of idsOf(modelData.data?.FieldGuides)) guest.ask('getFieldGuideReward', { id });
  // The work is done in the condition. The info is asked again before each claim, and the loop
  // ends when it names no id or the claim is refused.
  while (guest.ask('getMysteriousInfo')?.id && guest.ask('getMysteriousReward'));
  // This list calls its key taskId while the claim expects id, hence the renaming. Without an
  // answer or a list nothing is claimed.
  for (const { id, status } of guest
    .ask('getSevenDayInfo')
    ?.taskList?.map(task => ({ ...task, id: task.taskId })) ?? [])
    if (status === DONE) guest.ask('getSevenDayTaskReward', { id });
  // Last, so that tasks which the claims above have completed can be paid in the same visit.
  claimTasks(guest);
}

/** Tasks lead to others, and to the next title. */
function claimTasks(guest: Guest): void {
  // Counts what one pass has achieved. If the first pass claims two tasks and the second one more,
  // a third pass finds nothing and ends the loop.
  let claimed: number;
  do {
    claimed = 0;
    // A copy, because a claim may change the list while it is being walked. Tasks that open
    // meanwhile are met in the next pass.
    for (const { taskId, status } of [...guest.me.taskList]) {
      // A power task is asked for even while its status is still 0. Only a granted claim is
      // counted, so a refusal doesn't keep the loop alive.
      const isPower = modelData.getTasksById(taskId)?.logicType === Counts.POWER;
      if ((status === DONE || (isPower && !status)) && guest.ask('getTaskReward', { taskId })) claimed++;
    }
    // A promotion counts like a claim, so the tasks are gone through once more after it.
    if (guest.ask('promoteTitle')) claimed++;
  } while (claimed);
  guest.ask('getSalary');
  guest.ask('getTimeLimitTaskReward', { taskId: guest.me.own.goal.id });
}

/**
 * Type of draw to the item that pays for it. Object.entries turns the keys into strings, so draw
 * converts them back to numbers.
 */
const TOKENS = { 1: 20_016, 3: 20_015 } as const;
const TEN = 10;

/** Draws heroes and equipment: with all tokens, the free ones, and ten at once for diamonds. */
export function draw(guest: Guest): void {
  // Looks into the bag anew at each call; an item that isn't there counts as 0. With 23 tokens the
  // loop draws 10, 10 and 3, and it relies on each draw lowering the number held.
  const held = (id: number) => guest.me.backpackList.find(({ itemId }) => itemId === id)?.num ?? 0;
  for (const [type, token] of Object.entries(TOKENS))
    for (let num = held(token); num; num = held(token))
      guest.ask('recruitSend', { type: Number(type), num: Math.min(TEN, num) });
  const log = guest.me.playerLog!;
  if (log.recruitGeneralFreeTimes) guest.ask('recruitSend', { type: 2, num: 1 });
  if (log.recruitEquipmentFreeTimes) guest.ask('recruitSend', { type: 4, num: 1 });
  // Begins with the kind drawn less often so far, heroes on a tie, and then alternates. After 30
  // hero draws and 20 for equipment, equipment goes first.
  const { done } = guest.me.own;
  let isHero = (done[Counts.RECRUIT] ?? 0) <= (done[Counts.SEEK_EQUIPMENT] ?? 0);
  // The diamonds are compared again before each round, so the loop ends with less left than ten
  // draws cost.
  for (; guest.me.diamond >= TEN * drawPrice(2).num; isHero = !isHero)
    guest.ask('recruitSend', { type: isHero ? 2 : 4, num: TEN });
}

/** Goes on along the main road as far as he wins. */
export function travel(guest: Guest): void {
  // The lower bound gives a role that has won nothing yet 400_101 as its first target; after
  // 400_107 comes 400_108. It is a function, so the target follows the state as stages are won.
  const next = () => Math.max(400_100, guest.me.instanceVo!.instanceCityId) + 1;
  guest.fightOn('attack', () => ({ fightType: FightType.ZHUXIAN, hitUserId: next() }));
  guest.ask('getInstanceReward');
}

/** Prices up to which further turns are worth their diamonds. */
const SWEEP = 40;

/** Hours of idling at once, and wishes. */
function sweep(guest: Guest): void {
  // The setting holds the prices of successive turns, separated by bars. Without the setting the
  // text becomes NaN, which fails the comparison below, and nothing is bought.
  const prices = String(modelData.getConfigById(10_054)?.value).split('|').map(Number);
  // The turns already taken are the index of the next price. With 0|20|40|60 the first three are
  // taken and the fourth is not. Past the end of the list the comparison with undefined is false
  // and stops the loop too.
  while (prices[guest.me.playerLog!.moppingTimes]! <= SWEEP && guest.ask('mopping'));
  guest.askOn('levySend', { action: 0 });
}

// Dungeons ----------------------------------------------------------------------------------------------------

function materials(guest: Guest): void {
  for (const { id, level } of Object.values(modelData.data?.DailyDungeonTypes ?? {})) {
    if (guest.me.level < level) continue;
    // Looked up at each call, since fights change the log. A dungeon with no entry yet counts as
    // nothing passed and one turn left.
    const dungeon = () => guest.me.playerLog!.dailyDungeonList.find(one => one.id === id);
    const grades = modelData.getDailyDungeonsByID(id).filter(row => row.gradeLevel <= guest.me.level);
    const passed = () => dungeon()?.logList ?? [];
    const turns = () => dungeon()?.residueTimes ?? 1;
    // Tries the grades not yet passed, as long as turns remain. A lost fight leads on to the next
    // grade, the first win ends the search.
    for (const { grade } of grades)
      if (turns() && !passed().includes(grade) && guest.ask('dailyDungeon', { id, degree: grade })?.flg)
        break;
    // The highest grade passed, or 0, in which case the loop below doesn't run. That loop counts
    // down to 0 inclusive: with 2 turns left it asks three times, the last being the further turn.
    const best = Math.max(0, ...passed());
    // The first further turn is cheap
    for (let i = turns(); best && i >= 0; i--) guest.ask('dailyDungeon', { id, degree: best });
    for (const degree of passed()) guest.ask('getDailyDungeonReward', { id, degree });
  }
}

function dungeons(guest: Guest): void {
  materials(guest);
  guest.fightOn('eliteDungeonFight');
  // Read after the fights above, so that boxes reached just now are included.
  const { curDungeonId, rewardLogList } = guest.me.own.elite;
  // A box stands at every sixth dungeon: at dungeon 14 those of 6 and 12 are asked for, unless the
  // log already has them.
  for (let id = 6; id <= curDungeonId; id += 6)
    if (!rewardLogList.includes(id)) guest.ask('getEliteDungeonBoxReward', { id });
  for (const type of [1, 2, 3]) {
    guest.ask('moppingKillGeneral', { type });
    guest.fightOn('killGeneral', () => ({ type }));
  }
  // Stages won with fewer than three stars are tried again before new ones. The next new id is the
  // length of the list plus one, which holds as long as the list is filled from 1 without gaps.
  for (const { id, star } of guest.me.own.legends) if (star < 3) guest.ask('hdFight', { id });
  guest.fightOn('hdFight', () => ({ id: guest.me.own.legends.length + 1 }));
  guest.fightOn('bossCommingFight', () => ({
    stageId: 1 + comingHero(guest.me, guest.world).bossCommingStage,
  }));
}

function secretArea(guest: Guest): void {
  for (let stage = 0; stage < SECRET_STAGES; stage++) {
    // Sweeping is tried first. If it is refused he fights from difficulty 3 downwards; some stops
    // at the first win, and if all three are lost the whole area is over for now.
    if (
      !guest.ask('moppingSecretArea') &&
      ![3, 2, 1].some(difficulty => guest.fight('secretAreaFight', { difficulty }))
    )
      return;
    // Goes from the last offer to the first, on a reversed copy that purchases can't disturb. An
    // id of 0 is an empty offer.
    for (const buffId of guest.me.own.secret.buffIds.toReversed())
      if (buffId) guest.ask('buySecretAreaBuff', { buffId });
  }
}

// Against others ----------------------------------------------------------------------------------------------

const BATCH = 1;
/** The function of those who can be caught. */
const LORDS = 63;

/** Challenges whom he can beat, the highest place first. What is left of the turns goes for honour. */
function arena(guest: Guest): void {
  for (;;) {
    // Asked again in each round, because rank, turns and opponents change with a fight. Without an
    // answer the turns default to 0, which ends the loop.
    const { rank = 0, remainDareTimes = 0, arenaPlayerList = [] } = guest.ask('getArenaInfo') ?? {};
    if (!remainDareTimes) return;
    // The second sort replaces the order by capacity: a smaller rank is a higher place, so the
    // best place among the beatable ones wins.
    const [target] = beatable(
      guest,
      arenaPlayerList.filter(({ canDare }) => canDare),
    ).sort((a, b) => a.rank - b.rank);
    if (rank && target) {
      guest.fight('arenaDare', { hitUserId: target.userId, targetRank: target.rank, num: 1, action: 0 });
      continue;
    }
    // Reached when he has no rank or nobody within his strength. The last listed player whose rank
    // number is greater than his own is taken.
    const below = arenaPlayerList.findLast(one => one.rank > rank);
    // With a rank, all remaining turns go into one request. Without one, rank is 0 and everybody
    // listed lies below him, so he spends a single turn and looks at the list again.
    const num = rank ? remainDareTimes : 1;
    if (
      !below ||
      !guest.ask('arenaDare', { hitUserId: below.userId, targetRank: below.rank, num, action: BATCH })
    )
      return;
  }
}

function robberies(guest: Guest): void {
  // Refreshing the list need not use up a turn, so the number of rounds is bounded here.
  for (let turn = 0; turn < 20; turn++) {
    const { count = 0, enemyList = [] } = guest.ask('btGetInfo') ?? {};
    const [target] = beatable(
      guest,
      enemyList.filter(({ status }) => !status),
    );
    if (!count) break;
    if (!target) guest.ask('btRefresh');
    else guest.ask('btFight', { target: target.userId });
  }
  for (const rewardIndex of [1, 2, 3]) guest.ask('btGetReward', { rewardIndex });
  // Strength isn't compared here: the first enemy of each new list is attacked until there is none
  // or the fight is refused.
  for (let turn = 0; turn < 20; turn++) {
    const [target] = guest.ask('refreshRobRune')?.enemyList ?? [];
    if (!target || !guest.ask('robRuneFight', { target: target.userId })) break;
  }
  guest.askOn('getRuneReward', { id: guest.me.own.robbing.taken + 1 });
}

function contests(guest: Guest): void {
  for (let turn = 0; turn < 20; turn++) {
    // Whoever loses is paid as well
    const [rival] = (guest.ask('getScoreArenaRival')?.rivalList ?? []).sort(
      (a, b) => a.capacity - b.capacity,
    );
    if (!rival || !guest.ask('scoreArenaFight', { targetUserId: rival.userId, targetRank: rival.rank }))
      break;
  }
  // The position in this array makes the type: 1 for Dans, 2 for Scores. Their order is therefore
  // part of the request.
  for (const [type, rows] of [modelData.data?.ScoreArenaDans, modelData.data?.ScoreArenaScores].entries())
    for (const id of idsOf(rows)) guest.ask('getScoreArenaReward', { type: type + 1, id });
  for (const { userId } of beatable(guest, guest.ask('getTopBattlefieldRival')?.rivalList))
    guest.ask('topBattlefieldFight', { targetUserId: userId });
  guest.ask('getTopBattlefieldTaskReward', { id: 0 });
  // Entries without a playerVo drop out through the empty array. The two strongest of the rest
  // take places 1 and 2.
  const mates = (guest.ask('getGloryTeamInfo')?.waitingTeammateList ?? [])
    .flatMap(({ playerVo }) => playerVo ?? [])
    .sort((a, b) => b.capacity - a.capacity);
  for (const [place, { userId }] of mates.slice(0, 2).entries())
    guest.ask('gloryTeamSelectTeammate', { teammateId: userId, position: place + 1 });
  while (guest.ask('gloryTeamMatchRival') && guest.ask('gloryTeamFight'));
  for (const { id } of modelData.getCrossMinesByPage(1)) guest.ask('mineFight', { mineId: id });
  // Players of other zones who belong to no login and have the function open, the weakest first.
  const strangers = guest.world
    .players()
    .filter(one => one.own.zone !== guest.me.own.zone && !one.own.login && functionOpen(one, LORDS))
    .sort((a, b) => a.capacity - b.capacity);
  // Of the beatable ones the ten strongest, since the list ascends. The weakest stranger is added
  // whatever his capacity, so there is somebody to try even when none is beatable.
  for (const { userId } of [...beatable(guest, strangers).slice(-10), ...strangers.slice(0, 1)])
    guest.ask('huntSlave', { slaveUserId: userId });
}

// Bosses ------------------------------------------------------------------------------------------------------

function revolt(guest: Guest): void {
  // All turns are used in one request; with none left no fight is asked for.
  const times = guest.ask('getRevoltInfo')?.revoltTimes ?? 0;
  if (times) guest.ask('revoltFight', { times });
  for (const id of idsOf(modelData.data?.RevoltBossAwards))
    if (!guest.ask('getRevoltBossReward', { id })) break;
  guest.ask('getRevoltDamageReward', { id: -1 });
  // The list is asked for again because the fight may have moved it on. Each claim tries the
  // following id as well: from 3 on to 4 and 5, until one is refused.
  for (const { taskId } of guest.ask('getRevoltInfo')?.revoltTaskList ?? [])
    for (let id = taskId; guest.ask('getRevoltTaskReward', { id }); id++);
}

const PAUSE = 11;

/** Takes the best boss in the open that he may fight, and stays until it has fallen or somebody else has it. */
function wildBoss(guest: Guest): void {
  // The rows that level and VIP level permit, the highest opening level first.
  const rows = Object.values(modelData.data?.WildBosss ?? {})
    .filter(row => row.openLevel <= guest.me.level && row.vip <= guest.me.vipLv)
    .sort((a, b) => b.openLevel - a.openLevel);
  for (const { id: bossId } of rows)
    for (let blow = 0; blow < 20; blow++) {
      // Looked up before each blow, as the fight names whoever occupies the boss at that moment. A
      // refusal leads on to the next best boss.
      const boss = guest.ask('getWildBossInfo')?.bossList?.find(one => one.bossId === bossId);
      if (!boss || !guest.ask('wildBossFight', { bossId, targetUserId: boss.occupyUserId })) break;
      guest.wait(PAUSE);
    }
}

const REST = 31;
/**
 * Bounds both worldBoss and siege: twelve blows with a rest of 31 after each make at most 372 of
 * waiting.
 */
const BLOWS = 12;

/** Strikes the boss of all players for as long as it is there. */
function worldBoss(guest: Guest): void {
  // The rest comes only after a blow that was accepted, so nothing is waited for when the boss
  // isn't there.
  for (let blow = 0; blow < BLOWS && guest.ask('worldBossFight'); blow++) guest.wait(REST);
  guest.ask('getWorldBossRewrad');
}

/** Helps to storm the city, when it is stormed. */
function siege(guest: Guest): void {
  for (let blow = 0; blow < BLOWS && guest.ask('kindomBattleFight'); blow++) guest.wait(REST);
}

// On the way --------------------------------------------------------------------------------------------------

/** From so many contributions on he looks for other goods. */
const PLENTY = 1000;

function legion(guest: Guest): void {
  if (!guest.me.corpsId) guest.ask('fastJoinCorps');
  guest.ask('worshipCorpsOverlord');
  // Checked after the attempt to join, since that may fail. What follows is asked only by members.
  if (!guest.me.corpsId) return;
  guest.ask('corpsDonate', { type: 1 });
  for (const type of [1, 2, 3, 4]) guest.ask('getCorpsDonateReward', { type });
  guest.fightOn('corpsBossFight');
  guest.askOn('corpsDungeonFight');
  for (const id of idsOf(modelData.data?.CorpsDungeons))
    if (!guest.ask('getCorpsDungeonReward', { id })) break;
  // The body is empty on purpose: the places are tried from 0 to 4 until one is accepted.
  for (let location = 0; location < 5 && !guest.ask('corpsHeroStage', { location }); location++);
  guest.ask('guessCorpsFortune', { digital: 50 });
  guest.askOn('getCorpsFortuneReward');
  // Looks through the eight goods at least once. They are renewed and bought again only while more
  // than 1000 contributions remain and the refresh is granted.
  do for (let location = 0; location < 8; location++) guest.ask('buyCorpsShop', { location });
  while (guest.me.corpsContribution > PLENTY && guest.ask('refreshCorpsShop'));
}

function explore(guest: Guest): void {
  // What the last work has earned is fetched before new work begins.
  guest.ask('goldenRoadGetReward');
  guest.ask('goldenRoadStartWorking');
  // The highest type among the places that his title opens; with none open, nothing is looked for.
  const [place] = Object.values(modelData.getLookforShows() ?? {})
    .filter(row => row.titleLimit <= guest.me.title)
    .sort((a, b) => b.type - a.type);
  if (place) guest.askOn('lookFor', { type: place.type });
  for (const { id } of guest.ask('getLookForInfo', { id: 0, targetUserId: 0 })?.list ?? [])
    guest.ask('lookForSeekHelp', { id });
  for (const hero of guest.ask('getPoachHeroInfo')?.list?.toReversed() ?? [])
    guest.askOn('poachHero', { id: hero.id });
}

/** Everything that can be played now. */
export function playAll(guest: Guest): void {
  // The two fights that are there only at times come first, ahead of everything that can be played
  // whenever he comes.
  worldBoss(guest);
  siege(guest);
  wildBoss(guest);
  sweep(guest);
  dungeons(guest);
  secretArea(guest);
  arena(guest);
  robberies(guest);
  contests(guest);
  revolt(guest);
  legion(guest);
  explore(guest);
}
