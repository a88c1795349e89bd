/*
 * Plays the golden road through the real panels against a simulated world, from sailing and coming
 * home to buying the way home, raising the ship, revenge and refused attacks. `begin` puts the
 * player into a known voyage, and the tests then drive the panels and compare labels, coins and
 * recorded calls. The layers for toasts, awards and fight results are replaced by spies, which are
 * cleared before each test, so call counts start at nothing.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import { director } from '~/engine';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { noVoyage } from '../../../world/player';
import choseShipUI from './choseShipUI';
import goldLoadData from './goldLoadData';
import threeConcatOneUI from './threeConcatOneUI';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const awards = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const result = vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
// Confirms at once by calling its first argument, so `finish` runs straight on to its request.
vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(done => (done as () => void)());

beforeEach(() => vi.clearAllMocks());

/**
 * `left` is the number of seconds until the ship is home: 2 is still at sea, -10 has arrived
 * already, and leaving it out means no voyage and a ship of quality 1.
 */
const begin = async (left?: number) => {
  const game = await enter('late');
  const now = game.world.seconds();
  const until = now + (left ?? 0);
  const isOut = left !== undefined;
  const voyage = { ...noVoyage, quality: isOut ? 3 : 1, since: until - 3600, until, seen: now, isOut };
  game.world.edit(game.me().userId, me => {
    Object.assign(me.own, { voyage, runs: {}, seaLog: [] });
  });
  const pass = (seconds: number) => {
    // The world's clock and the client's move together, or the two would disagree on whether the
    // ship is home. The world counts in milliseconds, timeUtil in seconds.
    game.world.state.ahead += 1000 * seconds;
    timeUtil.initServerTime(timeUtil.getCurTime() + seconds);
  };
  return { game, pass, coins: () => game.me().coins };
};

it('a ship that comes home under the open map is unloaded once', async () => {
  const { game, pass, coins } = await begin(2);
  const before = coins();
  const map = game.open('showGoldLoadUI');
  expect([map.join.string, map.places[5]!.tag.string, coins()]).toEqual(['工作中', '商船工作中', before]);
  pass(3);
  director.run(3);
  expect([map.join.string, map.places[5]!.node.active]).toEqual(['加入商路', false]);
  expect([coins() - before, awards.mock.calls.length]).toEqual([360_000, 1]);
  // The voyage is paid by now, so neither another claim nor a fresh question may add coins or a
  // second award layer.
  map.claim();
  map.ask();
  director.run(5);
  expect([coins() - before, awards.mock.calls.length]).toEqual([360_000, 1]);
});

it('one that came home while the player was away is unloaded when the map opens', async () => {
  const { game, coins } = await begin(-10);
  const before = coins();
  // The first map is destroyed right after opening and a second one follows; together they still
  // bring exactly one payment.
  game.open('showGoldLoadUI').node.destroy();
  game.open('showGoldLoadUI');
  expect([coins() - before, awards.mock.calls.length]).toEqual([360_000, 1]);
});

it('a ship is brought home at once for its price, paid as if it had sailed all the way', async () => {
  const { game, coins } = await begin(1800);
  const map = game.open('showGoldLoadUI');
  const [before, { diamond }] = [coins(), game.me()];
  // Only the client's balance is changed, to one below the price of 50, so the refusal comes from
  // the check in `finish` and not from the server.
  gameRoleDataManager.roleVo.gold = 49;
  map.finish();
  expect([toast.mock.lastCall?.[0], coins()]).toEqual(['钻石不足', before]);
  gameRoleDataManager.roleVo.gold = 50;
  map.finish();
  expect([coins() - before, diamond - game.me().diamond]).toEqual([360_000, 50]);
  expect([map.join.string, map.finishButton.active, awards.mock.calls.length]).toEqual([
    '加入商路',
    false,
    1,
  ]);
});

it('a better ship costs diamonds, and one voyage less is left', async () => {
  const { game } = await begin();
  const map = game.open('showGoldLoadUI');
  map.joinRoad();
  const choice = game.panel(choseShipUI)!;
  // One random number for each raise: 0 lifts the ship from 1 to 2, the first 0.99 drops it back
  // to 1, and the second leaves it there, as 1 is the lowest quality.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0).mockReturnValueOnce(0.99).mockReturnValueOnce(0.99);
  const raise = () => {
    choice.raise();
    return [goldLoadData.shipId, game.me().own.voyage.quality, toast.mock.lastCall?.[0]];
  };
  expect([raise(), raise(), raise()]).toEqual([
    [2, 2, undefined],
    [1, 1, '商船品质降低'],
    [1, 1, '提升品质失败'],
  ]);
  choice.sail();
  expect([map.join.string, map.works.string]).toEqual(['工作中', '2/3']);
  expect(goldLoadData.isRed()).toBe(false);

  // An end of 0 lies in the past, so the ship is no longer at sea when the choice is opened again.
  // The count stays at 2/3 until the day changes.
  game.world.edit(game.me().userId, ({ own }) => {
    own.voyage.until = 0;
  });
  const late = game.open('showChoseShipUI', map);
  const before = late.works.string;
  game.nextDay();
  expect([before, late.works.string]).toEqual(['2/3', '3/3']);
});

it('a ship is chosen once it is known which one there is', async () => {
  const { game } = await begin();
  game.world.edit(game.me().userId, ({ own }) => {
    own.voyage.quality = 3;
  });
  game.late(1);
  const map = game.open('showGoldLoadUI');
  map.joinRoad();
  // The map's first question is still unanswered, so `joinRoad` returns without opening anything.
  // A second later the quality 3 is known, and the choice can show its price.
  expect(game.panel(choseShipUI)).toBeUndefined();
  director.run(1);
  map.joinRoad();
  expect(game.panel(choseShipUI)!.price.string).toBe('50');
});

it('who was plundered takes revenge from the log, once, and has the goods back', async () => {
  const { game, coins } = await begin();
  populate(game.world);
  // Players of the own server can't be attacked, so they are left out; the weakest of the others
  // is taken to make a victory likely.
  const foes = game.world.players().filter(({ own }) => own.zone !== game.me().own.zone);
  const weak = foes.sort((a, b) => a.capacity - b.capacity)[0]!;
  game.world.edit(game.me().userId, me => {
    // A lost defence that is still open for revenge. The ship 1003 is quality 3 with the mark of
    // the double hours, and reward 1 stands for the first plunder, so the revenge brings back the
    // double share of that plunder.
    me.own.seaLog.push({
      ...{ fightLogid: 7, fightTime: game.world.seconds(), isAttacker: 0, fightResult: 1 },
      ...{ enemyName: weak.userName, enemyUserId: weak.userId },
      ...{ shipId: 1003, bePlunderingTimes: 0, bePlunderingRewardId: 1 },
    });
  });
  const map = game.open('showGoldLoadUI');
  const log = game.open('showSeaFightLogUI', map);
  const before = coins();
  log.revenge(log.tableView.getData().array[0]!);
  game.panel(threeConcatOneUI)!.act();
  director.run(0.3);
  expect(result.mock.lastCall?.[4]).toBe(0);
  // The result 2 marks the line as avenged, which closes it for another try.
  expect([coins() - before, game.me().own.seaLog[0]!.fightResult]).toEqual([110_000, 2]);
  expect([map.plunders.string, game.panel(threeConcatOneUI)]).toEqual(['4/5', undefined]);
});

it('ships of the own server and empty ones are left alone', async () => {
  const { game } = await begin();
  const map = game.open('showGoldLoadUI');
  // Opens the plunder panel directly with a made-up record, so the refusals can be tried without
  // such a ship on the map.
  const attack = (serverId: number, bePlunderingTimes: number) => {
    const playerVo = { userId: 1, name: '', serverId, capacity: 1, corpsName: '', head: 1 };
    const record = { playerVo, endTime: 0, quality: 1, bePlunderingTimes } as never;
    const panel = game.open('showThreeConcatOneUI', map.places[0], 1, record);
    panel.act();
    panel.node.destroy();
    return toast.mock.lastCall?.[0];
  };
  expect(attack(game.me().own.zone, 0)).toBe('不能掠夺同服玩家');
  // Being emptied is tested before the server is compared, so this text doesn't depend on which
  // server 1 is.
  expect(attack(1, 3)).toBe('已被掠夺殆尽');
});
