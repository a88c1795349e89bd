import { beforeAll, expect, test } from 'vitest';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { loginBack } from '~/net/messages.generated';
import { tables } from '../../../world/tables';
import { ownedOf } from './owned';

const [hero, ball, weapon] = [tables.Generals, tables.DragonBalls, tables.MagicWeapons].map(
  rows => Object.values(rows)[0]!.id,
) as [number, number, number];

beforeAll(() => {
  modelData.addData(structuredClone(tables));
  packageData.matchLogin({
    generalList: [
      { id: 1, generalXmlId: hero, num: 2 },
      { id: 2, generalXmlId: hero },
    ],
    dragonBallList: [{ id: 3, xmlId: ball, num: 4 }],
    magicWeaponList: [{ id: 5, xmlId: weapon, num: 1 }],
  } as unknown as loginBack);
});

test.each([
  ['heroes', hero, 3],
  ['dragon balls', ball, 4],
  ['magic weapons', weapon, 1],
])('%s that are owned are counted', (_, id, count) => expect(ownedOf(id)).toBe(count));
