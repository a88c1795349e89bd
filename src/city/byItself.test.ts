/*
 * Checks that a panel which appears without a touch ignores a tap made at that very moment, yet
 * accepts the same tap 0.4 seconds later. Each case first shows its panel by hand to learn where
 * the paying button lies. Everything is then closed, the panel comes by itself, and the tap is
 * repeated at those coordinates. Whether a tap counted is read from the player's totals of money
 * charged and spent.
 */
import { afterAll, expect, test } from 'vitest';
import FightType from '~/data/enums/FightType';
import summonVo from '~/data/player/SummonVo';
import activeData from '~/data/stores/activeData';
import { fixtures } from '~/dev/fixtures';
import { director, Node, touch } from '~/engine';
import { buttonsIn, enter, enterCity, textsIn } from '~/testing';
import uicreator from '~/ui/uicreator';
import { spentIn, todayOf } from '../../world/events/ledger';
import { openEvents, setEvent } from '../../world/events/schedule';
import type MainCityNew from './MainCityNew';

const GIFTS = 52;
afterAll(() => director.setScene(new Node('empty')));

/** The panel that the player meets, and how it comes to him without a touch. */
const comes: Record<string, [button: RegExp, show: () => void, come: (city: MainCityNew) => void]> = {
  'an offer that has opened': [
    /^30元/,
    () => uicreator.showEverydayGiftsUI(),
    city => {
      city.panels.leaveAll();
      city.offer('gifts', () => uicreator.showEverydayGiftsUI());
    },
  ],
  'what a victory has uncovered': [
    /召唤10次/,
    () => uicreator.showSummon(),
    city => {
      city.isAutoFight = true;
      const { record } = fixtures.critical!;
      city.fight({ ...record, fightType: FightType.ZHUXIAN, fightResult: { winResult: 0 } });
      // Two panels must be open before this case goes on. The test then waits until one is left,
      // and a first panel standing alone would end that wait too early.
      while (city.panels.open.length < 2) director.step();
    },
  ],
};

test.each(Object.entries(comes))(
  '%s by itself takes a tap once it was seen',
  async (_, [caption, show, come]) => {
    const game = await enter('max');
    setEvent(game.world, GIFTS, { days: 3 });
    activeData.initDataList(openEvents(game.world));
    summonVo.summonFalgs = true;
    const city = enterCity();
    const leave = () => {
      city.panels.leaveAll();
      director.run(3);
    };
    // Closing one panel can bring up the next, so this repeats until none follows within three
    // seconds.
    while (city.panels.open.length) leave();
    show();
    director.run(1);
    // Only the coordinates are kept, because the panel found here is closed before the real tap.
    const { x, y } = buttonsIn(director.canvas).find(({ node }) => caption.test(textsIn(node)))!;
    const paid = () => game.me().own.recharge.totalRecharge + spentIn(game.me(), todayOf(game.me()));
    const before = paid();
    const tap = () => {
      touch.begin(1, x, y);
      touch.end(1);
      director.run(0.1);
      return paid() > before;
    };
    // The last touch was elsewhere
    touch.begin(1, 0, 560);
    touch.end(1);

    come(city);
    while (city.panels.open.length !== 1) director.step();
    const early = tap();
    director.run(0.3);
    // The second tap has to pay, or a wrong position would pass for a tap that was ignored.
    expect([early, tap()]).toEqual([false, true]);
  },
);
