/*
 * Checks how the store of limited activities sorts and labels its list, and how a change in the
 * simulated world travels to the screen. The first test writes lists straight into the store and
 * reads the order and `limitedState` back. The second moves the world boss through its phases,
 * lets a heartbeat carry each change to the store, and then looks at the open panel and the way
 * into the mode.
 */
import { expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { modeNames } from '~/data/modeNames';
import { limitedState } from '~/data/offers';
import serviceProxy from '~/net/serviceProxy';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { worldBoss } from '../../../world/commands/worldBoss';
import { setPhase } from '../../../world/shared/phases';
import WorldBossUI from '../bosses/WorldBossUI';
import store from './LimitActivitiesData';
import LimitActivityItem from './LimitActivityItem';

const [BOSS, SIEGE, ROAD] = [12, 15, 39];

it('what is about to begin stands first, then what runs, each in its order, as far as the level reaches', async () => {
  await enter('late');
  const shown = (...modes: [id: number, status: number][]) => {
    const list = modes.map(([id, status]) => ({ id, status, nextTime: 0 }));
    store.limitActivitiesList = list;
    return [store.getCurFunctionInfo(list).map(({ id }) => id), limitedState()];
  };
  expect(shown([BOSS, 2], [SIEGE, 0], [ROAD, 1])).toEqual([[ROAD, BOSS, SIEGE], '即将双倍']);
  expect(shown([ROAD, 0], [SIEGE, 2], [BOSS, 0])).toEqual([[SIEGE, BOSS, ROAD], '进行中']);
  // The unknown id 999 is dropped although its status is 1. With nothing left at status 1 or 2,
  // the label falls back to the name of the first mode in the list.
  expect(shown([SIEGE, 0], [BOSS, 0], [999, 1])).toEqual([[BOSS, SIEGE], modeNames.worldboss]);
  gameRoleDataManager.roleVo.level = 60;
  // At level 60 the siege drops out, so its status 1 must not colour the label either.
  expect(shown([SIEGE, 1], [BOSS, 0])).toEqual([[BOSS], modeNames.worldboss]);
  expect(shown()).toEqual([[], '']);
});

it('is told with the heartbeat when a mode comes near and begins, also while the list is open, and leads into it', async () => {
  const game = await enter('late');
  const beat = () => {
    serviceProxy.heartbeat(() => {});
    return store.limitActivitiesList.find(({ id }) => id === BOSS);
  };
  const now = game.world.seconds();
  expect(store.limitActivitiesList).toHaveLength(7);
  setPhase(game.world, worldBoss, 'rest', 200);
  expect(beat()).toMatchObject({ status: 1, nextTime: now + 200 });
  const panel = game.open('showLimitActivitiesUI');
  const first = panel.node.getComponentInChildren(LimitActivityItem)!;
  const sign = vi.spyOn(first.state, 'setFrame');
  // The panel is open by now, so the name and sign checked below can come only from a redraw set
  // off by the heartbeat.
  setPhase(game.world, worldBoss, 'fight');
  expect(beat()).toMatchObject({ status: 2 });
  expect([first.nameT.string, sign.mock.lastCall?.[1]]).toEqual([modeNames.worldboss, 'status_2']);

  const redrawn = vi.spyOn(panel, 'initList');
  first.btn_goto();
  gameContext.closePanel(game.panel(WorldBossUI)!.node);
  expect(redrawn).toHaveBeenCalled();
});
