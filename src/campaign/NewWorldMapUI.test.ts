/*
 * Opens the campaign map in a simulated game and checks what stands on it by measuring, tapping
 * and reading the reward panel that opens. A test enters the game in a named state, opens the map,
 * and then picks the gates out of the list's cells or rows. Time passes only through director.run,
 * so scrolling and taps that need time are followed by a short run.
 */
import { expect, test } from 'vitest';
import instanceData from '~/data/stores/InstanceData';
import { director } from '~/engine';
import gameContext from '~/ui/gameContext';
import MapRewardPanel from '~/ui/items/MapRewardPanel';
import { populate } from '../../world/accounts/others';
import { standAt } from '../../world/progress';
import { enter, tap } from '../testing';
import type GateItem from './GateItem';
import NewWorldItem from './NewWorldItem';

test('the first chest of a region stands on the map as a whole', async () => {
  const game = await enter('new');
  const { rows } = game.open('showNewWorldMapUI');
  const { array } = rows.getData();
  rows.scrollToIndex(array.length - 1, true);
  director.run(0.3);
  const above: number[] = [];
  rows.getCells(cells => {
    const { node } = rows;
    for (const { node: gate } of cells.flatMap(cell => cell.getComponent(NewWorldItem)!.gates))
      if (gate.live) above.push(gate.toWorld(0, gate.bottom).y - node.toWorld(0, node.bottom).y);
  });
  // Heights are taken in world coordinates, relative to the list's lower edge. If the smallest is
  // zero or more, no live gate is cut off below.
  expect(Math.min(...above)).toBeGreaterThanOrEqual(0);
});

test("the chest of a region's topmost chapter can be tapped, also when the list comes back to it", async () => {
  const game = await enter('max');
  const { rows } = game.open('showNewWorldMapUI');
  // The first round goes straight to row 0; the second goes to the far end and back, so row 0 has
  // to be shown anew.
  for (const way of [[0], [rows.getData().array.length - 1, 0]]) {
    for (const index of way) rows.scrollToIndex(index, true);
    director.run(1);
    const { gates } = rows.content.children
      .map(row => row.children[0]!.getComponent(NewWorldItem)!)
      .find(item => item.node.parent!.name === '0')!;
    tap(gates.findLast(({ node }) => node.live)!.node);
    director.run(0.1);
    const shown = game.panel(MapRewardPanel)!;
    expect(shown.data?.boxReward).toBeTruthy();
    // Closed within the round, so that a panel found in the next one comes from that round's tap.
    gameContext.closePanel(shown.node);
  }
});

test('the map shows the player, and the next one ahead', async () => {
  const game = await enter('mid', populate);
  const stage = instanceData.taskCityId;
  // Two are ahead; the nearer one is the rival
  const others = game.world.players().filter(({ userId, own }) => !own.login && own.zone === 121 && userId);
  others.forEach(({ userId }, i) => {
    // With stage s the first player gets s + 3 and the second s + 2. From the third on the lookup
    // is undefined, the sum is NaN, and s - 100 puts them far behind.
    const at = stage + [3, 2][i]! || stage - 100;
    game.world.edit(userId, them => standAt(them, at));
  });
  const panel = game.open('showNewWorldMapUI');
  expect([panel.regions.chosen, panel.otherInfo?.userId]).toEqual([
    panel.nowCityVo?.cityQuality,
    others[1]!.userId,
  ]);
  const gates: GateItem[] = [];
  panel.rows.getCells(cells => {
    for (const cell of cells) gates.push(...cell.getComponent(NewWorldItem)!.gates);
  });
  const heads = gates.filter(({ node, head }) => node.active && head.node.active);
  expect(heads.map(({ label }) => label.string)).toContain('60-5');
  gates.find(({ node }) => node.parent!.active)!.onClicked();
  expect(game.panel(MapRewardPanel)).toBeUndefined();
  gates.findLast(({ node }) => node.parent!.active)!.onClicked();
  expect(game.panel(MapRewardPanel)?.data?.boxReward).toBeTruthy();
});
