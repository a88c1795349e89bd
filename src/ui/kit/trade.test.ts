/*
 * Covers both sides of paying: the line that shows a price against what the player holds, and
 * `pay`, which must book a purchase once. The price tests put a role with known amounts into the
 * shared data manager and read the texts and sizes of the cells. The payment tests replace the
 * calls to server and channel with spies, then call the captured callbacks by hand, so that the
 * order of taps and answers is fixed. Role and platform are shared by the whole module and are put
 * back at the end.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { keepUpToDate } from '~/data/payments';
import RoleVo from '~/data/player/RoleVo';
import type { ChargeRow } from '~/data/rows';
import { Component, director, loadLayout, Node } from '~/engine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '../uicreator';
import { column } from './blocks';
import { pay } from './buyPack';
import type CostLine from './CostLine';
import { COST_TEXT, CostCell } from './CostLine';
import { stand } from './testing';
import { costLine } from './trade';

// Only `isDayKnown` is replaced; the rest of the module stays real.
vi.mock(import('~/data/server/information'), async load => ({ ...(await load()), isDayKnown: () => true }));

/**
 * Read while the module loads, before `beforeAll` puts another role in its place, so that
 * `afterAll` can give it back.
 */
const { roleVo } = gameRoleDataManager;
const charge = (id: number) => ({ id, price: 6 }) as ChargeRow;

class Shop extends Component {
  price!: CostLine;
}

beforeAll(async () => {
  await loadLayout();
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { gold: 50, money: 1_520_000 });
});
afterAll(() => {
  gameRoleDataManager.roleVo = roleVo;
  platformHelper.platformType = PlatformType.local;
});

test('a price tells what is held, and leads to more of the first thing that is short', () => {
  const shown = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
  const { price } = stand(Shop, costLine('price'));
  price.show('10002_50,10001_80000');
  // Held and needed are two labels of one cell; joined they read "50/50". Holding exactly the
  // price is enough.
  const texts = price.node.children.map(node => {
    const { held, needed } = node.components.find(part => 'needed' in part) as CostCell;
    return held.string + needed.string;
  });
  expect([texts, price.missing(), shown.mock.calls]).toEqual([['50/50', '152万/8万'], undefined, []]);
  price.quick = 7;
  // Two things are short here, money by 2000000 - 1520000 = 480000 and gold by 1. Only the first
  // in the order of the text is reported, and `quick` isn't handed on for it.
  price.show('10002_50,10001_2000000,10002_51');
  expect([price.missing(), shown.mock.lastCall]).toEqual([
    '',
    [10_001, undefined, undefined, 10_001, 480_000],
  ]);
  // With gold alone short by 51 - 50 = 1, the 7 of `quick` arrives as the third argument.
  price.show('10002_51');
  expect([price.missing(), shown.mock.lastCall]).toEqual(['', [10_002, undefined, 7, 10_002, 1]]);
  // A payment brings more while it is open. The cell stays: a finger may rest on it
  const [cell] = price.node.children;
  gameRoleDataManager.roleVo.gold = 60;
  director.run(0.1);
  expect([cell!.getComponent(CostCell)!.held.string, price.node.children]).toEqual(['60', [cell]]);
  gameRoleDataManager.roleVo.gold = 50;
  shown.mockRestore();
});

test('long prices and long numbers stay within their place', () => {
  const { roleVo } = gameRoleDataManager;
  gameRoleDataManager.roleVo = Object.assign(new RoleVo(), { gold: 12_345_678, money: 12_345_678 });
  const tree = column<Shop>({ w: 500 }, costLine('price'));
  const { price } = stand(Shop, tree);
  const wide = ({ width, scale }: Node) => width * scale;
  price.show('10002_12345678');
  const { held, needed, numbers } = price.node.children[0]!.getComponent(CostCell)!;
  const texts = wide(held.node) + wide(needed.node);
  // The line keeps its scale of 1: a single long price shrinks inside its cell, until both texts
  // together are as wide as `COST_TEXT`.
  expect([price.node.scale, Math.round(texts * numbers.scale)]).toEqual([1, COST_TEXT]);
  // Three cells of 200 with two gaps of 12 would take 624, so the whole line has to come down to
  // the 500 of its column.
  price.show('10002_1,10001_1,10002_2');
  expect(Math.round(wide(price.node))).toBe(500);
  gameRoleDataManager.roleVo = roleVo;
});

test('a purchase is paid once however often it is tapped', () => {
  const panel = director.canvas.addChild(new Node('panel')).addComponent(Shop);
  const sent = vi.spyOn(serviceProxy, 'recharge').mockImplementation(() => {});
  const given = vi.spyOn(globalManager, 'receiveAndShow').mockImplementation(() => {});
  const book = vi.fn();
  pay(panel, charge(7), book);
  // The first request has no answer yet, so this tap must not send another.
  pay(panel, charge(7), book);
  expect(sent.mock.calls.map(([fields]) => fields)).toEqual([{ id: 7 }]);
  // Plays the server's answer through the callback that `pay` handed over; only then is the
  // purchase booked.
  sent.mock.lastCall![1]!({ head: { cmd: 0, result: 1, sendTime: 0 }, body: {} } as Reply<never>);
  expect([given.mock.calls.length, book.mock.calls.length]).toEqual([1, 1]);
  for (const spy of [sent, given]) spy.mockRestore();
});

test('of payments under way each is booked once and the state is asked for, in whatever order they are told', () => {
  const panel = director.canvas.addChild(new Node('panel')).addComponent(Shop);
  const heart = vi.spyOn(globalManager, 'heartbeat').mockImplementation(() => {});
  const given = vi.spyOn(globalManager, 'receiveAndShow').mockImplementation(() => {});
  const channel = vi.spyOn(platformHelper, 'rechage').mockImplementation(() => {});
  const asked = vi.fn();
  keepUpToDate(panel, asked);
  const booked: number[] = [];
  platformHelper.platformType = PlatformType.wanba;
  // Both are under way before either is told, so a report has to find its own purchase by the
  // charge's id.
  for (const id of [8, 9]) pay(panel, charge(id), () => booked.push(id));
  // The channel's word brings the server's
  channel.mock.lastCall![1]!(undefined);
  expect([booked, heart.mock.calls.length]).toEqual([[], 1]);
  const report = (chargeId: number, cpOrder: string) =>
    globalManager.onChargeBack({ chargeId, cpOrder, money: 600, itemVoList: [] });
  // 9 is told before 8 and booked first. The second report of order b neither books nor shows
  // anything again, but the state is asked for all the same: 4 times for 4 reports. 10 has no
  // purchase waiting here, so it is shown but not booked.
  for (const [id, order] of [
    [9, 'b'],
    [8, 'a'],
    [9, 'b'],
    // Begun before the page was loaded
    [10, 'c'],
  ] as const)
    report(id, order);
  expect([booked, asked.mock.calls.length, given.mock.calls.length]).toEqual([[9, 8], 4, 3]);
  for (const spy of [heart, given, channel]) spy.mockRestore();
});
