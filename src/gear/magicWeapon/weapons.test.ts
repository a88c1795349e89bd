/*
 * Plays the magic weapon panels on a test game and checks labels, toasts and the stored weapon
 * after each action. Levels and places are written straight into the player's record with put, and
 * worn looks the weapon up again, so an assertion sees what a press has changed. Dialogs are
 * mocked: a question is answered by calling the callback it was given, and Math.random is pinned
 * before steps that depend on chance.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { slots } from '~/data/bag/formation';
import { magicWeapons } from '~/data/bag/stores';
import packageData from '~/data/packageData';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import MagicWeaponClear from './MagicWeaponClear';
import type MagicWeaponJJ from './MagicWeaponJJ';
import MagicWeaponReturn from './MagicWeaponReturn';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const power = vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
const question = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

let game: Awaited<ReturnType<typeof enter>>;
beforeEach(async () => {
  game = await enter('max');
  // Cleared after enter, so that calls made while the game starts don't count in a test. Clearing
  // forgets the calls but keeps the stubs.
  vi.clearAllMocks();
});
// Runs after every test, so a pinned random number can't leak into the next one.
afterEach(() => void vi.spyOn(Math, 'random').mockRestore());

/**
 * Both lookups must succeed, so the slot at this location has to hold a weapon.
 */
const worn = (location = 0): MagicWeaponVo => magicWeapons.find(slots.find(location)!.magicWeapon)!;
/** At a level, with something in its places. */
const put = (level: number, magicWeaponPropAttr: string) =>
  game.world.edit(game.me().userId, me => {
    const record = me.magicWeaponList.find(({ id }) => id === worn().id)!;
    Object.assign(record, { level, magicWeaponPropAttr });
  });

describe('the chooser', () => {
  const list = () => packageData.getMagicWeaponList(-1, true);
  const choose = (Id: number, callBack?: (id: number) => void, unOpen = false) =>
    game.open('choiceMagicWeapon', Id, 0, undefined, list(), callBack, unOpen);

  it.each([
    { level: 0, isBetter: false },
    { level: 1, isBetter: true },
  ])(
    'begins with what the hero wears, and marks a free one of level $level: $isBetter',
    ({ level, isBetter }) => {
      put(0, '');
      game.world.edit(game.me().userId, me => {
        // A copy of the same weapon that nobody wears. As the worn one was just put at level 0,
        // level 1 makes the copy better and level 0 only equal.
        const free = me.magicWeaponList.find(({ status, xmlId }) => !status && xmlId === worn().xmlId)!;
        Object.assign(free, { level });
      });
      const { chooser, grow, putIn } = choose(worn().id);
      expect([chooser.chosen, grow.active, putIn.active]).toEqual([worn(), true, false]);
      // The dot is a position in the list as openMagicWeaponList orders it, not in the raw list.
      const free = packageData.openMagicWeaponList(list()).findIndex(({ status }) => !status);
      expect(chooser.dot).toBe(isBetter ? free : -1);
    },
  );

  it('without what is worn shows and acts on the first free one', () => {
    const panel = choose(worn().id);
    // The handler reads the state of the toggle, so that is set by hand first.
    panel.toggle.isChecked = true;
    panel.btn_toggle();
    const first = panel.chooser.chosen as MagicWeaponVo;
    // A free weapon can be put in but not grown from here, the reverse of the worn one above.
    expect([first.status, panel.putIn.active, panel.grow.active]).toEqual([0, true, false]);
    panel.sureBtn();
    expect([worn().id, worn().xmlId, panel.isValid]).toEqual([first.id, first.xmlId, false]);
    expect(power).toHaveBeenCalledOnce();
  });

  it('gives the choice back to whoever asks, without a request', () => {
    const picked = vi.fn();
    const before = worn().id;
    const panel = choose(0, picked, true);
    const { status, id } = panel.chooser.chosen as MagicWeaponVo;
    expect([status, panel.chooser.dot === panel.chooser.index]).toEqual([0, true]);
    panel.sureBtn();
    // The callback gets the id once, and what is worn stays the same although the panel closes.
    expect([picked.mock.calls, worn().id, panel.isValid]).toEqual([[[id]], before, false]);
  });
});

describe('advancing', () => {
  // The line about places is the last one, because the panel appends washLine after the
  // weaponLines.
  const texts = (panel: MagicWeaponJJ) => panel.step.rows!.rows.at(-1)!;

  it.each([
    { what: 'the level opens none', level: 6, before: 'phyAtk_R:5:9.6', next: '1', hint: false },
    { what: 'a place may open', level: 8, before: 'phyAtk_R:5:9.6', next: '2(77%概率)', hint: true },
    { what: 'an old one comes back', level: 8, before: 'phyAtk_R:5:9.6,,crtRat:1:1', next: '2', hint: false },
  ])('tells the chance: $what', ({ level, before, next, hint }) => {
    // In the third case the place at index 2 is still closed at level 8, so only 1 counts now.
    // Level 9 opens it with its old attribute inside, which gives a plain 2 without chance or
    // hint.
    put(level, before);
    const panel = game.open('showMagicWeaponJJ', worn());
    expect([texts(panel).now.string, texts(panel).next.string]).toEqual(['1', next]);
    expect(!!panel.hint.string).toBe(hint);
  });

  it('tells of a place that has opened, and goes back again', () => {
    put(8, '');
    const panel = game.open('showMagicWeaponJJ', worn());
    // With 0.5 the draw at 77 percent succeeds and the new place is filled.
    vi.spyOn(Math, 'random').mockReturnValue(0.5);
    panel.step.press();
    expect([worn().enhanceLevel, power.mock.calls]).toEqual([9, [[Lang[104298], 13]]]);
    expect(texts(panel).now.string).toBe('1');

    panel.btn_return();
    const back = game.panel(MagicWeaponReturn)!;
    back.step.press();
    // The attribute won at level 9 is kept but closed again at level 8, so the next level promises
    // a certain 1 instead of a chance.
    expect([worn().enhanceLevel, texts(panel).next.string, back.isValid]).toEqual([8, '1', true]);
  });

  it('ends with the last step back, and at the top', () => {
    put(1, '');
    const panel = game.open('showMagicWeaponJJ', worn());
    panel.btn_return();
    const back = game.panel(MagicWeaponReturn)!;
    back.step.press();
    // At level 0 the panel for steps back closes itself, while the one for advancing stays open.
    expect([worn().enhanceLevel, back.isValid, panel.isValid]).toEqual([0, false, true]);
    panel.btn_return();
    expect(toast).toHaveBeenLastCalledWith(Lang[101333]);
    put(20, '');
    // The record was edited behind the panel's back, so it has to be redrawn by hand. Level 20 is
    // the top here: no price and no hint.
    panel.refreshInfo();
    expect([panel.step.price!.node.active, panel.hint.string]).toEqual([false, '']);
  });

  // Without shards their own offer is named; when diamonds are gone too, item 10002 comes first
  // and carries no offer.
  it.each([
    { short: 'shards', change: { backpackList: [] }, offer: [20233, 22] },
    { short: 'both', change: { backpackList: [], diamond: 0 }, offer: [10002, undefined] },
  ])('without $short leads to more of it', ({ change, offer }) => {
    game.world.edit(game.me().userId, me => void Object.assign(me, change));
    const insufficient = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
    const { enhanceLevel } = worn();
    game.open('showMagicWeaponJJ', worn()).step.press();
    const [id, , quick] = insufficient.mock.lastCall!;
    expect([[id, quick], worn().enhanceLevel]).toEqual([offer, enhanceLevel]);
  });
});

describe('washing', () => {
  const open = () => {
    const overview = game.open('showMagicWeaponWash', worn());
    overview.btn_wash();
    // In the first test the button only shows a toast, so panel is undefined there in spite of the
    // assertion.
    return { overview, panel: game.panel(MagicWeaponClear)! };
  };

  it('waits until something is there to wash', () => {
    put(3, '');
    const { panel } = open();
    expect([panel, toast.mock.lastCall]).toEqual([undefined, [Lang[104247]]]);
  });

  it('washes the chosen place for its price, and asks before a good value goes', () => {
    // The middle place is empty, so the list has two entries: choice 0 is place 0 and choice 1 is
    // place 2.
    put(9, 'phyAtk_R:5:9.6,,hpMax_R:1:1.2');
    const { panel } = open();
    panel.btn_wash(undefined, 0);
    expect(toast).toHaveBeenLastCalledWith(Lang[104241]);
    panel.choose(1);
    expect(panel.costs.map(({ amounts }) => amounts[0]!.num)).toEqual([8, 2]);
    vi.spyOn(Math, 'random').mockReturnValue(0.5);
    panel.btn_wash(undefined, 0);
    const values = () => worn().propAttr.map(attr => (attr ? attr.FightNum[1] : 0));
    // Place 2 has quality 1, below the limit of 5, so it went from 1.2 to 5.1 without a question.
    expect([values(), question.mock.calls]).toEqual([[9.6, 0, 5.1], []]);

    panel.choose(0);
    panel.btn_wash(undefined, 0);
    expect(values()).toEqual([9.6, 0, 5.1]);
    // This is the player's yes; until then the 9.6 of quality 5 stands untouched.
    question.mock.lastCall![0]!();
    expect(values()).toEqual([5.1, 0, 5.1]);
  });

  it('makes the worn one new', () => {
    const panel = game.open('showMagicWeaponWash', worn());
    panel.btn_birth();
    question.mock.lastCall![0]!();
    // Still worn, at level 0, with a single empty place left.
    expect([worn().enhanceLevel, worn().status, worn().propAttr]).toEqual([0, 1, [0]]);
    panel.btn_birth();
    expect(toast).toHaveBeenLastCalledWith(Lang[102285]);
  });
});
