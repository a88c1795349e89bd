/*
 * Plays seasons of the tournament through the commands a client would send, moving from stage to
 * stage by setting the phase instead of waiting. Players sign in to one shared world, and each
 * test compares what the commands answer with what the players' records then hold, such as coins
 * and letters. Stages are passed in rising order within a season, because later checks rest on
 * bouts, stakes and claims made at earlier ones.
 */
import { beforeEach, expect, test } from 'vitest';
import ItemXmlId from '~/data/ItemXmlId';
import { populate } from '../accounts/others';
import { setPhase } from '../shared/phases';
import { desk, visit } from '../testing';
import { heroKing } from './heroKing';
import { Stage } from './kingStages';

/**
 * Must come before the next hook: hooks run in the order they are registered, and this one makes
 * the world that is then populated.
 */
const d = desk('late');
beforeEach(() => populate(d.world));
const goTo = (stage: number, left = 90) => setPhase(d.world, heroKing, String(stage), left);
/**
 * Matches the start of a title, so a shorter one counts several sorts of letters at once. The
 * record is read anew on each call.
 */
const letters = (who: ReturnType<typeof visit>, title: string) =>
  who.me().own.letters.filter(letter => letter.title.startsWith(title));

test('a season takes place: half of a group go again and again, winners meet, replays end as told', () => {
  const max = visit(d.world, 'max');
  const info = () => max.ask('getHeroKingInfo', {}).body;
  const bouts = (groupId: number, status = 0) =>
    max.ask('getHeroKingGroupInfo', { groupId, status }).body.groupInfoList[0]!.fightInfoList;
  goTo(0);
  expect(info()).toMatchObject({ status: 0, groupId: 0, rank: -1 });
  goTo(1);
  const { groupId, rank, groupInfoList } = info();
  expect([groupId > 0, rank, groupInfoList.length]).toEqual([true, -1, 8]);
  // Each bout has two sides, so 32 bouts make 64 players.
  const size = () => 2 * bouts(groupId).length;
  expect(size()).toBe(64);
  const sizes = [6, 11, 16, 20, 24].map(stage => {
    goTo(stage);
    return size();
  });
  expect(sizes).toEqual([32, 16, 8, 4, 2]);

  // What was decided can be watched, what is to come can't
  const [past] = bouts(groupId, 23);
  // The two results differ in kind: the bout's holds the winner's user id, the replay's is a flag
  // that, when set, means the defender won.
  const { fightData } = max.ask('getHeroKingVideo', { videoId: past!.videoId }).body;
  const { atk, def, winResult } = past!;
  expect((fightData!.fightResult!.winResult ? def : atk)!.playerVo!.userId).toBe(winResult);
  expect(bouts(groupId)[0]).toMatchObject({ winResult: 0, videoId: 0 });

  goTo(Stage.OVER, 100_000);
  const { outStageFightInfoList: finals, ...last } = info();
  expect(finals.map(({ status }) => status)).toEqual([29, 29, 29, 29, 30, 30, 31]);
  // With ids counted from 1, a sum of 3 means that groups 1 and 2 meet, whichever of them attacks.
  expect(finals[0]!.atk!.groupId + finals[0]!.def!.groupId).toBe(3);
  for (const { atk, def, winResult, videoId } of finals) {
    const { fightData } = max.ask('getHeroKingVideo', { videoId }).body;
    expect((fightData!.fightResult!.winResult ? def : atk)!.playerVo!.userId).toBe(winResult);
  }
  // The sample role that has everything is the strongest by far
  expect([last.riseStatus, finals[6]!.winResult]).toEqual([31, max.me().userId]);
  expect(max.me().heroKingEndTime).toBeGreaterThan(last.nextStatusTime);
  expect(letters(max, '英雄王排名')).toHaveLength(1);

  // The next season begins anew and remembers its king
  goTo(2);
  expect(info()).toMatchObject({ status: 2, outStageFightInfoList: [], betOnLogs: '' });
  expect(max.ask('getHeroKingTopInfo', {}).body.topVoList.at(-1)!.name).toBe(max.me().userName);
  // Still one letter: the start of the next season must not pay the last one again.
  expect(letters(max, '英雄王排名')).toHaveLength(1);
});

test('two back the two sides of a bout: each stake counts once, and one of them is paid', () => {
  const [max, late] = [visit(d.world, 'max'), visit(d.world, 'late')];
  goTo(Stage.QUARTERS);
  const open = () => late.ask('getHeroKingInfo', {}).body.outStageFightInfoList[0]!;
  // The count is read before anybody here stakes, so that only its growth is checked later.
  const { atk, def, atkBetOnNum } = open();
  const [one, other] = [atk!.playerVo!.userId, def!.playerVo!.userId];
  // The attacker's id names the bout, whichever side the stake is on.
  const back = (who: typeof max, betOnUserId: number, status: number = Stage.QUARTERS) =>
    who.ask('betOnHeroKing', { status, atkUserId: one, betOnUserId }).result;
  const coins = max.me().coins;
  // The calls run from left to right. Each player's first stake is taken; then max is refused the
  // other side, an id that is in neither place, and a status other than the present stage's.
  expect([back(max, one), back(late, other), back(max, other), back(max, 5), back(max, one, 29)]).toEqual([
    1, 1, -1, -1, -1,
  ]);
  expect(coins - max.me().coins).toBe(10_000);
  // Grows by one only, since the stake of late went to the defender.
  expect(open().atkBetOnNum - atkBetOnNum).toBe(1);
  expect(late.ask('getHeroKingInfo', {}).body.betOnLogs).toBe(`28_${one}|${other}`);

  goTo(Stage.SEMIS);
  const { winResult } = open();
  const paid = [max, late].map(who => letters(who, '英雄王押注').length);
  expect(paid).toEqual(winResult === one ? [1, 0] : [0, 1]);
  expect(back(late, other)).toBe(-1);
});

test('who comes late is let in until somebody has staked; the season is paid once and goes to its end', () => {
  const max = visit(d.world, 'max');
  const info = (who = max) => who.ask('getHeroKingInfo', {}).body;
  const kings = () => max.ask('getHeroKingTopInfo', {}).body.topVoList.length;
  const isIn = (who: typeof max) => info(who).groupId > 0;
  goTo(10);
  const before = kings();
  expect(isIn(max)).toBe(true);
  // The same login on another server is a role of its own, so it can join as a second player.
  const second = visit(d.world, 'max', 119);
  expect([isIn(second), info().status]).toEqual([true, 10]);
  // The short title covers letters for rank and for stakes alike: letting somebody in must neither
  // crown a king nor send either sort.
  expect([kings(), letters(max, '英雄王').length]).toEqual([before, 0]);

  // Both sides of all four bouts get a stake, max on the attacker and second on the defender.
  // Whoever wins, one stake per bout pays, which makes the 4 letters expected below.
  goTo(Stage.QUARTERS);
  for (const { atk, def } of info().outStageFightInfoList)
    for (const [who, side] of [
      [max, atk],
      [second, def],
    ] as const)
      who.ask('betOnHeroKing', {
        status: Stage.QUARTERS,
        atkUserId: atk!.playerVo!.userId,
        betOnUserId: side!.playerVo!.userId,
      });
  expect(isIn(visit(d.world, 'max', 120))).toBe(false);
  goTo(Stage.SEMIS);
  const stakes = () => [max, second].flatMap(who => letters(who, '英雄王押注')).length;
  expect(stakes()).toBe(4);

  goTo(Stage.OVER, 100_000);
  const prizes = () => [max, second].map(who => letters(who, '英雄王排名').length);
  const king = () => info().outStageFightInfoList.at(-1)!.winResult;
  const found = [king(), kings(), stakes(), ...prizes()];
  expect(found).toEqual([expect.any(Number), before + 1, 4, 1, 1]);
  // Another sign-in after the end must leave the king, the list of kings and all letters as they
  // were, which the repeated reading proves.
  expect(isIn(visit(d.world, 'max', 118))).toBe(false);
  expect([king(), kings(), stakes(), ...prizes()]).toEqual(found);
});

test('what rises with somebody of the server, a cheer and likes can each be had so often', () => {
  const max = visit(d.world, 'max');
  const claim = (status: number) =>
    max.ask('getHeroKingReward', { status, sameServerUserId: max.me().userId }).result;
  goTo(5);
  expect(claim(5)).toBe(-3);
  goTo(6);
  // The first claim is paid, the same one again is refused with -2, and stage 11 has not come yet,
  // so it gets -3 as stage 5 did.
  expect([claim(6), claim(6), claim(11)]).toEqual([1, -2, -3]);
  expect(max.ask('getHeroKingInfo', {}).body.sameServerLogs).toBe(`6|${max.me().userId}`);

  const like = () => max.ask('heroKingLike', { likeUserId: max.me().userId }).result;
  // One cheer is taken and the second refused; likes are refused until the season is over.
  expect([max.ask('heroKingCheer', {}).result, max.ask('heroKingCheer', {}).result, like()]).toEqual([
    1, -1, -1,
  ]);
  goTo(Stage.OVER, 1000);
  expect(Array.from({ length: 11 }, like)).toEqual([...Array(10).fill(1), -1]);
});

test('charms tell in bouts to come, up to a limit and only for who is there', () => {
  const [max, mid] = [visit(d.world, 'max'), visit(d.world, 'mid')];
  const use = (who: typeof max, num: number) => {
    // Refills the bag before each use, so a refusal can't come from a lack of charms.
    d.world.edit(who.me().userId, me => {
      me.backpackList = [{ itemId: ItemXmlId.HEROKINGITEM, num: 50, gainTime: 0 } as never];
    });
    return who.ask('useItemSend', { itemId: ItemXmlId.HEROKINGITEM, num }).result;
  };
  goTo(3);
  const before = max.ask('getHeroKingGroupInfo', { groupId: 1, status: 2 }).body;
  // The limit is 20 over all uses: 15 are taken, 6 more would make 21 and are refused without
  // counting, and 5 then reach 20 exactly.
  expect([use(max, 15), use(max, 6), use(max, 5), use(mid, 1)]).toEqual([1, -3, 1, -2]);
  // Whoever comes now doesn't change the groups for which they were used
  expect(visit(d.world, 'max', 119).ask('getHeroKingInfo', {}).body.groupId).toBe(0);
  // Bouts already decided keep their winners, although charms were used since.
  expect(
    max
      .ask('getHeroKingGroupInfo', { groupId: 1, status: 2 })
      .body.groupInfoList[0]!.fightInfoList.map(bout => bout.winResult),
  ).toEqual(before.groupInfoList[0]!.fightInfoList.map(bout => bout.winResult));
  goTo(Stage.OVER, 1000);
  expect(use(max, 1)).toBe(-4);
});
