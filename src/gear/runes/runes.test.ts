/*
 * Plays the rune panel with the rune worn in the first slot, against a world entered anew for each
 * test. Steps are pressed on the panels themselves and checked on the rune in the game's store,
 * while spies catch messages and questions. The panel is already open when a test begins, on its
 * level tab and with nothing picked.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { slots } from '~/data/bag/formation';
import { runes } from '~/data/bag/stores';
import packageData from '~/data/packageData';
import type RuneVo from '~/data/vo/RuneVo';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { CostCell } from '~/ui/kit/CostLine';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { countOf, giveOne, payOne } from '../../../world/things';
import ChoseRunePanel from './ChoseRunePanel';
import RuneSublime from './RuneSublime';
import type RunesCultivateUI from './RunesCultivateUI';
import RunesSealCutting from './RunesSealCutting';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const power = vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
const asked = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;
let panel: RunesCultivateUI;

/**
 * Looks the rune up with each call, so a check after a step sees what the store holds by then.
 */
const worn = (): RuneVo => runes.find(slots.find(0)!.rune[0]!)!;

beforeEach(async () => {
  game = await enter('max');
  vi.clearAllMocks();
  panel = game.open('showRunesCultivateUI', worn());
});

it('a rune eats what one key picks, less what the player takes out', () => {
  // The box is not ticked yet, so the press finds no food and only tells so.
  panel.levelStep.press();
  expect(toast).toHaveBeenLastCalledWith(Lang[101166]);

  panel.oneKey.isChecked = true;
  // The test sets the box by hand and therefore calls its handler too.
  panel.oneKeyChoice();
  const [first, second] = panel.food.list;
  expect(panel.food.list).toHaveLength(10);
  panel.food.toggle(second!);
  // The list draws its cells anew, as when it is scrolled
  panel.foods.reload();
  // Drawing the cells again must not bring back the piece that was taken out.
  expect(panel.food.list).toHaveLength(9);

  const held = packageData.getItemNumByXmlId(first!.vo.xmlId);
  const { LV, exp } = worn();
  panel.levelStep.press();
  // All nine picks are the same item as the first, so the stock falls by nine although nine
  // entries are sent.
  expect(packageData.getItemNumByXmlId(first!.vo.xmlId)).toBe(held - 9);
  expect([worn().LV, worn().exp]).not.toEqual([LV, exp]);
  // One message for the whole meal, and ten picks again: the box is still ticked when the panel
  // redraws.
  expect([power.mock.calls.length, panel.food.list.length]).toEqual([1, 10]);
});

it('one key picks no more than takes a rune to its top', () => {
  game.world.edit(game.me().userId, me => {
    giveOne(me, 80_501, 1);
    // The new rune is put near its top in the world's record, so that a few pieces are enough to
    // finish it.
    Object.assign(me.runeList.find(({ xmlId }) => xmlId === 80_501)!, { level: 39, exp: 5000 });
    giveOne(me, 20_035, 10);
  });
  // Has to be ticked before initList, which picks while it draws.
  panel.oneKey.isChecked = true;
  panel.dataVo = runes.list.find(({ xmlId }) => xmlId === 80_501)!;
  panel.initList();
  // 21,000 are missing
  expect(panel.food.list.map(({ vo }) => vo.xmlId)).toEqual([20_035, 20_035]);
  panel.levelStep.press();
  // Two pieces cover what is missing. At the top no food is offered, so the picks are empty
  // despite the ticked box.
  expect([panel.levelTop.active, panel.food.list]).toEqual([true, []]);
});

it('the best runes are fed only when the player agrees', () => {
  // A free rune of star 7 with more than one piece, as two are fed below.
  const vo = runes.list.find(({ status, xmlInfo, num }) => !status && num > 1 && xmlInfo.star === 7)!;
  const { num } = vo;
  // Two picks of the same rune under different logos stand for two of its pieces.
  panel.food.set(['one', 'two'].map(logo => ({ vo, logo })));
  panel.levelStep.press();
  // The question alone must not use anything up; the rune is fed when its first argument is
  // called.
  expect([asked.mock.calls.length, vo.num]).toEqual([1, num]);
  (asked.mock.calls[0]![0] as () => void)();
  // The rune may have left the store if no piece remains, which counts as 0.
  expect(runes.find(vo.id)?.num ?? 0).toBe(num - 2);
});

it('a grade takes the chosen runes; who closes the chooser without OK gets the plainest again', () => {
  panel.openTab(undefined, 2);
  const choose = () => {
    // The spare runes stand in the last cell of the price, and tapping it opens the chooser.
    panel.gradeStep.price!.node.children.at(-1)!.getComponent(CostCell)!.onTap();
    return game.panel(ChoseRunePanel)!;
  };
  const chosen = () =>
    panel.gradeStep.price!.node.children.at(-1)!.getComponent(CostCell)!.face.thing?.info?.id;
  const plainest = chosen();

  let chooser = choose();
  const { list } = chooser.picks;
  const other = packageData.getAllKindsByStar(4, 7).findLast(({ xmlId }) => xmlId !== plainest)!;
  const piece = { vo: other, logo: 'other' };
  chooser.picks.toggle(piece);
  // The chooser opens with as many runes as are needed, so one more is refused. To change the
  // choice the test puts the piece in place of the first.
  expect(chooser.picks.has(piece)).toBe(false);
  chooser.picks.set([piece, ...list.slice(1)]);
  chooser.sure();
  expect(chosen()).toBe(other.xmlId);
  chooser = choose();
  gameContext.closePanel(chooser.node);
  // Closing without an answer drops the earlier choice too, not just what was picked in this
  // chooser.
  expect(chosen()).toBe(plainest);

  const { enhanceLevel } = worn();
  panel.gradeStep.press();
  expect([worn().enhanceLevel, power.mock.lastCall?.[0]]).toEqual([enhanceLevel + 1, Lang[101161]]);
});

it('ink that is used up is grey', () => {
  const inks = () =>
    game
      .panel(RunesSealCutting)!
      .step.price!.node.children.map(cell => cell.getComponent(CostCell)!.face.thing);
  panel.openTab(undefined, 3);
  const [ink] = inks();
  // All of the first ink is paid away in the world; the second stays, so only one cell may turn
  // grey.
  game.world.edit(game.me().userId, me => payOne(me, ink!.id!, countOf(me, ink!.id!)));
  panel.initList(true);
  expect(inks().map(thing => thing!.grey)).toEqual([true, false]);
});

it('a seal is cut until it sublimes; the panel goes on when the result has been seen', () => {
  panel.openTab(undefined, 3);
  const seal = () => game.panel(RunesSealCutting)!;
  // The worn rune's seal begins at 7, and two plain cuts bring it to 9, just before a sublimation.
  for (const level of [8, 9]) {
    seal().step.press();
    expect(worn().enchantmentLv).toBe(level);
  }
  expect(seal().step.growText.string).toBe(Lang[104043]);
  seal().step.press();
  const result = game.panel(RuneSublime)!;
  // The rune already has level 10, but the cutting panel keeps its old caption while the result is
  // open.
  expect([worn().enchantmentLv, seal().step.growText.string]).toEqual([10, Lang[104043]]);
  gameContext.closePanel(result.node);
  // Closing the result runs the redraw, and the next step is a plain cut again.
  expect(seal().step.growText.string).toBe(Lang[104042]);
});

it('another rune starts afresh, and a plain one only has levels', () => {
  panel.openTab(undefined, 2);
  game.world.edit(game.me().userId, me => void giveOne(me, 80_201, 1));
  const plain = runes.list.find(({ xmlId }) => xmlId === 80_201)!;
  // Catches the call so that the test can choose by id itself, through the third argument.
  const choice = vi.spyOn(uicreator, 'createChoiceGeneral').mockImplementation(() => {});
  panel.changeRune();
  (choice.mock.calls[0]![2] as (id: number) => void)(plain.id);
  // The grade tab is not open to this rune, so the panel returns to levels, with nothing picked as
  // the box is unticked.
  expect([panel.dataVo.id, panel.currentType, panel.food.list]).toEqual([plain.id, 1, []]);
  expect(panel.tabs.node.children.map(({ active }) => active)).toEqual([true, false, false]);
  choice.mockRestore();
});

it('too few runes for a grade are told, and nothing is sent', () => {
  panel.openTab(undefined, 2);
  const { id, enhanceLevel } = worn();
  // Loops over a copy, as remove changes the list. Worn runes stay, and the world's record is not
  // touched.
  for (const rune of [...runes.list]) if (rune.id !== id && !rune.status) runes.remove(rune.id);
  // The runes for the grade were taken when the tab opened, so the panel must draw again to notice
  // that they are gone.
  panel.initList();
  panel.gradeStep.press();
  expect([toast.mock.lastCall, worn().enhanceLevel]).toEqual([[Lang[100133]], enhanceLevel]);
});
