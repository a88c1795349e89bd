import { afterAll, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import PlatformRoleInfoVo from '~/channels/PlatformRoleInfoVo';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { director, findPrefab, Node } from '~/engine';
import loginServiceProxy from '~/net/loginServiceProxy';
import netEngine from '~/net/netEngine';
import { connectionLost } from '~/net/waiting';
import { enter } from '~/testing';
import Login from './Login';

const { isCheckAgree } = config;
afterAll(() => {
  Object.assign(config, { isCheckAgree, isAudit: false });
  director.setScene(new Node('empty'));
  vi.restoreAllMocks();
});

test('a player whose server was out of reach can press the button again', async () => {
  await enter();
  config.isCheckAgree = false;
  vi.spyOn(Login.prototype, 'start').mockImplementation(() => {});
  vi.spyOn(netEngine, 'init').mockImplementation(connectionLost);
  const connect = vi.spyOn(netEngine, 'connect').mockImplementation(() => {});
  const sent = vi.spyOn(loginServiceProxy, 'login').mockImplementation(() => {});
  director.setScene(findPrefab('scene/login')!.instantiate());
  const login = director.canvas.getComponent(Login)!;
  login.visitorBox.active = false;
  login.platformRoleInfoVo = new PlatformRoleInfoVo();
  gameRoleDataManager.serverInfo = { zoneid: 121, name: '', ip: '', port: 0, state: 1 };
  const isFree = () => [login.enterBtn.interactable, !login.isEntering];

  for (const times of [1, 2]) {
    login.clickEnter();
    login.clickEnter();
    expect([connect.mock.calls.length, ...isFree()]).toEqual([times, false, false]);
    connectionLost();
    expect(isFree()).toEqual([true, true]);
  }
  // The line came back by the player's wish
  connect.mock.lastCall![0]!();
  expect([sent.mock.calls.length, ...isFree()]).toEqual([1, false, false]);

  // Reviewers see no bars, but all is loaded for them, too
  const step = vi.fn();
  vi.spyOn(login.loading, 'begin').mockImplementation(() => login.loading.schedule(step, 0));
  vi.spyOn(gameRoleDataManager, 'initUser').mockImplementation(() => {
    config.isAudit = true;
  });
  sent.mock.lastCall![1]!({ head: { cmd: 102, result: 1, sendTime: 0 }, body: {} } as never);
  director.run(0.1);
  expect([step.mock.calls.length > 0, login.loading.node.opacity]).toEqual([true, 0]);
});
