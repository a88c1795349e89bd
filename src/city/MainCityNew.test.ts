/*
 * Builds the whole main city from its layout with the real tables and drives it through the
 * methods that panels and buttons use. What would leave the city is replaced: openers and toasts
 * are only recorded, and nothing is sent, so a request stays unanswered unless a test answers it.
 * Each test gets a new role and a new scene, and moves time on by stepping the director. Data
 * modules are shared between the tests, so a test that fills one with something others would
 * notice clears it again.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import summonVo from '~/data/player/SummonVo';
import type { TablesRecord } from '~/data/rows';
import { useStores } from '~/data/stores';
import activeData from '~/data/stores/activeData';
import altarData from '~/data/stores/altarData';
import instanceData from '~/data/stores/InstanceData';
import taskData from '~/data/stores/TaskData';
import { Component, director, escapeMarkup, loadLayout, Node } from '~/engine';
import type { loginBack } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import serviceProxy from '~/net/serviceProxy';
import { connectionLost } from '~/net/waiting';
import type { OnStack } from '~/ui/gameContext';
import Shade from '~/ui/kit/Shade';
import { openers } from '~/ui/openers';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import layout from '~prefabs/scene/mainCityNew';
import { tables } from '../../world/tables';
import MainCityNew from './MainCityNew';

const { roleVo } = gameRoleDataManager;
/** A purse that anybody may open. */
const CHEST = 20_001;
let city: MainCityNew;
/** Panels that were opened, with what they were given, and toasts. */
let shown: unknown[][];

beforeAll(async () => {
  await loadLayout();
  // The tests read the same tables for their expectations, so the game data gets a copy of its
  // own.
  modelData.addData(structuredClone(tables) as unknown as TablesRecord);
});

beforeEach(() => {
  shown = [];
  // The toast is added by hand to the names of the openers. Names that hold no function are passed
  // over, because a spy can only wrap a function.
  for (const name of [...Object.keys(openers), 'showToast'] as (keyof typeof uicreator)[])
    if (typeof uicreator[name] === 'function')
      vi.spyOn(uicreator, name as 'showToast').mockImplementation(
        (...args: unknown[]) => void shown.push([name, ...args]),
      );
  vi.spyOn(netEngine, 'sendData').mockImplementation(() => {});
  // There are no pictures here
  for (const method of ['warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  // No store exists unless a test supplies one, so the city has to manage without them by default.
  useStores(() => undefined);
  // The role has to be in place before the city is built, since onLoad takes it over. Level 20 on
  // the first day is what the cases below count from.
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), {
    userName: '阿云',
    level: 20,
    title: 10,
    openDays: 1,
  });
  enter();
  // Coming into the city may open something by itself. That is dropped here, so a test sees only
  // what it caused.
  shown = [];
});

afterEach(() => {
  // The city leaves while the spies still stand, so whatever its end sets off doesn't reach the
  // real openers or the network.
  director.setScene(new Node('empty'));
  useStores();
  gameRoleDataManager.roleVo = roleVo;
  vi.restoreAllMocks();
});

function enter(): void {
  const scene = layout.instantiate();
  city = scene.getComponent(MainCityNew)!;
  director.setScene(scene);
  director.step();
}
/**
 * Sixty steps count as one second: pass(3) makes 180 of them.
 */
const pass = (seconds: number) => {
  for (let i = 0; i < seconds * 60; i++) director.step();
};

/** A store in which nothing works. */
const broken = new Proxy(
  {},
  {
    // Optional chaining helps with an absent store but not with this one: the store exists, and
    // reading anything from it throws.
    get() {
      throw new Error('broken');
    },
  },
);

test.each([
  ['absent', undefined],
  ['broken', broken],
])('the city stands while the stores of the features are %s', (_, store) => {
  useStores(() => store);
  // The city of beforeEach was started without stores. A second one is built so that its start
  // meets the stores of this case.
  enter();
  // Three seconds also take in what start puts off, by 1 and by 2.5 seconds.
  pass(3);
  expect(city.userNameT.string).toBe('阿云');
  expect(city.lv.text).toBe('-20');
  // Choosing the first button is the last step of the login, so its mark shows that trouble in
  // earlier steps didn't end the sequence.
  expect(city.down_select.map(mark => mark.active)).toEqual([true, false, false, false, false, false]);
  expect(city.officer_name.string).toBe(modelData.getTitlesById(10)!.name2);
});

describe('buttons', () => {
  const press = (code: string | number) => {
    shown = [];
    city.clickBtnHandler(undefined, code);
    return shown;
  };

  // Code 999 has no entry and falls back to the unknown button, while 39 has one that stays
  // silent. '52' comes as a string, as a layout may give it, and is parsed to a number before the
  // lookup.
  test.each([
    ['one without a place', 999, [['showToast', Lang[100176]]]],
    ['one that is kept free', 39, []],
    ['a panel with its arguments', '52', [['showGemSummonUI', 10]]],
    ['the ranks, too early', 23, [['showToast', Lang[100177]]]],
    ['the magic school, short of days and level', 110, [['showToast', '开服第3天开启']]],
    ['the legion without one', 13, [['showLegionApplyForUI']]],
  ])('%s', (_, code, expected) => expect(press(code)).toEqual(expected));

  test('the country waits for the end of a battle; then the panel that opens next stands alone', () => {
    city.isFighting = true;
    expect(press(104)).toEqual([['showToast', Lang[105147]]]);
    city.isFighting = false;
    press(104);
    expect([city.isCountry, city.isEndBtn]).toEqual([true, true]);
    press(1);
    expect(city.isCountry).toBe(false);
  });
});

describe('a battle that was asked for sets everybody free again', () => {
  // Sixteen seconds outlast the wait for an answer; connectionLost ends it at once.
  test.each([
    ['when the connection is lost', () => connectionLost()],
    ['when nothing comes', () => pass(16)],
  ])('%s', (_, trouble) => {
    // Setting the flag without enterFightHandler stands for a battle that was asked for but has
    // not begun to play.
    city.isFighting = true;
    expect(city.checkIsFighting()).toBe(true);
    trouble();
    expect(city.checkIsFighting()).toBe(false);
  });

  test('but not while it plays, and it brings back what it hid', () => {
    city.isFighting = true;
    // From here on the battle plays, so neither of the troubles that free the player above may end
    // it. Only endFightHandler does, and it shows the centre and the map again.
    city.enterFightHandler(3);
    connectionLost();
    pass(16);
    expect([city.isFighting, city.center.active, city.mapLayer.active]).toEqual([true, false, false]);
    city.endFightHandler();
    expect([city.isFighting, city.center.active, city.mapLayer.active]).toEqual([false, true, true]);
  });
});

test.each([
  ['the next function by its level', 20, 1, '22级开启'],
  ['by its day, where that is still to come', 77, 1, '剩余2天开启'],
  ['nothing when all are open and no gift waits', 150, 1, undefined],
])('the city announces %s', (_, level, openDays, text) => {
  Object.assign(gameRoleDataManager.roleVo, { level, openDays });
  city.functionOpenRed();
  const { node, unlockT } = city.MainFunctionOpen;
  // A hidden node counts as undefined, so text left in its label can't pass for an announcement.
  expect(node.active ? unlockT.string : undefined).toBe(text);
});

test('the city tells of a gift that still waits when all functions are open', () => {
  Object.assign(gameRoleDataManager.roleVo, { level: 150, openDays: 1 });
  // Level and day are those of the last row above, where nothing is announced. The waiting gift
  // alone makes the difference.
  vi.spyOn(taskData, 'whichCanRecive').mockReturnValue(true);
  city.functionOpenRed();
  expect(city.MainFunctionOpen.unlockT.string).toBe('可领取');
});

test.each([false, true])('charging closed %s: the sweep and the day’s voucher are there or not', isClosed => {
  // Level 60 is above the 30 that offers need. With the first visit of the day and a special gift
  // not yet taken, only the charging switch is left to decide.
  Object.assign(gameRoleDataManager.roleVo, { level: 60, title: 60 });
  vi.spyOn(taskData, 'judgeIsFirstInGame').mockReturnValue(true);
  activeData.initDataList([{ type: 61, beginTime: 0, endTime: Date.now(), param: 0 }]);
  activeData.serverData = { totalSpecialId: 6101 };
  config.isCloseCharge = isClosed;
  city.functionOpenRed();
  city.showSpecialGifts();
  // showSpecialGifts only hands its offer to the line of offers, which needs some time to open it.
  pass(2);
  // The switch and the activities are put back before the expectation, so a failure here doesn't
  // close charging for the tests that follow.
  config.isCloseCharge = false;
  activeData.initDataList();
  activeData.serverData = {};
  const popsUp = shown.some(([name]) => name === 'showSpecialGiftsFirstUI');
  expect([city.functionNode('hangUpBtn')!.active, popsUp]).toEqual([!isClosed, !isClosed]);
});

// The rows lie on both sides of two limits: the hint needs more than 50 chests and a level below
// 55, while the bag's dot needs just one chest.
test.each([
  [51, 54, true, true],
  [50, 54, true, false],
  [51, 55, true, false],
  [0, 54, false, false],
])('%i chests at level %i light the bag: %s, with a hint: %s', (num, level, isRed, hasHint) => {
  // No chests means an empty list, not an entry with the number 0.
  packageData.matchLogin({ backpackList: num ? [{ itemId: CHEST, num }] : [] } as unknown as loginBack);
  gameRoleDataManager.roleVo.level = level;
  city.refreshBagRed();
  expect([city.red_bag!.active, city.openBox_bg.active]).toEqual([isRed, hasHint]);
});

test('a full emblem bag is told from the start, and no longer once it is emptied', () => {
  const FRAGMENT = Object.values(tables.Items).find(({ useEffect }) => useEffect === 200)!.id;
  const hold = (num: number) =>
    packageData.matchLogin({ backpackList: [{ itemId: FRAGMENT, num }] } as unknown as loginBack);
  // The number held equals the room that the role has, so a bag that is exactly full already
  // counts as full.
  hold(gameRoleDataManager.roleVo.getVipEmblemBackpack());
  // The dot is switched off first, so it can be on afterwards only because refreshRed lit it.
  city.red_soldierBag!.active = false;
  city.refreshRed();
  expect(city.red_soldierBag!.active).toBe(true);
  hold(1);
  city.refreshRed();
  expect(city.red_soldierBag!.active).toBe(false);
});

describe('around full panels', () => {
  class Panel extends Component implements OnStack {
    topBar?: string;
    isFull?: boolean;
  }
  const open = (look: OnStack) => {
    const panel = new Node(`panel ${city.moduleList.length}`);
    // The look is set before the panel joins the stack, so that it is there when the stack first
    // draws around it.
    Object.assign(panel.addComponent(Panel), look);
    city.addModule(panel);
    return panel;
  };
  const bar = () => {
    const titled = vi.spyOn(city.common_name, 'setFrame');
    city.panels.drawAround();
    // The second argument of setFrame is the title's frame. While the bar is hidden the answer is
    // an empty string, whatever title was set before.
    return city.common_topLayer.active ? titled.mock.lastCall![1] : '';
  };

  test('the newest one that has a title gives it to the common bar, whichever closes first', () => {
    const hub = open({ topBar: 'common_time', isFull: true });
    const arena = open({ topBar: 'common_arena', isFull: true });
    const question = open({});
    // The question lies on top but names no title, so the arena below it still gives one. The full
    // panels hide the city's own top line.
    expect([bar(), city.topInfoLayer.active]).toEqual(['common_arena', false]);
    // An empty title is not the same as none: it takes the bar away, where a panel without topBar
    // leaves the choice to those below it.
    const shop = open({ topBar: '', isFull: true });
    expect(bar()).toBe('');
    city.removeModule(shop);
    // The arena goes while the older hub stays, so the bar must fall back to the hub's title.
    city.removeModule(arena);
    expect(bar()).toBe('common_time');
    city.removeModule(hub);
    expect([bar(), city.topInfoLayer.active, question.isValid]).toEqual(['', true, true]);
  });

  test('the row of buttons is dim below a dialog, unless a page lies over that', () => {
    // 0xffffff is the untinted colour, so any other value means dimmed.
    const isDim = () => city.buttom!.color !== 0xffffff;
    const dialog = open({});
    // The shade makes a dialog of the panel. It comes after the panel has joined the stack, and
    // the row has to follow all the same.
    dialog.addComponent(Shade);
    expect(isDim()).toBe(true);
    const page = open({ isFull: true });
    expect(isDim()).toBe(false);
    city.removeModule(page);
    expect(isDim()).toBe(true);
    city.removeModule(dialog);
    expect(isDim()).toBe(false);
  });

  test('a battle covers the bar, and what closes meanwhile takes it along', () => {
    const arena = open({ topBar: 'common_arena', isFull: true });
    city.enterFightHandler(3);
    expect(bar()).toBe('');
    city.endFightHandler();
    expect(bar()).toBe('common_arena');
    city.enterFightHandler(3);
    // The arena closes while the battle hides the bar. The end of the battle must draw from the
    // panels that are left, not bring back what stood there at its start.
    city.removeModule(arena);
    city.endFightHandler();
    expect([bar(), city.topInfoLayer.active, city.center.active]).toEqual(['', true, true]);
  });
});

test('the pointing hand waits for a panel that came with the battle', () => {
  const hand = city.handHint.node;
  city.newTask.refreshGuide();
  // The hand is switched on directly, so that what follows depends on the battle and the panel
  // alone.
  hand.active = true;
  const result = new Node('result');
  city.enterFightHandler(3);
  // The result joins before the battle ends, so the end finds a panel above the city and must
  // leave the hand hidden until that panel is removed.
  city.addModule(result);
  city.endFightHandler();
  expect(hand.active).toBe(false);
  city.removeModule(result);
  expect(hand.active).toBe(true);
});

test('the pointing hand rests in the country, and shows the way again after a tap on the task', () => {
  const hand = city.handHint.node;
  taskData.initTaskList([{ taskId: 1001, status: 0 }]);
  city.newTask.refreshGuide();
  expect(hand.active).toBe(true);
  city.refreshCountry(true);
  expect(hand.active).toBe(false);
  city.refreshCountry(false);
  city.newTask.clickSelf();
  expect(hand.active).toBe(true);
});

test('only battles of the main road count for the next stage and the automatic challenge', () => {
  const fight = (fightType: number, winResult: number) => {
    // Both flags are raised before each battle, so a false in the answer comes from that battle.
    Object.assign(city, { isCanFight: true, isAutoFight: true });
    city.fight({ fightType, fightResult: { winResult } });
    return [city.isCanFight, city.isAutoFight];
  };
  const [STAGE, CONTEST, WON, LOST] = [2, 6, 0, 1];
  expect([fight(CONTEST, WON), fight(CONTEST, LOST)]).toEqual([
    [true, true],
    [true, true],
  ]);
  // A stage that is won can't be fought again at once but leaves the automatic challenge on. A
  // lost one stays open and switches the automatic challenge off.
  expect([fight(STAGE, WON), fight(STAGE, LOST)]).toEqual([
    [false, true],
    [true, false],
  ]);
});

test('once switched off, the automatic challenge stays away', () => {
  const challenge = vi.spyOn(serviceProxy, 'attack').mockImplementation(() => {});
  Object.assign(city, { isCanFight: true, isAutoFight: false });
  instanceData.initData({ instanceCityId: 400_101 });
  // Each call switches over: on here, off after four seconds, on again for the last part.
  city.setAutoHandler(undefined, 1);
  pass(4);
  city.setAutoHandler(undefined, 1);
  // Nine seconds after switching on are shown below to bring one challenge. 4 + 8 = 12 seconds
  // would therefore have brought one here too, had switching off left it waiting.
  pass(8);
  expect([city.isAutoFight, challenge.mock.calls.length]).toEqual([false, 0]);
  city.setAutoHandler(undefined, 1);
  pass(9);
  expect(challenge).toHaveBeenCalledOnce();
});

test('a battle that began by itself plays behind the country, which can be entered meanwhile', () => {
  // The layer with the lower zIndex is drawn first, so the battle is behind when its index is
  // below the country's.
  const isBehind = () => city.fightLayer.zIndex < city.mainCountryNode.zIndex;
  city.isAutoFight = true;
  city.clickBtnHandler(undefined, 104);
  city.enterFightHandler(2);
  expect([city.isCountry, isBehind()]).toEqual([true, true]);
  city.clickBtnHandler(undefined, 103);
  expect([city.isCountry, isBehind()]).toEqual([false, false]);
  city.clickBtnHandler(undefined, 104);
  const panel = new Node('panel');
  city.addModule(panel);
  // Opening and closing a panel draws the surroundings again, which must neither leave the country
  // nor lift the battle over it.
  city.removeModule(panel);
  expect([city.isCountry, isBehind()]).toEqual([true, true]);
  city.endFightHandler();
  // One that the player asked for covers it
  city.enterFightHandler(3);
  expect(isBehind()).toBe(false);
});

test('a new level is told once: at once, or when the battle is over or refused', () => {
  const role = gameRoleDataManager.roleVo;
  role.level = 21;
  city.refreshRoleLv();
  city.refreshRoleLv();
  expect(shown.filter(([name]) => name === 'showUpgraderPanle')).toEqual([['showUpgraderPanle', 20, 21]]);
  // The lost connection stands for a refused battle, the cleared flag for one that is over.
  const ends = [connectionLost, () => (city.isFighting = false)];
  for (const [i, end] of ends.entries()) {
    shown = [];
    city.isFighting = true;
    // Two at a time
    for (const level of [22, 23]) {
      // The first round brings levels 22 and 23, the second 24 and 25. Each is told as one step
      // from the level told last: 21 to 23, then 23 to 25.
      role.level = level + 2 * i;
      city.refreshRoleLv();
    }
    expect(shown).toEqual([]);
    end();
    expect(shown).toContainEqual(['showUpgraderPanle', 21 + 2 * i, 23 + 2 * i]);
  }
});

test('the altar stands in the city, and is lit, as its newest record says', () => {
  const seen = [true, false].map(isOpen => {
    const altar = { isOpen, type: 1, level: 1, exp: 9999, taskList: [] };
    // The answer comes within the call, so the button and its dot can be read right after asking.
    vi.spyOn(serviceProxy, 'getAltarInfo').mockImplementation(answer =>
      answer?.({ head: { result: 1 }, body: altar } as never),
    );
    altarData.ask();
    return [city.functionNode('kingdomAltar_btn')?.active, city.red_kingdomAltar?.active];
  });
  // The record outlives the scene, so it is cleared before the expectation can fail.
  altarData.altarInfo = undefined;
  expect(seen).toEqual([
    [true, true],
    [false, true],
  ]);
});

test('levies are filled up once, with the level that brings them', () => {
  const role = gameRoleDataManager.roleVo;
  role.level = 14;
  city.refreshRoleLv('14');
  summonVo.levyNum = 3;
  role.level = 15;
  city.refreshRoleLv();
  // Going from 14 to 15 lifts the 3 levies to 20. Later refreshes at the same level must leave the
  // 7 alone, or levies already used would come back.
  expect(summonVo.levyNum).toBe(20);
  summonVo.levyNum = 7;
  city.refreshRoleLv();
  city.refreshUserInfo(true);
  expect(summonVo.levyNum).toBe(7);
});

test('two lines of the chat stand above the bar, however often they are filled, and show what was typed', () => {
  const typed = '<b>好</b>';
  const say = (time: number, msg: string) => ({ channel: 1, userId: 7, name: '阿云', time, msg });
  const newest = say(3, typed);
  // It waits to be shown, and stands in the history already
  const chatData = { chatList: [say(1, '早'), newest, say(2, '在')], newMsgList: [newest] };
  // The city stands already when this store arrives. The chat panel looks it up at each use, so
  // init finds it.
  useStores(name => (name === 'chatData' ? chatData : undefined));
  const { mainChatPanel } = city;
  // Takes what follows the full-width colon up to the closing colour tag, which leaves out the
  // sender's name.
  const texts = () => mainChatPanel.lines.map(line => /：(.*)<\/c>$/.exec(line.richTextT.string)?.[1]);
  mainChatPanel.init();
  mainChatPanel.init();
  // The newest message is in the history and in the queue. init empties the queue, or the next
  // check would put the same message on top a second time.
  expect([mainChatPanel.hint.active, texts()]).toEqual([false, [escapeMarkup(typed), '在']]);
  chatData.newMsgList.push(say(4, '走'));
  // The queue is looked at every two seconds, so three are enough for one message. It takes the
  // top line and pushes out the older of the two.
  pass(3);
  expect(texts()).toEqual(['走', escapeMarkup(typed)]);
});
