/*
 * Taps a price four times on two channels, with a spy as the host's till, and compares how often
 * the till opened with what the player was told. Clock, platform type and host are global, so they
 * are reset after each run.
 */
import { afterEach, expect, test, vi } from 'vitest';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import { standInHost } from '~/dev/standInHost';
import { director } from '~/engine';
import { HandClock, useClock } from '~/engine/clock';
import { buttonsIn, enter, tap, textsIn } from '~/testing';
import uicreator from '../uicreator';

afterEach(() => {
  vi.restoreAllMocks();
  useClock();
  platformHelper.setPlatformType(PlatformType.local);
  globalThis.gameHost = undefined;
});

test.each([
  ['ostrelH5', PlatformType.ostrelH5],
  ['wanba', PlatformType.wanba],
])('who taps on at a price in %s opens one till, and the next one later', async (evn, type) => {
  const game = await enter('mid');
  const till = vi.fn();
  globalThis.gameHost = standInHost(evn, { note() {}, till });
  platformHelper.setPlatformType(type);
  const toast = vi.spyOn(uicreator, 'showToast');
  const clock = new HandClock(Date.now());
  useClock(clock);
  // Frames and clock move together, so neither lags behind: 0.7 adds 700 milliseconds.
  const wait = (seconds: number) => {
    director.run(seconds);
    clock.advance(1000 * seconds);
  };
  const panel = game.open('showRechargeUI', undefined);
  const price = buttonsIn(panel.node).find(({ node }) => /^￥?6元?$/.test(textsIn(node)))!.node;
  game.late(1.5);
  const seen = [0.7, 0.7, 3, 3].map(pause => {
    tap(price);
    wait(pause);
    return till.mock.calls.length;
  });
  // Four taps make two openings and two toasts; the counts after the first two taps aren't
  // compared.
  expect([seen.slice(2), toast.mock.calls]).toEqual([
    [1, 2],
    [['请稍后再试'], ['请稍后再试']],
  ]);
});
