/*
 * Checks whose the wings are, their free and their paid activation, the news about them and the
 * cheers. The first test feeds records straight into the stores; the others play through panels
 * against a game world, let time pass with director.run, and compare the world's state with what
 * the panels show.
 */
import { afterEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import activeData from '~/data/stores/activeData';
import moneyWingsData from '~/data/stores/moneyWingsData';
import { standInHost } from '~/dev/standInHost';
import { director } from '~/engine';
import { HandClock, useClock } from '~/engine/clock';
import { enter, tap } from '~/testing';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';
import { control } from '../../../world/control';
import { noteSpent } from '../../../world/events/ledger';
import { periodOf, setEvent } from '../../../world/events/schedule';
import { giveWings } from '../../../world/shared/wings';
import MoneyWingsClickAwakeUI from './MoneyWingsClickAwakeUI';
import MoneyWingsGetOrAwakeUI from './MoneyWingsGetOrAwakeUI';

// Clock, platform and host are global, so what one test replaces would otherwise leak into the
// next.
afterEach(() => {
  useClock();
  platformHelper.setPlatformType(PlatformType.local);
  globalThis.gameHost = undefined;
});

test('who the wings belong to, over whom they shine, and where the button of the city leads', async () => {
  await enter('late');
  const { userId } = gameRoleDataManager.roleVo;
  const mine = Number(gameRoleDataManager.serverInfo!.zoneid);
  const wings = { userId: 7, serverId: mine, name: '', generalXmlId: 1, status: 1 };
  // Puts one situation into the stores and answers, in this order: my server, my wings, active
  // status.
  const told = (record: object | 0, isOpen: boolean, isNew = false) => {
    activeData.initDataList(isOpen ? [{ type: 65, beginTime: 0, endTime: 9, param: 0 }] : []);
    moneyWingsData.setInit(record);
    moneyWingsData.haveTuiSong = isNew;
    return [moneyWingsData.isMyServer(), moneyWingsData.isMyWings(), moneyWingsData.getActiveStatus()];
  };
  expect(told({}, false)).toEqual([false, false, undefined]);
  expect(told(0, true)).toEqual([false, false, 1]);
  expect(told(0, true, true)).toEqual([false, false, 1]);
  expect(told(wings, false)).toEqual([true, false, 2]);
  expect(told({ ...wings, userId }, true)).toEqual([true, true, 1]);
  // The new flag turns 1 into 2 here, where wings exist; without a record it changed nothing
  // above.
  expect(told({ ...wings, userId }, true, true)).toEqual([true, true, 2]);
  // The same user id on another server doesn't make the player their owner.
  expect(told({ ...wings, userId, serverId: mine + 1 }, false)).toEqual([false, false, 2]);
});

test('their owner activates them after a count-down; others see the news for a while', async () => {
  const game = await enter('max');
  giveWings(game.world, game.me());
  expect(moneyWingsData.isMyWings()).toBe(true);
  const panel = game.open('showMoneyWingsClickAwakeUI', undefined, undefined);
  expect([panel.caption.string, panel.left.string]).toEqual(['点击激发', '剩余次数：1']);
  // Goes straight to the count-down, past the confirmation that btn_clickJiFa asks for first.
  panel.btn_ok();
  // The count-down takes four seconds: after 3.5 nothing has been sent yet, after 4.5 the wings
  // are activated and the panel is closed.
  director.run(3.5);
  expect(game.world.state.wings!.status).toBe(0);
  director.run(1);
  expect([game.world.state.wings!.status, game.panel(MoneyWingsClickAwakeUI)]).toEqual([1, undefined]);
  // The second activation is bought, once
  const again = game.open('showMoneyWingsClickAwakeUI', undefined, undefined);
  expect(again.caption.string).toBe('648元激发');
  // Who is told to try later can do so
  config.isCloseCharge = true;
  // Pressed while charging is closed, this must neither use up the activation nor block the second
  // press on the same panel.
  again.btn_clickJiFa();
  config.isCloseCharge = false;
  again.btn_clickJiFa();
  director.run(1);
  expect([game.world.state.wings!.status, game.panel(MoneyWingsClickAwakeUI)]).toEqual([2, undefined]);

  const show = (userId: number) => {
    const faithWingInfo = { ...game.world.state.wings!, userId, status: 0 };
    // The panel takes its texts from the record it is opened with, but asks the store whether the
    // wings are the player's, so both get the same one.
    moneyWingsData.setInit(faithWingInfo);
    const news = game.open('showMoneyWingsGetOrAwakeUI', { faithWingInfo }, undefined);
    // The fox runs for 1.1 seconds and flies for 1.8, so the news is up after 2.9.
    director.run(3.5);
    expect(news.news.active).toBe(true);
    // Seven seconds of news end at about 9.9, well within the 11.5 that have passed by now.
    director.run(8);
    return !!game.panel(MoneyWingsGetOrAwakeUI);
  };
  expect([show(5), show(game.me().userId)]).toEqual([false, true]);
});

test('who leaves the till of the second activation unpaid can open it again, until one is paid', async () => {
  const game = await enter('max');
  // Starts with the first activation used, so that the button leads to a purchase.
  giveWings(game.world, game.me(), 1);
  const till = vi.fn();
  globalThis.gameHost = standInHost('ostrelH5', { note() {}, till });
  platformHelper.setPlatformType(PlatformType.ostrelH5);
  const clock = new HandClock(Date.now());
  useClock(clock);
  const panel = game.open('showMoneyWingsClickAwakeUI', undefined, undefined);
  for (const opened of [1, 2]) {
    tap(panel.activate);
    director.run(3);
    clock.advance(3000);
    // The mock only counts and never pays, so the total grows by one with each round.
    expect(till).toHaveBeenCalledTimes(opened);
  }
  // The payment arrives after the panel that opened the till is gone; the new panel has to notice
  // it and hide its button.
  panel.node.destroy();
  const { activate } = game.open('showMoneyWingsClickAwakeUI', undefined, undefined);
  control('paid', { world: game.world, query: new URLSearchParams({ login: 'max' }), body: {} });
  director.run(1);
  expect([game.world.state.wings!.status, activate.active]).toEqual([2, false]);
});

test('a cheer brings points at once, and there are only three', async () => {
  const game = await enter('max');
  setEvent(game.world, 65, { days: 3 });
  // Only a ranked player's place gets a cheer button, so somebody must have spent something.
  game.world.edit(game.me().userId, me => noteSpent(me, 60_000));
  activeData.initDataList([periodOf(game.world, 65)!]);
  const page = game.open('showMoneyWingsUI');
  // Looked up anew each time, because a cheer redraws the page and its places.
  const first = () => page.ranks.getData().array.find(({ deed }) => deed)!;
  const value = () => Number(/\d+/.exec(first().value!)![0]);
  const before = value();
  for (let i = 0; i < 4; i++) {
    first().deed!.press();
    director.run(0.3);
    // With no cheers left, the fourth press shows a toast instead of a confirmation, so there may
    // be no layer to press.
    game.panel(ConfirmLayer)?.sureBtnClick();
    director.run(0.3);
  }
  // Three cheers of 100 points each; the fourth adds nothing.
  expect(value() - before).toBe(300);
});
