/*
 * Plays the relic panels against a test world: a test changes the world's record, opens a panel,
 * presses its step and looks at the relic the game holds. Messages and questions are caught by
 * spies, whose arguments stand for what the player would see. Each test starts from a newly
 * entered game, and after each one the power the game counts must equal the world's.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import attrData from '~/data/attr/AttrData';
import { slots } from '~/data/bag/formation';
import { relics } from '~/data/bag/stores';
import type RelicVo from '~/data/vo/RelicVo';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { powerOf } from '../../../world/power';
import { countOf, giveOne, payOne } from '../../../world/things';

const ESSENCE = 20_110;
const DUST = 20_111;

/**
 * The spies do nothing when called, so no message opens and the calls can be read afterwards.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const lacking = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
const asked = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const power = vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});

let game: Awaited<ReturnType<typeof enter>>;
let relic: RelicVo;

beforeEach(async () => {
  game = await enter('max');
  relic = relics.find(slots.find(0)!.relice)!;
  // Clearing forgets the calls made while entering but keeps the empty implementations.
  vi.clearAllMocks();
});
afterEach(() => {
  // Game and world work out the power separately, so a step that only one of them applied fails
  // here, even in tests that never mention power.
  expect(attrData.getCountPower(attrData.buildTeamVo())).toBe(powerOf(game.me()));
});

/** Changes the world's own record, which the game is then told. */
const edit = (change: Parameters<typeof game.world.edit>[1]) => game.world.edit(game.me().userId, change);
/**
 * The record is found by id in the world's own list; the void keeps the callback from returning
 * the assigned object.
 */
const raiseTo = (fields: { level?: number; enchantLevel?: number }) =>
  edit(me => void Object.assign(me.relicList.find(({ id }) => id === relic.id)!, fields));
const hold = (id: number, num: number) =>
  edit(me => {
    // All that is held is paid away first, so that num is the exact amount afterwards; 0 leaves
    // nothing.
    payOne(me, id, countOf(me, id));
    if (num) giveOne(me, id, num);
  });

describe('levels', () => {
  // Adds up a price that grows with the level: two levels from 10 cost expParam + 10 × expParam2
  // and expParam + 11 × expParam2. It reads the relic's level when called, so a call after a step
  // gives other numbers than one before it.
  const costOf = (levels: number) => {
    const { expParam, expParam2 } = relic.xmlInfo;
    return Array.from({ length: levels }, (_, i) => expParam + expParam2 * (relic.level + i)).reduce(
      (sum, cost) => sum + cost,
      0,
    );
  };

  // One essence short stops a single level; enough for three gives three of the five asked for,
  // and enough for seven still gives only five.
  it.each([
    { pays: 1, short: 1, many: false, rises: 0, says: 101431 },
    { pays: 1, short: 0, many: false, rises: 1, says: 101432 },
    { pays: 3, short: 0, many: true, rises: 3, says: 101432 },
    { pays: 7, short: 0, many: true, rises: 5, says: 101432 },
  ] as const)('essence for $pays less $short, five at once: $many → $rises', row => {
    // The number is taken out before pressing because the relic itself changes.
    const { level } = relic;
    hold(ESSENCE, costOf(row.pays) - row.short);
    const { step } = game.open('showReliceLvUp', relic);
    expect([step.note!.string, step.manyNote!.string]).toEqual([String(costOf(1)), String(costOf(5))]);
    if (row.many) step.pressMany();
    else step.press();
    expect(relic.level - level).toBe(row.rises);
    expect((row.rises ? power : toast).mock.lastCall?.[0]).toBe(Lang[row.says]);
  });

  it('end at the level of the player', () => {
    raiseTo({ level: game.me().level - 2 });
    // Price and essence must be read before the press, which changes both.
    const [price, essence] = [costOf(2), countOf(game.me(), ESSENCE)];
    const { step } = game.open('showReliceLvUp', relic);
    expect(step.manyNote!.string).toBe(String(price));
    step.pressMany();
    expect(essence - countOf(game.me(), ESSENCE)).toBe(price);
    // The relic now stands at the player's level, yet the note still prices one level; only the
    // press is refused.
    expect(step.manyNote!.string).toBe(String(costOf(1)));
    step.press();
    expect(toast).toHaveBeenCalledWith(Lang[101430]);
  });
});

describe('advancement', () => {
  /** Steps from a fifth grade to the next take a copy. */
  const TAKES_COPY = 14;
  // Reads the game's store anew with each call; one entry can stand for several pieces, so
  // counting has to add up num.
  const copies = () => relics.list.filter(({ srcId, status }) => srcId === relic.srcId && !status);

  it('uses up a free copy, and a step back returns it', () => {
    raiseTo({ enchantLevel: TAKES_COPY });
    const count = () => copies().reduce((sum, { num }) => sum + num, 0);
    const held = count();
    const panel = game.open('showReliceJinJie', relic, 0);
    panel.step.press();
    expect([relic.enchantLevel, count()]).toEqual([TAKES_COPY + 1, held - 1]);
    panel.btn_return();
    // The first panel is passed as the father, which the return panel redraws after its step.
    game.open('ShowReliceJinJieReturn', relic, panel).step.press();
    expect([relic.enchantLevel, count()]).toEqual([TAKES_COPY, held]);
  });

  it('asks before a rare form of the relic is used up', () => {
    raiseTo({ enchantLevel: TAKES_COPY });
    // The copies keep their srcId, so they still fit, but their xmlId now differs from the
    // relic's.
    for (const copy of copies()) copy.xmlId = -1;
    game.open('showReliceJinJie', relic, 0).step.press();
    expect(asked).toHaveBeenCalledOnce();
    expect(relic.enchantLevel).toBe(TAKES_COPY);
    // The first argument of the question is what runs on consent; until then the grade has to stay
    // at 14.
    asked.mock.lastCall![0]!();
    expect(relic.enchantLevel).toBe(TAKES_COPY + 1);
  });

  it('leads to what is missing: dust first, then copies that are for sale', () => {
    raiseTo({ enchantLevel: TAKES_COPY });
    edit(me => {
      me.relicList = me.relicList.filter(({ status }) => status);
    });
    // The free copies also leave the game's own store, where a panel could still find them. The
    // filter in copies makes a new array, so removing while looping skips none.
    for (const { id } of copies()) relics.remove(id);
    const { step } = game.open('showReliceJinJie', relic, 0);
    step.press();
    expect(lacking.mock.lastCall?.slice(0, 1)).toEqual([relic.srcId]);
    // Now dust and copies are both missing, and dust has to be the one that is named.
    hold(DUST, 0);
    step.press();
    expect([lacking.mock.lastCall?.[0], lacking.mock.lastCall?.[2]]).toEqual([DUST, 21]);
    expect(relic.enchantLevel).toBe(TAKES_COPY);
  });

  it('goes no further than the relic can, and back to nothing', () => {
    raiseTo({ enchantLevel: relic.xmlInfo.grade });
    const panel = game.open('showReliceJinJie', relic, 0);
    expect([panel.maxNode.active, panel.step.grow.node.active, panel.getAway.active]).toEqual([
      true,
      false,
      false,
    ]);
    raiseTo({ enchantLevel: 1 });
    const back = game.open('ShowReliceJinJieReturn', relic, panel);
    back.step.press();
    // At grade 0 the return panel closes itself, so the first panel's button is what tells that
    // nothing is left.
    expect([relic.enchantLevel, back.isValid]).toEqual([0, false]);
    panel.btn_return();
    expect(toast).toHaveBeenLastCalledWith(Lang[101333]);
  });
});

// The arrow belongs to the step that raises the bond: from 9 to 10 it shows, from 8 to 9 it does
// not.
it.each([
  { grade: 8, rises: false },
  { grade: 9, rises: true },
])('at grade $grade the bond rises with the next: $rises', ({ grade, rises }) => {
  raiseTo({ enchantLevel: grade });
  const { bond } = game.open('showReliceDetial', relic, relic.xmlInfo.fetterHero);
  expect([bond.bond.active, bond.none.active, bond.ups[0]!.active]).toEqual([true, false, rises]);
});
