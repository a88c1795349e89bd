/*
 * Runs challenges and a replay through `playBattle` against a stubbed network call and a fake
 * city, and checks when the city counts as fighting. A challenge goes out through the `sent` spy,
 * `answer` then plays the server by calling the callback recorded there, and the outcome shows in
 * `hub`, `ended` and `shown`. So `answer` works only after a challenge was sent.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Component, director, Node } from '~/engine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { connectionLost } from '~/net/waiting';
import gameContext from '../gameContext';
import type { Hub } from '../hub';
import uicreator from '../uicreator';
import { playBattle } from './playBattle';
import { replayBattle } from './replayBattle';

vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const shown = vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
const sent = vi.spyOn(serviceProxy, 'revoltFight').mockImplementation(() => {});
const fightData = { fightType: 6, roundList: [], rewardItemList: [], fightResult: { winResult: 0 } };
const answer = (result: number, body: object = {}) =>
  sent.mock.lastCall![1]!({ head: { cmd: 0, result, sendTime: 0 }, body } as Reply<never>);

class Panel extends Component {}
const ended = vi.fn();
let hub: Hub;
let skips: boolean;
const challenge = () =>
  playBattle(panel, {
    send: ['revoltFight', { times: 1 }],
    skips: () => skips,
    ended: (_, won) => ended(won),
  });
let panel: Panel;

// The battle code writes to `hub`, so a new one is made for each test; clearing the mocks keeps
// `lastCall` from reaching back into an earlier test.
beforeEach(() => {
  vi.clearAllMocks();
  skips = false;
  hub = { isFighting: false, checkIsFighting: () => !!hub.isFighting, fight: vi.fn(() => ({})) };
  gameContext.mainCity = hub;
  panel = director.canvas.addChild(new Node('panel')).addComponent(Panel);
});
afterEach(() => {
  gameContext.mainCity = undefined;
});

it('holds the city from before the challenge until the battle is left', () => {
  // The check stands inside the send itself, since afterwards it could not tell whether the city
  // was taken before or after sending.
  sent.mockImplementationOnce(() => expect(hub.isFighting).toBe(true));
  expect([challenge(), challenge()]).toEqual([true, false]);
  answer(1, { fightData });
  expect(hub.isFighting).toBe(true);
  const [record, leave] = vi.mocked(hub.fight!).mock.lastCall!;
  expect(record).toMatchObject({ fightType: 6 });
  // `resultData` is put on the context only after `fight` has returned it, so the mock's returned
  // object is looked at here.
  expect(vi.mocked(hub.fight!).mock.results[0]!.value).toEqual({ resultData: { fightData } });
  // Once the battle plays, the listener for a lost connection has been removed, so the loss must
  // not free the city.
  connectionLost();
  expect(hub.isFighting).toBe(true);
  leave!();
  expect(ended).toHaveBeenCalledWith(true);
});

it.each([
  ['a refusal', () => answer(-2)],
  ['a lost connection', connectionLost],
  ['an answer without a battle', () => answer(1, {})],
])('sets it free after %s', (_, happen) => {
  challenge();
  happen();
  expect(hub.isFighting).toBe(false);
  expect(hub.fight).not.toHaveBeenCalled();
  expect(challenge()).toBe(true);
});

it('leads straight to the result where playing is skipped', () => {
  skips = true;
  challenge();
  answer(1, { fightData });
  expect(hub.isFighting).toBe(false);
  // The third argument is the record's `fightType`.
  expect(shown.mock.lastCall![2]).toBe(6);
});

// The replay lays its own type over the record, so 6 from the answer becomes 168 before the city
// gets it.
it('shows a battle again as one without a result', () => {
  replayBattle(panel, 168, ['revoltFight', { times: 1 }]);
  answer(1, { fightData });
  expect(hub.fight).toHaveBeenCalledWith(expect.objectContaining({ fightType: 168 }), expect.anything());
  expect(shown).not.toHaveBeenCalled();
});
