/*
 * Plays the pet panel end to end: each test enters a prepared account, opens the panel on a tab,
 * presses its buttons and compares the outcome. Results are read from two sides, the role that
 * game.me() gives and the stores that the panels draw from, so a change that reaches just one of
 * them fails. The panels for toasts, questions and successes are replaced by spies, which record
 * the calls and open nothing.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { dragonBalls } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import fightBeastData from '~/data/stores/fightBeastData';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import BeastInfo from './BeastInfo';
import BeastMapItem from './BeastMapItem';
import BeastStar from './BeastStar';
import BeastUp from './BeastUp';
import BeastUpLevel from './BeastUpLevel';
import choiceDragonBall from './choiceDragonBall';
import dragonBallRefiningBackUI from './dragonBallRefiningBackUI';
import dragonBallRefiningUI from './dragonBallRefiningUI';
import type FightingBeastUI from './FightingBeastUI';

/**
 * The cast to one known method satisfies the typing of spyOn; the spy is still set on the method
 * that is named.
 */
const quiet = <K extends keyof typeof uicreator>(name: K) =>
  vi.spyOn(uicreator, name as 'showToast').mockImplementation(() => {});
const toast = quiet('showToast');
const ways = quiet('showInsufficientPanel');
const question = quiet('showImperialCityRefreshAtkPanel');
const grown = quiet('showfetterUI');
quiet('showBeastStarSuccess');
quiet('showBeastMapSuccess');

const WOLF = 4;
const BOAR = 3;
const RAVEN = 5;
let game: Awaited<ReturnType<typeof enter>>;
let panel: FightingBeastUI;
/**
 * own reads the pet from the client's store, record from the role of the running game. Tests put
 * them side by side to see that they agree.
 */
const own = (kind: number) => fightBeastData.findPetVoById(kind);
const record = (kind: number) => game.me().petList.find(pet => pet.petId === kind);
/**
 * An item that is used up may have no entry left, which counts as 0.
 */
const held = (id: number) => game.me().backpackList.find(({ itemId }) => itemId === id)?.num ?? 0;
const open = async (account: string, tab: number, team?: object) => {
  game = await enter(account);
  // Drops calls made while entering, so that each test sees those of its own actions. The empty
  // implementations stay in place.
  vi.clearAllMocks();
  panel = game.open('showFightingBeastUI', team, tab);
};

beforeEach(() => vi.clearAllMocks());

it('feeds one piece with a tap, and what the next level takes with the button', async () => {
  await open('mid', 2);
  const page = game.panel(BeastUpLevel)!;
  const power = game.me().capacity;
  page.feed(20_401);
  // One piece gives 50 experience and leaves 5 in the bag.
  expect([record(WOLF)?.exp, held(20_401)]).toEqual([50, 5]);
  page.step.press();
  // The bar's text is cut at the slash, which leaves the experience that remains after the level.
  expect([record(WOLF)?.level, own(WOLF).level, page.step.barText!.string.split('/')[0]]).toEqual([
    31,
    31,
    String(record(WOLF)?.exp),
  ]);
  expect(game.me().capacity).toBeGreaterThan(power);
  // Feeding this item ends in the panel of ways to get it, opened for the same id.
  page.feed(20_406);
  expect(ways.mock.lastCall?.[0]).toBe(20_406);
});

it('wakes a pet, raises a star, and makes the pet young again for a diamond', async () => {
  await open('mid', 2);
  panel.select(own(BOAR));
  // A pet that isn't awake yet moves the panel from tab 2 to tab 1, and tab 3 is refused below.
  expect(panel.downIndex).toBe(1);
  panel.chooseTab(undefined, 3);
  expect(toast).toHaveBeenLastCalledWith('暂未激活');
  game.panel(BeastInfo)!.toActivate();
  expect([record(BOAR)?.level, own(BOAR).level, held(20_503)]).toEqual([1, 1, 0]);
  // A pet just woken stands at level 1 with no star, so there is nothing to undo.
  panel.rebirth();
  expect(toast).toHaveBeenLastCalledWith('该战宠无法重生');

  panel.select(own(WOLF));
  panel.chooseTab(undefined, 3);
  game.panel(BeastStar)!.step.press();
  expect([record(WOLF)?.intensifyLevel, held(20_504)]).toEqual([1, 0]);
  const { diamond } = game.me();
  panel.rebirth();
  // The question is a spy and never opens, so its first argument, the confirmation, is called by
  // hand.
  (question.mock.lastCall as unknown as [() => void])[0]();
  // The level falls to 1 and the star to 0, and 8 pieces are in the bag where the star had left
  // none.
  expect([record(WOLF)?.level, own(WOLF).intensifyLevel, held(20_504)]).toEqual([1, 0, 8]);
  expect(diamond - game.me().diamond).toBe(1);
});

it('lets one pet fight, or none', async () => {
  await open('mid', 1);
  panel.card.changeState();
  // The wolf was fighting; changing its state leaves 0, meaning no pet, on both sides.
  expect([game.me().petId, gameRoleDataManager.roleVo.petId]).toEqual([0, 0]);
  panel.select(own(1));
  panel.card.changeState();
  // The pet that now fights also moves to the front of the list.
  expect([game.me().petId, panel.petList[0]]).toEqual([1, own(1)]);
});

it('evolves rare pets with an egg, once', async () => {
  await open('max', 4);
  panel.select(own(RAVEN));
  // The raven has no place on tab 4, so selecting it falls back to tab 1.
  expect(panel.downIndex).toBe(1);
  panel.select(own(11));
  panel.chooseTab(undefined, 4);
  const page = game.panel(BeastUp)!;
  page.step.press();
  // Evolution changes petId from 11 to 111, yet the pet is still found by 11.
  expect([record(11)?.evoLevel, own(11).petId, own(11).xmlInfo.name]).toEqual([1, 111, '圣·朱羽凤']);
  page.step.press();
  expect(toast).toHaveBeenLastCalledWith('已进化为终极战宠');
});

it('joins two pets that are both there, and the bond counts at once', async () => {
  await open('mid', 5);
  // Looked up again at each use, so that a redraw can't leave the test with an old item.
  const bond = () => panel.otherPanel.getComponentInChildren(BeastMapItem)!;
  bond().toPartnerActivate();
  expect(toast).toHaveBeenLastCalledWith('不满足激活条件');
  // Adds the missing partner to the role's record as a copy of its first pet under another id.
  game.world.edit(game.me().userId, me => {
    me.petList.push({ ...me.petList[0]!, petId: 2 });
  });
  const power = game.me().capacity;
  bond().toPartnerActivate();
  expect([game.me().petPartnerIds, gameRoleDataManager.roleVo.petPartnerIds]).toEqual([[1], [1]]);
  expect(game.me().capacity).toBeGreaterThan(power);
});

it('takes a dragon ball off, puts it on again, refines it and takes the level back', async () => {
  await open('max', 1);
  panel.select(own(11));
  // The id in the first place, taken before the ball is removed; ball() follows it through the
  // bag.
  const [first] = own(11).dragoBallList;
  const ball = () => game.me().dragonBallList.find(({ id }) => id === first)!;
  const choose = () => game.open('shoChoiceDragonBall', own(11), 1, panel);
  const { capacity } = game.me();

  choose().btn_putDown();
  // Status 0 marks the ball as free, and 0 marks the place as empty in both lists.
  expect([ball().status, own(11).dragoBallList[0], record(11)!.dragoBallList[0]]).toEqual([0, 0, 0]);
  expect(game.me().capacity).toBeLessThan(capacity);
  const chooser = choose();
  // The best free one of the type that is missing is chosen
  expect([chooser.putIn.active, chooser.putDown.active, chooser.up.active]).toEqual([true, false, false]);
  chooser.btn_putIn();
  const worn = own(11).dragoBallList[0]!;
  // Putting a ball on again brings the power back to exactly what it was.
  expect([record(11)!.dragoBallList[0], game.me().capacity]).toEqual([worn, capacity]);

  const level = () => game.me().dragonBallList.find(({ id }) => id === worn)!.enhanceLevel;
  const again = choose();
  // The ball in this very place is preselected, so it can be taken off or refined but not put in.
  expect([again.putIn.active, again.putDown.active, again.up.active]).toEqual([false, true, true]);
  again.btn_up();
  const refining = game.panel(dragonBallRefiningUI)!;
  refining.btn_back();
  expect(toast).toHaveBeenLastCalledWith('当前阶段不能够继续退化');
  refining.btn_getAway();
  expect(ways.mock.lastCall?.[0]).toBe(20_184);
  refining.step.press();
  expect([level(), game.me().capacity > capacity]).toEqual([1, true]);
  // The success goes to showfetterUI, so the earlier refusal is still the one toast.
  expect([grown.mock.lastCall?.[0], toast.mock.calls]).toEqual(['进阶成功', [['当前阶段不能够继续退化']]]);
  refining.btn_back();
  game.panel(dragonBallRefiningBackUI)!.step.press();
  // One step back from level 1 reaches 0, where the back panel closes itself.
  expect([level(), game.me().capacity, game.panel(dragonBallRefiningBackUI)]).toEqual([
    0,
    capacity,
    undefined,
  ]);
});

it('gives a place for spare things the ball that is chosen', async () => {
  await open('max', 1);
  const picked = vi.fn((_id: number, _position: undefined, close: () => void) => close());
  // Two free balls from further down the store, so that the first choice must come from this list
  // and not from the whole bag.
  const newDragonBallChooseList = dragonBalls.list.filter(({ status }) => !status).slice(3, 5);
  game.open('shoChoiceDragonBall', -2, -2, { newDragonBallChooseList }, picked).btn_putIn();
  // Both balls are free, so the first is preselected, and the callback has closed the panel.
  expect([picked.mock.lastCall?.[0], game.panel(choiceDragonBall)]).toEqual([
    newDragonBallChooseList[0]!.id,
    undefined,
  ]);
});

it("shows another player's pets with nothing to press", async () => {
  const petList = [{ petId: 1, level: 9, exp: 0, intensifyLevel: 2, evoLevel: 0, dragoBallList: [] }];
  await open('mid', 1, { teamInfo: { petId: 1, petList } });
  const shown = [panel.tabs.node, panel.reset, panel.card.fight.node].map(({ active }) => active);
  // The list holds the one pet given, which fights because its id matches the team's petId; tabs,
  // reset and fight button are hidden.
  expect([panel.petList.length, panel.isFighting(panel.dataVo), ...shown]).toEqual([
    1,
    true,
    false,
    false,
    false,
  ]);

  await open('mid', 1, { teamInfo: { petId: 0, petList: [] } });
  expect([panel.empty, panel.reset, panel.card.node].map(({ active }) => active)).toEqual([
    true,
    false,
    false,
  ]);
});
