/*
 * Plays recorded battles in the running city and checks what the player sees, hears and pays
 * meanwhile. Most tests turn on `isAutoFight`: set just before `fight`, it marks a battle that
 * began by itself and has to stay behind open panels. Time is moved on by hand with
 * `director.run`, so the seconds given there decide which state a check meets. Each test starts
 * from a fresh game with its panels closed; those about the hand enter once more as another
 * player.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import type FightScene from '~/battle/FightScene';
import NewFightResult from '~/battle/NewFightResult';
import VSAnimation from '~/battle/VSAnimation';
import FightType from '~/data/enums/FightType';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import activeData from '~/data/stores/activeData';
import taskData from '~/data/stores/TaskData';
import { fixtures } from '~/dev/fixtures';
import { director, Node, touch } from '~/engine';
import DiamondCarnivalUI from '~/events/wheels/DiamondCarnivalUI';
import type { AbstractItemVo } from '~/net/messages.generated';
import { enter, enterCity, tap } from '~/testing';
import gameContext from '~/ui/gameContext';
import AwardPanel from '~/ui/items/AwardPanel';
import { act } from '~/ui/kit/act';
import WaitIndicator from '~/ui/notices/WaitIndicator';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { openEvents, setEvent } from '../../world/events/schedule';
import type { Player } from '../../world/player';
import { LIT } from './CityPanels';
import type MainCityNew from './MainCityNew';

const { record } = fixtures.critical!;
/**
 * Mind the order: the result 0 is the victory.
 */
const [WON, LOST] = [0, 1];
const CARNIVAL = 51;
let game: Awaited<ReturnType<typeof enter>>;
let city: MainCityNew;
/**
 * Sums up the last entry of the ledger, and gives 0 if there is none. It is a running total, so
 * tests compare it with an earlier reading.
 */
const spent = (me: Player) => Object.values(me.own.ledger.at(-1)?.spent ?? {}).reduce((a, b) => a + b, 0);

beforeEach(async () => {
  // Comes first, because several tests leave their spies in place, and a muted `showToast` would
  // reach into the next one.
  vi.restoreAllMocks();
  game = await enter('max');
  city = enterCity();
  // Panels that opened at the start would count as open ones and change where a battle is drawn.
  city.panels.leaveAll();
});
afterAll(() => director.setScene(new Node('empty')));

it.each([
  ['that began by itself is lost behind what is open', FightType.ZHUXIAN, true],
  ['that the player asked for covers it, also while others begin by themselves', FightType.ARENA, false],
])('a battle %s', (_, fightType, isBehind) => {
  const shop = game.open('showShopping');
  // Set in both rows: for the arena the type has to outweigh the flag.
  city.isAutoFight = true;
  city.fight({ ...record, fightType, fightResult: { winResult: LOST } });
  director.run(0.5);
  const versus = director.canvas.getComponentInChildren(VSAnimation)!;
  // A battle behind the panels does not hang on the canvas itself, and the shop goes on running;
  // in front, both are the other way round.
  expect([shop.running, versus.node.parent !== director.canvas]).toEqual([isBehind, isBehind]);
});

/** The buttons at the city's bottom that are lit. */
const lit = () => city.downIcons.flatMap((icon, i) => (icon.color === LIT ? i : []));

it('after a victory that came by itself one button at the bottom is lit: that of where the player is', () => {
  const win = () => {
    // Set before each battle, so that the second one counts as begun by itself too.
    city.isAutoFight = true;
    city.fight({ ...record, fightType: FightType.ZHUXIAN, fightResult: { winResult: WON } });
    director.run(0.5);
    (gameContext.fight as FightScene).showFightResult();
    // The loop has no body: `game.panel` itself has to move time on until the result closes by
    // itself.
    while (game.panel(NewFightResult));
    return lit();
  };
  const onRoad = win();
  city.refreshCountry(true);
  // The numbers are places in `downIcons`: 0 on the road, 1 after `refreshCountry(true)`.
  expect([onRoad, win()]).toEqual([[0], [1]]);
});

it('who comes back from the world map into his bag finds only the button of the bag lit', () => {
  game.open('createBag');
  game.open('showNewWorldMapUI').onClose();
  expect(lit()).toEqual([3]);
});

it('正在战斗中 is read while a battle plays, and not by who taps twice before the answer', () => {
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const { allButton } = game.open('showRevoltUI');
  const challenge = () => {
    tap(allButton);
    director.run(0.3);
    // Undefined as long as no toast has come since the spy was last cleared.
    return toast.mock.lastCall;
  };
  city.isAutoFight = true;
  city.fight({ ...record, fightType: FightType.ZHUXIAN });
  director.run(1);
  expect(challenge()).toEqual([Lang[100178]]);
  gameContext.fight!.onFightOverHandler!();
  // Otherwise `lastCall` would still give the toast from the battle before.
  toast.mockClear();
  game.late(2);
  // The entries run from left to right: the first tap sends the challenge, the second falls into
  // the 2 seconds before its answer, and by the third entry the battle is on.
  expect([challenge(), challenge(), city.isFighting]).toEqual([undefined, undefined, true]);
});

const isSeen = () => !!director.canvas.getComponentInChildren(WaitIndicator)?.content.live;

it('who waits for an answer sees so also when a battle begins by itself meanwhile', () => {
  const shop = game.open('showShopping');
  game.late(2);
  act(shop, { send: ['buyArenaCount', { count: 1 }] });
  city.isAutoFight = true;
  city.fight({ ...record, fightType: FightType.ZHUXIAN });
  // Shorter than the 2 seconds by which answers are late, so the purchase is still waiting when
  // the battle is there.
  director.run(1.5);
  expect(isSeen()).toBe(true);
});

it.each([
  ['that was pressed', false, true],
  ['that begins by itself', true, false],
  ['that begins by itself, and that the player wants, too', true, true],
])('who waits for a stage %s', (_, isAutomatic, isPressed) => {
  const { challenge_btn } = game.open('showFightPanel');
  game.late(2);
  // Comes before the tap, so in the last row the player presses while a request that nobody
  // pressed is already under way.
  if (isAutomatic) city.enterCopyFilter();
  if (isPressed) tap(challenge_btn.node);
  director.run(1.5);
  // After 1.5 seconds the answer is still out; after the further second, 2.5 in all, it has come
  // and the battle runs.
  const isToldToWait = isSeen();
  director.run(1);
  expect([isToldToWait, isSeen(), city.isFighting]).toEqual([isPressed, false, true]);
});

it('what the player has just got outlasts a victory that comes by itself over it', () => {
  city.isAutoFight = true;
  city.fight({ ...record, fightType: FightType.ZHUXIAN, fightResult: { winResult: WON } });
  director.run(0.5);
  globalManager.receiveAndShow([{ type: 2, itemId: ItemXmlId.MONEY, num: 1 } as AbstractItemVo]);
  director.run(1);
  (gameContext.fight as FightScene).showFightResult();
  let covered = 0;
  // Counts 0.3 seconds for each look at the panel. To get above 5 the result has to stand for at
  // least 17 looks, longer than an award would need to close.
  while (game.panel(NewFightResult)) covered += 0.3;
  expect([covered > 5, !!game.panel(AwardPanel)]).toEqual([true, true]);
  director.run(2);
  expect(game.panel(AwardPanel)).toBeUndefined();
});

it('while a stage plays behind a wheel, its prizes are shown, and the next turn costs what it says; only the fall of a boss waits', () => {
  setEvent(game.world, CARNIVAL, { days: 3 });
  activeData.initDataList(openEvents(game.world));
  game.open('showActiveUI', CARNIVAL);
  const { one } = game.panel(DiamondCarnivalUI)!;
  const award = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
  // Taken before the first turn, so the check below also shows that this turn cost nothing.
  const before = spent(game.me());
  city.isAutoFight = true;
  // Set by hand without a `fight`: the state in which a battle was asked for but has not begun.
  city.isFighting = true;
  tap(one.press);
  director.run(9);
  // The 9 seconds are enough for the wheel to stop; the prizes are held back all the same.
  expect(award).not.toHaveBeenCalled();
  // Nobody knows yet whether the battle will cover the panels
  tap(one.press);
  expect(spent(game.me())).toBe(before);

  city.fight({ ...record, fightType: FightType.ZHUXIAN });
  // Spied on only after the stage has begun, so the calls counted are those of the boss.
  const fights = vi.spyOn(city, 'fight');
  game.world.lines
    .get(game.me().userId)!
    .push('wildBossFight', { fightData: { ...record, fightResult: { winResult: WON } } });
  director.run(0.7);
  // Read before the tap, since it is the price the player saw when pressing.
  const price = one.price.string;
  tap(one.press);
  expect([award.mock.calls.length, price, spent(game.me()) - before]).toEqual([1, '198', 198]);
  // The news of the boss has arrived, but its battle is kept until the handler below ends the
  // stage.
  expect([city.isFightBehind, fights.mock.calls.length]).toEqual([true, 0]);
  gameContext.fight!.onFightOverHandler!();
  expect(fights).toHaveBeenCalledOnce();
});

it('a battle that began by itself leaves the city its music, and is heard only while it is in sight', () => {
  const load = vi.spyOn(audioPlayer, 'loadSound');
  const heard = (path: RegExp) => load.mock.calls.filter(([asked]) => path.test(asked)).length;
  const fight = () => {
    // Leaves out the sounds of entering the place, which `go` has made before.
    load.mockClear();
    city.fight({ ...fixtures.heal!.record, fightType: FightType.ZHUXIAN });
    director.run(12);
    // The music of battles is counted and must be 0; of blows it only matters whether there were
    // some.
    const sounds = [heard(/BgmFight/), heard(/sword|arrow|magic|heal/) > 0];
    city.panels.leaveAll();
    return sounds;
  };
  const places = [
    () => {},
    () => game.open('showSetUpPanel'),
    () => game.open('showShopping'),
    () => game.open('showNewWorldMapUI'),
  ];
  // In the first two places the battle stays in sight, the settings included; the shop and the
  // world map cover it.
  const sounds = places.map(go => {
    city.isAutoFight = true;
    go();
    return fight();
  });
  expect(sounds).toEqual([
    [0, true],
    [0, true],
    [0, false],
    [0, false],
  ]);
  load.mockRestore();
});

it('after a battle that ends without a result the music of the city plays again', () => {
  const load = vi.spyOn(audioPlayer, 'loadSound');
  // The piece asked for last is the one that plays; other sounds in between are passed over.
  const music = () => load.mock.calls.map(([path]) => path).findLast(path => /Bgm/.test(path));
  city.fight({ ...record, fightType: FightType.GLORY_PLAYBACK });
  director.run(1);
  expect(music()).toBe('audio/BgmFight');
  // The limit of 60 seconds lets a battle that does not end fail at the check below instead of
  // hanging the test.
  for (let seconds = 0; city.isFighting && seconds < 60; seconds++) director.run(1);
  director.run(0.1);
  expect([city.isFighting, music()]).toEqual([false, 'audio/BgmCity']);
});

it.each([
  ['closes that of the secret area', FightType.SECRET_AREA, false],
  ['leaves that of a legend, which asks how to go on', FightType.FIGHT_TYPE_HISTORY_DUNGEON, true],
])('a tap beside a result %s', (_, fightType, stays) => {
  const won = { ...record, fightType };
  game.open('showFightResultUI', won, { fightData: won }, fightType, undefined, 0);
  // Gives the result time to stand before the tap.
  director.run(1.5);
  touch.begin(1, 0, -500);
  touch.end(1);
  director.run(0.5);
  expect(!!game.panel(NewFightResult)).toBe(stays);
});

it('the hand points into an open panel, but not into a battle that has begun behind it', async () => {
  game = await enter('guide');
  city = enterCity();
  city.panels.leaveAll();
  const { node: hand } = city.handHint;
  const seen: boolean[] = [];
  const look = () => {
    director.run(0.5);
    seen.push(hand.live && hand.opacity > 0);
  };
  // Gives the hand an aim inside the panel that is opened next.
  taskData.ordinaryTask[0]!.taskId = 1003;
  game.open('showFightPanel');
  look();
  city.isAutoFight = true;
  city.fight({ ...record, fightType: FightType.ZHUXIAN });
  look();
  city.panels.leaveAll();
  look();
  gameContext.fight!.onFightOverHandler!();
  look();
  // In order: the panel alone, a battle behind it, the same battle in sight once the panels are
  // gone, and after its end.
  expect(seen).toEqual([true, true, false, true]);
});

it('the hand points at nothing that an award covers', async () => {
  game = await enter('guide');
  city = enterCity();
  city.panels.leaveAll();
  const { node: hand } = city.handHint;
  const isSeen = () => {
    director.run(0.5);
    return hand.live && hand.opacity > 0;
  };
  const before = isSeen();
  globalManager.receiveAndShow([{ type: 2, itemId: 20_016, num: 1 }]);
  const award = game.panel(AwardPanel)!;
  // What gave it often leads on at once
  city.newTask.refreshGuide();
  const meanwhile = isSeen();
  director.run(0.5);
  tap(award.sure);
  expect([before, meanwhile, isSeen()]).toEqual([true, false, true]);
});

it('the hand that waited for a battle points again after it', async () => {
  game = await enter('guide');
  city = enterCity();
  city.panels.leaveAll();
  const hand = city.handHint.node;
  // Set before `showTask`, so that the hand is called while a battle is on and has to wait.
  city.isFighting = true;
  city.showTask();
  const before = hand.active;
  city.enterFightHandler(FightType.ARENA);
  city.endFightHandler();
  // `showTask` is not called again: `endFightHandler` alone has to bring the hand back.
  expect([before, hand.active]).toEqual([false, true]);
});
