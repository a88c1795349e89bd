/*
 * Plays the growth of equipment through its panels against a test world and checks that the
 * player's data and the world's record stay the same. begin enters with a login before each case
 * and puts spies in place of toasts and the panel of missing things, which fill said and ways.
 * Cases prepare the world with edit, draw the panel again, press, and compare with agree. The last
 * group needs no panel: it gives made-up pieces straight to planOf and to the masters.
 */
import { afterAll, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { slots } from '~/data/bag/formation';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type EquipVo from '~/data/vo/EquipVo';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { powerOf } from '../../../world/power';
import { countOf, giveOne, payOne } from '../../../world/things';
import { masters } from './masters';
import type NewStrengtheningUI from './NewStrengtheningUI';
import { planOf } from './oneKey';
import RefiningBackUI from './RefiningBackUI';

const { MONEY } = ItemXmlId;
const STONES = 20_112;

let game: Awaited<ReturnType<typeof enter>>;
let said: string[];
let ways: number[];

async function begin(login: string): Promise<void> {
  game = await enter(login);
  // New arrays, so that nothing told in one case is found in the next. The spies read the
  // variables at each call and so fill the present ones.
  said = [];
  ways = [];
  vi.spyOn(uicreator, 'showToast').mockImplementation(text => void said.push(text));
  vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(id => void ways.push(id));
}
afterAll(() => void vi.restoreAllMocks());

/** The first piece of the first hero, as the player's bag and as the world has it. */
const weapon = () => packageData.findEquipVoById(slots.find(0)!.equipment[0]!)!;
/**
 * A function, like weapon, so that each use looks the piece up again instead of keeping one from
 * before a change.
 */
const record = () => game.me().equipmentList.find(({ id }) => id === weapon().id)!;
const edit = (change: (me: ReturnType<typeof game.me>) => void) =>
  game.world.edit(game.me().userId, me => void change(me));

/** Levels, coins and power are what the world says. */
function agree(): void {
  const { LV, enchantLevel, breachLevel, enchantmentLv } = weapon();
  // The world says level where the bag says LV, so that one is taken out by itself; the other
  // three have the same names on both sides.
  const { level, ...there } = record();
  expect([LV, enchantLevel, breachLevel, enchantmentLv]).toEqual([
    level,
    there.enchantLevel,
    there.breachLevel,
    there.enchantmentLv,
  ]);
  const { money, capacity } = gameRoleDataManager.roleVo;
  // The power is worked out from the world's record, so the number held by the player is checked
  // against the rule and not against a copy.
  expect([money, capacity]).toEqual([game.me().coins, powerOf(game.me())]);
}

describe('as max', () => {
  beforeEach(() => begin('max'));

  it('grows a piece in every way, and gives back what a step back promises', () => {
    const growing = game.open('createEquipment', weapon(), true);
    const { LV, enchantLevel } = weapon();
    growing.strengthening.pressMany();
    // At least five, since luck may add levels to those that were paid for.
    expect(weapon().LV).toBeGreaterThanOrEqual(LV + 5);
    agree();
    growing.onClose();

    const behind = vi.fn();
    const refining = game.open('createEquipment', weapon(), false, behind);
    // Used twice with the same expected level. That holds only because the step back in between
    // returns the piece to the level noted at the start.
    const press = () => {
      refining.refining.press();
      expect(weapon().enchantLevel).toBe(enchantLevel + 1);
      agree();
    };
    press();
    refining.degeneration();
    const back = game.panel(RefiningBackUI)!;
    // Noted before the press, because the drawing after it promises what the following step would
    // return.
    const promised = back.step.returned!.faces.map(({ thing }) => [thing!.id!, thing!.count] as const);
    const before = promised.map(([id]) => countOf(game.me(), id));
    back.step.press();
    // Compares the gain of each thing with its promised count; the bag may have held some before.
    expect(promised.map(([id], i) => [id, countOf(game.me(), id) - before[i]!])).toEqual(promised);
    expect(weapon().enchantLevel).toBe(enchantLevel);
    agree();
    back.onClose();
    // The opener hears of the step back only after the other panel has closed, and has to get the
    // lowered piece.
    expect(behind.mock.lastCall![0].enchantLevel).toBe(enchantLevel);
    // The refining panel still stands below and must work with the piece as it is now.
    press();

    const { breachLevel, enchantmentLv } = weapon();
    game.open('showEquipBreachUI', weapon()).step.press();
    expect(weapon().breachLevel).toBe(breachLevel + 1);
    agree();
    const enchanting = game.open('showEnchantmentUI', weapon());
    enchanting.step.press();
    // A second press while the bar fills waits for its end
    director.run(1);
    expect([weapon().enchantmentLv, said.at(-1)]).toEqual([enchantmentLv + 1, Lang[103067]]);
    agree();
  });

  it('takes steps back until none is left, and asks for diamonds that are missing', () => {
    // A known level of 2 makes the number of steps certain: two presses reach 0.
    edit(me => {
      me.equipmentList.find(({ id }) => id === weapon().id)!.enchantLevel = 2;
    });
    const back = game.open('showRefiningBackUI', weapon(), 1);
    const { diamond } = game.me();
    // Pays away all the diamonds, so that the first press can only ask for more and the level
    // stays at 2.
    edit(me => payOne(me, ItemXmlId.GOLD, diamond));
    back.initList();
    back.step.press();
    expect([ways, weapon().enchantLevel]).toEqual([[ItemXmlId.GOLD], 2]);
    // Two diamonds are enough for both steps back.
    edit(me => void giveOne(me, ItemXmlId.GOLD, 2));
    back.initList();
    back.step.press();
    back.step.press();
    // Gives the closing time to end before the panel is looked for.
    director.run(0.3);
    expect([weapon().enchantLevel, game.panel(RefiningBackUI)]).toEqual([0, undefined]);
  });
});

describe('as mid', () => {
  let panel: NewStrengtheningUI;
  beforeEach(() => begin('mid'));

  it('refines once; what is short then is told only as long as it is', () => {
    panel = game.open('createEquipment', weapon(), false);
    panel.refining.press();
    expect([weapon().enchantLevel, ways]).toEqual([1, []]);
    panel.refining.press();
    // The materials are missing first. Once they are there, the next press tells of the missing
    // spare, and with that one too the refining succeeds.
    expect(ways).toEqual([STONES]);
    edit(me => void giveOne(me, STONES, 100));
    // The panel picks its spare and draws its price on refresh, so a change in the world needs one
    // before the next press.
    panel.refresh();
    panel.refining.press();
    expect(said.at(-1)).toBe(Lang[101137]);
    edit(me => void giveOne(me, 30_702, 1));
    panel.refresh();
    panel.refining.press();
    expect(weapon().enchantLevel).toBe(2);
  });

  it('asks before a precious piece is used up', () => {
    const asked = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
    // Spares of this kind without a status have to go: a plain piece would be proposed before the
    // rare one, and nothing would be asked.
    edit(me => {
      me.equipmentList = me.equipmentList.filter(
        ({ equipmentId, status }) => status || equipmentId !== 30_702,
      );
      giveOne(me, 31_902, 1);
    });
    panel = game.open('createEquipment', weapon(), false);
    panel.refining.press();
    expect([weapon().enchantLevel, String(asked.mock.lastCall)]).toEqual([
      0,
      expect.stringContaining('珍贵道具'),
    ]);
    // The first argument of the question is the way on. Calling it stands for the player's
    // consent, and only then does the level rise.
    (asked.mock.lastCall as unknown as [() => void])[0]();
    expect(weapon().enchantLevel).toBe(1);
  });

  it('strengthens up to the level of the role, and asks for no more than that', () => {
    panel = game.open('createEquipment', weapon(), true);
    edit(me => void giveOne(me, MONEY, 10_000_000));
    const { LV, xmlInfo } = weapon();
    // The role stands at 60: from 58 only 2 levels are left of the five, and at 60 the price of
    // one is still shown though the press is refused. The last row puts the piece back to its own
    // level for the presses below.
    for (const [level, levels] of [
      [60, 1],
      [58, 2],
      [LV, 5],
    ] as const) {
      edit(me => void Object.assign(me.equipmentList.find(({ id }) => id === weapon().id)!, { level }));
      panel.refresh();
      const cost = modelData.getCostByNTAndStar(level, level + levels, xmlInfo.star);
      expect(panel.strengthening.manyNote!.string).toBe(convertMoneyNum2Str(cost));
    }
    // Luck may reach 60 in fewer than five presses, so the loop also stops at the level. The press
    // after it has to end in a toast alone.
    for (let press = 0; press < 5 && weapon().LV < 60; press++) panel.strengthening.press();
    panel.strengthening.press();
    expect([weapon().LV, said.at(-1)]).toEqual([60, Lang[101105]]);
    agree();
  });

  it('strengthens all six pieces with one key, as long as there are coins', () => {
    edit(me => void giveOne(me, MONEY, 10_000_000));
    const master = game.open('showNewEquipMasterUI', 0);
    master.singleReinforcement();
    expect(Math.min(...master.cells.map(({ dataVo }) => dataVo!.LV))).toBeGreaterThan(55);
    agree();
    edit(me => payOne(me, MONEY, me.coins));
    // Lowered only in the player's copies, so that the pieces have levels to gain and coins are
    // what the plan lacks.
    for (const { dataVo } of master.cells) dataVo!.LV = 50;
    master.singleReinforcement();
    expect(ways).toEqual([MONEY]);
  });

  it('takes what one key shows, whatever luck adds', () => {
    edit(me => {
      // The high level of the role leaves room above the plan, so that added levels aren't cut
      // off.
      Object.assign(me, { vipLv: 12, level: 180 });
      giveOne(me, MONEY, 10_000_000);
    });
    const master = game.open('showNewEquipMasterUI', 0);
    // Kept from before the press, since the plan is another one once the coins are spent.
    const { cost, upList } = master.getLastEquipId();
    const levels = () => master.cells.reduce((sum, { dataVo }) => sum + dataVo!.LV, 0);
    const [{ coins }, before] = [game.me(), levels()];
    master.singleReinforcement();
    expect(coins - game.me().coins).toBe(cost);
    // Strictly more than was asked for: the coins match the plan exactly, so the surplus is luck.
    expect(levels() - before).toBeGreaterThan(upList.reduce((sum, by) => sum + by));
  });
});

/**
 * Holds just the fields that these cases need, with star 4 unless more says otherwise.
 */
const piece = (LV: number, id: number, more: Partial<EquipVo> = {}) =>
  ({ id, LV, enchantLevel: 0, enchantmentLv: 0, xmlInfo: { star: 4 }, ...more }) as EquipVo;

describe('one key', () => {
  beforeEach(() => begin('mid'));

  // In the first row the highest piece is 55, so all rise to 55 + 10 = 65: by 25, 25 and 10. In
  // the second the piece at 60 is already at the level of the role and doesn't appear, which
  // leaves one entry of 2.
  test.each([
    ['raises the lowest first, ten beyond the highest', [40, 40, 55], 80, Infinity, [25, 25, 10], undefined],
    ['stops at the level of the role', [58, 60], 60, Infinity, [2], undefined],
    ['has nothing to do there', [60, 60], 60, Infinity, [], 'levelLimit'],
    ['takes the earlier of two equal pieces', [1, 1], 60, 130, [1], undefined],
    ['lacks a coin for the first step', [1, 1], 60, 1, [], 'costLimit'],
  ] as const)('%s', (_, levels, role, coins, upList, reason) => {
    // 130 is only a mark in the table. It is replaced by the exact cost of one step from level 1
    // to 2, so of two equal pieces just one can be paid for.
    const plan = planOf(
      levels.map((level, i) => piece(level, i + 1)),
      role,
      coins === 130 ? planOf([piece(1, 1)], 2, Infinity).cost : coins,
    );
    expect([plan.upList, plan.reason]).toEqual([upList, reason]);
  });

  test('goes on with what can be paid where the lowest piece is too dear', () => {
    // The lowest piece, at level 20, has the highest star and costs more than the coins allow.
    const dear = piece(20, 1, { xmlInfo: { star: 7 } as EquipVo['xmlInfo'] });
    const cheap = [30, 25].map((level, i) =>
      piece(level, i + 2, { xmlInfo: { star: 2 } as EquipVo['xmlInfo'] }),
    );
    // The coins are exactly the price from 25 to 26 of the cheap piece with id 3, so the plan has
    // to pass over id 1 and raise id 3 by one.
    const { cost } = planOf([cheap[1]!], 26, Infinity);
    const { upIdList, upList, ...plan } = planOf([dear, ...cheap], 60, cost);
    expect([upIdList, upList, plan]).toEqual([[3], [1], { cost, reason: undefined }]);
  });

  // Six pieces at 39 give level 3, as the tens are rounded down. Five pieces refined to 9 don't
  // help beside one at 0, and an empty place gives 0 however high the others are.
  test.each([
    ['ten levels of all six make a master', 1, Array(6).fill(piece(39, 1)), 3],
    ['the lowest piece counts', 2, [...Array(5).fill(piece(1, 1, { enchantLevel: 9 })), piece(1, 2)], 0],
    ['with an empty place there is none', 1, [...Array(5).fill(piece(90, 1)), undefined], 0],
    ['enchantment needs a row of that level', 3, Array(6).fill(piece(1, 1, { enchantmentLv: 31 })), 0],
  ])('%s', (_, tab, pieces, level) => expect(masters[tab]!.level(pieces)).toBe(level));
});
