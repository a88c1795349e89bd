/*
 * Plays the glory team panel against a test world, going through the hub's own methods, and checks
 * panel, client record and world together. The first block tests the pure rules of `isWon` and
 * `gloryTeamData`; the others start from `season` or `ready`, which open the panel and, for
 * `ready`, fill both teams. Time moves in two ways: `director.run` plays the telling of a fight,
 * while a mocked `Date.now` moves the clock. `gloryTeamData` is one object shared by the whole
 * file, so its contents outlive a test until a new record is taken in.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { director } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import { connectionLost } from '~/net/waiting';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { gloryTeam } from '../../../world/commands/glory';
import { strongest } from '../../../world/shared/people';
import { setPhase } from '../../../world/shared/phases';
import GloryTeamSelectFriendUI from './GloryTeamSelectFriendUI';
import gloryTeamData, { isWon } from './gloryTeamData';
import { Search, searchPrice } from './prices';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
/**
 * Calls `closed` at once, so whatever waits for the award layer to be closed goes on without a
 * click.
 */
const awards = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation((_, closed) => closed?.());
const ways = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});

// Forgets the calls but keeps the mocked implementations, so counts such as
// `toHaveBeenCalledTimes(1)` hold for one test alone.
beforeEach(() => vi.clearAllMocks());

async function season() {
  const game = await enter('max', populate);
  // Clocks differ a little: it began a while ago
  setPhase(game.world, gloryTeam, 'season', 5 * 86_400);
  return { ...game, hub: game.open('showGloryTeamUI', undefined) };
}

/** Chooses two mates and finds rivals. */
async function ready() {
  const game = await season();
  // Position 0 is the player, so only 1 and 2 are filled. The same number picks the candidate,
  // which gives two different entries of the waiting list.
  for (const position of [1, 2]) {
    game.hub.choose(undefined, position);
    const panel = game.panel(GloryTeamSelectFriendUI)!;
    panel.choose(gloryTeamData.gloryTeamInfo.waitingTeammateList[position]!.playerVo!);
    gameContext.closePanel(panel.node);
  }
  game.hub.refresh();
  // Who can't win
  const weak = strongest(game.world, { folk: true }).slice(-3);
  // Changes the world's record only; the `ask` below brings these rivals to the client. With the
  // weakest three as rivals the tests can count on a win.
  game.world.edit(game.me().userId, ({ own }) => {
    own.glory.rivals = weak.map(({ userId }) => userId);
  });
  game.hub.ask();
  return game;
}

/**
 * Starts from `Date.now()`, which may be mocked already, so calls add up: two of `later(2)` put
 * the clock four seconds on. After the first call the clock stands still between calls.
 */
const later = (seconds: number) => {
  const now = Date.now() + 1000 * seconds;
  vi.spyOn(Date, 'now').mockReturnValue(now);
};
/**
 * While a node of this name hangs on the canvas, touches are held back.
 */
const isHeld = () => director.canvas.children.some(({ name }) => name === 'hold');

describe('teams and results', () => {
  // Two wins are needed: two zeros give 2 * 2 = 4, more than 3, but one zero gives only 2. Any
  // number but 0 is no win, and an empty list is not won.
  it.each([
    [[0, 0, 1], true],
    [[0, 1, 0], true],
    [[0, 1, 1], false],
    [[2, 0, 1], false],
    [[], false],
  ])('%j wins: %s', (results, won) => expect(isWon(results)).toBe(won));

  it('stand at their positions, whatever their order; what a record does not name is empty', () => {
    const player = (userId: number) => ({ userId, name: `${userId}` }) as never;
    const seat = (location: number) => ({ location, playerVo: player(10 + location) });
    const info = { ...gloryTeamData.gloryTeamInfo, teammateList: [seat(2)], rivalList: [seat(2), seat(0)] };
    gloryTeamData.init(info);
    // Drops position 0, so the player's own place, and the rival seated at 0, are left out of the
    // comparison.
    const ids = (team: typeof gloryTeamData.myTeams) => team.slice(1).map(one => one?.userId);
    expect([ids(gloryTeamData.myTeams), ids(gloryTeamData.enemyTeams)]).toEqual([
      [undefined, 12],
      [undefined, 12],
    ]);
    // With position 1 empty in both teams there is nothing to exchange and no fight to start.
    expect([gloryTeamData.exchangeFriend(), gloryTeamData.IsCanBattle()]).toEqual([false, false]);
    // Player 20 replaces 12 at position 2 and 21 takes position 1. The exchange turns each
    // location into 3 minus itself, so 20 ends at 1 and 21 at 2.
    gloryTeamData.setMate(player(20), 2);
    gloryTeamData.setMate(player(21), 1);
    expect([gloryTeamData.exchangeFriend(), ids(gloryTeamData.myTeams)]).toEqual([true, [20, 21]]);
  });
});

it('two mates are chosen, three bouts are told one by one, and the fight counts once', async () => {
  const { hub, me } = await ready();
  const { diamond, gloryScore } = me();
  expect([diamond, hub.price.string]).toEqual([me().diamond, '20']);
  // Nine searches lie beyond the end of the price list, so the last price, 60, is charged.
  expect(searchPrice(Search.Rivals, 9)).toBe(60);
  hub.fight();
  // The results are in already, but no bout may be replayed before it has been told.
  expect([isHeld(), hub.bouts.map(({ replayButton }) => replayButton!.active)]).toEqual([
    true,
    [false, false, false],
  ]);
  director.run(1);
  expect(hub.bouts.map(({ replayButton }) => replayButton!.active)).toEqual([true, false, false]);
  director.run(4);
  expect([isHeld(), hub.bouts.every(({ replayButton }) => replayButton!.active)]).toEqual([false, true]);
  expect(awards).toHaveBeenCalledTimes(1);
  // A turn is taken and a win added once for the whole fight, not for each of its three bouts.
  expect([hub.wins.string, me().own.glory.wins, gloryTeamData.gloryTeamInfo.fightCount]).toEqual(['1', 1, 9]);
  expect(me().gloryScore).toBe(gloryScore + 60);
  // The results of the last fight stay until new rivals are set, so the same rivals can't be
  // fought again.
  hub.fight();
  expect(toast).toHaveBeenLastCalledWith('请刷新对手');
  // A bout is shown again as it was
  const shown: unknown[] = [];
  serviceProxy.gloryTeamFightData({ position: 1 }, ({ body: { fightData } }) =>
    shown.push(fightData?.fightResult?.winResult, fightData?.attFightPlayerVo?.playerId),
  );
  // Positions count from 0, so 1 is the second bout: its stored result and the mate standing there
  // must match the replay.
  expect(shown).toEqual([gloryTeamData.gloryTeamInfo.ourResult[1], gloryTeamData.myTeams[1]!.userId]);
  hub.exchange();
  // The world keeps the mates in order without the player, hence the slice.
  expect(me().own.glory.mates).toEqual(gloryTeamData.myTeams.slice(1).map(one => one!.userId));
});

it.each<[string, (hub: Awaited<ReturnType<typeof season>>['hub']) => void]>([
  ['closed', hub => gameContext.closePanel(hub.node)],
  [
    'hidden',
    hub => {
      hub.node.active = false;
    },
  ],
  ['cut off', connectionLost],
])('touches are free when the panel is %s in the middle of a fight', async (_, leave) => {
  // Each way of leaving comes after the first second, when only one bout has been told.
  const game = await ready();
  game.hub.fight();
  director.run(1);
  leave(game.hub);
  director.run(0.1);
  expect(isHeld()).toBe(false);
  director.run(4);
  // The award is still shown, and only once, although the panel was left before the last bout.
  expect(awards).toHaveBeenCalledTimes(1);
  // Hidden or cut off, the panel can still exist; it is closed so that the next one is opened
  // afresh and reads the counted win from the record.
  if (game.hub.isValid) gameContext.closePanel(game.hub.node);
  const again = game.open('showGloryTeamUI', undefined);
  expect([again.won[0]!.active, again.wins.string]).toEqual([true, '1']);
});

it('a refused fight frees the touches, and a dear search leads to more diamonds', async () => {
  const { hub, world, me } = await ready();
  // No turns are left and recovery starts now, so none has come back. The client isn't told, so
  // the refusal comes from the server.
  world.edit(me().userId, ({ own }) => {
    own.turns.gloryTeam = { count: 0, since: world.seconds() };
  });
  hub.fight();
  // The results stay empty, so the refused fight was not taken in as one that was fought.
  expect([isHeld(), gloryTeamData.gloryTeamInfo.ourResult]).toEqual([false, []]);
  world.edit(me().userId, role => {
    role.diamond = 5;
  });
  director.run(2);
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 2000);
  hub.refresh();
  expect(ways).toHaveBeenCalled();
});

it('the automatic search asks once before it costs something, and needs a turn for whom it finds', async () => {
  const { hub, me, panel, world } = await ready();
  const question = () => panel(ConfirmLayer);
  /** How many searches have followed. */
  const fight = () => {
    // `setRivals` raises `rivalCount` by one, so the difference before and after a fight is the
    // number of automatic searches.
    const { rivalCount } = gloryTeamData.gloryTeamInfo;
    later(2);
    hub.fight();
    director.run(5);
    return gloryTeamData.gloryTeamInfo.rivalCount - rivalCount;
  };
  hub.auto.click();
  // No search runs while the question is open; it names the next price, 20, and the highest, 60.
  expect([fight(), question()?.nameTipsRT.string]).toEqual([0, expect.stringMatching(/20.*60/)]);
  question()!.close();
  // Closing the question counts as a no: the box is cleared and the three results stay, as no new
  // rivals came.
  expect([hub.auto.isChecked, me().own.glory.results.length]).toEqual([false, 3]);
  later(2);
  hub.refresh();
  expect([fight(), question()]).toEqual([0, undefined]);

  later(2);
  hub.refresh();
  hub.auto.click();
  expect(fight()).toBe(0);
  // Consent starts the search at once, which empties the results. The next fight then searches by
  // itself without asking again.
  question()!.sureBtnClick();
  expect([hub.auto.isChecked, me().own.glory.results.length]).toEqual([true, 0]);
  expect([fight(), question()]).toEqual([1, undefined]);
  // The coming fight uses up this last turn, so no search is paid for rivals who couldn't be
  // fought.
  world.edit(me().userId, ({ own }) => {
    own.turns.gloryTeam!.count = 1;
  });
  hub.ask();
  expect([fight(), question()]).toEqual([0, undefined]);
});

it('both rankings pay by letter when the season ends', async () => {
  const { hub, world, me } = await ready();
  hub.fight();
  director.run(5);
  // Counted after the fight, so that only letters sent by the change of phase are compared.
  const before = me().own.letters.length;
  setPhase(world, gloryTeam, 'settling', 600);
  expect(
    me()
      .own.letters.slice(before)
      .map(({ title }) => title.split('##')[0]),
  ).toEqual(['荣耀战队人气奖励', '荣耀战队胜场奖励']);
  hub.ask();
  expect([hub.over.active, hub.season.active]).toEqual([true, false]);
});
