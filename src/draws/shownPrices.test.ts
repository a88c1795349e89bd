/*
 * Holds each paid button to its word: what a press costs must match what the button said just
 * before it, though the answers come late. An entry of `offers` opens one place in the game and
 * hands back two closures, one that reads the button and one that presses it. The test reads,
 * presses and lets time run until an award shows, several times over in the same game, so each
 * press starts from what the one before it left. Awards are counted by mocks that all tests here
 * share.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import platformHelper from '~/channels/platformHelper';
import legendShopItem from '~/contests/legends/legendShopItem';
import summonVo from '~/data/player/SummonVo';
import activeData from '~/data/stores/activeData';
import { type Component, type ComponentClass, director } from '~/engine';
import turnoverCardUI from '~/events/pools/turnoverCardUI';
import DiamondCarnivalUI from '~/events/wheels/DiamondCarnivalUI';
import LuckyDrawing from '~/events/wheels/LuckyDrawing';
import RotaryTableUI from '~/events/wheels/RotaryTableUI';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { worldBoss } from '../../world/commands/worldBoss';
import { openEvents, setEvent } from '../../world/events/schedule';
import { setPhase } from '../../world/shared/phases';
import { giveOne } from '../../world/things';

/** Seconds by which answers come late, as on a bad line. */
const LATE = 0.8;

/**
 * The empty implementations keep award panels from opening over the page under test; only the
 * calls count, whichever of the three a page uses.
 */
const awards = [
  vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {}),
  vi.spyOn(uicreator, 'showGetItemPanel').mockImplementation(() => {}),
  vi.spyOn(uicreator, 'showCongratulationsPanel').mockImplementation(() => {}),
];
const shown = () => awards.reduce((sum, award) => sum + award.mock.calls.length, 0);
beforeEach(() => {
  // `mockClear` forgets the calls but keeps the empty implementations.
  for (const award of awards) award.mockClear();
});

type Game = Awaited<ReturnType<typeof enter>>;

/** What stands on a button, and what a finger does there. */
interface Offer {
  /**
   * An empty string means that the offer is gone.
   */
  says(): string;
  press(): void;
}
/** The same on a hub's page. */
const on = <P extends Component>(
  game: Game,
  type: ComponentClass<P>,
  says: (page: P) => string,
  press: (page: P) => void,
): Offer => {
  // Looks the page up once, so the hub must be open by now; both closures then work on this same
  // page.
  const page = game.panel(type)!;
  return { says: () => says(page), press: () => press(page) };
};

const offers: Record<string, (game: Game) => Offer> = {
  'the desk'(game) {
    const desk = game.open('showSummon');
    return { says: () => desk.one.price.string, press: () => desk.drawOne() };
  },
  'an event for draws'(game) {
    const panel = game.open('showGemSummonUI', 12);
    return { says: () => panel.one.price.string, press: () => panel.drawOne() };
  },
  'an advert that was begun before midnight'(game) {
    // The first press goes to the advert and brings an award without using up the free draw. So
    // the second press is still free and only the third costs 198.
    const panel = game.open('showGemSummonUI', 12);
    // Reports the advert as watched at once, for a single call.
    vi.spyOn(platformHelper, 'loadAd').mockImplementationOnce((_, watched) => watched?.());
    let isWatched = false;
    const press = () => {
      if (isWatched) panel.drawOne();
      else panel.advert.watch();
      isWatched = true;
    };
    return { says: () => panel.one.price.string, press };
  },
  'the treasure hunt'(game) {
    const panel = game.open('showRollingDrawUI');
    return { says: () => panel.one.price.string, press: () => panel.drawOne() };
  },
  'a ring of prizes'(game) {
    game.open('showActiveUI', 51);
    return on(
      game,
      DiamondCarnivalUI,
      page => page.one.price.string,
      page => page.drawOne(),
    );
  },
  'the wheel of fortune'(game) {
    game.open('WelfareUI', 12);
    game.panel(RotaryTableUI)!.skips.isChecked = true;
    return on(
      game,
      RotaryTableUI,
      page => page.turn.price.string,
      page => page.btnchoujiang(),
    );
  },
  'a lucky roll'(game) {
    game.open('showActiveUI', 7);
    return on(
      game,
      LuckyDrawing,
      page => page.costgold.text,
      page => page.Rolling(),
    );
  },
  'cards that are turned before the page was answered'(game) {
    // Three cards are turned to the end first, then the hub is opened anew. `late` is set before
    // that opening, not after it as for the other offers, so the first tap can come while the page
    // still waits for its data.
    const hub = game.open('showType_TotalRechargeUI', 20);
    for (const pos of [0, 1, 2]) {
      game.panel(turnoverCardUI)!.cards[pos]!.tap();
      director.run(3);
    }
    hub.onclose();
    awards[0]!.mockClear();
    game.late(LATE);
    game.open('showType_TotalRechargeUI', 20);
    const page = game.panel(turnoverCardUI)!;
    // Searched anew for each press, since a card that has been turned is open and no longer
    // counts.
    const next = () => page.cards.find(({ card }) => !card.isOpen)!;
    return { says: () => page.price.string, press: () => next().tap() };
  },
  "the first place of the legends' shop"(game) {
    game.open('showLegendUI');
    game.open('showLegendShopUI');
    const { goods } = game.panel(legendShopItem)!;
    // Once the goods are bought the button is off, which gives the row its second entry: no words,
    // no cost, no award.
    const isOpen = () => goods.buyButton.active;
    return { says: () => (isOpen() ? goods.prices[0]!.string : ''), press: () => isOpen() && goods.buy() };
  },
  'coming back to a boss after the rest'(game) {
    const boss = game.open('showWorldBossUI');
    boss.btn_challenge();
    const question = game.open('showWorldBossAliveUI', boss, 0);
    // The world's clock moves on while the question stays open. It still names 10, yet coming back
    // costs nothing by then, hence 10 said and 0 lost.
    game.world.state.ahead += 30_000;
    // Takes the digits right before an angle bracket, as the price stands inside marked-up text.
    const price = () => question.text.string.match(/\d+(?=<)/)![0];
    return {
      says: () => (question.isValid ? price() : ''),
      press: () => question.isValid && question.sure(),
    };
  },
};

test.each<[string, ...[said: string, lost: number, came: number][]]>([
  ['the desk', ['免费一次', 0, 1], ['198', 198, 1]],
  ['an event for draws', ['免费一次', 0, 1], ['198', 198, 1]],
  ['an advert that was begun before midnight', ['免费一次', 0, 1], ['免费一次', 0, 1], ['198', 198, 1]],
  ['the treasure hunt', ['免费一次', 0, 1], ['198', 198, 1]],
  ['a ring of prizes', ['免费一次', 0, 1], ['198', 198, 1]],
  ['the wheel of fortune', ['免费一次', 0, 1], ['50', 50, 1]],
  ['a lucky roll', ['100', 100, 1], ['200', 200, 1]],
  ['cards that are turned before the page was answered', ['500', 500, 1], ['1', 0, 1]],
  ["the first place of the legends' shop", ['10', 10, 1], ['', 0, 0]],
  ['coming back to a boss after the rest', ['10', 0, 0], ['', 0, 0]],
])('%s: a press on a slow line takes what the button says', async (name, ...told) => {
  const game = await enter('max');
  // The events must be set before `initDataList`, which hands the game the list of those that are
  // open.
  for (const event of [7, 12, 20, 51, 55]) setEvent(game.world, event, { days: 3 });
  setPhase(game.world, worldBoss, 'fight');
  activeData.initDataList(openEvents(game.world));
  activeData.askServerData();
  game.world.edit(game.me().userId, me => {
    me.own.legends = [1, 2, 3, 4, 5].map(id => ({ id, star: 3 }));
    giveOne(me, 20_322, 5);
  });
  // Nobody is asked before a draw is paid
  summonVo.summonFalgs = true;

  const { says, press } = offers[name]!(game);
  game.late(LATE);
  // Adds up all that the newest ledger entry lists as spent, or 0 without an entry. Only
  // differences are compared, so earlier spending does no harm.
  const spent = () => Object.values(game.me().own.ledger.at(-1)?.spent ?? {}).reduce((a, b) => a + b, 0);
  const got = told.map(() => {
    const [said, lost, came] = [says(), spent(), shown()];
    // Time runs in steps of 0.1 up to 10 seconds, far beyond `LATE`. A press that brings no award
    // uses up all 100 steps, which gives a late charge time to show.
    press();
    // The next press follows as soon as there is an award
    for (let i = 0; i < 100 && shown() === came; i++) director.run(0.1);
    return [said, spent() - lost, shown() - came];
  });
  expect(got).toEqual(told);
});
