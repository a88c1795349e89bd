/*
 * Tests the contract panels by opening and pressing them as a player would. hold sets up one
 * contract both in the world and in the game's own store; after a press the tests compare levels,
 * captions, messages and the total power of both sides. Each test enters the game anew.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import attrData from '~/data/attr/AttrData';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { growth } from '~/data/growth';
import heroContractData from '~/data/stores/heroContractData';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { powerOf } from '../../world/power';
import { giveOne } from '../../world/things';
import { cardLine, contractLines } from './contracts';

/**
 * Stubbed so that nothing is drawn and the calls can be checked. clearAllMocks forgets the calls
 * between tests but keeps the empty implementation.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const power = vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

/** A contract of that many stars as the player has it, told to the game. */
function hold(star: number, level: number, num: number, enhanceLevel = 0) {
  const { xmlId } = heroContractData.heroContractList.find(({ xmlInfo }) => xmlInfo.star === star)!;
  const { userId } = game.me();
  // The list is emptied first, so that index 0 is the contract given here and gets the level and
  // enhancement.
  game.world.edit(userId, me => {
    me.deedList = [];
    giveOne(me, xmlId, num);
    Object.assign(me.deedList[0]!, { level, enhanceLevel });
  });
  // The store must hold the same numbers as the world, since the power counted on each side is
  // compared later.
  const record = { xmlId, level, num, enhanceLevel };
  heroContractData.initInfoList([record]);
  return heroContractData.heroContractList.find(one => one.xmlId === xmlId)!;
}

beforeEach(async () => {
  game = await enter('max');
  vi.clearAllMocks();
});

describe('a contract', () => {
  it.each([5, 7])('of star %i reads otherwise on its card after each step by cards', star => {
    const panel = game.open('showHeroContractLvUp', hold(star, 1, 9));
    // Each text is read before its press, so the three show the card after zero, one and two
    // steps; the third press goes unread. A set of three means that no step left the card looking
    // as before.
    const texts = [0, 1, 2].map(() => {
      const { level, attribute } = panel.card;
      const text = `${level.string} ${attribute.string}`;
      panel.step.press();
      return text;
    });
    expect(new Set(texts).size).toBe(3);
  });

  // held is level, cards and, for one case, enhancement. said is looked for in a toast when the
  // step is refused, and beside the new power when it grows. Activations leave it out, because
  // they bring no news.
  it.each([
    { state: 'without a card', star: 4, held: [0, 0], caption: '激活', said: '数量不足，无法激活' },
    { state: 'with its first card', star: 4, held: [0, 1], caption: '激活', grows: true },
    { state: 'with two cards', star: 4, held: [0, 2], caption: '激活', dot: true, grows: true },
    {
      state: 'that grows by experience',
      star: 4,
      held: [3, 1],
      caption: '升级',
      grows: true,
      said: '升级成功',
    },
    { state: 'at its last level', star: 4, held: [20, 1], caption: '已满级', said: '已经达到满级' },
    { state: 'one card short', star: 5, held: [1, 1], caption: '升阶', said: '升阶所需同种契约不足' },
    {
      state: 'with just enough cards',
      star: 5,
      held: [1, 2],
      caption: '升阶',
      dot: true,
      grows: true,
      said: '升阶成功',
    },
    { state: 'at its last enhancement', star: 5, held: [1, 3, 10], caption: '已满阶', said: '已经达到满阶' },
  ])('$state', ({ star, held: [level, num, enhanced], caption, dot = false, grows = false, said }) => {
    const contract = hold(star, level!, num!, enhanced);
    const panel = game.open('showHeroContractLvUp', contract);
    const { step } = panel;
    expect([step.growText.string.replace(/\s/g, ''), step.dot.active]).toEqual([caption, dot]);
    // Counted by growth rather than read from level, so that an enhancement by cards is a step of
    // 1 as well.
    const before = growth.contract.level(contract);
    step.press();
    expect(growth.contract.level(contract) - before).toBe(grows ? 1 : 0);
    // Beside the new power
    if (said) expect(grows ? power : toast).toHaveBeenCalledWith(said, ...(grows ? [13] : []));
    expect(attrData.getCountPower(attrData.buildTeamVo())).toBe(powerOf(game.me()));
  });

  it.each([
    { state: 'before its activation', held: [0, 1], values: ['0', '0.5%'] },
    { state: 'with each enhancement', held: [1, 3], values: ['0.5%', '0.6%'] },
  ])('of the best star tells $state what that brings', ({ held: [level, num], values }) => {
    const { step } = game.open('showHeroContractLvUp', hold(7, level!, num!));
    // Exactly one row is expected: where a contract gives a share of everything, contractLines
    // leaves its other values out.
    expect(step.rows!.rows.map(({ now, next }) => [now.string, next.string])).toEqual([values]);
  });

  it('tells on its card the first thing that it gives', () => {
    // The pair of defences goes before phyAtk, although that stands first in the map, and one
    // value speaks for both.
    expect(cardLine({ phyAtk: 5, magDef: 7, phyDef: 7 })).toBe('双防：7');
    // A share of everything goes before hpMax and is told as a percentage: 0.015 becomes 1.5%.
    expect(cardLine({ hpMax: 9, allAttr: 0.015 })).toMatch(/\+1\.5%$/);
    expect(cardLine({ hpMax: 9 })).toMatch(/\+9$/);
    expect(cardLine({})).toBe('全属性:+0%');
    expect(contractLines(hold(7, 1, 1))).toHaveLength(1);
  });
});

it('spare cards become experience, once', () => {
  // Ten enhancements are the last for star 5, so no more cards are needed: of the three, one stays
  // and two are spare.
  const contract = hold(5, 1, 3, 10);
  const panel = game.open('showHeroContractUI', contract.xmlInfo.group);
  const before = gameRoleDataManager.roleVo.deedExp;
  panel.dissolve();
  game.open('showHeroContractResolve', heroContractData.getCanResolveList(), panel).dissolve();
  const gained = 2 * contract.xmlInfo.expParam;
  expect([contract.num, gameRoleDataManager.roleVo.deedExp - before]).toEqual([1, gained]);
  expect(panel.experience.string).toBe(String(before + gained));
  // With nothing left to spare, the second try opens no panel and ends in the toast.
  panel.dissolve();
  expect(toast).toHaveBeenLastCalledWith('可分解数量不足');
});
