/*
 * Plays the boss panels against a simulated world: a test enters as a prepared player, sets the
 * phase of a contest, opens panels and presses their buttons, then compares what they show with
 * what should have happened. Toasts, awards and fight results are replaced by spies, and the
 * recorded calls tell how a fight or a refusal went. One table of cases checks fateOf on its own,
 * without a world.
 */
import { expect, it, vi } from 'vitest';
import { shareLeft } from '~/battle/overlay/enemyLife';
import timeUtil from '~/data/timeUtil';
import { director } from '~/engine';
import type { FightDataBack } from '~/net/messages.generated';
import { enter, textsIn } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { crossWildBoss } from '../../../world/commands/crossWildBosses';
import { revolt } from '../../../world/commands/revolt';
import { wildBoss } from '../../../world/commands/wildBosses';
import { worldBoss } from '../../../world/commands/worldBoss';
import { phaseOf, setPhase, sharedIn } from '../../../world/shared/phases';
import { visit } from '../../../world/testing';
import { contests } from '../contests';
import rankMainData from '../rankMainData';
import CrossServerWildbossItem from './CrossServerWildbossItem';
import { Fate, fateOf, HOLD } from './fieldBosses';
import WildBossItem from './WildBossItem';

vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const ended = vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

/** The bar of the boss that was fought last has lost what was done. */
function expectLost(): void {
  const [record, { resultData }] = ended.mock.lastCall as unknown as [
    FightDataBack,
    { resultData: { percent: number } },
  ];
  // bossLife sets the lifetime to rounds / 10 / percent: 50 rounds that take 0.25 give 20. Run
  // through shareLeft, the same record must lose that 0.25 again, so the quotient is 1.
  const left = shareLeft(1, record.roundList.length, record.wildBossLifeTime, false);
  expect((1 - left) / resultData.percent).toBeCloseTo(1);
}

it('bosses are listed, challenged and held', async () => {
  const game = await enter('late');
  setPhase(game.world, wildBoss, 'here');
  const list = game.open('showWildBossUI');
  expect(list.list.getData().array).toHaveLength(5);
  const info = list.body.bossList.find(({ bossId }) => bossId === 4)!;
  const panel = game.open('showWildBossPanel', info, undefined);
  panel.change();
  // A refused challenge would have left a toast. The spy is shared by the whole file, so this
  // relies on no earlier test having raised one.
  expect(toast.mock.calls).toEqual([]);
  expect(panel.info.occupyUserId).toBe(game.me().userId);

  setPhase(game.world, crossWildBoss, 'open');
  const cross = game.open('showCrossServerWildbossUI');
  expect(cross.list.getData().array).toHaveLength(3);
  game.open('showCrossServerWildbossPanel', cross.body.bossList[0]!);
  game.panel(CrossServerWildbossItem)!.btn_atk();
  expectLost();
});

it('who loses a boss sees it on the open panel, and can win it back', async () => {
  const game = await enter('late');
  setPhase(game.world, wildBoss, 'here');
  const list = game.open('showWildBossUI');
  const rival = visit(game.world, 'max');
  const cell = game.panel(WildBossItem)!;
  const { boss } = cell.listed!;
  const panel = game.open('showWildBossPanel', boss, cell);
  panel.change();
  expect(rival.ask('wildBossFight', { bossId: boss.bossId, targetUserId: game.me().userId }).result).toBe(1);
  // The loss reaches the open panel through the list: its new answer is drawn, and draw hands the
  // bosses on to the panel that is open.
  list.initList();
  expect([panel.info.occupyUserId, panel.owner.string]).toEqual([rival.me().userId, rival.me().userName]);
});

// Held from 100, the boss counts as killed at 100 + 180 = 280, before it would leave at 600. Held
// from 500 it would need until 680, so it is gone first. An occupyTime of 0 means no holder and
// leaves just the departure at 600.
it.each([
  ['held until a second before', 100, 100 + HOLD - 1, Fate.Held],
  ['held long enough', 100, 100 + HOLD, Fate.Killed],
  ['held long enough, seen much later', 100, 9000, Fate.Killed],
  ['away before that, seen much later', 500, 9000, Fate.Gone],
  ['held by nobody', 0, 600, Fate.Gone],
])('a wild boss that is %s', (_, occupyTime, now, fate) => {
  expect(fateOf({ status: Fate.Held, occupyTime, ranawayTime: 600 }, now)).toBe(fate);
});

it('the revolt is fought, and its rewards are claimed', async () => {
  const game = await enter('max');
  setPhase(game.world, revolt, 'open');
  const panel = game.open('showRevoltUI');
  for (let i = 0; i < 5; i++) panel.btn_challenge(undefined, 1);
  expect([panel.body.bossId, panel.body.revoltTimes, panel.boxDot.active]).toEqual([6, 5, true]);
  game.open('showRevoltBoxAward', 1, 6, panel).claim();
  expect([panel.body.bossRewardLogs, panel.boxDot.active]).toEqual([[1], false]);
  const awards = game.open('showRevoltAwardUI', panel.body, panel);
  for (const tab of [2, 3]) awards.choose(undefined, tab);
  expect(awards.tasks.node.height / awards.tasks.cell!.height).toBeGreaterThan(3);
  awards.claimAll();
  expect(awards.dots[1]!.active).toBe(false);

  // Answers now come late, so the panel is destroyed while the challenge is under way. The turn
  // still has to be counted: two were asked for, the boss fell after one, and 5 become 4.
  game.late(0.8);
  // The boss falls before all turns are spent
  panel.btn_challenge(undefined, 2);
  panel.node.destroy();
  director.run(2);
  expect(contests[5]!.count!(), 'left before the answer came').toBe(4);
});

it('when others have killed the last boss of the revolt, the panel shows it', async () => {
  const game = await enter('max');
  setPhase(game.world, revolt, 'open');
  const panel = game.open('showRevoltUI');
  const blank = () => expect.fail('the cycle has begun');
  // The last boss dies without the panel hearing of it. The first challenge brings the refusal,
  // and by the second the panel knows that no boss is left.
  Object.assign(sharedIn(game.world, phaseOf(game.world, revolt), blank), { bossId: 100, life: 0 });
  panel.btn_challenge(undefined, 1);
  expect(toast).toHaveBeenLastCalledWith('boss已经死亡');
  panel.btn_challenge(undefined, 1);
  expect([toast.mock.lastCall, panel.lifeText.string]).toEqual([['Boss已经全部阵亡'], '0.00%']);
});

it('the dot of the world boss goes out with its reward', async () => {
  const game = await enter('max');
  const phase = setPhase(game.world, worldBoss, 'fight');
  const panel = game.open('showWorldBossUI');
  Object.assign(
    sharedIn(game.world, phase, () => expect.fail('it has come')),
    { life: 0 },
  );
  // A main city with just the flag that claiming clears. It has no doWorldBoss, which the panel's
  // optional call passes over, and it is removed after the tap so that later tests don't find it.
  const city = { MainTimeManager: { isBossAward: true } };
  gameContext.mainCity = city as typeof gameContext.mainCity;
  panel.ask();
  const dots = vi.spyOn(rankMainData, 'changeEmpowerment');
  panel.box.tap();
  gameContext.mainCity = undefined;
  expect([panel.body.rewardFlag, dots.mock.lastCall]).toEqual([1, [7, false]]);
  // Nothing is left to be claimed, nor any time for it
  expect(textsIn(panel.reward)).toBe('');
});

it('the world boss is fought by whoever has rested', async () => {
  const game = await enter('max');
  setPhase(game.world, worldBoss, 'fight');
  const panel = game.open('showWorldBossUI');
  expect(panel.challenge.string).toBe('挑 战');
  const { diamond } = game.me();
  const shown = panel.price.string;
  panel.btn_comeOn();
  expect([shown, diamond - game.me().diamond, panel.price.string]).toEqual(['20', 20, '40']);
  panel.btn_challenge();
  expectLost();
  expect([panel.challenge.string, panel.body.rank, panel.body.inspireTimes]).toEqual(['复 活', 1, 1]);
  game.open('showWorldBossAliveUI', panel, 0).sure();
  expect(panel.challenge.string).toBe('挑 战');

  // Nobody is asked for diamonds once the rest is over
  panel.btn_challenge();
  const question = game.open('showWorldBossAliveUI', panel, 1);
  // The world's clock moves on by 30 seconds, the length of the rest, and the game's clock is set
  // to match. The countdowns then need the engine to run to notice it: the question closes by
  // itself and the panel offers the attack again.
  game.world.state.ahead += 30_000;
  timeUtil.initServerTime(game.world.seconds());
  director.run(1.1);
  expect([question.isValid, panel.challenge.string]).toEqual([false, '挑 战']);
});
