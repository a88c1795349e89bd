/*
 * Plays the stone panels against a test world: seating stones, looking at another player's
 * formation, and melting and breaking. The tests press the panels' own methods as a player would,
 * then compare labels, toasts and awards with what lawMasterData holds. Chance is fixed where a
 * melting must fail or succeed.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import packageData from '~/data/packageData';
import lawMasterData from '~/data/stores/LawMasterData';
import TeamVo from '~/data/vo/TeamVo';
import ChoiceGeneral from '~/heroes/ChoiceGeneral';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../../world/accounts/others';
import type { Player } from '../../../world/player';
import { teamOf } from '../../../world/team';
import { giveOne } from '../../../world/things';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const awards = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showfetterUI').mockImplementation(() => {});
/**
 * Without a value given, the spy lets the real Math.random through; the melting test sets one.
 */
const chance = vi.spyOn(Math, 'random');
let game: Awaited<ReturnType<typeof enter>>;
const edit = (change: (me: Player) => void) => game.world.edit(game.me().userId, change);
const FIRST = 65_103;
const SECOND = 65_803;

beforeEach(async () => {
  game = await enter('max');
  // Cleared after entering, so that calls made on the way in do not count.
  vi.clearAllMocks();
  edit(me => {
    // Only stones with a status other than 0 stay, so the choosers offer little besides what a
    // test adds.
    me.matrixStone = me.matrixStone.filter(({ status }) => status);
  });
});

it('sets stones into the formation: only all nine make a master', () => {
  const panel = game.open('showMeridiansUI');
  expect([panel.level.string, panel.bonus.string]).toEqual(['阵法大师9级', '激活全属性9%']);
  // The first round takes the stone out of the seat, which leaves 0 there and costs the master
  // level; the second puts it back.
  panel.seats[4]!.choose();
  game.panel(ChoiceGeneral)!.sureBtn();
  expect([lawMasterData.equipMatrixStone[4], panel.level.string]).toEqual([0, Lang[101835]]);
  panel.seats[4]!.choose();
  game.panel(ChoiceGeneral)!.sureBtn();
  expect(panel.level.string).toBe('阵法大师9级');
});

it("only shows another player's", () => {
  populate(game.world);
  const other = Object.values(game.world.state.players).find(({ level }) => level > 130)!;
  const panel = game.open('showMeridiansUI', undefined, TeamVo.coverTeamObj2TeamVo(teamOf(other)));
  expect([panel.buttons.active, panel.seats.some(({ slot }) => slot.dot.active)]).toEqual([false, false]);
  // A seat of another player opens no chooser and gives no toast either.
  panel.seats[0]!.choose();
  expect([game.panel(ChoiceGeneral), toast.mock.calls.length]).toEqual([undefined, 0]);
});

it('melts two stones into one, which is marked, and breaks it into the two again', () => {
  edit(me => {
    // Two of the first kind, so that one can be melted while an equal one stays behind.
    giveOne(me, FIRST, 2);
    giveOne(me, SECOND, 1);
  });
  const panel = game.open('showStoneMelt', 0);
  const pick = (corner: number, at = 0) => {
    panel.chooseCorner(undefined, corner);
    const chooser = game.panel(ChoiceGeneral)!;
    chooser.chooser.index = at;
    chooser.sureBtn();
  };
  // The second corner before the main one: it must refuse with a toast.
  panel.chooseCorner(undefined, 1);
  expect(toast).toHaveBeenLastCalledWith(Lang[101854]);
  // The order of the list is not fixed, so the index is looked up by xmlId.
  const of = (xmlId: number) => lawMasterData.getStoneSmeltList(0)!.findIndex(one => one.xmlId === xmlId);
  pick(0, of(FIRST));
  const main = lawMasterData.getStoneSmeltList(0)![of(FIRST)]!;
  // Of the two equal ones one is left beside it
  const beside = lawMasterData.getStoneSmeltList(main)!;
  pick(
    1,
    beside.findIndex(one => one.xmlId === SECOND),
  );
  expect(panel.rate.string).toContain('68.00%');

  // It fails: the second stone is gone, and the choices are
  chance.mockReturnValue(0.99);
  panel.goBtn();
  expect(toast).toHaveBeenLastCalledWith(Lang[101863]);
  expect([lawMasterData.findStoneVoByXmlId(SECOND), panel.names[0]!.string]).toEqual([
    undefined,
    Lang[101848],
  ]);

  chance.mockReturnValue(0);
  // The failure used up the second stone, so another is needed.
  edit(me => void giveOne(me, SECOND, 1));
  pick(0, of(FIRST));
  pick(
    1,
    lawMasterData.getStoneSmeltList(main)!.findIndex(one => one.xmlId === SECOND),
  );
  panel.goBtn();
  expect(awards.mock.lastCall?.[0]).toMatchObject([{ xmlId: FIRST, secondaryAttr1: SECOND }]);
  // The joined stone is not counted among the plain ones: of two, one is left.
  expect(lawMasterData.getNumByStatusAndxmlId(FIRST)).toBe(1);

  panel.chooseTab(undefined, 2);
  panel.chooseMelted();
  game.panel(ChoiceGeneral)!.sureBtn();
  expect(panel.corners.map(({ state }) => state.thing?.id)).toEqual([FIRST, SECOND, 20_156]);
  panel.goBtn();
  expect(awards.mock.lastCall?.[0]).toMatchObject([{ xmlId: SECOND }, { xmlId: 20_156 }, { xmlId: FIRST }]);
  // Back to the amounts given at the start: the spare stone plus the one set free make two.
  expect([FIRST, SECOND].map(id => lawMasterData.getNumByStatusAndxmlId(id))).toEqual([2, 1]);
  expect(packageData.getItemNumByXmlId(20_156)).toBeGreaterThan(0);
});
