/*
 * Cuts the line between the game and a simulated world at awkward moments and checks what the
 * player finds once it is back. `play` enters the city and adds two ways to lose the line: `lose`
 * drops an answer the world has already acted on, `away` refuses new connections for a while. The
 * first table arranges a moment, loses the line and looks at panels, battles and the guide; the
 * tests after it deal with touches, prices, a new day and waiting requests. The world's own
 * account, read through `me()`, is compared with what the game shows.
 */
import { expect, it, vi } from 'vitest';
import FightPanel from '~/battle/FightPanel';
import type FightScene from '~/battle/FightScene';
import NewFightResult from '~/battle/NewFightResult';
import EliteCopyUI from '~/contests/dungeons/EliteCopyUI';
import FightType from '~/data/enums/FightType';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import timeUtil from '~/data/timeUtil';
import { fixtures } from '~/dev/fixtures';
import { director, touch } from '~/engine';
import { HandClock, useClock } from '~/engine/clock';
import serviceProxy from '~/net/serviceProxy';
import { FakeSocket } from '~/net/testing';
import NewOfficer from '~/officer/NewOfficer';
import NewOfficerOpen from '~/officer/NewOfficerOpen';
import { enter, enterCity } from '~/testing';
import gameContext from '~/ui/gameContext';
import BuyCountUI from '~/ui/panels/BuyCountUI';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../world/accounts/others';
import { followGuide, Walker } from '../../world/guide';
import { addEncounter } from '../../world/shared/encounters';
import selectNameUI from './player/selectNameUI';

const { record } = fixtures.critical!;

/** A sample player in the city, on a line that can lose answers. */
async function play(...who: Parameters<typeof enter>) {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const game = await enter(...who);
  const city = enterCity();
  // Looked up at each call, since a new connection puts another object in its place; that it
  // differs from the lost one is how both helpers know that the line is back.
  const line = () => game.world.lines.get(game.me().userId)!;
  return {
    ...game,
    city,
    /** The world does what is asked, but the line ends before it can tell; what is asked until the next one waits. */
    async lose(ask: () => void, meanwhile = () => {}) {
      const lost = line();
      // Silence comes first, then the request, then the cut: the world acts on what is asked, and
      // its answer can't slip through before the line ends.
      lost.silent = ['all'];
      ask();
      lost.cut();
      meanwhile();
      await vi.waitFor(() => expect(line()).not.toBe(lost));
      director.run(0.3);
    },
    /** No line is to be had for 90 seconds, in which something is asked. It comes back with what the game asks next. */
    async away(ask: () => void) {
      const lost = line();
      const { WebSocket } = globalThis;
      const clock = new HandClock(Date.now());
      useClock(clock);
      // Must be in place before the cut, or the first attempt to reconnect would reach the world.
      vi.stubGlobal('WebSocket', FakeSocket);
      lost.cut();
      ask();
      // Each round is one second in both times: the scene runs for 1 and the clock moves by 1000
      // ms. An attempt still open in between is refused, so that the game sees nothing but
      // failures.
      for (let second = 0; second < 90; second++) {
        director.run(1);
        if (!FakeSocket.last.isClosed) FakeSocket.last.refuse();
        clock.advance(1000);
      }
      expect(director.canvas.getComponentInChildren(ConfirmLayer)?.nameTipsRT.string).toContain(Lang[100002]);
      vi.stubGlobal('WebSocket', WebSocket);
      useClock();
      serviceProxy.heartbeat(() => {});
      await vi.waitFor(() => expect(line()).not.toBe(lost));
      director.run(0.3);
    },
  };
}
type Game = Awaited<ReturnType<typeof play>>;

/** Where the player is as the line goes, what he does in that moment, and what there is after it has come back. */
interface Moment {
  who?: string;
  /** `lose` takes the answer away; `away` keeps the line from coming back. */
  line: 'lose' | 'away';
  at?(game: Game): void;
  ask?(game: Game): void;
  seen(game: Game): unknown;
  expected: unknown;
}
/**
 * Its answer matters to no case: it is there so that one gets lost.
 */
const askFriends = () => serviceProxy.getFriendInfo(() => {});

it.each<[what: string, moment: Moment]>([
  [
    'the automatic challenge goes on after the result of a stage',
    {
      line: 'lose',
      at({ city, panel }) {
        city.isAutoFight = true;
        city.fight({ ...record, fightType: FightType.ZHUXIAN, fightResult: { winResult: 0 } });
        director.run(0.5);
        (gameContext.fight as FightScene).showFightResult();
        expect([panel(NewFightResult)?.isValid, city.mapLayer.active]).toEqual([true, false]);
      },
      ask: askFriends,
      seen({ city, panel }) {
        const challenge = vi.spyOn(serviceProxy, 'attack');
        // Taken before the city goes on, as the next seconds may change it. The spy is set first,
        // so the 1 expected last counts the challenges made from here on.
        const isThere = [panel(NewFightResult), city.isFighting, city.mapLayer.active];
        city.killMonsterHandler();
        director.run(10);
        return [...isThere, challenge.mock.calls.length];
      },
      expected: [undefined, false, true, 1],
    },
  ],
  [
    'the reward of a chapter that has ended stays',
    {
      line: 'lose',
      at({ world, me, late }) {
        late(0.3);
        world.edit(me().userId, ({ instanceVo }) => {
          instanceVo!.rewardCityId -= 5;
        });
      },
      ask: askFriends,
      seen({ city }) {
        director.run(5);
        return city.panels.open.map(({ name }) => name);
      },
      expected: ['awardLayer'],
    },
  ],
  [
    'a battle that is loading is played',
    {
      line: 'lose',
      // No frame runs after this, so the line goes while the battle is still loading.
      at: ({ city }) => void city.fight({ ...record, fightType: FightType.ARENA }),
      ask: askFriends,
      seen({ city }) {
        director.run(1);
        return [city.isFighting, !!gameContext.fight];
      },
      expected: [true, true],
    },
  ],
  [
    'a panel that was opened without a line closes, and is whole when it opens again',
    {
      line: 'away',
      ask: () => uicreator.showLegionInUI(),
      seen({ city, open }) {
        // Read before the panel is opened again, which would add it to the list.
        const left = city.panels.open.map(({ name }) => name);
        return [left, open('showLegionInUI').T_name.string];
      },
      expected: [[], '凌云公会'],
    },
  ],
  [
    'the question whether to try again goes, and what was open stays',
    {
      line: 'away',
      at: ({ open }) => void open('showShopping'),
      ask: () => serviceProxy.heartbeat(() => {}),
      seen: ({ city }) => city.panels.open.map(({ name }) => name),
      expected: ['shoppingUI'],
    },
  ],
  [
    'what was open stays also where the next stage fell due meanwhile',
    {
      line: 'away',
      at({ city, open }) {
        city.isCanFight = true;
        open('showShopping');
      },
      ask: ({ city }) => city.enterCopyFilter(),
      seen: ({ city }) => [city.isFighting, ...city.panels.open.map(({ name }) => name)],
      expected: [false, 'shoppingUI'],
    },
  ],
  [
    'what one reads stays open while stages are challenged by themselves, and they go on',
    {
      line: 'lose',
      at({ city, open }) {
        city.isCanFight = city.isAutoFight = true;
        open('showShopping');
      },
      ask: ({ city }) => city.enterCopyFilter(),
      seen({ city, me }) {
        const left = city.panels.open.map(({ name }) => name);
        // Read after the return, so a stage won by the lost request isn't counted: the 1 expected
        // is what the three waves below lead to.
        const before = me().instanceVo!.instanceCityId;
        for (let wave = 0; wave < 3; wave++) city.killMonsterHandler();
        director.run(10);
        return [...left, city.isAutoFight, me().instanceVo!.instanceCityId - before];
      },
      expected: ['shoppingUI', true, 1],
    },
  ],
  [
    'a stage that was pressed can be pressed again',
    {
      line: 'lose',
      at({ city, open }) {
        city.isCanFight = true;
        open('showFightPanel');
      },
      ask: ({ panel }) => panel(FightPanel)!.touchEvent(undefined, 1),
      // The count comes first in the array because opening the panel again would make it 1.
      seen: ({ city, open }) => [city.panels.open.length, open('showFightPanel').challenge_btn.node.live],
      expected: [0, true],
    },
  ],
  [
    'a newcomer whose name was taken in goes on with the same button',
    {
      who: 'new',
      line: 'lose',
      ask({ open }) {
        const question = open('showSelectNameUI');
        question.nameEdit.string = '阿云';
        question.submit();
      },
      seen({ panel, me, city }) {
        const toast = vi.spyOn(uicreator, 'showToast');
        // The role has its name by now, so this second press takes the short way in `submit`: it
        // closes the panel without asking the server again, and no toast appears.
        panel(selectNameUI)!.submit();
        return [me().userName, city.userNameT.string, !!panel(selectNameUI), toast.mock.calls];
      },
      expected: ['阿云', '阿云', false, []],
    },
  ],
  [
    'the hand leads a newcomer back to where heroes rise',
    {
      who: 'new',
      line: 'lose',
      at({ world, me, city }) {
        const { userId } = me();
        world.edit(userId, me => Object.assign(me, { userName: '阿云', new: false, firstBattle: 0 }));
        followGuide(new Walker(world, userId), 1009);
        globalManager.reLogin();
        director.run(1);
        // What the way there has brought, and the light of the opening story
        city.panels.leaveAll();
        city.hollow_bg.active = city.focussing.node.active = false;
        city.newTask.clickSelf();
        director.run(1);
      },
      ask: askFriends,
      seen({ city }) {
        const { node, text } = city.handHint;
        // Twice: let the hand settle for two seconds, tap where it points and read its words. They
        // are read right after the tap, before another frame runs.
        return [0, 1].map(() => {
          director.run(2);
          const { x, y } = node.toWorld();
          touch.begin(1, x, y);
          touch.end(1);
          return node.live && text.string;
        });
      },
      expected: ['英雄升级', '点击升级'],
    },
  ],
])('after a lost line %s', async (_, { who = 'max', line, at, ask, seen, expected }) => {
  const game = await play(who, populate);
  game.city.panels.leaveAll();
  at?.(game);
  await game[line](() => ask?.(game));
  expect(seen(game)).toEqual(expected);
});

it('after a lost answer touches are held for two answers at most', async () => {
  const { lose, late } = await play('max', populate);
  const cover = () => director.canvas.getChildByName('hold');
  const answer = 2;
  late(answer);
  await lose(askFriends);
  while (!cover()) director.run(0.1);
  let held = 0;
  for (; cover(); held += 0.1) director.run(0.1);
  // With answers after 2 seconds the limit is 4.5: two answers in a row, and half a second to
  // spare.
  expect(held).toBeLessThan(2 * answer + 0.5);
});

const [BANDITS, PEDLAR] = [1, 12];

/** A panel that was just opened: the price that it shows, and what pays that. */
type Open = (game: Game) => [price: string, tap: () => void];

it.each<[what: string, before: number, after: number, open: Open]>([
  [
    'two more fights',
    40,
    60,
    game => {
      game.open('showNewArena').bugBtn();
      const panel = game.panel(BuyCountUI)!;
      // Two fights at 20 make 40; the day test below shows the third at 30, and with the fourth
      // the next two make 60.
      panel.refreshCountAndMoney(2);
      return [panel.picNum.string, () => panel.onBuy()];
    },
  ],
  [
    'eight fights, of which ten are free',
    0,
    200,
    ({ open }) => {
      const { body } = open('showNewArena');
      const panel = open('showNewArenaOneKey', body!.arenaPlayerList.at(-1)!, summonVo.arenaBuyTimes);
      // Eight of the ten free ones go for nothing; the next eight find two left and pay for six,
      // 200 in all.
      panel.refreshCountAndMoney(8);
      return [panel.picNum.string, () => panel.onBuy()];
    },
  ],
  [
    'a sweep, of which one is free',
    0,
    20,
    ({ open }) => {
      const panel = open('showSweepingUI', modelData.getDailyDungeonsByID(1)[0]!);
      // A hidden price means that the sweep is free and counts as '0'.
      const [price] = panel.priceArea.active ? panel.price.amounts : [];
      return [String(price?.num ?? 0), () => panel.sweep()];
    },
  ],
  [
    'bandits, behind whom a pedlar waits',
    0,
    150,
    ({ open, city }) => {
      const panel = open('showMysteriousUI', city.mysteriousInfo);
      return [panel.sale.active ? panel.price.string : '0', () => panel.btn_sure()];
    },
  ],
])('after a lost answer a tap costs what is shown: %s', async (_, before, after, open) => {
  const game = await play('max', populate);
  game.world.edit(game.me().userId, me => {
    me.own.encounters = [];
    // The order counts: the bandits are met first, and once they are paid the pedlar is what the
    // second offer shows.
    for (const id of [BANDITS, PEDLAR]) addEncounter(me, id, 0);
  });
  game.city.refreshMysterious();
  const pay = ([price, tap]: ReturnType<Open>) => {
    // Both readings come from the world, so the difference is what was really taken, even where
    // the answer never arrives.
    const { diamond } = game.me();
    tap();
    return [price, diamond - game.me().diamond];
  };
  const offer = open(game);
  // Kept from before the loss: none of these panels may still be valid afterwards.
  const panels = game.city.moduleList;
  let paid: unknown;
  await game.lose(() => {
    paid = pay(offer);
  });
  expect([paid, panels.filter(panel => panel.isValid)]).toEqual([[String(before), before], []]);
  expect(pay(open(game))).toEqual([String(after), after]);
});

it('a day that ends on the way begins anew for both sides', async () => {
  const game = await play('max');
  const offer = () => {
    game.open('showNewArena').bugBtn();
    return game.panel(BuyCountUI)!;
  };
  for (const price of ['20', '20']) {
    const panel = offer();
    expect(panel.picNum.string).toBe(price);
    panel.onBuy();
  }
  const third = offer();
  await game.lose(() => {
    third.onBuy();
    // The world moves on by 24 hours in milliseconds, and the game's clock is set to match it at
    // once, so both agree on the new day before the line is back.
    game.world.state.ahead += 86_400_000;
    timeUtil.initServerTime(game.world.seconds());
  });
  // Read after the third purchase, so the 20 expected is the price of the new day's first one
  // alone.
  const { diamond } = game.me();
  const next = offer();
  next.onBuy();
  expect([third.picNum.string, next.picNum.string, diamond - game.me().diamond]).toEqual(['30', '20', 20]);
});

it('what was asked for between the lines is not done, unless nothing was lost: then all stays as it was', async () => {
  const game = await play('max');
  const { me, city } = game;
  const buy = () => game.open('showBuyCountUI', 2, 0).onBuy();
  const { diamond } = me();
  // The first purchase is done but its answer lost, so the second, asked without a line, is
  // dropped: 20 are gone, not 40.
  await game.lose(buy, buy);
  expect([diamond - me().diamond, city.moduleList]).toEqual([20, []]);

  const shop = game.open('showShopping');
  // Nothing was under way when the line ended, so the waiting purchase is carried out: 20 more, 40
  // in all, and the shop stays.
  await game.lose(() => {}, buy);
  expect([diamond - me().diamond, city.moduleList]).toEqual([40, [shop.node]]);
});

it('a battle that is shown runs to its end, then comes what waited for that', async () => {
  const game = await play('max');
  const { city } = game;
  // Offers of the start
  city.panels.leaveAll();
  game.open('showShopping');
  // Mode 13 opens itself from the hub, which makes three panels with the shop.
  game.open('showEmpowerment', 1, 13);
  game.panel(EliteCopyUI)!.fight();
  director.run(0.5);
  expect(city.isFighting).toBe(true);
  // Somebody takes a wild boss from the player: that battle waits
  const fight = vi.spyOn(city, 'fight').mockReturnValue({});
  const fightData = { fightResult: { winResult: 0 } };
  game.world.lines.get(game.me().userId)!.push('wildBossFight', { fightData });
  expect(fight).not.toHaveBeenCalled();
  await game.lose(() => serviceProxy.getFriendInfo(() => {}));
  expect([city.isFighting, city.moduleList.length]).toEqual([true, 3]);
  // The end of the battle lets both things through that waited: the panels close and the boss
  // battle is called for.
  gameContext.fight!.onFightOverHandler!();
  expect([city.isFighting, city.moduleList.length, fight.mock.calls.length]).toEqual([false, 0, 1]);
});

it('the guide goes on where the first promotion was not heard of', async () => {
  const game = await play('new');
  const { city } = game;
  const { userId } = game.me();
  game.world.edit(userId, me => Object.assign(me, { userName: '阿云', new: false, firstBattle: 0 }));
  followGuide(new Walker(game.world, userId), 1011);
  globalManager.reLogin();
  uicreator.showNewOfficer();
  const first = game.panel(NewOfficerOpen)!;
  // The promotion happens in the world, but the game hears of it only with its new line; both
  // titles are then 1.
  await game.lose(() => first.btn_go());
  expect([game.me().title, city.roleVo.title, city.moduleList]).toEqual([1, 1, []]);
  expect([city.handHint.node.active, city.newTask.node.active]).toEqual([true, true]);
  uicreator.showNewOfficer();
  expect(game.panel(NewOfficer)!.guide_btn_Up).toBeTruthy();
});
