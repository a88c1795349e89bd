/*
 * Follows a draw from its price to its result: the terms and the question, the cards, the desk,
 * the offer to draw again and the guide's hand. The first tests work out terms and cards after one
 * shared entry into the game, while those that spend anything enter a game of their own. These
 * press the real panels, then compare what the client shows with the account that `game.me()`
 * answers. The prices rest on 198 diamonds a draw, with a free draw taken off: ten cost 1980, or
 * 1782 with one free.
 */
import { expect, it, vi } from 'vitest';
import type NewTask from '~/city/NewTask';
import { heroes } from '~/data/bag/stores';
import { DrawType, drawTerms, nextStep } from '~/data/draws';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import summonVo from '~/data/player/SummonVo';
import taskData from '~/data/stores/TaskData';
import { director, usePictures } from '~/engine';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { pictures } from '~art/index';
import CongratulationsPanel from './CongratulationsPanel';
import DrawCard, { CARD, drawCard } from './DrawCard';
import DrawQuestion, { questionOf } from './DrawQuestion';
import { spread } from './Reveal';

const { Hero, HeroDiamonds, Gear, GearDiamonds } = DrawType;

// Orbs are spent in full despite a free draw: 7 draws take 7 orbs. With diamonds the free one
// counts, so ten cost 9 × 198 = 1782, and 1979 are one too few for the full 1980. Consent given
// beforehand skips the question but never the check of what is held, as the row with 197 shows.
it.each<[string, type: number, count: number, free: number, held: number, agreed: boolean, string, string]>([
  ['orbs', Hero, 7, 1, 7, false, 'asks', '消耗7英雄宝珠购买7000金币 送7连抽'],
  ['orbs for gear', Gear, 10, 1, 12, false, 'asks', '消耗10装备宝珠购买10000经验 送十连抽'],
  ['no orbs', Hero, 1, 1, 0, false, 'lacks', ''],
  ['a free draw', HeroDiamonds, 1, 1, 0, false, 'draws', ''],
  ['exactly the price', HeroDiamonds, 1, 0, 198, false, 'asks', '花费198钻石购买1000金币 送一连抽'],
  ['a diamond too few', HeroDiamonds, 1, 0, 197, true, 'lacks', ''],
  ['ten with a free one', GearDiamonds, 10, 1, 1782, false, 'asks', '花费1782钻石购买10000经验 送十连抽'],
  ['ten without one', GearDiamonds, 10, 0, 1979, false, 'lacks', ''],
  ['ticked', HeroDiamonds, 10, 0, 1980, true, 'draws', ''],
])(
  '%s: what a press leads to and what the question names',
  async (_, type, count, free, held, agreed, step, text) => {
    // `entered` is declared further down, which works because test bodies run only after the whole
    // module has been evaluated.
    await entered;
    const terms = drawTerms(type, count, { recruitGeneralFreeTimes: free, recruitEquipmentFreeTimes: free });
    expect(nextStep(terms, held, agreed)).toBe(step);
    // Rows with an empty text lead to no question, so there is nothing to compare.
    if (text) expect(questionOf(terms).join(' ')).toBe(text);
  },
);

/**
 * Begun once and awaited by the tests that only need a game to have been entered.
 */
const entered = enter('new');

it.each([10, 50_000])('a count of %i stands on its card', async count => {
  await entered;
  // The pictures are in use only while the card is built and filled. They are taken away before
  // the expectation, so a failure here leaves nothing behind for later tests.
  usePictures(pictures);
  const card = drawCard({}).instantiate().getComponent(DrawCard)!;
  card.show({ thing: { id: 10_001, count }, grade: 2 });
  usePictures(undefined);
  const { width, scale } = card.count.node;
  // A width above 0 proves that the count was drawn at all; the scaled width must stay within the
  // card.
  expect([width > 0, width * scale < CARD.w]).toEqual([true, true]);
});

it('tells its prices anew when the cards of a desk that has closed have used up the free draw', async () => {
  const game = await enter('mid');
  const closed = game.open('showSummon');
  gameContext.closePanel(closed.node);
  const { ten } = game.open('showSummon');
  expect(ten.price.string).toBe('1782');
  // The draw comes from the closed desk, while `ten` belongs to the open one: its price must rise
  // from 1782 to 1980 without a press there.
  closed.requestServerMethod(HeroDiamonds, 1);
  director.run(0.1);
  expect(ten.price.string).toBe('1980');
});

it('the same again costs less from midnight on, which brings a free draw', async () => {
  const game = await enter('max');
  // These ten already use up the free draw, so the same again costs the full 1980 until the next
  // day brings a new one.
  game.open('showSummon').requestServerMethod(HeroDiamonds, 10);
  const { again } = game.panel(CongratulationsPanel)!;
  const before = again.price.string;
  game.nextDay();
  expect([before, again.price.string]).toEqual(['1980', '1782']);
});

it.each([
  [HeroDiamonds, '再召唤10次', '再召唤'],
  [GearDiamonds, '再寻宝10次', '再寻宝'],
])('the result of a draw of type %i offers the same again by its name', async (type, again, sure) => {
  const game = await enter('max');
  game.open('showSummon').requestServerMethod(type, 10);
  const result = game.panel(CongratulationsPanel)!;
  expect([result.again.caption.string, result.sureVerb.string]).toEqual([again, sure]);
});

// Seven cards make a line of four and a line of three, 122 apart and each centred on 0.
it('spreads the cards in full lines', () => {
  expect([1, 7].map(count => spread(count).map(([x]) => x))).toEqual([
    [0],
    [-183, -61, 61, 183, -122, 0, 122],
  ]);
  // Ten draws and what came with them: a third line would cover the words above
  expect(new Set(spread(11).map(([, y]) => y)).size).toBe(2);
});

it('draws once for each press, keeps what was drawn wherever the player goes, and draws the same again', async () => {
  const game = await enter('max');
  const desk = game.open('showSummon');
  const { me } = game;
  // Checks at each reading that the client's gold and coins equal the account's, then answers the
  // diamonds.
  const paid = () => {
    const { diamond, coins } = me();
    expect([gameRoleDataManager.roleVo.gold, gameRoleDataManager.roleVo.money]).toEqual([diamond, coins]);
    return diamond;
  };
  const first = paid();
  desk.drawTen();
  const question = desk.node.getComponentInChildren(DrawQuestion)!;
  question.tick.isChecked = true;
  question.sureClick();
  // The tick set above lets this draw go through without a question; the free draw is gone, so it
  // costs 1980.
  desk.drawTen();
  expect(paid()).toBe(first - 1782 - 1980);
  expect([summonVo.recruitGeneralFreeTimes, summonVo.recruitGeneralTimes]).toEqual([0, 0]);

  // The newest result stands alone; its "again" is its own, whatever was drawn since
  const result = game.panel(CongratulationsPanel)!;
  // Switches the shared type to gear, to prove that the result repeats its own type and not the
  // one chosen last.
  summonVo.nowType = GearDiamonds;
  result.againClick();
  expect(paid()).toBe(first - 1782 - 2 * 1980);
  // With the desk closed, the result must still be able to draw by itself.
  gameContext.closePanel(desk.node);
  game.panel(CongratulationsPanel)!.againClick();
  expect(paid()).toBe(first - 1782 - 3 * 1980);
  expect(heroes.list.reduce((sum, { num }) => sum + num, 0)).toBe(
    me().generalList.reduce((sum, { num }) => sum + num, 0),
  );
});

it('asks before each draw while the tick is missing, and loses nothing of a result that is left while cards turn', async () => {
  const game = await enter('max');
  const desk = game.open('showSummon');
  const { diamond } = game.me();
  const heldNow = () => heroes.list.reduce((sum, { num }) => sum + num, 0);
  const held = heldNow();
  desk.drawTen();
  desk.node.getComponentInChildren(DrawQuestion)!.sureClick();
  const result = game.panel(CongratulationsPanel)!;
  expect([diamond - game.me().diamond, heldNow() - held]).toEqual([1782, 10]);
  // Without the tick, "again" only opens the result's own question; the diamonds stay as they were
  // until `sureClick`.
  result.againClick();
  const { question } = result;
  expect([question.node.active, diamond - game.me().diamond]).toEqual([true, 1782]);
  question.sureClick();
  expect(diamond - game.me().diamond).toBe(1782 + 1980);

  // No time has run since the draw, so the panel closes before its cards have turned. Both tens
  // must be in the bag all the same.
  gameContext.closePanel(game.panel(CongratulationsPanel)!.node);
  expect([game.panel(CongratulationsPanel), heldNow() - held]).toEqual([undefined, 20]);
  expect(game.me().generalList.reduce((sum, { num }) => sum + num, 0)).toBe(heldNow());
});

it('the first guide leads from tab to draw, through the question, and out', async () => {
  const game = await enter('new');
  const desk = game.open('showSummon');
  const hand = vi.fn();
  // Only `refreshHand` is recorded. Of its arguments the test reads the third, the target of the
  // hand, and the fifth, the hint.
  taskData.newTask = {
    refreshHand: hand,
    removeHand() {},
    refreshGuide() {},
    init() {},
  } as unknown as NewTask;
  const task = (taskId: number, status = 0) => ({ taskId, status, curValue: 0, beginTime: 0 });
  const hint = (...tasks: ReturnType<typeof task>[]) => {
    // Each call replaces the whole task list, so hints do not build on tasks given earlier.
    taskData.initTaskList(tasks);
    desk.refreshGuide();
    return hand.mock.lastCall?.[4];
  };
  // Task 1004 is about gear while the desk still shows heroes, so the hand first points to the
  // other tab. Only after `selectHander` with 2 does it ask for the draw.
  expect([hint(task(1001)), hint(task(1001, 1)), hint(task(1004))]).toEqual([
    '钻石召唤一次',
    '点击关闭',
    '点击装备寻宝',
  ]);
  desk.selectHander(undefined, 2);
  expect(hint(task(1004))).toBe('钻石寻宝一次');
  desk.selectHander(undefined, 1);
  // Task 1011 alone leads out; a second task 42002 with status 0 leads to the draw instead. The
  // entries are evaluated in order, so the last one reads the target of the third hint.
  expect([
    hint(task(1011)),
    hint(task(1011), task(42_002, 1)),
    hint(task(1011), task(42_002)),
    hand.mock.lastCall?.[2],
  ]).toEqual(['点击关闭', '点击关闭', '点击召唤', desk.one.press]);

  // With enough gold and no free draw, the press must end in the question, and the hand moves on
  // to its confirming button.
  gameRoleDataManager.roleVo.gold = 1000;
  summonVo.recruitGeneralFreeTimes = 0;
  desk.drawOne();
  expect(hand.mock.lastCall?.[2]).toBe(desk.question.sure);
});
