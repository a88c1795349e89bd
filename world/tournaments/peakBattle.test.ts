/*
 * Plays seasons of the peak battle by moving the world's phase and asking as players would. The
 * desk and its world are shared, so before each test the world is populated and put into the score
 * stage. Moving on a stage is what makes bouts happen: seasonOf then fights each round whose stage
 * is over, and letters go out on the way. The tests therefore set a phase first and look at
 * answers, letters and coins afterwards.
 */
import { beforeEach, expect, test } from 'vitest';
import { ROUNDS } from '~/contests/peakBattle/season';
import { populate } from '../accounts/others';
import { phaseOf, setPhase } from '../shared/phases';
import { desk, visit } from '../testing';
import { boutAt, peakBattle, placesOf, rivalsAt, seasonOf } from './peakBattle';

const d = desk('late');
beforeEach(() => {
  populate(d.world);
  setPhase(d.world, peakBattle, 'score', 1000);
});
/**
 * Fetches the player anew at each call, so letters that came in since the last count are seen.
 */
const letters = (who: ReturnType<typeof visit>, title: string) =>
  who.me().own.letters.filter(letter => letter.title.startsWith(title));

test('a season takes place: who wins goes on, a replay ends alike, places are paid once', () => {
  const max = visit(d.world, 'max');
  const knockout = () => max.ask('getTopBattlefieldKnockoutInfo', {}).body.groupInfo;
  for (const left of ROUNDS) {
    setPhase(d.world, peakBattle, `last${left}`, 5);
    // Holds only as long as max wins each bout, which the final below relies on too.
    expect(max.ask('getTopBattlefieldInfo', {}).body.topRank).toBe(left);
    const open = placesOf(left)[0];
    // A round is fought when its stage is over, so the bouts of the present stage have nothing to
    // replay yet.
    expect(max.ask('getTopBattlefieldFightData', open).result).not.toBe(1);
  }
  setPhase(d.world, peakBattle, 'over');
  const season = seasonOf(d.world);
  for (const place of ROUNDS.flatMap(placesOf)) {
    const [attacker, defender] = rivalsAt(season, place);
    // An empty place is 0, and whoever meets it wins without a fight, so there is no replay to
    // compare.
    if (!attacker || !defender) continue;
    const { fightData } = max.ask('getTopBattlefieldFightData', place).body;
    // A true winResult means that the second side, the defender, has won.
    const winner = fightData!.fightResult!.winResult ? defender : attacker;
    expect(winner).toBe(boutAt(season, place)!.winner);
  }
  const [final] = knockout();
  expect(final).toMatchObject({ groupId: 0, line1: [], line4: [{ userId: max.me().userId }] });
  // The winners of the four groups, then the two who are left for the final.
  expect([final!.line2.length, final!.line3.length]).toEqual([4, 2]);
  // Paid at midnight: the score stage by now, the final not yet
  const paid = () => ['巅峰战场积分赛', '巅峰战场巅峰赛'].map(title => letters(max, title).length);
  expect(paid()).toEqual([1, 0]);
  setPhase(d.world, peakBattle, 'rest');
  expect(paid()).toEqual([1, 0]);

  // The next season knows the champion, and begins with nothing won
  const { number } = season;
  // The new season takes over the letters still owed, and sends them once its first hour has
  // passed.
  setPhase(d.world, peakBattle, 'score', 428_400);
  expect(max.ask('getTopBattlefieldInfo', {}).body).toMatchObject({
    topRank: 0,
    scoreRank: -1,
    lastTopVo: { season: number, name: max.me().userName },
  });
  expect(letters(max, '巅峰战场巅峰赛')).toMatchObject([{ content: '1' }]);
  expect(paid()).toEqual([1, 1]);
});

test('two back the two sides of a bout: each stake counts once, and one of them is paid', () => {
  const max = visit(d.world, 'max');
  const late = visit(d.world, 'late');
  setPhase(d.world, peakBattle, 'last8', 5);
  const phase = phaseOf(d.world, peakBattle);
  const place = placesOf(8)[0]!;
  const rivals = rivalsAt(seasonOf(d.world, phase), place);
  const bout = { group: place.groupId, index: place.index };
  const wagers = () => late.ask('getTopBattlefieldBothInfo', bout).body.voList.map(({ wager }) => wager);
  // Others may have staked already, so only the growth of the wagers is compared.
  const before = wagers();
  const coins = late.me().coins;

  // Round 3 is the last eight, after 32 and 16; the bouts of round 2 are already decided.
  expect(late.ask('betOnTopBattlefield', { round: 2, betOnUserId: rivals[0] }).result).not.toBe(1);
  expect(late.ask('betOnTopBattlefield', { round: 3, betOnUserId: 1 }).result).not.toBe(1);
  expect(late.ask('betOnTopBattlefield', { round: 3, betOnUserId: rivals[0] }).result).toBe(1);
  // Whoever has backed one side can't back the other as well, and the refusal costs nothing: just
  // one stake of 1000 is gone below.
  expect(late.ask('betOnTopBattlefield', { round: 3, betOnUserId: rivals[1] }).result).not.toBe(1);
  expect(late.me().coins).toBe(coins - 1000);
  expect(max.ask('betOnTopBattlefield', { round: 3, betOnUserId: rivals[1] }).result).toBe(1);
  expect(wagers().map((wager, i) => wager - before[i]!)).toEqual([1000, 1000]);

  const groups = late.ask('getTopBattlefieldKnockoutInfo', {}).body.groupInfo;
  const flagged = groups.flatMap(({ line1, line2, line3 }) => [...line1, ...line2, ...line3]);
  // Only one's own stake is flagged: the one of max on the other rival doesn't show here.
  expect(flagged.filter(({ betOnFlag }) => betOnFlag)).toMatchObject([{ userId: rivals[0] }]);
  // Ends the last eight, which decides the bout and pays right guesses at once, without waiting
  // for midnight.
  setPhase(d.world, peakBattle, 'last4', 5);
  const winner = boutAt(seasonOf(d.world), place)!.winner;
  const paid = [late, max].map(who => letters(who, '巅峰战场竞猜').length);
  expect(paid).toEqual(winner === rivals[0] ? [1, 0] : [0, 1]);
  expect(late.ask('getTopBattlefieldGuessRecord', {}).body.recordList).toMatchObject([
    { round: 3, betOnUserId: rivals[0], winUserId: winner },
  ]);
});

test('the score stage: turns, rivals, tasks and refreshes are counted by the world', () => {
  const { rivalList } = d.ask('getTopBattlefieldRival') as { rivalList: { userId: number }[] };
  expect(rivalList).toHaveLength(5);
  const weakest = d.world.players().filter(({ userId }) => rivalList.some(one => one.userId === userId));
  weakest.sort((a, b) => a.capacity - b.capacity);
  const targetUserId = weakest[0]!.userId;
  // Nobody of the five need be weaker
  d.world.edit(targetUserId, them => {
    for (const hero of them.generalList)
      Object.assign(hero, { level: 1, reincarnateLevel: 0, awakenLevel: 0 });
    them.equipmentList = [];
  });
  expect(d.ask('topBattlefieldFight', { targetUserId: d.me.userId })).toBe(-1);
  expect(d.ask('getTopBattlefieldTaskReward', { id: 0 })).toBe(-1);
  const won = d.ask('topBattlefieldFight', { targetUserId }) as { score: number; starStone: number };
  expect(won.score).toBeGreaterThanOrEqual(10);
  expect(won.score).toBeLessThanOrEqual(50);
  // Neither this refusal nor the one for fighting oneself counts as a turn: dailyCount stays at 1.
  expect(d.ask('topBattlefieldFight', { targetUserId })).toBe(-1);
  expect(d.ask('getTopBattlefieldInfo')).toMatchObject({
    count: 4,
    dailyCount: 1,
    score: won.score,
    starStone: 1000 + won.starStone,
    taskLog: '',
  });
  expect(d.ask('getTopBattlefieldTaskReward', { id: 0 })).toMatchObject({ itemVoList: [{}] });
  // The claim with id 0 has put 101 into the log, so asking for 101 itself brings nothing more.
  expect(d.ask('getTopBattlefieldTaskReward', { id: 101 })).toBe(-1);
  expect(d.ask('getTopBattlefieldInfo')).toMatchObject({ taskLog: '101' });

  const most = d.me.vipLv + 1;
  // Asks once more than is allowed: at VIP level 0, two asks bring one new list.
  const answers = Array.from({ length: most + 1 }, () => typeof d.ask('refreshTopBattlefieldRival'));
  expect(answers.filter(answer => answer === 'object')).toHaveLength(most);
  setPhase(d.world, peakBattle, 'last32');
  expect(d.ask('topBattlefieldFight', { targetUserId })).toBe(-1);
});
