/*
 * Checks that panels don't state as fact what the server has yet to tell. One game serves all
 * rows: its answers come two seconds late, and each panel's text is read once before and once
 * after them.
 */
import { beforeAll, expect, test } from 'vitest';
import { director } from '~/engine';
import { enter, textsIn } from '~/testing';
import { populate } from '../../world/accounts/others';
import { leagues } from '../../world/shared/leagues';
import { setPhase } from '../../world/shared/phases';
import type { OpenerName } from './openers';

let game: Awaited<ReturnType<typeof enter>>;
beforeAll(async () => {
  game = await enter('max', world => {
    populate(world);
    for (const phase of ['over', 'raid']) setPhase(world, leagues, phase, 6 * 3600);
  });
  // Set after the sign-in, which therefore doesn't wait.
  game.late(2);
});

/** What each must not say yet, and what its answer tells. */
test.each<[show: OpenerName, early: RegExp, told: RegExp]>([
  ['showWorldBossUI', /后复活|后结束|鼓舞|领 取/, /后复活/],
  ['showGloryTeamUI', /回 放|出 战/, /出 战/],
  ['showSecretUI', /已通关/, /关卡\d/],
  ['showTodaySpecialUI', /领 取|充 值|已领取/, /领 取|充 值/],
  ['showLegionApplyForUI', /还没有公会/, /夜行人/],
  ['showLegionLogUI', /风平浪静/, /捐献/],
  ['showIntegralArenaBattleLogUI', /还没有战报/, /还没有战报/],
  ['showCrossMineLogUI', /还没有战报/, /还没有战报/],
  ['showLeagueBattleUI', /没有仇人/, /预计可抢夺/],
])('%s tells nothing before the server has', (show, early, told) => {
  const { node } = game.open(show);
  // `open` has run the game for 0.3 s, well short of the 2 s.
  const before = textsIn(node);
  // Makes 4.3 s in all, enough for two answers in a row.
  director.run(4);
  expect(textsIn(node)).toMatch(told);
  expect(before).not.toMatch(early);
});
