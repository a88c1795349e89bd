/*
 * Drives the hero panel with its pages for levels and advancement, and the hints of the guide,
 * against a world that the tests can edit. The client's own data (heroAt, heroes) and the account
 * in that world (record, game.me) are two separate views, and many checks compare them. Panels
 * that a press would call up are replaced by silent spies, so a test reads their arguments or
 * calls the callback it finds there. Every test begins with a freshly entered account in game and
 * opens the panel into hub, which is closed afterwards.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { followStage } from '~/battle/result/follow';
import { heroAt } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import assistantData, { type Fetter } from '~/data/stores/AssistantData';
import taskData from '~/data/stores/TaskData';
import { director, HandClock, useClock } from '~/engine';
import { enter, tapOn, textsIn } from '~/testing';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { followGuide, Walker } from '../../world/guide';
import { giveOne } from '../../world/things';
import { overviewHint, tabHint } from './hubGuide';
import NewGeneralAdvance from './NewGeneralAdvance';
import NewGeneralLvUp from './NewGeneralLvUp';
import type NewGeneralUI from './NewGeneralUI';
import ReturnGeneral from './ReturnGeneral';

/**
 * The cast gives spyOn one concrete signature, which a generic name would not. Its price is that
 * the recorded arguments of the other spies are typed as those of showToast, so tests cast them
 * again.
 */
const quiet = <K extends keyof typeof uicreator>(name: K) =>
  vi.spyOn(uicreator, name as 'showToast').mockImplementation(() => {});
const toast = quiet('showToast');
const ways = quiet('showInsufficientPanel');
/**
 * Its first argument is the callback for consent; tests call it to answer yes.
 */
const question = quiet('showImperialCityRefreshAtkPanel');
const power = quiet('showfetterUI');
const rebirth = quiet('showGeneralAdvanceEffect');
let game: Awaited<ReturnType<typeof enter>>;
let hub: NewGeneralUI;

/** Places of the account's heroes. */
const BEFORE_REBIRTH = 0;
const STAR_6 = 2;
const PLAIN = 3;
/**
 * Nobody stands here on entering, so a test that needs a hero in this place calls changeHero
 * first.
 */
const EMPTY = 4;

/**
 * Without a tab the overview shows. The result goes into the shared hub, so that the closing after
 * each test meets the panel opened last.
 */
const open = (tab?: number, location?: number, button?: number) => {
  hub = game.open('createNewGeneral', 0, tab, undefined, location, button);
};
/**
 * Goes from the place to the id of its hero, and from there to the hero in the world's account,
 * not to the client's copy. The place must be filled, or there is no hero to find.
 */
const record = (location: number) => {
  const { stanceList, generalList } = game.me();
  const id = stanceList.find(slot => slot.location === location)!.generalId;
  return generalList.find(hero => hero.id === id)!;
};
/**
 * Changes the account in the world only. Tests that watch a page already open follow it with
 * refresh or followStage.
 */
const give = (id: number, num: number) =>
  game.world.edit(game.me().userId, me => {
    giveOne(me, id, num);
  });

beforeEach(async () => {
  // Entering comes before the clearing, so calls made on the way in don't count. Clearing empties
  // the records but leaves the silent implementations in place.
  game = await enter('late');
  vi.clearAllMocks();
});
// Relies on each test having opened the panel; one that closes it midway opens it again.
afterEach(() => hub.close());

it('lets a free hero join, and puts on the best that there is with one press', () => {
  open();
  const joining = heroes.list.find(({ xmlId, status }) => xmlId === 24 && !status)!;
  const done = vi.fn();
  hub.changeHero(joining.id, EMPTY, done);
  // The panel, the client's formation and the world's account must agree on the newcomer.
  expect([hub.location, heroAt(EMPTY)?.xmlId, record(EMPTY).generalXmlId]).toEqual([EMPTY, 24, 24]);
  expect(done).toHaveBeenCalledOnce();
  for (const piece of [30_601, 30_602, 30_603, 30_604, 30_605, 30_606]) give(piece, 1);
  hub.btnHandler(undefined, 8);
  const { equipment } = game.me().stanceList.find(({ location }) => location === EMPTY)!;
  expect(equipment.every(id => id)).toBe(true);
  // All is worn by now, so the search for better pieces comes back empty and the press ends in a
  // message.
  hub.btnHandler(undefined, 8);
  expect(toast).toHaveBeenLastCalledWith(Lang[101406]);
});

it('tells the bonds of the hero who joins, also from a page of growth', () => {
  // Asks anew at each call, since the bonds change with who stands in the formation.
  const active = (location: number) =>
    assistantData.getOneHeroAssistant(heroAt(location)!.srcId).filter(({ isActive }) => isActive);
  open();
  expect(active(0)).not.toHaveLength(0);
  // A page of growth is open while the hero joins, which is the second case of the title.
  hub.choose(1);
  hub.changeHero(heroes.list.find(({ xmlId, status }) => xmlId === 24 && !status)!.id, EMPTY);
  // The panel of bonds is handed the active ones in the reverse of the order in which
  // assistantData lists them.
  const [told] = power.mock.lastCall as unknown as [Fetter[]];
  expect(told.map(({ fetterVo }) => fetterVo)).toEqual(
    active(EMPTY)
      .map(({ fetterVo }) => fetterVo)
      .reverse(),
  );
});

it('greets with the first hero, who was drawn before anybody opened the panel', () => {
  const clock = new HandClock(Date.now());
  useClock(clock);
  open();
  hub.close();
  // The model from the first opening is dropped, so that the early drawing starts without one.
  hub.model = undefined;
  const heard = vi.spyOn(audioPlayer, 'loadSound');
  // Lets frames and clock move on, then counts the sounds loaded since the spy was set. The count
  // is a running total: 0 after the early drawing and 1 after opening means one greeting, at the
  // opening.
  const greetings = () => {
    director.run(0.1);
    clock.advance(1000);
    return heard.mock.calls.filter(([path]) => path.startsWith('Sound/')).length;
  };
  // The empty loop runs the drawing, which comes in steps, to its end.
  for (const _ of hub.drawEarly());
  const early = greetings();
  open();
  expect([early, greetings()]).toEqual([0, 1]);
  // Clearing between tests would leave this spy in place, so it is taken off by hand, as is the
  // clock.
  heard.mockRestore();
  useClock();
});

it('opens on a page, and presses a button at once', () => {
  // Button 13 is no tab, so pressing it on opening must not bring up the page of levels.
  open(undefined, undefined, 13);
  expect(game.panel(NewGeneralLvUp)).toBeUndefined();
  hub.close();
  open(1, STAR_6);
  const page = game.panel(NewGeneralLvUp)!;
  expect([page.heroInfo, hub.otherUI]).toEqual([heroAt(STAR_6), page]);
  // The page stays the same object and takes on the hero of the other place.
  hub.refreshPanel(BEFORE_REBIRTH, -1);
  expect(page.heroInfo).toBe(heroAt(BEFORE_REBIRTH));
});

it('raises levels for experience, each press at once, up to that of the player', () => {
  open(1);
  const page = game.panel(NewGeneralLvUp)!;
  page.lvUpBtn(1);
  page.lvUpBtn(1);
  expect(record(0).level).toBe(122);
  // Five more from 122 would make 127, but the player's level stops the hero at 125.
  page.lvUpBtn(5);
  director.run(1);
  expect([record(0).level, page.lv.string, power.mock.calls.length]).toEqual([125, '等级125', 3]);
  // At the limit a press changes nothing and only tells why.
  page.lvUpBtn(1);
  expect(toast).toHaveBeenLastCalledWith(Lang[101378]);
});

it('five levels at once name the price of those that the player has reached, but always of one', () => {
  const own = game.me().level;
  game.world.edit(game.me().userId, ({ generalList, stanceList }) => {
    const [first] = stanceList;
    generalList.find(({ id }) => id === first!.generalId)!.level = own - 2;
  });
  open(1);
  const { step } = game.panel(NewGeneralLvUp)!;
  const { generalExp } = game.me();
  // Read before the press, because the label then shows the price of what comes next.
  const price = step.manyNote!.string;
  step.pressMany();
  director.run(1);
  // Two levels below the player, the button for five raises two, and its price must be just the
  // experience those two used up.
  expect([record(0).level, price]).toEqual([own, convertMoneyNum2Str(generalExp - game.me().generalExp)]);
  // Now no level is left within reach, and both buttons name the price of a single one.
  expect(step.manyNote!.string).toBe(step.note!.string);
});

it('what a victory brings counts on the page that is open', () => {
  game.world.edit(game.me().userId, me => {
    // Emptied before opening, so that the page starts with no dot to show.
    me.generalExp = 0;
  });
  open(1);
  const { haveExp, step } = game.panel(NewGeneralLvUp)!;
  const seen = () => [haveExp.string, step.dot.active, hub.tabDots[1]!.active];
  const before = seen();
  give(ItemXmlId.HERO_EXP, 5_000_000);
  // The page hears of the gain through this call; the total, the dot of the button and that of the
  // tab must all follow.
  followStage(true);
  expect([before, seen()]).toEqual([
    ['0', false, false],
    ['500万', true, true],
  ]);
});

it('a price in experience is red where the player has less', () => {
  const { LV, xmlInfo } = heroAt(0)!;
  const { levelUpExp } = modelData.getGeneralLevelModel(xmlInfo.star, LV)!;
  // Opens the panel after each change, so that the labels are coloured for the new amount. The
  // first colour is that of one level, the second that of several.
  const isRed = (held: number) => {
    game.world.edit(game.me().userId, me => {
      me.generalExp = held;
    });
    open(1);
    const { note, manyNote } = game.panel(NewGeneralLvUp)!.step;
    return [note, manyNote].map(label => label!.node.color === ColorType.TAVRIN_RED);
  };
  // The edge is exact: holding just the price of one level, that price is no longer red, while the
  // price of several still is.
  expect([isRed(levelUpExp - 1), isRed(levelUpExp), isRed(1e9)]).toEqual([
    [true, true],
    [false, true],
    [false, false],
  ]);
});

it('takes a hero back to the first level once the player agrees', () => {
  open(1);
  const page = game.panel(NewGeneralLvUp)!;
  const agree = () => {
    page.rebirth();
    game.panel(ReturnGeneral)!.sureBtn();
  };
  agree();
  expect([record(0).level, page.lv.string, game.panel(ReturnGeneral)]).toEqual([1, '等级1', undefined]);
  // At level 1 the question can still be opened, but agreeing brings only a message and closes it.
  agree();
  expect([toast.mock.lastCall, game.panel(ReturnGeneral)]).toEqual([[Lang[101435]], undefined]);
});

describe('advancement', () => {
  // Takes out the first space, which would otherwise get in the way of comparing a caption.
  const captionOf = ({ step }: NewGeneralAdvance) => step.growText.string.replace(' ', '');
  const page = (location: number) => {
    open(2, location);
    return game.panel(NewGeneralAdvance)!;
  };

  it('leads to what a rebirth lacks, with the offer for it, and then is one', () => {
    const advance = page(BEFORE_REBIRTH);
    advance.jinjieBtn();
    // The press leads to the panel of ways to get item 20102, with 10 as the amount of the offer;
    // once ten are given, the same press goes through.
    expect(ways.mock.lastCall).toEqual([20_102, expect.any(Function), 1, 20_102, 10]);
    give(20_102, 10);
    advance.refresh();
    advance.jinjieBtn();
    const { reincarnateLevel, intensifyLevel, id } = record(BEFORE_REBIRTH);
    // A rebirth adds one to its own count and sets the steps back to 0.
    expect([reincarnateLevel, intensifyLevel]).toEqual([1, 0]);
    expect([rebirth.mock.lastCall, captionOf(advance)]).toEqual([[id], Lang[101312]]);
  });

  it('stops before a rebirth for who taps on', () => {
    const hero = heroAt(BEFORE_REBIRTH)!;
    // The client's hero and the world's account are both set to 8, since an edit here reaches only
    // the account.
    hero.intensifyLevel = 8;
    game.world.edit(game.me().userId, ({ generalList }) => {
      generalList.find(({ id }) => id === hero.id)!.intensifyLevel = 8;
    });
    // Enough for a rebirth, so that it can't be a lack of material that stops the taps.
    give(20_102, 10);
    const { grow } = page(BEFORE_REBIRTH).step;
    director.run(1);
    game.late(0.15);
    tapOn(grow.node, 10, 0.4);
    // The first tap leads from +8 to +9 and the rest of the ten are swallowed, so nobody slips
    // into a rebirth. After a pause a single tap does it.
    expect([hero.reincarnateLevel, hero.intensifyLevel]).toEqual([0, 9]);
    director.run(0.5);
    tapOn(grow.node, 1, 0.4);
    expect([hero.reincarnateLevel, hero.intensifyLevel]).toEqual([1, 0]);
  });

  it('uses up the plainest spare hero, a precious one only when the player agrees', () => {
    open();
    const joining = heroes.list.find(({ xmlId, status }) => xmlId === 24 && !status)!;
    hub.changeHero(joining.id, EMPTY);
    hub.close();
    const advance = page(EMPTY);
    // Adds up the numbers, not the entries, since one entry may stand for several heroes.
    const held = () => game.me().generalList.reduce((sum, { num }) => sum + num, 0);
    const before = held();
    // Taken before the press, which uses this hero up and leaves the page to pick another.
    const { material } = advance.JJNode;
    advance.jinjieBtn();
    expect([material?.xmlId, heroes.find(material!.id), held()]).toEqual([15, undefined, before - 1]);
    advance.JJNode.changeHero(heroes.list.find(({ xmlId, status }) => xmlId === 24 && !status)!.id);
    advance.jinjieBtn();
    // The count and the level are as before: a precious hero is only asked about, not yet used.
    expect([held(), record(EMPTY).intensifyLevel]).toEqual([before - 1, 1]);
    expect(String(question.mock.lastCall)).toContain('极品SSR英雄');
    // A stage that was challenged by itself is won meanwhile: its coins count, his choice and the question stand
    const price = () => textsIn(advance.step.price!.node).split('/');
    // The first part is the coins held, the rest the price; only the first may change by the
    // victory.
    const [coins, ...others] = price();
    give(ItemXmlId.MONEY, 10_000_000);
    followStage(true);
    director.run(0.1);
    expect(price()).toEqual([expect.not.stringMatching(coins!), ...others]);
    (question.mock.lastCall as unknown as [() => void])[0]();
    expect([held(), record(EMPTY).intensifyLevel]).toEqual([before - 2, 2]);

    // Until the answer nobody knows which ones are left
    const choice = vi.spyOn(uicreator, 'createChoiceGeneral').mockImplementation(() => {});
    // Answers now take a second. The choice of material stays shut while one is under way and
    // opens once it has come, which is why the count goes from 0 to 1.
    game.late(1);
    advance.jinjieBtn();
    (question.mock.lastCall as unknown as [() => void])[0]();
    advance.changeMaterial();
    const asked = choice.mock.calls.length;
    director.run(1.5);
    advance.changeMaterial();
    expect([asked, choice.mock.calls.length, record(EMPTY).intensifyLevel]).toEqual([0, 1, 3]);
  });

  it.each([
    ['a step', BEFORE_REBIRTH, 3, '进阶', '苍狼+3', '苍狼+4'],
    ['the first rebirth', BEFORE_REBIRTH, 9, '一转', '苍狼+9', '真·苍狼'],
    ['a later one', BEFORE_REBIRTH, 39, '地魔', '入魔·苍狼+9', '地魔·苍狼'],
    ['the last stage', BEFORE_REBIRTH, 70, '已满阶', '魔皇·苍狼', '魔皇·苍狼'],
    ['a lower rank', STAR_6, 9, '已满', '竹影+9', '竹影+9'],
    ['none of rarity', PLAIN, 30, '已满阶', '入魔·星河', '入魔·星河'],
  ])('%s', (_, location, level, caption, now, next) => {
    // The level in the table packs both counts: 39 means three rebirths and +9, 70 seven rebirths
    // and +0.
    game.world.edit(game.me().userId, me => {
      const { generalId } = me.stanceList.find(slot => slot.location === location)!;
      const hero = me.generalList.find(({ id }) => id === generalId)!;
      Object.assign(hero, { reincarnateLevel: Math.floor(level / 10), intensifyLevel: level % 10 });
    });
    const advance = page(location);
    const { hero_Name1, hero_Name2 } = advance.JJNode;
    expect([captionOf(advance), hero_Name1.string, hero_Name2.string]).toEqual([caption, now, next]);
    // Captions that begin with 已满 mark the end of the road, where the button must not react.
    expect(advance.step.grow.interactable).toBe(!caption.startsWith('已满'));
    const { rebirthNode, reborn } = advance;
    // Without a rebirth ahead its preview is hidden, and the check then holds by itself.
    expect(rebirthNode.active ? reborn.heroName.string : next).toBe(next);
  });
});

// The targets are functions because the table is built before any panel exists.
it.each([
  [1002, 0, () => hub.topCells[2]?.node],
  [1005, 0, () => hub.guide_btn_oneKey],
  [1007, 0, () => hub.guide_btn_QH],
  [1009, 1, () => game.panel(NewGeneralLvUp)?.guide_btn_1],
  // With its first title the role gets tasks for the next
  [1011, 1, () => game.panel(NewGeneralLvUp)?.guide_btn_5],
])('the guide points at what task %i asks for', async (task, tab, target) => {
  // Replaces the account entered before each test, as these tasks belong to a new player.
  game = await enter('new');
  const walker = new Walker(game.world, game.me().userId);
  followGuide(walker, task);
  if (task === 1011) walker.ask('promoteTitle');
  // The walker acts in the world, so the client's tasks are filled from the account before the
  // panel opens.
  taskData.initTaskList(game.me().taskList);
  open(tab);
  const wanted = target();
  const hint = tab ? tabHint(hub, tab)?.hint : overviewHint(hub);
  // The second check is needed because a missing hint would equal a missing target.
  expect([hint?.[0] === wanted, !!wanted]).toEqual([true, true]);
});
