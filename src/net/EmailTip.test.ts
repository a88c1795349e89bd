/*
 * Opens the tip from its layout and checks its texts and what closing it sets off. The table test
 * gives `init` its arguments under a given login and city state, closes the tip in both ways and
 * compares which stubs were called. The last test plays the end of a new login by hand. Login flag
 * and city live in shared singletons, so both tests set them before `init`.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import platformHelper from '~/channels/platformHelper';
import globalManager from '~/data/globalManager';
import { director, loadLayout, Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import layout from '~prefabs/module/mail/emailTip';
import EmailTip from './EmailTip';

const retry = vi.fn();
/**
 * The keys double as the names in the table's last column, which must be in alphabetical order
 * because the called names are sorted.
 */
const spies = {
  logout: vi.spyOn(platformHelper, 'logout'),
  reLogin: vi.spyOn(globalManager, 'reLogin'),
  toast: vi.spyOn(uicreator, 'showToast'),
  waiting: vi.spyOn(uicreator, 'showWaiting'),
  retry,
};

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await loadLayout();
});
beforeEach(() => {
  director.setScene(new Node('test'));
  // The empty implementation goes in after the reset, so that no test really logs out.
  for (const spy of Object.values(spies)) spy.mockReset().mockImplementation(() => {});
});
afterAll(() => {
  globalManager.is8001 = false;
  gameContext.mainCity = undefined;
  vi.restoreAllMocks();
});

type Told = [mode: number, text?: string, retry?: () => void];

test.each<[string, Told, { taken?: boolean; city?: boolean }, number, number, (keyof typeof spies)[]]>([
  ['signs in again', [0], { city: true }, 100226, 100227, ['reLogin', 'waiting']],
  ['starts over before the city', [0], {}, 100226, 100227, ['logout']],
  ['sends the request again', [0, undefined, retry], { city: true }, 100226, 100227, ['retry']],
  ['leaves when signed in elsewhere', [1], { city: true }, 100229, 100225, ['logout']],
  ['leaves when the login has ended', [2], {}, 100230, 100225, ['logout']],
  ['tells of the other place whatever else happens', [2], { taken: true }, 100229, 100225, ['logout']],
  [
    'does not fight back against the other place',
    [0, undefined, retry],
    { taken: true },
    100229,
    100225,
    ['logout'],
  ],
  ['shows a word of the service', [3, '联系客服'], { city: true }, 0, 100225, []],
])('%s', (_, told, { taken = false, city }, message, button, calls) => {
  for (const way of ['close', 'closePanel'] as const) {
    globalManager.is8001 = taken;
    gameContext.mainCity = city ? { isFighting: true } : undefined;
    const node = director.canvas.addChild(layout.instantiate());
    const tip = node.getComponent(EmailTip)!;
    tip.init(...told);
    expect(tip.tipT.string).toBe(told[1] ?? (Lang as Record<number, string>)[message]);
    expect(tip.btnT.string).toBe((Lang as Record<number, string>)[button]);
    tip[way]();
    expect(node.isValid).toBe(false);
    // With mode 0, a city and no retry, `signInAgain` runs: `showWaiting`, then `reLogin`, sorted
    // to reLogin, waiting. No toast, as the stub never calls back.
    expect(
      Object.keys(spies)
        .filter(name => spies[name as keyof typeof spies].mock.calls.length)
        .sort(),
    ).toEqual(calls);
    // Forgets the calls but keeps the stubs, so the second way counts from zero.
    for (const spy of Object.values(spies)) spy.mockClear();
  }
});

test('is done once the login has succeeded', () => {
  globalManager.is8001 = false;
  gameContext.mainCity = { isFighting: true };
  const tip = director.canvas.addChild(layout.instantiate()).getComponent(EmailTip)!;
  tip.init(0);
  tip.close();
  // The stubbed `reLogin` only recorded its callback; calling it here stands for a login that
  // succeeded.
  spies.reLogin.mock.lastCall![0]!();
  expect(spies.toast).toHaveBeenCalledWith(Lang[100231]);
  expect(gameContext.mainCity.isFighting).toBe(false);
});
