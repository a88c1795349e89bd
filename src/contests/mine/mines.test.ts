/*
 * Plays the mines through their panels against the simulated world. Most tests start from `map`,
 * which enters the game at a fixed noon with the mines open and all turns unused. A change made
 * directly in the world reaches the client only through a request, so the tests call `hub.ask`
 * before they look at the store or the panels. `director.run` then gives battles and closing
 * panels the time to finish. The rules for the button and its text are also tried alone, with
 * mines made up for `attempt`.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import modelData from '~/data/modelData';
import wildBossData from '~/data/stores/WildBossData';
import { director } from '~/engine';
import type { MineInfoVO } from '~/net/messages.generated';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { closePanel } from '~/ui/kit';
import { GameLogItem } from '~/ui/kit/GameLog';
import PlayerRow from '~/ui/kit/PlayerRow';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { mines } from '../../../world/shared/mines';
import { setPhase } from '../../../world/shared/phases';
import { visit } from '../../../world/testing';
import type { World } from '../../../world/world';
import CrossMineFightUI from './CrossMineFightUI';
import { Tab } from './CrossMineScoreRankUI';
import CrossMineShopItem from './CrossMineShopItem';
import CrossMineSureUI from './CrossMineSureUI';
import { attempt } from './standing';

/**
 * Replaced by a function that does nothing, so toasts can be checked by their text without being
 * drawn.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

// This forgets the recorded calls but keeps the replacements above, so `toast.mock.lastCall`
// belongs to the running test.
beforeEach(() => vi.clearAllMocks());

const [COPPER, SILVER] = [101, 103];

async function map(prepare?: (world: World) => void) {
  const game = await enter('max', prepare);
  // At noon, whatever the machine's clock says
  const now = new Date();
  // `setHours` returns the time in milliseconds, which is what `Date.now` has to give. The clock
  // stands still from here on.
  vi.spyOn(Date, 'now').mockReturnValue(now.setHours(12, 0, 0, 0));
  // The phase is given in seconds: ten hours from noon last until 22:00, so no test runs into the
  // closing by itself.
  setPhase(game.world, mines, 'open', 10 * 3600);
  game.world.edit(game.me().userId, ({ own }) => {
    own.mines.enters = 0;
  });
  const hub = game.open('showCrossMineUI');
  const row = (id: number) => modelData.getCrossMinesById(id)!;
  return { ...game, hub, row };
}

it('a free mine is taken; from then on the map shows who digs there', async () => {
  const game = await map();
  game.hub.openMine(game.row(COPPER));
  const question = game.panel(CrossMineSureUI)!;
  expect(question.turns.count.string).toBe('剩余次数：10/10');
  question.fight();
  // The battle has to play out before `ended` closes the question.
  director.run(1);
  expect(question.isValid).toBe(false);
  const [spot] = game.hub.spots;
  expect([spot!.plate.active, spot!.holder.string.includes(game.me().userName), spot!.room.string]).toEqual([
    true,
    true,
    '1/3',
  ]);
  // One of the ten turns is spent, and the store knows the new mine without another request from
  // the test.
  expect(wildBossData.mineData).toMatchObject({ times: 9, myMineId: COPPER });

  // His own: nothing to press
  game.hub.openMine(game.row(COPPER));
  const own = game.panel(CrossMineFightUI)!;
  expect([own.joined.active, own.fightButton.active, own.miners.map(({ filled }) => filled.active)]).toEqual([
    true,
    false,
    [true, false, false],
  ]);
});

it('of another server’s mine each press fights one miner; the panel follows what others do', async () => {
  const game = await map();
  // Both come from server 119, while the player belongs to 121, so their mine counts as another
  // server's.
  const foes = ['mid', 'guide'].map(login => visit(game.world, login, 119));
  for (const { me, ask } of foes) {
    game.world.edit(me().userId, role => {
      role.level = 120;
    });
    // Weak as they are, their friends have let them in
    game.world.state.rounds.mines!.shared = {
      ...(game.world.state.rounds.mines!.shared as object),
      miners: { [SILVER]: foes.map(one => ({ id: one.me().userId, since: game.world.seconds(), life: 1 })) },
    };
    ask('heart_beat', {});
  }
  // `openMine` chooses the panel by what the store holds. Without this request it would still take
  // the mine for the free one it was.
  game.hub.ask();
  game.hub.openMine(game.row(SILVER));
  const panel = game.panel(CrossMineFightUI)!;
  expect([panel.caption.string, panel.follows.string]).toEqual(['抢 夺', '每次迎战一名矿工，还需击败2名']);
  panel.fight();
  director.run(1);
  // The mine still belongs to the others after the first fight, so the panel stays and shows the
  // returned state: one miner beaten, the second untouched.
  expect(panel.miners.map(({ beaten, share }) => [beaten.active, share.string]).slice(0, 2)).toEqual([
    [true, '0%'],
    [false, '100%'],
  ]);
  expect(panel.turns.count.string).toBe('剩余次数：9/10');
  panel.fight();
  director.run(1);
  // With the second miner beaten the mine changes hands, and the same panel now shows the player
  // in the first place.
  expect([panel.joined.active, panel.miners[0]!.who.string]).toEqual([true, game.me().userName]);

  // At night nobody is left there: the panel gives way to that of a free mine
  setPhase(game.world, mines, 'closed');
  // The answer makes the map refresh the panel above it, which finds its mine free, closes and has
  // the map open the other one.
  game.hub.ask();
  director.run(1);
  expect([panel.isValid, !!game.panel(CrossMineSureUI)]).toEqual([false, true]);
  // A sleeping mine can still be opened; it is the attack that is refused.
  game.panel(CrossMineSureUI)!.fight();
  expect(toast).toHaveBeenLastCalledWith('矿山休眠中');
});

it('the page turns with the answer; a refused one stays', async () => {
  const { hub } = await map();
  const titles = () => [hub.title.string, hub.left.active, hub.right.active];
  // Page 0 doesn't exist, so nothing is asked and the first page stays.
  hub.turn(undefined, -1);
  expect(titles()).toEqual(['1号矿山', false, true]);
  // Two presses in a row reach page 3 because the first answer is already in when the second press
  // counts on from the shown page.
  hub.turn(undefined, 1);
  hub.turn(undefined, 1);
  expect(titles()).toEqual(['3号矿山', true, false]);
  // Page 3 is the last, so this press asks for nothing.
  hub.turn(undefined, 1);
  expect(titles()).toEqual(['3号矿山', true, false]);
});

it('in the shop score, the day’s number and steps limit what is bought', async () => {
  const game = await map();
  game.world.edit(game.me().userId, ({ own }) => {
    // At 6000 apiece, 25,000 pays for four pieces (24,000). A fifth would be within the day's
    // limit of 5 but needs 30,000.
    own.mines.score = 25_000;
  });
  game.hub.ask();
  const shop = game.open('showCrossMineShopUI', game.hub);
  const row = modelData.getAllMineShops()![1]!;
  const choose = () => game.open('showCrossMineShoppingPanel', row, shop);
  const panel = choose();
  // From 1 the step aims far beyond both limits; the score stops it first, at 4, and says so.
  panel.btn_step(undefined, 10);
  expect([panel.showCount, panel.picNum.string, toast.mock.lastCall]).toEqual([
    4,
    '消耗积分：24000',
    ['积分不足'],
  ]);
  // The step down ends at the least number, 1, and one up makes it 2. That costs 12,000 and leaves
  // 13,000.
  panel.btn_step(undefined, -10);
  panel.btn_step(undefined, 1);
  panel.onBuy();
  director.run(0.5);
  expect([panel.isValid, shop.score.string, wildBossData.mineData.shopLog]).toEqual([false, '13000', '1_2']);
  const again = choose();
  again.refreshCountAndMoney(4);
  // Two of five are bought, so three are left, but 13,000 pays for two: the smaller number wins.
  expect([again.left.string, again.showCount]).toEqual(['剩余数量3个', 2]);
  gameContext.closePanel(again.node);
  // Bought in the same visit, it stands in the server's log as well
  game.hub.ask();
  // The client reckoned score and log by itself after buying. The server's answer has replaced
  // both here and must agree.
  expect(wildBossData.mineData).toMatchObject({ scoreSum: 13_000, shopLog: '1_2' });

  // The next day's number, also in a shop that is left open
  game.late(0.2);
  game.nextDay();
  director.run(1);
  shop.list.getCells(cells => {
    expect(cells[1]!.getComponent(CrossMineShopItem)!.goods.limit.string).toBe('今日已兑换：0/5');
  });
});

// Each case gives the server that holds the mine, the life left to each miner, and the caption
// expected at noon.
it.each<[string, number, number[], string | undefined]>([
  ['another server’s', 119, [1, 0.4], '抢 夺'],
  ['the own server’s with room', 121, [1], '加 入'],
  ['the own server’s that is full', 121, [1, 1, 1], undefined],
])('%s mine: the button says what it does', async (_, occupyServerId, lives, button) => {
  await enter('max');
  const occupyInfo = lives.map((percent, i) => ({ percent, playerVo: { userId: i + 1 } }));
  const mine = { mineId: 1, status: 1, occupyServerId, occupyInfo, lineAdd: 0 } as unknown as MineInfoVO;
  // `attempt` takes its time in seconds. The hour is local, like the noon of `map`.
  const at = (hour: number) => new Date(2027, 0, 5, hour).getTime() / 1000;
  // At two in the night there is no button in any of the cases, whoever holds the mine.
  expect([attempt({ type: 1 }, mine, at(12)).button, attempt({ type: 1 }, mine, at(2)).button]).toEqual([
    button,
    undefined,
  ]);
});

it('who digs elsewhere reads that he loses his mine, where this press can take the next one', async () => {
  const game = await map();
  game.hub.openMine(game.row(COPPER));
  const question = game.panel(CrossMineSureUI)!;
  // Builds a held mine with one miner for each life given, and tells whether the text warns of
  // losing the own mine.
  const told = (occupyServerId: number, ...lives: number[]) => {
    const occupyInfo = lives.map((percent, i) => ({ percent, playerVo: { userId: i + 1 } }));
    const mine = { mineId: SILVER, status: 1, occupyServerId, occupyInfo, lineAdd: 0 };
    return attempt({ type: 1 }, mine as unknown as MineInfoVO).follows.includes('失去');
  };
  const [theirs, own] = [119, 121];
  // This press takes the next mine where a single foe is left standing or the own server has room.
  // With two foes standing, one more fight is needed, and a full mine can't be joined, so neither
  // warns.
  const all = () => [
    question.loses.active,
    told(theirs, 0, 1),
    told(own, 1),
    told(theirs, 1, 1),
    told(own, 1, 1, 1),
  ];
  expect(all()).toEqual([true, true, true, false, false]);
  // Who digs nowhere has nothing to lose, so both the question and the texts must drop the
  // warning.
  wildBossData.mineData.myMineId = 0;
  question.refresh();
  expect(all()).toEqual([false, false, false, false, false]);
});

it('others are met on the map also by who plays alone', async () => {
  const { world, me, hub } = await map(world => {
    populate(world);
    // They come once the mines have opened anew
    setPhase(world, mines, 'closed');
  });
  expect(hub.spots.filter(({ plate }) => plate.active).length).toBeGreaterThan(5);

  // Neighbouring mines of one server bring more
  const mates = world.players().filter(({ own }) => own.zone === me().own.zone);
  // Mines 101 and 102 get one mate each, which makes them neighbours held by the same server.
  const miners = mates
    .slice(0, 2)
    .map(({ userId: id }, i) => [COPPER + i, [{ id, since: world.seconds(), life: 1 }]]);
  // The whole set of miners is exchanged, so these two mines are the only ones held when the map
  // asks again.
  Object.assign(world.state.rounds.mines!.shared, { miners: Object.fromEntries(miners) });
  hub.ask();
  expect(hub.bonus.string).toBe('10%');
});

it('who stands in the ranking has its score in his own line, too', async () => {
  const game = await map();
  game.hub.openMine(game.row(COPPER));
  game.panel(CrossMineSureUI)!.fight();
  director.run(1);
  // He digs on while the map is open
  game.world.state.ahead += 3_600_000;
  // Taken from the store before any new request, so it still lacks what the hour of digging has
  // brought.
  const older = `积分：${wildBossData.mineData.score}`;
  for (const [tab, caption] of [
    [Tab.Servers, '本服'],
    [Tab.Players, '我的'],
  ] as const) {
    const panel = game.open('showCrossMineScoreRankUI', tab);
    // The first child holds the top row of the ranking and the second the player's own line.
    const [first, own] = panel.ranks.node.children.map(
      part => part.getComponentInChildren(PlayerRow)?.value.string,
    );
    closePanel(panel);
    // The own line is its caption followed by the very text of the listed row, so it can't have
    // come from the map's older figure.
    expect(own).toBe(caption + first);
    expect(first).not.toBe(older);
  }
});

it('an attack whose answer is lost costs one turn, and the log tells how it ended', async () => {
  const game = await map();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  game.hub.openMine(game.row(COPPER));
  const line = () => game.world.lines.get(game.me().userId);
  // The connection is kept at hand to tell it from the one that replaces it later.
  const lost = line()!;
  lost.silent = ['all'];
  game.panel(CrossMineSureUI)!.fight();
  lost.cut();
  // Waits until the player has a line again and it is another one than the one that was cut.
  await vi.waitFor(() => expect([undefined, lost]).not.toContain(line()));
  director.run(1);
  game.hub.ask();
  // The world had carried out the attack before the answer was lost: the mine is taken and a
  // single turn is gone.
  expect(game.hub.spots[0]!.room.string).toBe('1/3');
  expect(wildBossData.mineData.times).toBe(9);
  const log = game.open('showCrossMineLogUI', game.hub);
  // The battle itself was never shown, so the log is where the player reads that he took the mine.
  expect(log.log.node.getComponentInChildren(GameLogItem)?.text.string).toContain('占领');
});
