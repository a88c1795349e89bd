/*
 * Checks the wars on two levels: first the plain functions of `war.ts` with bare numbers, then the
 * opened panels against a simulated game world. Each panel test enters the game anew, sets a war
 * to its fight and edits cities or the player directly in that world. Time moves only as far as
 * the tests drive `director`, and the expectations look both at what panels show and at what
 * `legionData` holds.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Claim } from '~/data/kit/ladder';
import legionData from '~/data/stores/legionData';
import { director, Label } from '~/engine';
import { enter } from '~/testing';
import BuyCountUI from '~/ui/panels/BuyCountUI';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { setPhase } from '../../../world/shared/phases';
import * as world from '../../../world/shared/wars';
import LegionCrossServerShopItem from './LegionCrossServerShopItem';
import { citiesOf, crossWar, homeWar, leftText, linesOf, phaseAt } from './war';

describe('a war', () => {
  const times = { groupTime: 100, beginTime: 200, endTime: 300 };
  // Both sides of each limit are tried. A limit belongs to the phase that it begins: 199 is still
  // matched, 200 already fight. After the end nothing follows, so `until` is 0.
  it.each([
    [99, 'closed', 100],
    [100, 'matched', 200],
    [199, 'matched', 200],
    [200, 'fight', 300],
    [299, 'fight', 300],
    [300, 'closed', 0],
  ])('at %i is %s until %i', (now, name, until) => {
    expect(phaseAt(times, now)).toEqual({ name, until });
  });

  // Begun days count as whole: 90,000 / 86,400 is 1.04 and gives 2, exactly one day stays 1, and
  // two hours give 1 as well. The home war shows a clock: 3725 seconds are 1 hour, 2 minutes and 5
  // seconds.
  it.each([
    [90_000, '2天'],
    [86_400, '1天'],
    [7200, '1天'],
  ])('between servers has %i seconds left: %s', (left, text) => {
    expect([leftText(crossWar, 'fight', left), leftText(homeWar, 'fight', 3725)]).toEqual([text, '01:02:05']);
  });

  it('sends arrows to the five weakest cities, for others to one', () => {
    const cities = [5, 3, 9, 1, 7, 2, 8].map((curHp, i) => ({ cityId: i + 1, curHp, percent: curHp / 10 }));
    // City 99 is not on the map and drops out. Sorted by curHp, the five weakest of the rest are 4
    // (1), 6 (2), 2 (3), 1 (5) and 5 (7).
    const all = { targetCityList: [1, 2, 3, 4, 5, 6, 7, 99] };
    expect([linesOf(all, cities, true), linesOf(all, cities, false)]).toEqual([[4, 6, 2, 1, 5], [4]]);
    // Up to five targets keep their order, so 3 stays ahead of 1 although it has more curHp.
    expect(linesOf({ targetCityList: [3, 1] }, cities, true)).toEqual([3, 1]);
    // A city at 0 percent has fallen, and no arrow leads there.
    expect(linesOf({ targetCityList: [1] }, [{ cityId: 1, curHp: 0, percent: 0 }], true)).toEqual([]);
  });
});

describe('on the map', () => {
  let game: Awaited<ReturnType<typeof enter>>;
  const toast = () => vi.mocked(uicreator.showToast).mock.calls.map(([text]) => text);
  beforeEach(async () => {
    game = await enter('max', populate);
    vi.spyOn(uicreator, 'showToast').mockReset();
    vi.spyOn(uicreator, 'showFightResultUI').mockReset();
  });
  // Starts the fight and returns the war's theatre, whose cities a test may change before it opens
  // a panel.
  const open = (war: world.War) => {
    setPhase(game.world, war.mode, 'fight');
    return world.theatreOf(game.world, war, game.me().own.zone);
  };

  it('a city falls to the last blow, and its box opens once', () => {
    const theatre = open(world.homeWar);
    // With one life left a single attack is enough.
    theatre.cities[0]!.life = 1;
    const map = game.open('showCountryWarUI');
    expect([map.common_red.active, legionData.getOccupyCityIdList()]).toEqual([false, []]);
    // No arrow covers the name of a city
    expect(map.land.children.slice(0, -10).at(-1)).toBe(map.lines);
    // Only the first pair is used below, so the first row will do for all.
    const [first] = (legionData.corpsBattleInfo?.cityVoList ?? []).map(cityVo => ({
      cityVo,
      xmlInfo: world.rowsOf(world.homeWar)[0]!,
    }));
    const panel = game.open('showCountryWarCityInfo', first!, map, () => map.ask());
    expect([panel.btn_layout.active, panel.noBreakNode.active]).toEqual([true, true]);
    // With one button hidden the other has to move to the middle, which the layout does in the
    // next step.
    panel.oneKey.active = false;
    director.step();
    expect(panel.btn_layout.children[0]!.toWorld().x).toBe(0);
    panel.btn_challenge(undefined, 1);
    director.run(0.3);
    // The whole record is new: who holds it stands there, not the garrison
    expect([panel.btn_layout.active, panel.breakNode.active, panel.attacked.active]).toEqual([
      false,
      true,
      true,
    ]);
    map.ask();
    director.run(0.3);
    // One of the five attacks is spent, and the city that is now held has a box waiting.
    expect([map.common_red.active, map.timesT.string]).toEqual([true, '可攻打次数:4/5']);
    const rewards = game.open('showCountryWarRewordRankUI', undefined, false);
    const row = () => rewards.cities.getData().array[0]!;
    expect(row()).toMatchObject({ text: '临川', state: 1 });
    row().claim!();
    expect([row().state, legionData.corpsBattleInfo?.breakRewardLog]).toEqual([2, [1]]);
  });

  it('attacks that are used up and bought within a city count on the map behind it', () => {
    open(world.crossWar);
    const map = game.open('showLegionCrossWarUI');
    const [first] = citiesOf(crossWar);
    const city = game.open('showCountryWarCityInfo', first!, map, () => {});
    // Five attacks at once use up the whole day, hence 0/5 on the map.
    city.btn_challenge(undefined, 5);
    director.run(0.3);
    const before = map.timesT.string;
    // Without attacks left the same button leads to the dialog that sells them.
    city.btn_challenge(undefined);
    const attacks = game.panel(BuyCountUI)!;
    attacks.refreshCountAndMoney(2);
    attacks.onBuy();
    expect([before, map.timesT.string]).toEqual(['可攻打次数:0/5', '可攻打次数:2/5']);
  });

  it('a box that waits stands above the cities that have fallen to others, and stays there once it is open', () => {
    const own = 7;
    // All cities have fallen, but only the eighth to the own legion, so its row has to be lifted
    // to the top.
    open(world.homeWar).cities.forEach((city, i) => {
      Object.assign(city, { life: 0, holder: i === own ? game.me().corpsId : 0 });
    });
    game.open('showCountryWarUI');
    const rewards = game.open('showCountryWarRewordRankUI', undefined, false);
    const first = () => rewards.cities.getData().array[0]!;
    const { text, state, claim } = first();
    claim!();
    expect([text, state, first().text, first().state]).toEqual([
      world.rowsOf(world.homeWar)[own]!.name,
      Claim.Ready,
      text,
      Claim.Taken,
    ]);
  });

  it('an open map follows the times of both wars', () => {
    for (const [war, show, over] of [
      [world.homeWar, 'showCountryWarUI', '距开战：'],
      [world.crossWar, 'showLegionCrossWarUI', '战事未开'],
    ] as const) {
      open(war);
      const map = game.open(show);
      const before = map.caption.string;
      map.buyAttacks();
      const attacks = game.panel(BuyCountUI)!;
      // Noted before the refused purchase, to show below that it cost nothing.
      const { diamond } = game.me();
      // The phase turns in the world only; the open map and the dialog still believe in the fight.
      setPhase(game.world, war.mode, 'rest');
      // Nobody can use them any more
      attacks.onBuy();
      expect([game.panel(BuyCountUI), toast().at(-1)]).toEqual([undefined, '活动未开放或已结束']);
      // `phaseNow` reads the stored times, so the map learns of the change by asking. After that
      // `buyAttacks` refuses by itself, without a dialog.
      map.ask();
      map.buyAttacks();
      expect([before, map.caption.string]).toEqual(['距结束：', over]);
      expect([game.me().diamond, game.panel(BuyCountUI), toast().at(-1)]).toEqual([
        diamond,
        undefined,
        map.war.over,
      ]);
    }
  });

  it('rankings and the shop know the own legion beyond the rows that they show', () => {
    const theatre = open(world.crossWar);
    const home = game.me().corpsId;
    // One fallen city in own hands is what puts the legion first, with a score of 100 and one
    // city.
    theatre.cities[0]!.holder = home;
    theatre.cities[0]!.life = 0;
    const ranks = game.open('showCountryWarRankUI', undefined, true);
    const captions = ranks.tabs.toggleItems.map(({ node }) => node.getComponentInChildren(Label)?.string);
    expect(captions).toEqual(['最强公会', '最强勇士']);
    expect([ranks.legionRankT.string, ranks.breakCityScoreT.string, ranks.breakCityNumT.string]).toEqual([
      '1',
      '100',
      '1',
    ]);
    game.world.edit(game.me().userId, me => void Object.assign(me, { militaryExploit: 500 }));
    const shop = game.open('showLegionCrossServerShopUI');
    const goods = () => shop.list.getData().array;
    expect([
      shop.score,
      goods()
        .map(row => shop.saleOf(row))
        .slice(0, 5),
    ]).toEqual([100, [0, 0, 0, 0, 2]]);
    // A condition of 0 is none
    expect(game.panel(LegionCrossServerShopItem)!.goods.note!.string).toBe('');
    const [stone] = goods();
    shop.buy(stone!);
    // The empty list covers the whole test: no step before the purchase was refused with a toast
    // either.
    expect([shop.leftOf(stone!), toast()]).toEqual([49, []]);
  });
});
