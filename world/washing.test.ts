/*
 * Checks how a magic weapon gains, keeps, changes and loses the attributes in its places when it
 * is advanced, set back, washed or made new. Each test first puts the weapon at a level with a
 * given text, then sends a command and compares result, text and materials spent or returned.
 * Where chance matters, Math.random is fixed after that setup and restored after each test.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { desk, visit } from './testing';
import { countOf, giveOne } from './things';

const SHARD = 20_233;
const STONES = [20_234, 20_235] as const;
const [FIRST, SECOND] = ['phyAtk_R:5:9.6', 'hpMax_R:1:1.2'];

describe('a magic weapon', () => {
  const made = desk('max');
  let peer: ReturnType<typeof visit>;
  const weapon = () => {
    const me = peer.me();
    return me.magicWeaponList.find(({ id }) => id === me.stanceList[0].magicWeapon)!;
  };
  const edit = (change: Parameters<typeof made.world.edit>[1]) =>
    void made.world.edit(peer.me().userId, change);
  /** At a level, with something in its places. */
  const put = (level: number, magicWeaponPropAttr: string) => {
    // The id is taken first because the change must go to the record that edit hands in, not to
    // the object that weapon() found.
    const { id } = weapon();
    edit(
      me =>
        void Object.assign(me.magicWeaponList.find(one => one.id === id)!, { level, magicWeaponPropAttr }),
    );
  };

  beforeEach(() => {
    peer = visit(made.world, 'max');
    edit(me => {
      for (const item of [SHARD, ...STONES]) giveOne(me, item, 1000);
    });
  });
  afterEach(() => void vi.restoreAllMocks());

  // The first two cases put the odds above 50 and at most 90 percent: 0.5 fills the place, 0.9
  // doesn't. In the last case 0.9 still answers 2, since openPlace finds the old attribute before
  // it draws.
  it.each([
    { what: 'a place is filled', level: 2, before: '', chance: 0.5, result: 2, places: 1 },
    { what: 'a place stays empty', level: 2, before: '', chance: 0.9, result: 1, places: 0 },
    { what: 'a level opens none', level: 3, before: FIRST, chance: 0.5, result: 1, places: 1 },
    { what: 'one beside an empty place', level: 5, before: '', chance: 0.5, result: 2, places: 1 },
    {
      what: 'what was there is there again',
      level: 5,
      before: `,${FIRST}`,
      chance: 0.9,
      result: 2,
      places: 1,
    },
  ])('advances: $what', ({ level, before, chance, result, places }) => {
    put(level, before);
    vi.spyOn(Math, 'random').mockReturnValue(chance);
    expect(peer.ask('levelUpMagicWeapon', { id: weapon().id }).result).toBe(result);
    const { magicWeaponPropAttr: after } = weapon();
    // Empty places are left out of the count: ",phyAtk_R:5:9.6" splits into two texts but holds
    // one attribute.
    expect([weapon().level, after.split(',').filter(Boolean).length]).toEqual([level + 1, places]);
    if (before) expect(after).toBe(before);
  });

  it('keeps what is in its places when it goes a step back', () => {
    put(6, `${FIRST},${SECOND}`);
    const shards = countOf(peer.me(), SHARD);
    expect(peer.ask('levelDownMagicWeapon', { id: weapon().id }).result).toBe(1);
    // The second attribute stays in the text although its place opens only on the step from 5 to
    // 6, which is why advancing again finds it there.
    expect([weapon().level, weapon().magicWeaponPropAttr]).toEqual([5, `${FIRST},${SECOND}`]);
    expect(countOf(peer.me(), SHARD) - shards).toBe(30);
  });

  it.each([
    { what: 'another value', index: 0, type: 0, result: 1, price: 5 },
    { what: 'another attribute', index: 0, type: 1, result: 1, price: 1 },
    { what: 'an empty place', index: 1, type: 0, result: -7, price: 0 },
    { what: 'the price of the second that holds something', index: 2, type: 0, result: 1, price: 8 },
    { what: 'a place still closed', index: 3, type: 1, result: -4, price: 0 },
  ])('is washed: $what', ({ index, type, result, price }) => {
    // Level 9 opens three places, so index 3 is refused despite its text. Index 2 costs 8 as the
    // second filled one; the empty place before it isn't counted.
    put(9, `${FIRST},,${SECOND},${FIRST}`);
    const before = weapon().magicWeaponPropAttr.split(',');
    const stones = countOf(peer.me(), STONES[type]);
    vi.spyOn(Math, 'random').mockReturnValue(0.31);
    expect(peer.ask('clearMagicWeapon', { id: weapon().id, index, type }).result).toBe(result);
    expect(stones - countOf(peer.me(), STONES[type])).toBe(price);
    const after = weapon().magicWeaponPropAttr.split(',');
    expect(after.flatMap((text, place) => (text === before[place] ? [] : place))).toEqual(
      result === 1 ? [index] : [],
    );
    if (result !== 1) return;
    const [was, is] = [before, after].map(texts => texts[index].split(':'));
    // Another attribute keeps grade and value. Another value keeps the name: with a highest max of
    // 10, 0.31 gives 31 whole tenths, plus one makes 3.2, and 2 is the lowest grade reaching that.
    if (type) expect([is[0] !== was[0], is.slice(1)]).toEqual([true, was.slice(1)]);
    else expect(is).toEqual([was[0], '2', '3.2']);
  });

  it('is not washed without stones', () => {
    put(3, FIRST);
    edit(me => {
      me.backpackList = me.backpackList.filter(({ itemId }) => itemId !== STONES[0]);
    });
    expect(peer.ask('clearMagicWeapon', { id: weapon().id, index: 0, type: 0 }).result).toBe(-3);
  });

  it('is made new while it is worn, and stays worn', () => {
    put(2, FIRST);
    const { id } = weapon();
    const shards = countOf(peer.me(), SHARD);
    expect(peer.ask('rebirth', { type: 13, id }).result).toBe(1);
    // weapon() searches by the id in the first slot, so finding it at all shows that the slot
    // still holds it.
    expect(weapon()).toMatchObject({ id, level: 0, magicWeaponPropAttr: '', status: 1 });
    expect(countOf(peer.me(), SHARD) - shards).toBe(15);
    expect(peer.ask('rebirth', { type: 13, id }).result).toBe(-2);
  });
});
