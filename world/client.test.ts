import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import WebSocket from 'ws';
import { stores } from '~/data/callStore';
import ConnectType from '~/data/enums/ConnectType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import type { loginBack } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { startWorld } from './main';
import { exchange } from './testing';

/** The game's own connection and stores against the world. */

const tables = modelData.data;
const { find } = stores;
let world: Awaited<ReturnType<typeof startWorld>>;

beforeAll(async () => {
  vi.stubGlobal('WebSocket', WebSocket);
  stores.find = name => ({ packageData, stanceData })[name];
  world = await startWorld({ port: 0, file: '' });
});
afterAll(async () => {
  netEngine.close();
  await world.close();
  stores.find = find;
  modelData.data = tables;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

async function signIn(): Promise<Reply<loginBack>> {
  const secret = await exchange(world.port, 'max');
  netEngine.init(ConnectType.webSocket, `ws://127.0.0.1:${world.port}/websocket`);
  await new Promise<void>(resolve => netEngine.connect(resolve));
  return new Promise(resolve => serviceProxy.login({ secret, serverId: 120 }, resolve));
}

it('holds what the world holds, also when the line was cut between a command and its pushes', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const reply = await signIn();
  gameRoleDataManager.initUser(reply);
  gameRoleDataManager.initUserData(reply);

  const held = () => ({
    power: gameRoleDataManager.roleVo.capacity,
    heroes: packageData.generalList.map(({ id, LV, num, status }) => [id, LV, num, status]),
    relics: packageData.relicList.map(({ id, level, num, status }) => [id, level, num, status]),
    items: [...packageData.itemList, ...packageData.gadList].map(({ xmlId, num }) => [xmlId, num]).sort(),
    slots: stanceData.stanceList.map(slot => [slot.generalId, slot.relice, slot.equipment]),
  });
  const there = () => {
    const me = world.world.state.players[reply.body.userId];
    return {
      power: me.capacity,
      heroes: me.generalList.map(({ id, level, num, status }) => [id, level, num, status]),
      relics: me.relicList.map(({ id, level, num, status }) => [id, level, num, status]),
      items: me.backpackList.map(({ itemId, num }) => [itemId, num]).sort(),
      slots: me.stanceList.map(slot => [slot.generalId, slot.relic, slot.equipment]),
    };
  };
  expect(held()).toEqual(there());

  const [slot, other] = reply.body.stanceList;
  const relicId = reply.body.relicList.find(relic => relic.num > 1)!.id;
  const wear = { location: 0, ids: other.equipment };
  await new Promise(resolve => serviceProxy.equipRelic({ location: 0, relicId }, resolve));
  await new Promise(resolve => serviceProxy.equipEquipmentSend(wear, resolve));
  expect(held()).toEqual(there());

  world.world.lines.get(reply.body.userId)!.silent = ['all'];
  serviceProxy.generalLevelUp({ id: slot.generalId, level: 5 }, () => {});
  await vi.waitFor(() => expect(held()).not.toEqual(there()));
  gameRoleDataManager.refreshTimeData(await signIn());
  expect(held()).toEqual(there());
});
