/*
 * Works the magic boards through their panels, in a game entered anew for each case, with toasts,
 * award layers and bond notices silenced. One group takes a magic off and puts it back through the
 * chooser, then looks at another player's team, where no seat can be tapped. The other joins four
 * equal magics into one of the next id. Its own setup runs after the common one and needs the game
 * made there.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { slots } from '~/data/bag/formation';
import { getMagicNumByxmlId } from '~/data/bag/gearLists';
import { magics } from '~/data/bag/stores';
import type MagicVo from '~/data/vo/MagicVo';
import TeamVo from '~/data/vo/TeamVo';
import type FourToOne from '~/gear/fourToOne/FourToOne';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../world/accounts/others';
import { teamOf } from '../../world/team';
import { giveOne } from '../../world/things';
import ChoiceGeneral from './ChoiceGeneral';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const awards = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

beforeEach(async () => {
  game = await enter('max');
  // Drops the calls that entering the game caused, so that a last call found later belongs to the
  // case; the empty implementations stay.
  vi.clearAllMocks();
});

describe('magic', () => {
  it('is taken off and put on again in its seat, and the numbers follow', () => {
    const hub = game.open('createNewGeneral');
    const { board } = game.open('showGeneralMagicUI', undefined, hub, 0);
    const power = board.power.text;
    const before = slots.find(0)!.magic[0];
    // Each tap opens the chooser again, and its button acts on what is chosen at first: the worn
    // magic while there is one, otherwise a free one from the list.
    const tap = () => {
      board.seats[0]!.taps[0]!();
      return game.panel(ChoiceGeneral)!;
    };
    // What is worn is chosen at first: the button takes it off
    tap().sureBtn();
    expect([slots.find(0)!.magic[0], board.seats[0]!.state.thing]).toEqual([0, undefined]);
    expect(board.power.text).not.toBe(power);
    expect(board.seats[0]!.dot.active).toBe(true);
    tap().sureBtn();
    expect(board.seats[0]!.state.thing?.info?.id).toBe((before as MagicVo).xmlId);
    expect(board.power.text).toBe(power);
  });

  it('of another player is only looked at, also when no panel lies below', () => {
    populate(game.world);
    const other = Object.values(game.world.state.players).find(({ level }) => level > 130)!;
    const team = TeamVo.coverTeamObj2TeamVo(teamOf(other));
    const { board, buttons } = game.open('showGeneralMagicUI', team.battleHeroList, undefined, 1);
    expect([buttons.active, board.seats.some(({ taps }) => taps.length)]).toEqual([false, false]);
    expect(board.seats.map(({ state }) => state.thing?.info?.id)).toEqual(
      team.getBattelHeroVo(1)!.magicList.map(magic => (magic as MagicVo).xmlId),
    );
    // From place 1 a step of -1 reaches 0, the first place, so only the arrow to the right
    // remains.
    board.turn(undefined, -1);
    expect([board.location, board.left.active, board.right.active]).toEqual([0, false, true]);
  });
});

describe('four make one', () => {
  const ID = 85_001;
  let panel: FourToOne;
  const give = (num: number) => game.world.edit(game.me().userId, me => void giveOne(me, ID, num));

  beforeEach(() => {
    // There is only what the case gives
    for (const { id } of magics.list.filter(({ status }) => !status)) magics.remove(id);
    // The world keeps a list of its own, so the spare magics must go from there as well as from
    // the store; worn ones have a status and stay in both.
    game.world.edit(game.me().userId, me => {
      me.magicList = me.magicList.filter(({ status }) => status);
    });
  });
  afterEach(() => panel.node.destroy());

  // With 9 held, joining once uses four and leaves 5, while joining all makes 2 and leaves 1. With
  // 3 nothing is made, and the product shows an empty count.
  it.each([
    { held: 3, all: false, left: 3, made: 0, count: '3/4', can: '' },
    { held: 4, all: false, left: 0, made: 1, count: '4/4', can: 1 },
    { held: 9, all: false, left: 5, made: 1, count: '9/4', can: 2 },
    { held: 9, all: true, left: 1, made: 2, count: '9/4', can: 2 },
  ])('$held, all at once: $all → $made', ({ held, all, left, made, count, can }) => {
    give(held);
    // Taken before joining, so that the check below counts only what the joining adds.
    const better = getMagicNumByxmlId(ID + 1);
    panel = game.open('showMagicCompound');
    expect([panel.held.string, panel.product.thing?.count, panel.dots[0]!.active]).toEqual([
      count,
      can,
      held > 3,
    ]);
    expect(panel.materials.filter(({ thing }) => thing)).toHaveLength(Math.min(4, held));
    if (all) panel.joinAll();
    else panel.joinOnce();
    expect([getMagicNumByxmlId(ID), getMagicNumByxmlId(ID + 1) - better]).toEqual([left, made]);
    expect(panel.held.string).toBe(`${left}/4`);
    // The award layer gets one entry for each magic made, so 2 when all of 9 are joined; with too
    // few, a toast is the only answer.
    if (made) expect(awards.mock.lastCall?.[0]).toHaveLength(made);
    else expect(toast).toHaveBeenCalledWith(Lang[104024]);
  });
});
