import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import summonVo from '~/data/player/SummonVo';
import type { Manner } from '~/dev/standInHost';
import { standInHost } from '~/dev/standInHost';
import { director } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import { enter } from '~/testing';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import FollowUI from './FollowUI';
import RealNameUI from './RealNameUI';

let manner: Manner;
let calls: string[];

beforeEach(() => {
  [manner, calls] = ['answers', []];
  globalThis.gameHost = standInHost('rIrid', { manner: () => manner, note: call => calls.push(call) });
  vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
  // The host and the launch arguments are plain globals, which restoring the mocks does not touch.
  globalThis.gameHost = globalThis.onShowArgs = undefined;
});
const toasts = () => vi.mocked(uicreator.showToast).mock.calls.map(([text]) => text);

// Page 484 leaves the message to the game, so a toast is expected there and not on 485. Page 185
// is not among the asking ones: even a good answer gives nothing. An answer that comes twice still
// pays 100 once.
test.each([
  [484, 'answers', [Lang[104050]], true],
  [484, 'refuses', [Lang[104051]], false],
  [485, 'twice', [], true],
  [185, 'answers', [], false],
] as const)('on page %i a portal that %s', async (cch_id, how, said, isGiven) => {
  const game = await enter('mid');
  globalThis.gameHost!.loginData!.cch_id = cch_id;
  manner = how;
  const before = game.me().diamond;
  game.open('showRealNameUI').press();
  expect([toasts(), game.me().diamond - before, gameRoleDataManager.roleVo.realNameReward]).toEqual([
    said,
    isGiven ? 100 : 0,
    isGiven,
  ]);
  expect(!!game.panel(RealNameUI)).toBe(!isGiven);
});

test('a silent portal is asked once, and again after some seconds; following brings its gift once', async () => {
  const game = await enter('mid');
  const before = game.me().diamond;
  const panel = game.open('showFollowUI');
  manner = 'silent';
  // The first press blocks the others until an answer comes or eight seconds pass.
  for (let i = 0; i < 3; i++) panel.press();
  expect(calls).toEqual(['OsTrelFollow']);
  // Nine seconds outlast that wait, so the next press reaches the host as the second call.
  director.run(9);
  manner = 'twice';
  panel.press();
  expect([calls.length, game.me().diamond - before, toasts()]).toEqual([2, 100, [Lang[104069]]]);
  expect(summonVo.lastCollectionTime).toBeGreaterThan(0);
  expect(game.panel(FollowUI)).toBeUndefined();
});

// The numbers count per platform: 1089 is the own list on wx but not on qq.
test.each([
  ['wx', 1104, true],
  ['wx', 1089, true],
  ['qq', 1022, true],
  ['qq', 1089, false],
  ['wx', 1001, false],
])("on %s, opened as %i: whether that is the player's own list", async (platform, scene, canClaim) => {
  const game = await enter('mid');
  globalThis.gameHost!.sdkConfig!.platform = platform;
  // Must be set before the panel opens, since its `start` decides there and then whether the gift
  // can be claimed.
  globalThis.onShowArgs = { scene };
  const panel = game.open('showCollectWeCharGameUI');
  expect([panel.claimBtn.interactable, panel.mask.active]).toEqual([canClaim, !canClaim]);
  const before = game.me().diamond;
  if (canClaim) panel.claim();
  else panel.tellWay();
  expect([game.me().diamond - before, toasts()]).toEqual(canClaim ? [500, []] : [0, [Lang[100772]]]);
});

test('only an account with a code sees it', async () => {
  const game = await enter('mid');
  // Without a code the panel destroys its node in `start`, and opening it throws.
  expect(() => game.open('showMiniOldGetGold')).toThrow();
  gameRoleDataManager.roleVo.bindCode = 'A1B2';
  expect(game.open('showMiniOldGetGold').code.string).toBe('A1B2');
});

test('what is said in one portal is sent once that agrees, and once a press', async () => {
  const game = await enter('mid');
  Object.assign(globalThis.gameHost!.loginData!, { cch_id: 484 });
  platformHelper.platformType = PlatformType.rIrid;
  const sent = vi.spyOn(serviceProxy, 'chatSend').mockImplementation(() => {});
  const panel = game.open('showChatUI', 1, 0);
  // Only the last manner agrees, so of six presses a single message may go out: neither its second
  // press nor its second answer sends another.
  for (const how of ['refuses', 'silent', 'twice'] as const) {
    manner = how;
    panel.editBox.string = `说${how}`;
    panel.btn_send();
    panel.btn_send();
    // Lets the silent request run out before the next manner is tried.
    director.run(9);
  }
  // A plain assignment, so it has to be put back by hand for later tests.
  platformHelper.platformType = PlatformType.local;
  expect(sent.mock.calls.map(([fields]) => fields)).toEqual([{ channel: 1, receiver: 0, msg: '说twice' }]);
});
