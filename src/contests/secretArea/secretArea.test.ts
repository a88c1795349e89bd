/*
 * Plays the secret area through its panels against a test world, then checks two plain functions
 * on tables of cases. `begin` writes a run into the world, opens the panel and returns a reader
 * for the world's state, so the tests can compare what the player sees with what the world holds.
 * The tests of `stagesOf` and `isPassed` need no game and use small made-up rows and records.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { isPassed } from '../../../world/commands/secret';
import KillGeneralSurePanel from '../killGeneral/KillGeneralSurePanel';
import SecretAddPanel from './SecretAddPanel';
import SecretChoosePanel from './SecretChoosePanel';
import SecretUI from './SecretUI';
import { type Run, stagesOf } from './secretArea';

/**
 * Replaced so that the tests can read the last text without a toast being shown.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
// Calls `done` at once. What waits for the rewards to close, such as the new question after a
// sweep, would not run otherwise.
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation((_, done) => (done as () => void)?.());
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});

// Clears the recorded calls but keeps the replacements above in force.
beforeEach(() => vi.clearAllMocks());

const begin = async (run: Run = {}) => {
  const game = await enter('late');
  const blank = { curInstanceId: 0, curStar: 0, usableStar: 0, maxStar: 0, resetCount: 0, prop: {} };
  // `run` is assigned last and overrides the blank values, so a test names just what differs from
  // a fresh run.
  game.world.edit(game.me().userId, me => {
    Object.assign(me, { vipLv: 0, diamond: 60 });
    Object.assign(me.own.secret, { ...blank, buffIds: [0, 0, 0], instanceVoList: [] }, run);
  });
  // The panel reads the VIP level from `roleVo`, so the client's side has to be set to the same
  // values as the world.
  Object.assign(gameRoleDataManager.roleVo, { vipLv: 0, gold: 60 });
  return { game, panel: game.open('showSecretUI'), run: () => game.me().own.secret };
};

it('a group is passed, its stars buy a bonus of the offer, and the next group stands there', async () => {
  const { game, panel, run } = await begin();
  panel.reset();
  expect(toast).toHaveBeenLastCalledWith('当前不需要重置');
  // Before place 0, 1 and 2 the places 1, 2 and 0 are tried: twice a stage too far ahead, then one
  // already passed.
  for (const place of [0, 1, 2]) {
    // Only the next stage opens
    panel.choose(undefined, (place + 1) % 3);
    expect(game.panel(SecretChoosePanel)).toBeUndefined();
    panel.choose(undefined, place);
    game.panel(SecretChoosePanel)!.fight(undefined, 3);
    game.panel(SecretUI);
  }
  // Three stages with 3 stars each make 9, and none are spent yet.
  expect([run().curInstanceId, run().curStar, run().usableStar]).toEqual([3, 9, 9]);
  expect(panel.stages.map(({ title }) => title.string)).toEqual(['关卡4', '关卡5', '关卡6']);

  const offer = game.panel(SecretAddPanel)!;
  // Leaving is refused as long as a bonus can be paid for; the next test shows the other case.
  offer.leave();
  expect(toast).toHaveBeenLastCalledWith('请选择一种加成');
  offer.choose(undefined, 0);
  offer.buy();
  expect(game.panel(SecretAddPanel)).toBeUndefined();
  expect(run().buffIds).toEqual([0, 0, 0]);
  expect(Object.values(run().prop)).toHaveLength(1);
  expect(panel.run).toEqual(run());
});

it('an offer that nothing can be paid of can be left', async () => {
  // 4 usable stars are enough for the offer to open by itself, yet too few for the bonus chosen
  // below.
  const { game } = await begin({ curInstanceId: 3, usableStar: 4, buffIds: [2, 3, 6] });
  const offer = game.panel(SecretAddPanel)!;
  offer.choose(undefined, 0);
  expect(toast).toHaveBeenLastCalledWith('可用星星数不足');
  offer.leave();
  expect(game.panel(SecretAddPanel)).toBeUndefined();
});

it('a new run is paid for, and what the best one had is swept group by group', async () => {
  const { game, panel, run } = await begin({ curInstanceId: 7, curStar: 14, maxStar: 14 });
  panel.sweep();
  expect(toast).toHaveBeenLastCalledWith('当前没有可扫荡的关卡');
  panel.reset();
  game.panel(KillGeneralSurePanel)!.sure();
  // The reset costs 50 of the 60 diamonds and takes the run back to 0, but the best of 14 stays.
  expect([run().curInstanceId, run().maxStar, game.me().diamond]).toEqual([0, 14, 10]);
  panel.sweep();
  expect([run().curInstanceId, run().curStar]).toEqual([3, 9]);
  expect(game.panel(SecretAddPanel)).toBeDefined();
  panel.sweep();
  // Four stages of 3 stars make 12; a fifth would make 15, more than the best of 14.
  expect([run().curInstanceId, run().curStar]).toEqual([4, 12]);
  // The reset above was the one that VIP level 0 allows, so the second is refused.
  panel.reset();
  expect(toast).toHaveBeenLastCalledWith('重置次数已用完，请明天再来');
});

const passed = (...ids: number[]) => ids.map(instanceId => ({ instanceId, curStar: 2 }));
/**
 * Ids 1 to 3 fall into group 1 and ids 4 to 6 into group 2.
 */
const rows = Array.from({ length: 6 }, (_, i) => ({
  instanceId: i + 1,
  group: 1 + Math.floor(i / 3),
})) as never;
// Columns: the name, the run, the first stage shown and the stars of the three. A finished group
// gives way to the next, but the last one stays with its stars, as none follows.
it.each<[string, Run, number, (number | undefined)[]]>([
  ['a new run', {}, 1, [undefined, undefined, undefined]],
  ['two stages', { curInstanceId: 2, instanceVoList: passed(1, 2) }, 1, [2, 2, undefined]],
  [
    'a whole group',
    { curInstanceId: 3, instanceVoList: passed(1, 2, 3) },
    4,
    [undefined, undefined, undefined],
  ],
  ['everything', { curInstanceId: 6, instanceVoList: passed(1, 2, 3, 4, 5, 6) }, 4, [2, 2, 2]],
])('after %s the right group is shown', (_, run, first, stars) => {
  const shown = stagesOf(rows, run);
  expect([shown[0]?.row.instanceId, shown.map(stage => stage.stars)]).toEqual([first, stars]);
});

// Four fighters of 100 life each: 200 of 400 is just half and fails, 201 passes. With condition 3
// two at 0 are allowed and three are not.
it.each([
  ['nobody left asked for', 0, [1, 0, 0, 0], true],
  ['just half of the life', 1, [100, 100, 0, 0], false],
  ['more than half', 1, [100, 100, 1, 0], true],
  ['in time', 2, [1, 0, 0, 0], true],
  ['two fallen', 3, [1, 1, 0, 0], true],
  ['three fallen', 3, [100, 0, 0, 0], false],
])('a victory counts by what its stage asks: %s', (_, condition, life, isGood) => {
  // Unit 9 has neither a maximum nor any life left in the result, so the check must cope with such
  // a unit. No duration is given either, and condition 2 passes without it.
  const record = {
    attFightPlayerVo: { fightUnitVos: [...life.map((_, i) => ({ id: i + 1, hpMax: 100 })), { id: 9 }] },
    fightResult: { atkResidueHpList: life.map((residueHp, i) => ({ unitId: i + 1, residueHp })) },
  };
  expect(isPassed(condition, record)).toBe(isGood);
});
