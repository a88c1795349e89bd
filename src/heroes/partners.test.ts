/*
 * Checks what partners add to a hero, how they are put into their places and taken out, and how
 * the beads of star power grow. The first tests work on bare rows; the others open panels on a
 * freshly entered account and compare the client's state before and after. Toasts and the panel
 * for missing items are silent spies whose last call is read.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { heroAt, slots } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import type { FightFriendRow } from '~/data/rows';
import { partnerGrade, partnerRow } from '~/data/sockets';
import type HeroVo from '~/data/vo/HeroVo';
import TeamVo from '~/data/vo/TeamVo';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../world/accounts/others';
import { teamOf } from '../../world/team';
import { giveOne } from '../../world/things';
import ChoiceFightFriend from './ChoiceFightFriend';
import { partnerGains } from './FightFriendItem';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const missing = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
// Silenced only to keep it from opening; no test here reads its calls.
vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

beforeEach(async () => {
  game = await enter('late');
  vi.clearAllMocks();
});

it('counts three rebirths of a partner at most', () => {
  // Five rebirths count as three, since a row has no more than three steps to add.
  expect([0, 3, 5].map(reincarnateLevel => partnerGrade({ reincarnateLevel } as HeroVo))).toEqual([0, 3, 3]);
});

// The shares add up: 5% at first, then 5+1=6%, 6+2=8% and 8+29=37%. The second text is the next
// step alone, not the sum, and after the third there is none.
it.each([
  [0, '+5%', '+1%(一转激活)'],
  [1, '+6%', '+2%(二转激活)'],
  [2, '+8%', '+29%(三转激活)'],
  [3, '+37%', '已满阶'],
])('a partner after %i rebirths brings %s, the next one %s', (grade, now, next) => {
  const share = (hpMax_R: number) => ({ hpMax_R });
  const row = { baseAttr: share(0.05), attr1: share(0.01), attr2: share(0.02), attr3: share(0.29) };
  expect(partnerGains(row as unknown as FightFriendRow, grade).map(({ value }) => value)).toEqual([
    now,
    next,
  ]);
});

it('a place takes the hero that belongs there, and gives it back', () => {
  const panel = game.open('showFightFriendUI', 0);
  // Looks for a place whose fitting hero is owned and free; the account must have one, or the test
  // can't go on.
  const position = [0, 1, 2, 3, 4, 5].find(place => {
    const wanted = partnerRow({ location: 0, position: place })!.partner;
    return heroes.list.some(({ srcId, status }) => srcId === wanted && !status);
  })!;
  const power = panel.board.power.text;
  // Taps the place and confirms, then tells who stands there and whether the choice has closed.
  // The same steps put a partner in and, when he is there already, take him out.
  const choose = () => {
    panel.places[position]!.tap();
    game.panel(ChoiceFightFriend)!.sure();
    return [heroes.find(slots.find(0)!.friendList[position]!)?.srcId, game.panel(ChoiceFightFriend)];
  };
  expect(choose()).toEqual([partnerRow({ location: 0, position })!.partner, undefined]);
  expect(panel.board.power.text).not.toBe(power);
  expect(choose()).toEqual([undefined, undefined]);
  // Taking him out must undo the whole gain, not only empty the place.
  expect(panel.board.power.text).toBe(power);
  // Now a place for which no free hero fits: the tap brings a message.
  const none = [0, 1, 2, 3, 4, 5].find(place => {
    const wanted = partnerRow({ location: 0, position: place })!.partner;
    return !heroes.list.some(({ srcId, status }) => srcId === wanted && !status);
  })!;
  panel.places[none]!.tap();
  expect(toast).toHaveBeenLastCalledWith(Lang[101324]);
});

it('arrows lead round over the heroes who have partners', () => {
  // The row is copied before its partners are emptied, so that the original row isn't changed.
  for (const location of [1, 2])
    heroAt(location)!.xmlInfo = { ...heroAt(location)!.xmlInfo, fightFriend: [] };
  const { board } = game.open('showFightFriendUI', 1);
  const seen = [board.location];
  for (const direction of [1, 1, -1] as const) {
    board.turn(undefined, direction);
    seen.push(board.location);
  }
  // Opening at 1 lands on 3, as 1 and 2 have no partners. Forward leads round to 0, forward again
  // skips 1 and 2 to 3, and back skips them to 0.
  expect(seen).toEqual([3, 0, 3, 0]);
});

it('a bead grows, waits for its conditions, and tells where to get more', () => {
  const panel = game.open('showStarPowerUI', undefined, 0);
  const level = () => heroAt(0)!.starForceBead[0]!;
  const before = level();
  // The void keeps the result of giveOne from being returned to edit.
  game.world.edit(game.me().userId, me => void giveOne(me, 20_155, 1000));
  panel.beads[0]!.tap();
  panel.step.press();
  expect([level(), panel.beads[0]!.level.string]).toEqual([before + 1, String(before + 1)]);
  // The first bead with a lock; it shows its conditions in place of the button to grow.
  const closed = panel.beads.findIndex(({ lock }) => lock.active);
  panel.beads[closed]!.tap();
  expect([panel.waits.active, panel.step.node.active]).toEqual([true, false]);
  expect(panel.conditions.filter(({ string }) => string)).not.toHaveLength(0);
  game.world.edit(game.me().userId, me => {
    // Takes away all of the item, so that the next press must fail.
    me.backpackList = me.backpackList.filter(({ itemId }) => itemId !== 20_155);
  });
  // The locked bead was chosen last, so the first has to be chosen again before the press.
  panel.beads[0]!.tap();
  panel.step.press();
  // The level stays, and the panel of ways is asked for the item with 20 as its amount; later
  // arguments don't matter here.
  expect([level(), missing.mock.lastCall?.slice(0, 3)]).toEqual([
    before + 1,
    [20_155, expect.anything(), 20],
  ]);
});

it("another player's beads are only looked at", () => {
  populate(game.world);
  const other = Object.values(game.world.state.players).findLast(({ level }) => level > 130)!;
  const team = TeamVo.coverTeamObj2TeamVo(teamOf(other));
  // Makes sure that partners survive the conversion into a team, before that team is shown.
  expect(team.battleHeroList.some(({ fightPartner }) => fightPartner.length)).toBe(true);
  // A team given instead of undefined makes the panel one to look at: no button to grow, no way to
  // get more, no dots.
  const panel = game.open('showStarPowerUI', team, 0);
  panel.beads[0]!.tap();
  expect([panel.step.node.active, panel.more.active, panel.note.active]).toEqual([false, false, true]);
  expect(panel.beads.some(({ dot }) => dot.active)).toBe(false);
});
