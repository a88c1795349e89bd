/*
 * Plays whole battles from the city to see when a newly opened function is announced. The player
 * starts one point of experience short of the next level, so the first battle can bring the level
 * up. The notice must be absent while he stands in a battle, and must open by itself once the last
 * result is closed.
 */
import { expect, it } from 'vitest';
import NewFightResult from '~/battle/NewFightResult';
import modelData from '~/data/modelData';
import { director } from '~/engine';
import { enter, enterCity } from '~/testing';
import { playerOf } from '../../world/login';
import { standAt } from '../../world/progress';
import { BEFORE_FIRST } from '../../world/tables/road';
import NewFuncPanel from './NewFuncPanel';

/** Below the level of wishes, with all the experience for it but one. */
const LEVEL = 14;
const STAGE = BEFORE_FIRST + 41;

it.each([
  ['before the next battle', 1],
  ['after the next battle, where he is in it at once', 2],
])('whoever reaches the level of a function in a battle reads of it %s', async (_, battles) => {
  const game = await enter('mid', world => {
    world.edit(playerOf(world, 'mid').userId, me => {
      me.level = LEVEL;
      me.exp = Number(modelData.getLvUpXmlInfo(LEVEL)!.levelUpExp) - 1;
      standAt(me, STAGE);
    });
  });
  const city = enterCity();
  city.panels.leaveAll();

  // With two battles the second starts as soon as the first result is closed; the check inside it
  // shows that the notice waits.
  for (let i = 0; i < battles; i++) {
    city.isCanFight = true;
    game.open('showFightPanel').touchEvent(undefined, 1);
    director.run(0.5);
    expect([city.isFighting, game.panel(NewFuncPanel)]).toEqual([true, undefined]);
    let result: NewFightResult | undefined;
    // The clock runs in steps of one second, 60 at most. If no result has come by then, closing it
    // throws and the test fails.
    for (let seconds = 0; !result && seconds < 60; seconds++) {
      director.run(1);
      result = game.panel(NewFightResult);
    }
    result!.onClose();
  }
  // A new level is told first
  director.run(3.2);
  expect(game.panel(NewFuncPanel)?.nameT.string).toBe('许愿');
});
