/*
 * Logs in with a few things of several kinds and checks that ownedOf adds them up, then checks
 * that each currency of a role is both counted and accepted as payment. The bag is filled once for
 * the whole file.
 */
import { beforeAll, expect, test } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import RoleVo from '~/data/player/RoleVo';
import timeUtil from '~/data/timeUtil';
import type { loginBack } from '~/net/messages.generated';
import { tables } from '../../../world/tables';
import { currencies } from '../../../world/things';
import { firstShort } from '../kit/costs';
import { ownedOf } from './owned';

/**
 * Ids come from the first row of each table, so these tables must not be empty, but their contents
 * may change freely.
 */
const [hero, ball, weapon, relic] = [
  tables.Generals,
  tables.DragonBalls,
  tables.MagicWeapons,
  tables.Relics,
].map(rows => Object.values(rows)[0]!.id) as [number, number, number, number];
const FRAGMENT = 20_601;

beforeAll(() => {
  modelData.addData(structuredClone(tables));
  packageData.matchLogin({
    generalList: [
      { id: 1, generalXmlId: hero, num: 2 },
      { id: 2, generalXmlId: hero },
    ],
    dragonBallList: [{ id: 3, xmlId: ball, num: 4 }],
    magicWeaponList: [{ id: 5, xmlId: weapon, num: 1 }],
    relicList: [{ id: 6, xmlId: relic, num: 3 }],
    backpackList: [{ itemId: FRAGMENT, num: 5 }],
  } as unknown as loginBack);
});

// The second hero entry has no num and still counts as one: 2 + 1 = 3.
test.each([
  ['heroes', hero, 3],
  ['dragon balls', ball, 4],
  ['magic weapons', weapon, 1],
  ['relics', relic, 3],
  ['emblem fragments', FRAGMENT, 5],
])('%s that are owned are counted', (_, id, count) => expect(ownedOf(id)).toBe(count));

test('every currency of the role is counted and can be paid with', () => {
  const role = Object.assign(new RoleVo(), { level: 60, lastRecoverPrestigeTime: timeUtil.getCurTime() });
  gameRoleDataManager.roleVo = role;
  for (const id of Object.keys(currencies).map(Number)) {
    role.syncPlayerAttr([{ itemId: id, num: 7 }]);
    // Holding 7 pays a price of 7, so nothing is short; a price of 8 reports the 7 held. The id
    // stands in the result so that a failure names its currency.
    expect([id, ownedOf(id), firstShort([{ id, num: 7 }]), firstShort([{ id, num: 8 }])?.held]).toEqual([
      id,
      7,
      undefined,
      7,
    ]);
  }
});
