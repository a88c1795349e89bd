/*
 * Plays whole visits to a tower through its panels: a test opens them with the game helper,
 * presses their buttons, and compares the panel's own record with the one the test game keeps for
 * the player. Toasts, awards and fight results are replaced by empty functions, so that nothing is
 * drawn over the panels. The last cases check the rule for the red dot alone, on bare records.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import rankMainData from '../rankMainData';
import KillGeneralPanel from './KillGeneralPanel';
import KillGeneralSurePanel from './KillGeneralSurePanel';
import killGeneralData from './killGeneralData';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});

// Clears the recorded calls only; the empty functions stay in place for the next test.
beforeEach(() => vi.clearAllMocks());

it('a tower is climbed, swept up to the record, and begins anew for its price', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, me => {
    Object.assign(me, { diamond: 60, vipLv: 4 });
    me.own.towers = [{ type: 1, layer: 2, maxLayer: 5, resetCount: 0 }];
  });
  const tower = () => game.me().own.towers[0];
  const panel = game.open('showKillGeneral', undefined, 1);
  // The list runs from the roof down to the ground, so at(-1) is layer 1 and at(-3) is layer 3,
  // the next one after the two already climbed.
  const challenge = game.open('showKillGeneralChallenge', panel, panel.list.getData().array.at(-3)!.row!);
  challenge.fight();
  game.panel(KillGeneralPanel);
  expect([tower(), panel.info.layer]).toEqual([{ type: 1, layer: 3, maxLayer: 5, resetCount: 0 }, 3]);
  expect(panel.sweepDot.active).toBe(true);

  panel.sweep();
  game.panel(KillGeneralPanel)!.sure();
  // A sweep goes from layer 3 straight to the record of 5, and the dot goes out as nothing is left
  // below it.
  expect([tower()?.layer, panel.info.layer, panel.sweepDot.active]).toEqual([5, 5, false]);
  panel.sweep();
  expect(toast).toHaveBeenLastCalledWith('没有可扫荡的塔层');

  Object.assign(gameRoleDataManager.roleVo, { vipLv: 4, gold: 60 });
  panel.reset();
  game.panel(KillGeneralSurePanel)!.sure();
  // The reset costs 50 of the 60 diamonds and leaves maxLayer alone, which is why the tower can be
  // swept again.
  expect([tower(), game.me().diamond]).toEqual([{ type: 1, layer: 0, maxLayer: 5, resetCount: 1 }, 10]);
  expect(toast).toHaveBeenLastCalledWith('重置成功');
  // What a reset gives back can be swept again: the hub tells it
  panel.node.destroy();
  rankMainData.refresh(0);
  expect(rankMainData.empowermentList[0]).toBe(true);
});

it('what is tapped before the tower has answered is done for good', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, me => {
    Object.assign(me, { diamond: 60, vipLv: 4 });
    me.own.towers = [{ type: 1, layer: 2, maxLayer: 5, resetCount: 0 }];
  });
  // This first opening leaves a record in killGeneralData, so the panels opened below have
  // something to act on before their own answer comes.
  game.open('showKillGeneral', undefined, 1).node.destroy();
  game.late(0.8);
  for (const press of ['sweep', 'reset'] as const) {
    const panel = game.open('showKillGeneral', undefined, 1);
    panel[press]();
    // A sweep asks through one panel and a reset through the other; whichever is open gets
    // confirmed.
    (game.panel(KillGeneralPanel) ?? game.panel(KillGeneralSurePanel))!.sure();
    director.run(2);
    const { layer, resetCount } = panel.info;
    // The second round starts from what the first one left: swept to layer 5, then reset to 0 with
    // one reset counted.
    expect({ layer, resetCount }, press).toEqual(
      press === 'sweep' ? { layer: 5, resetCount: 0 } : { layer: 0, resetCount: 1 },
    );
    panel.node.destroy();
  }
});

it.each([
  ['unknown', null, false],
  ['never climbed', { layer: 0, maxLayer: 0 }, false],
  ['at the record', { layer: 10, maxLayer: 10 }, false],
  ['below it', { layer: 3, maxLayer: 10 }, true],
])('a tower %s', (_, record, isRed) => {
  expect(killGeneralData.judgeTypeRed(record)).toBe(isRed);
});
