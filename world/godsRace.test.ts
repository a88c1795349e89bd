/*
 * Takes one player through a race of event 66: he chooses nine gifts, draws them with tickets, and
 * finds all of it cleared when the event is set again. The order matters, as a draw needs a choice
 * and a ticket, and a second choice is refused.
 */
import { expect, it } from 'vitest';
import modelData from '~/data/modelData';
import { setEvent } from './events/schedule';
import { desk, visit } from './testing';
import { giveOne } from './things';

const here = desk();
const TICKET = 20_306;

it('nine gifts are chosen by their tiers, once a race, and each is drawn once', () => {
  const { world } = here;
  const player = visit(world, 'mid');
  setEvent(world, 66, { days: 3 });
  const record = () => player.ask('getGodsActivity', { type: 1 }).body;
  const { date } = record();
  const tiers = [1, 2, 3].map(tier => modelData.getRewardByType(tier, date));
  // The first row of a tier tells how many of it may be chosen; the three tiers together make
  // nine.
  const ids = tiers.flatMap(rows => rows.slice(0, rows[0]!.max).map(({ id }) => id));
  const choose = (chosen: number[]) => player.ask('nineGiftChooser', { ids: chosen }).result;
  const all = tiers.flat().map(({ id }) => id);
  // Too few, one twice, too many of a tier
  expect([choose(ids.slice(1)), choose([...ids.slice(1), ids[1]!]), choose(all.slice(0, 9))]).toEqual([
    -2, -2, -2,
  ]);
  expect([choose(ids), choose(ids), record().chooseIds]).toEqual([1, -1, ids]);

  const draw = (index: number) => player.ask('nineGiftDraw', { index });
  // Without a ticket the draw is refused and the place stays closed, so the loop below can still
  // open it.
  expect(draw(1).result).toBe(-2);
  world.edit(player.me().userId, me => void giveOne(me, TICKET, 20));
  const won = Array.from({ length: 9 }, (_, i) => draw(i + 1).body.idIndex);
  // Sorted, the answers are every index from 0 to 8 once, so no gift came twice.
  expect(won.toSorted()).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8]);
  // Place 3 is already open and there is no place 10.
  expect([draw(3).result, draw(10).result]).toEqual([-1, -1]);
  expect(record().chooseRewardLog).toBe(won.map((reward, i) => `${i + 1}_${reward}`).join('|'));

  setEvent(world, 66, { days: 3 });
  // The date goes round from 1 to 3: after 2 comes 3, and after 3 comes 1.
  expect([record().chooseIds, record().chooseRewardLog, record().date]).toEqual([[], '', (date % 3) + 1]);
});
