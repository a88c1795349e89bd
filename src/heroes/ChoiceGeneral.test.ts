/*
 * Opens the ChoiceGeneral panel in a game entered as 'max' and plays it as a player would: `ask`
 * opens it with the tuple that its `init` takes, `take` taps a cell and presses the main button.
 * What follows is read from the formation data, the toast spy and the callbacks, straight after
 * the press and without waiting. The tests cover the lists and button words for many types,
 * putting in and taking off, refusals, a lost answer, empty lists, the sockets that open the
 * panel, and the guide's hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import lawMasterData from '~/data/stores/LawMasterData';
import taskData from '~/data/stores/TaskData';
import type GemVo from '~/data/vo/GemVo';
import type MagicVo from '~/data/vo/MagicVo';
import type RuneVo from '~/data/vo/RuneVo';
import { Component } from '~/engine';
import { connectionLost } from '~/net/waiting';
import { closePanel, column } from '~/ui/kit';
import type { Owned } from '~/ui/kit/Chooser';
import type SlotCell from '~/ui/kit/SlotCell';
import { slotCell } from '~/ui/kit/SlotCell';
import { stand } from '~/ui/kit/testing';
import uicreator from '~/ui/uicreator';
import { enter } from '../testing';
import ChoiceGeneral from './ChoiceGeneral';
import type { Asking } from './choices';
import { showWorn } from './wearing';

/**
 * The lists hold things of several classes; these are the fields that the tests read from them.
 */
type Thing = Owned & { id: number; status: number; num: number; xmlInfo: { star: number; title?: string } };
let game: Awaited<ReturnType<typeof enter>>;
/**
 * One spy serves the whole file, so its calls are cleared before each test; otherwise `lastCall`
 * could be a toast of an earlier one.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});

beforeEach(async () => {
  game = await enter('max');
  toast.mockClear();
});

/**
 * A function, because each test enters a new game and every press may change what the slot holds.
 */
const slot = () => stanceData.getstanceBylocation(0)!;
/**
 * These three name index 0 in stance 0, so the tests compare with `gem[0]`, `rune[0]` and
 * `magic[0]`.
 */
const gem = { index_stance: 0, index_gem: 0 };
const rune = { stanceIndex: 0, posIndex: 0 };
const pattern = { stance: 0, index: 0 };

function ask(...asking: Asking) {
  const open = game.open as (show: 'createChoiceGeneral', ...args: Asking) => ChoiceGeneral;
  const panel = open('createChoiceGeneral', ...asking);
  // Read from the grid at each call, since the toggle makes the panel build another list.
  const list = () => panel.chooser.grid._data.array as readonly Thing[];
  return {
    panel,
    list,
    /** What the button says. */
    word: () => panel.sureText.string.replaceAll(' ', ''),
    /** Taps the first cell whose thing fits, and the button. */
    take(fits: (thing: Thing) => boolean): Thing {
      // If nothing fits, the index is -1 and `take` returns undefined, so a caller that reads an
      // id from it fails there.
      const index = list().findIndex(fits);
      panel.chooser.choose({ index, mark: () => {} } as never);
      panel.sureBtn();
      // Taken after the press by the same index, which also works once the panel is closed,
      // because the grid keeps its data.
      return list()[index]!;
    },
  };
}

/**
 * Status 0 means that nobody wears the thing.
 */
const isFree = ({ status }: Thing) => !status;
const every = () => true;
const ofStar = (star: number) => (thing: Thing) => isFree(thing) && thing.xmlInfo.star === star;

test('each type of choice has its things, and the word on its button', () => {
  const { equipment, gem: gems, rune: runes } = slot();
  // The fourth entry of a tuple tells what is in the place now. Type 12 with `gems[0]` begins on
  // the worn gem, so its word is to take off; type 13 lists only free gems, so the same id gives
  // the word for changing; type 12 with 0 gives the word for putting on.
  const types: [Asking, word: string, fits: (thing: Thing) => boolean][] = [
    [[1, 0], '放入', isFree],
    [[2, 7, undefined, 0], '放入', ofStar(7)],
    [[3, 0, undefined, equipment[0]], '强化', every],
    [[3, 0, undefined, 0], '放入', every],
    [[4, 6, undefined, []], '放入', ofStar(6)],
    [[5], '放入', thing => isFree(thing) && thing.xmlInfo.star < 7],
    [[6, 3, undefined, []], '放入', ofStar(3)],
    [[7], '放入', thing => isFree(thing) && thing.xmlInfo.star < 7],
    [[10], '合成', every],
    [[11], '合成', isFree],
    [[12, gem, undefined, gems[0]], '卸下', every],
    [[12, gem, undefined, 0], '穿戴', every],
    [[13, gem, undefined, gems[0]], '替换', isFree],
    [[16, rune, undefined, runes[0]], '替换', isFree],
    [[17, packageData.runeList], '放入', every],
    [[18, packageData.runeList, undefined, false], '替换', isFree],
    [[21], '合成', isFree],
    [[22, 0, undefined, 0], '镶嵌', every],
    [[29, packageData.relicList], '放入', every],
    [[40, pattern, undefined, 0], '穿戴', every],
    [[43], '合成', isFree],
  ];
  for (const [asking, said, fits] of types) {
    const { panel, list, word } = ask(...asking);
    // Counts the things that don't fit, so 0 is wanted; the type comes first so that a failure
    // tells which row it was.
    const told = [asking[0], word(), list().length > 0, list().filter(thing => !fits(thing)).length];
    expect(told).toEqual([asking[0], said, true, 0]);
    closePanel(panel);
  }
});

test('of a stack, only what grows or was chosen before is no material', () => {
  // Counts the cells that show the spare hero; `spare` is set below, before the first call.
  const count = (...asking: Asking) => {
    const { panel, list } = ask(...asking);
    closePanel(panel);
    return list().filter(({ id }) => id === spare.id).length;
  };
  const spare = packageData.generalList.find(hero => !hero.status && hero.isCanCompound())!;
  // A stack of three takes three cells, each with the same id.
  spare.num = 3;
  const { star } = spare.xmlInfo;
  // Nothing is held back at first, 3. The hero that grows takes one from its own stack, 3 - 1 = 2.
  // Two that were chosen before leave 3 - 2 = 1.
  expect([
    count(2, star, undefined, 0),
    count(2, star, undefined, spare.id),
    count(4, star, undefined, [spare.id, spare.id]),
  ]).toEqual([3, 2, 1]);
});

test('material is handed to who asks; gems, runes, stones and magic are put in, and taken off again', () => {
  const done = vi.fn();
  const closed = vi.fn();
  const hero = ask(1, 4, done, undefined, closed).take(isFree);
  // The callback gets the id and then the position that was asked with, here 4; the closing
  // callback runs once, without arguments.
  expect([done.mock.calls, closed.mock.calls]).toEqual([[[hero.id, 4]], [[]]]);

  // Each row pairs a question with a reader of the place that it fills, so the loop can compare
  // before and after.
  const sockets: [Asking, worn: () => unknown][] = [
    [[12, gem, done, slot().gem[0]], () => slot().gem[0]],
    [[15, rune, done, slot().rune[0]], () => slot().rune[0]],
    [
      [40, pattern, done, (slot().magic[0] as { id: number }).id],
      () => (slot().magic[0] as { id: number }).id,
    ],
    [[22, 0, done, game.me().equipMatrixStone[0]], () => lawMasterData.equipMatrixStone[0]],
  ];
  for (const [asking, worn] of sockets) {
    // The rows share `done`, so its count starts again at 0 for each.
    done.mockClear();
    const { panel, take } = ask(...asking);
    const now = worn();
    const { id } = take(thing => isFree(thing));
    expect([asking[0], worn(), done.mock.calls.length, panel.isValid]).toEqual([asking[0], id, 1, false]);
    expect(id).not.toBe(now);
    // The same question, but the place now holds the thing just put in. Choosing that thing again
    // makes `wear` send id 0, which takes it off.
    const again = [...asking] as Asking;
    again[3] = id;
    ask(...again).take(thing => thing.id === id);
    // A place without a thing may read as undefined, which counts as 0 here. `done` was not
    // cleared in between, so its second call makes 2.
    expect([asking[0], worn() || 0, done.mock.calls.length]).toEqual([asking[0], 0, 2]);
  }
});

test('a hero who wears too many of a kind: the server refuses, the panel says so and goes', () => {
  const { gem: gems, rune: runes, magic } = slot();
  // Finds a free thing of the kind that the second place already wears; put into the first place,
  // it adds one more of that kind.
  const likeSecond = (kind: (thing: never) => unknown, second: unknown) => (thing: Thing) =>
    isFree(thing) && kind(thing as never) === kind(second as never);
  // The sixth entry is a list that the panel shows instead of the choice's own, so the thing to be
  // refused can be tapped whatever the choice would list.
  const tries: [Asking, fits: (thing: Thing) => boolean, said: string][] = [
    [
      [12, gem, undefined, gems[0], undefined, packageData.getGemVoAll()],
      likeSecond((vo: GemVo) => vo.xmlInfo.gemType, packageData.findGemVoById(gems[1]!)),
      '同类型宝石数量达到上限',
    ],
    [
      [15, rune, undefined, runes[0], undefined, packageData.runeList],
      likeSecond((vo: RuneVo) => vo.xmlInfo.attribute, packageData.getRuneVoById(runes[1]!)),
      '同类型符文数量达到上限',
    ],
    [
      [40, pattern, undefined, (magic[0] as MagicVo).id, undefined, packageData.magicList],
      likeSecond((vo: MagicVo) => vo.xmlInfo.type, magic[1]),
      '同类型魔纹数量达到上限',
    ],
  ];
  for (const [asking, fits, said] of tries) {
    const done = vi.fn();
    const again = [...asking] as Asking;
    again[2] = done;
    const { panel, take } = ask(...again);
    take(fits);
    // A refusal skips `ok`, so `done` is never called, yet the panel closes.
    expect([toast.mock.lastCall, done.mock.calls.length, panel.isValid]).toEqual([[said], 0, false]);
  }
});

test('an answer that is lost with the connection: the next press counts', () => {
  const { panel, take } = ask(12, gem, undefined, slot().gem[0]);
  const line = game.world.lines.get(game.me().userId)!;
  // The world gives no answer to this request, so the first press stays waiting.
  line.silent = ['equipGem'];
  const { id } = take(isFree);
  line.silent = [];
  // The world would answer again, but the first press still waits, so this one does nothing and
  // the panel stays.
  panel.sureBtn();
  expect(panel.isValid).toBe(true);
  // Ends the waiting, after which the same button sends again and the gem goes in.
  connectionLost();
  panel.sureBtn();
  expect([panel.isValid, slot().gem[0]]).toEqual([false, id]);
});

test('where nothing can be chosen the panel says so and goes; where only worn things are, it stays', () => {
  const closed = vi.fn();
  // `start` finds the list empty, shows the toast and closes the panel, so `ask` throws; `closed`
  // has still run once.
  expect(() => ask(29, [], undefined, undefined, closed)).toThrow();
  expect([closed.mock.calls.length, toast.mock.lastCall]).toEqual([
    1,
    ['没有可用的神器(可从神器箱、召唤获得)'],
  ]);
  const worn = packageData.runeList.filter(({ status }) => status);
  const { panel, list } = ask(18, worn, undefined, true);
  // The click drops the list that was handed over and builds anew without worn things, which
  // leaves none.
  panel.toggle.click();
  // Only `start` closes the panel over an empty list. After a rebuild the empty note shows and the
  // main button goes.
  expect([panel.isValid, list().length, panel.empty.active, panel.sure.node.active]).toEqual([
    true,
    0,
    true,
    false,
  ]);
});

test('a gem socket: a tap lets the player choose, then it shows the gem; a locked one names its title', () => {
  class Panel extends Component {
    slots: SlotCell[] = [];
  }
  // Both cells are named `slots[]`, so they fill the array in order: the first is the open socket,
  // the second the locked one.
  const { slots } = stand(Panel, column({}, slotCell('slots[]', ''), slotCell('slots[]', '')));
  const changed = vi.fn();
  showWorn(slots[0]!, 'gem', { location: 0, position: 0 }, changed);
  slots[0]!.face.tap();
  const panel = game.panel(ChoiceGeneral)!;
  const array = panel.chooser.grid._data.array as readonly Thing[];
  const chosen = array.find(isFree)!;
  panel.chooser.choose({ index: array.indexOf(chosen), mark: () => {} } as never);
  panel.sureBtn();
  expect([slots[0]!.face.thing?.info, changed.mock.calls.length]).toEqual([chosen.xmlInfo, 1]);

  // With this title the second socket is still locked: it shows the title that it needs, and a tap
  // gives a toast.
  gameRoleDataManager.roleVo.title = 1;
  showWorn(slots[1]!, 'gem', { location: 0, position: 1 });
  slots[1]!.face.tap();
  expect([slots[1]!.opens.string, toast.mock.lastCall]).toEqual(['行者★5', ['需要王者之路达到行者★5开启']]);
});

test('the task for a second hero has the hand point at the button', () => {
  const hand = { refreshHand: vi.fn(), removeHand: vi.fn() };
  // The panel looks only at the first ordinary task, and only when asked for type 1.
  taskData.ordinaryTask = [Object.assign(taskData.ordinaryTask[0]!, { taskId: 1002 })];
  taskData.newTask = hand as never;
  const { panel } = ask(1, 4);
  expect(hand.refreshHand.mock.lastCall).toEqual([panel, undefined, panel.sure.node, 1, '点击放入']);
  closePanel(panel);
  expect(hand.removeHand).toHaveBeenCalledWith(panel);
  // `taskData` outlives the panel, so the hand is taken away again.
  taskData.newTask = undefined;
});
