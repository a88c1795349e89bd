import { decode, encode, type Fields } from './codec';

const list = <T>(count: number, make: (id: number) => T) =>
  Array.from({ length: count }, (_, i) => make(i + 1));

/** The login reply of a role that owns two of everything. */
function largeAccount(): Fields<'loginBack'> {
  const owned = (id: number) => ({ id, status: id % 2, num: 12_345 });
  const exp = 1_234_567_890;
  const grown = { level: 150, enchantmentLv: 12, enchantmentExp: 345 };
  return {
    sid: '0123456789abcdef',
    userId: 100_001,
    userName: '勇者',
    coins: 1_234_567_890_123,
    diamond: 1_234_567_890,
    capacity: 98_765_432_100,
    playerLog: { generalLogList: list(300, id => id), equipLogList: list(600, id => 30_000 + id) },
    backpackList: list(800, id => ({ itemId: 10_000 + id, num: 12_345, gainTime: 1_700_000_000 })),
    generalList: list(400, id => ({
      ...owned(id),
      level: 150,
      exp,
      generalXmlId: id,
      skillLevel: [150, 150, 150, 150, 150, 150],
      troopEquipLevel: [20, 20, 20, 20],
      starForceBead: list(11, bead => bead),
    })),
    equipmentList: list(1200, id => ({ ...owned(id), ...grown, equipmentId: 30_000 + id, cost: 1_234_567 })),
    runeList: list(800, id => ({ ...owned(id), ...grown, exp, xmlId: 80_000 + id, type: 5 })),
    gemList: list(400, id => ({ ...owned(id), xmlId: 60_000 + id, type: 6 })),
    relicList: list(200, id => ({ ...owned(id), xmlId: 52_000 + id, level: 20 })),
    taskList: list(200, taskId => ({ taskId, status: 1, curValue: 12_345, beginTime: 1_700_000_000 })),
  };
}

/** Milliseconds of one run: the middle of many. */
function time(run: () => unknown): number {
  const times = list(40, () => {
    const began = performance.now();
    run();
    return performance.now() - began;
  });
  return times.sort((a, b) => a - b)[times.length / 2]!;
}

/** The login reply of a large account on the wire, beside JSON of the same record. */
export async function benchWire(): Promise<{ name: string; value: number; unit: string }[]> {
  const account = largeAccount();
  const bytes = encode('loginBack', account);
  const body = decode('loginBack', bytes);
  const text = JSON.stringify(body);
  const [writing, reading] = [
    time(() => encode('loginBack', account)),
    time(() => decode('loginBack', bytes)),
  ];
  return [
    { name: 'login reply: encode', value: writing, unit: 'ms' },
    { name: 'login reply: decode', value: reading, unit: 'ms' },
    { name: 'login reply: encode / JSON', value: writing / time(() => JSON.stringify(body)), unit: '×' },
    { name: 'login reply: decode / JSON', value: reading / time(() => JSON.parse(text)), unit: '×' },
    {
      name: 'login reply: size / JSON',
      value: bytes.length / new TextEncoder().encode(text).length,
      unit: '×',
    },
  ];
}
