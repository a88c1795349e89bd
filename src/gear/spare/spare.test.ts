/*
 * Plays the compounding, breaking up and rebirth panels in a game entered anew for each case.
 * Toasts, awards and two dialogs are replaced by spies that do nothing, so a case reads what they
 * were called with and calls the captured callbacks in place of the player. `edit` changes the
 * player in the world; the results are then read from the fields of the panels and from the data
 * managers.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import packageData from '~/data/packageData';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type { Player } from '../../../world/player';
import { giveOne } from '../../../world/things';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const awards = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const choose = vi.spyOn(uicreator, 'createChoiceGeneral').mockImplementation(() => {});
const ask = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;
const edit = (change: (me: Player) => void) => game.world.edit(game.me().userId, change);
/** Only what the case gives is there besides what serves. */
const only = (things: { [id: number]: number }) =>
  edit(me => {
    // Just heroes and equipment are thinned out; whatever else the player owns stays.
    me.generalList = me.generalList.filter(({ status }) => status);
    me.equipmentList = me.equipmentList.filter(({ status }) => status);
    for (const [id, num] of Object.entries(things)) giveOne(me, Number(id), num);
  });

beforeEach(async () => {
  game = await enter('max');
  // Comes after `enter`, so calls made on the way in do not count. Clearing keeps the empty
  // implementations.
  vi.clearAllMocks();
});

describe('compounding', () => {
  it('fills by one key, joins, and shows what was made', () => {
    only({ 4: 4, 5: 3 });
    const panel = game.open('showComponundUI');
    expect(panel.dots.map(({ active }) => active)).toEqual([true, false, false]);
    panel.compoundBtn();
    expect(toast).toHaveBeenLastCalledWith(Lang[100705]);
    panel.oneKeyBtn();
    // 万 is ten thousand, so this is the 30,000 by which the money drops below.
    expect([panel.places.things.length, panel.fee.string]).toEqual([5, '3万']);
    const { money } = gameRoleDataManager.roleVo;
    panel.compoundBtn();
    expect(awards.mock.lastCall?.[0]).toMatchObject([{ xmlInfo: { star: 4 } }]);
    expect(money - gameRoleDataManager.roleVo.money).toBe(30_000);
    // Seven were given and five joined, which leaves two.
    expect([packageData.listHero(0, 3, 2).length, panel.places.ids]).toEqual([2, [0, 0, 0, 0, 0]]);
    expect([panel.fee.string, panel.dots[0]!.active]).toEqual(['0', false]);
  });

  it('lets the player choose what goes with what is there, and take it out again', () => {
    only({ 4: 2, 1: 1 });
    const { places } = game.open('showComponundUI');
    const offered = () => {
      places.cells[0]!.choiceBtn();
      // The spy's last call holds the callback for the chosen id as third argument and the offered
      // list as sixth.
      const [, , picked, , , list] = choose.mock.lastCall as unknown as [...unknown[]] as [
        0,
        0,
        (id: number) => void,
        0,
        0,
        { id: number; xmlId: number }[],
      ];
      return { picked, list };
    };
    const { list, picked } = offered();
    expect(list.map(({ xmlId }) => xmlId)).toEqual([1, 4, 4]);
    picked(list[1]!.id);
    // One 4 now lies in the place and is taken off the list, and the 1 does not go with it, so a
    // single 4 remains.
    expect(offered().list.map(({ xmlId }) => xmlId)).toEqual([4]);
    places.cells[0]!.closeBtn();
    expect(offered().list).toHaveLength(3);
  });

  it('joins many at once, and empties the places below', () => {
    only({ 30301: 17 });
    const below = game.open('showComponundUI', 2);
    below.oneKeyBtn();
    const panel = game.open('showComponundAll', below);
    panel.toggleHandler(undefined, 1);
    // Seventeen pieces make three joins of five with two left over, at 3万 each.
    expect([panel.counts[1]!.string, panel.showCount, panel.picNum.string]).toEqual(['17', 3, '9万']);
    // Three is already the most, so adding changes nothing and the step down gives 2.
    panel.btn_add();
    panel.btn_sub();
    expect([panel.showCount, panel.picNum.string]).toEqual([2, '6万']);
    panel.compoundBtn();
    expect(awards.mock.lastCall?.[0]).toHaveLength(2);
    // Two joins use ten of the 17; the 7 left are enough for one more.
    expect([panel.counts[1]!.string, panel.counts[2]!.string, panel.showCount]).toEqual(['7', '2', 1]);
    gameContext.closePanel(panel.node);
    expect([below.places.ids.filter(Boolean), below.fee.string]).toEqual([[], '0']);
  });
});

it('breaks things up for their material, after asking about precious ones', () => {
  only({ 8: 3, 22: 1 });
  const panel = game.open('showResolveUI');
  panel.oneKeyBtn();
  // Four things for five places: the fifth gets 0 and is not counted in `things`.
  expect([panel.places.things.length, panel.places.outcome.thing?.id]).toEqual([4, 20_104]);
  panel.resolveBtn();
  expect([ask.mock.lastCall?.[2], awards.mock.calls.length]).toEqual([
    expect.stringContaining('珍贵道具'),
    0,
  ]);
  // The first argument is what runs when the player agrees; the request goes out only now.
  ask.mock.lastCall![0]!();
  expect(awards.mock.lastCall?.[0]).toMatchObject([{ xmlId: 20_104 }]);
  expect([packageData.listHero(0).length, panel.places.things.length]).toEqual([0, 0]);
  panel.oneKeyBtn();
  expect(toast).toHaveBeenLastCalledWith(Lang[100742]);
});

it('makes a thing new for a diamond and gives back what was told', () => {
  only({ 4: 1 });
  const done = vi.fn();
  const panel = game.open('showRebirth', done);
  panel.choose();
  // A hero just given is not listed for rebirth, so a toast comes instead of the chooser. Raised
  // to level 30 it is listed.
  expect(toast).toHaveBeenLastCalledWith(Lang[103033]);
  edit(me => Object.assign(me.generalList.at(-1)!, { level: 30 }));
  panel.choose();
  const [hero] = packageData.listHeroIsBase();
  // The chooser is a spy and has not called back, so nothing is chosen yet.
  panel.rebirthBtn();
  expect(toast).toHaveBeenLastCalledWith(Lang[101372]);
  panel.updateUI(hero!.id);
  // Read beforehand, because the rebirth puts this same object back to level 1.
  const told = hero!.getAllCostList();
  const { gold } = gameRoleDataManager.roleVo;
  panel.rebirthBtn();
  expect(awards.mock.lastCall?.[0]).toMatchObject(told.map(({ id, num }) => ({ xmlId: id, num })));
  expect([gold - gameRoleDataManager.roleVo.gold, hero!.LV, panel.changId]).toEqual([1, 1, 0]);
  gameContext.closePanel(panel.node);
  expect(done).toHaveBeenCalledOnce();
});
