/*
 * Plays the peak battle through its real panels against a simulated world: the knock-out from the
 * last 32 to the final, a stake that comes too late, and the score stage up to its end. Each test
 * enters a fresh game, puts the season into a phase with some seconds left, and then moves the
 * clock. Open panels notice the new time only when the director runs, and the tests use that gap
 * on purpose.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { setPhase } from '../../../world/shared/phases';
import { boutAt, peakBattle, placesOf, seasonOf } from '../../../world/tournaments/peakBattle';
import type Bracket from '../tournament/Bracket';
import type NamePlate from '../tournament/NamePlate';
import PeakBattlePeakSelectGuessUI from './PeakBattlePeakSelectGuessUI';
import model from './PealBattleModel';
import type { Part } from './season';

/**
 * The spies are shared by all tests and keep toasts, awards and fight results from opening; the
 * calls to toast are read in the tests.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  // Only Date is faked, so timers and promises keep running as usual.
  vi.useFakeTimers({ now: Date.now(), toFake: ['Date'] });
  game = await enter('max', populate);
  toast.mockClear();
});

afterEach(() => void vi.useRealTimers());

/**
 * The phase ends after the given seconds: with 30 left, a step of 31 is past it.
 */
const put = (part: Part, left: number) => void setPhase(game.world, peakBattle, part, left);
/** Until open panels ask for what was decided. */
const COMPUTING = 11;
/** Time goes by, for the world and for open panels; they notice at their next step. */
function pass(seconds: number): void {
  vi.setSystemTime(Date.now() + 1000 * seconds);
  // The clock jumps by the full time, but the director runs just 1.2 seconds, unless the panels
  // are to sit out the whole computing time.
  director.run(seconds === COMPUTING ? seconds : 1.2);
}
/**
 * Gives the indices of the active nodes: off, on, on becomes [1, 2].
 */
const active = (nodes: readonly { active: boolean }[]) => nodes.flatMap((node, i) => (node.active ? i : []));
/** How many names a tree holds, and its bouts with a button for a stake or for the replay. */
const tell = ({ cells, stakes, replays }: Bracket<NamePlate>) => [
  cells.filter(({ who }) => who.string !== '空').length,
  active(stakes),
  active(replays),
];
const lettersAbout = (title: string) =>
  game.me().own.letters.filter(letter => letter.title.startsWith(title));

test('hub and tree stay open from the last 32 to the final, and turn with each round', () => {
  put('last32', 30);
  const hub = game.open('showPeakBattleUI');
  expect([active(hub.marks), hub.rank.string, hub.guess.time.string]).toEqual([[1], '32强', '未押注']);
  const panel = game.open('showPeakBattlePeakUI', undefined, hub);
  const { eight, four } = panel;
  // Eight names stand in the group, and its four first bouts, 3 to 6, are open for a stake.
  expect(tell(eight)).toEqual([8, [3, 4, 5, 6], []]);

  const { coins } = game.me();
  eight.stake(undefined, 3);
  const dialog = game.panel(PeakBattlePeakSelectGuessUI)!;
  dialog.btn_yazhuHandler(0);
  director.run(0.5);
  expect([dialog.isValid, coins - game.me().coins]).toEqual([false, 1000]);
  // One stake a round: with a guess placed, the other three buttons go as well.
  expect(tell(eight)).toEqual([8, [], []]);
  panel.toggleHandler(0);
  expect(panel.bout.sides.map(({ backed }) => backed.active)).toEqual([true, false]);
  const [place] = placesOf(32);
  // Read before time passes, because groupGuess looks only at the present round.
  const backed = model.groupGuess()!.userId;

  pass(31);
  // The round is over by a second here, but its results are not in yet.
  expect([panel.boutPage.active, panel.time.time.string]).toEqual([false, '结果计算中']);
  panel.toggleHandler(3);
  expect([panel.time.time.string, tell(eight)]).toEqual(['结果计算中', [8, [], []]]);
  pass(COMPUTING);
  // The world decides the bout, so the letter is expected only if the backed player won it.
  expect(lettersAbout('巅峰战场竞猜')).toHaveLength(
    boutAt(seasonOf(game.world), place!)!.winner === backed ? 1 : 0,
  );
  panel.toggleHandler(2);
  // Four winners join the eight names, which makes 12. Bouts 1 and 2 are next, and the four that
  // were fought can be replayed.
  expect([tell(eight), active(hub.marks)]).toEqual([[12, [1, 2], [3, 4, 5, 6]], [2]]);

  pass(14_410);
  pass(COMPUTING);
  expect([tell(eight), active(hub.marks)]).toEqual([[14, [0], [1, 2, 3, 4, 5, 6]], [3]]);
  pass(14_410);
  pass(COMPUTING);
  // With four left, the panel has moved on to the final tree by itself.
  expect([panel.choiceIndex, tell(four), active(hub.marks)]).toEqual([1, [4, [1, 2], []], [4]]);
  pass(57_610);
  pass(COMPUTING);
  expect([tell(four), active(hub.marks)]).toEqual([[6, [0], [1, 2]], [5]]);
  // The final can be watched although the season is over
  pass(28_810);
  // The hub closes itself at the end of the final, while the tree above it stays.
  expect([hub.isValid, panel.isValid, toast.mock.calls.flat()]).toEqual([
    false,
    true,
    expect.arrayContaining(['赛季结束']),
  ]);
  pass(COMPUTING);
  // Four, two and one make 7 names, and no bout is left to bet on.
  expect(tell(four)).toEqual([7, [], [0, 1, 2]]);
});

test('a stake on a bout that has just been decided is not placed on the next one', () => {
  put('last32', 30);
  game.open('showPeakBattlePeakUI', undefined, game.open('showPeakBattleUI')).eight.stake(undefined, 3);
  const dialog = game.panel(PeakBattlePeakSelectGuessUI)!;
  const { coins } = game.me();
  // The director doesn't run here, so the dialog is still open after the round has ended, and its
  // own check has to refuse both sides.
  vi.setSystemTime(Date.now() + 31_000);
  for (const side of [0, 1]) dialog.btn_yazhuHandler(side);
  expect([game.me().coins, toast.mock.calls]).toEqual([coins, Array(2).fill(['本场比赛已结束'])]);
});

test('a rival is beaten for score and stones, a task is claimed, and the panel closes with the stage', () => {
  put('score', 500);
  const hub = game.open('showPeakBattleUI');
  const panel = game.open('showPeakBattleScoreChallengeUI', undefined, hub);
  const { score, starStone } = model.allInfo!;
  expect([panel.rivals.length, panel.turns.string, panel.taskDot.active]).toEqual([5, '5/5', false]);
  // Some rivals are as strong as the player
  const [weakest] = panel.rivals.toSorted((a, b) => a.capacity - b.capacity);
  // The weakest is chosen so that the fight is won, as the lines below expect.
  panel.challenge(weakest!);
  director.run(0.5);
  // One challenge is enough for a first task, which lights the dot.
  expect([panel.rivals.length, panel.turns.string, panel.taskDot.active]).toEqual([4, '4/5', true]);
  expect(model.allInfo!.score).toBeGreaterThan(score);
  expect(model.allInfo!.starStone).toBe(starStone + 40);
  const tasks = game.open('showPeakBattleScoreChallengeTaskUI', undefined, panel);
  tasks.claim();
  tasks.claim();
  // The first claim, without an id, took all there was, so the second finds nothing.
  expect(toast.mock.lastCall).toEqual(['没有要领取的奖励']);

  // Nobody can use a turn any more, although its price is shown
  const turns = game.open('showBuyCountUI', 12, 0);
  const { diamond } = game.me();
  // One second past the end of the stage, again without a step of the director: the purchase must
  // fail and leave the diamonds alone.
  vi.setSystemTime(Date.now() + 501_000);
  turns.onBuy();
  expect(game.me().diamond).toBe(diamond);

  // Now the panels get their step: the stage panel closes, and the hub turns to the knock-out.
  pass(1);
  expect([panel.isValid, hub.isValid, hub.stage.string, active(hub.marks)]).toEqual([
    false,
    true,
    '巅峰赛',
    [1],
  ]);
  // Days and hours only, as the knock-out writes its time without the clock of the score stage.
  expect(hub.time.time.string).toMatch(/^\d+天\d+小时$/);
});
