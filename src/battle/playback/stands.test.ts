/*
 * Checks which stand findStand gives to movers at different heights, using bare objects instead of
 * units: 0 is above, 1 beside, 2 below.
 */
import { describe, expect, it } from 'vitest';
import { findStand, type Stander } from './stands';

describe('around one that is attacked stand', () => {
  const stander = (y: number): Stander => ({
    node: { y },
    isDead: false,
    standTargetPosIndex: -1,
    attackerFightUnits: [],
    busyPositions: new Set(),
  });
  const around = (...ys: number[]) => {
    const target = stander(0);
    target.attackerFightUnits = ys.map(stander);
    return { target, movers: target.attackerFightUnits };
  };
  const standsOf = ({ target, movers }: ReturnType<typeof around>) =>
    movers.map(mover => findStand(target, mover));

  it('those from above above, those from below below, one alone beside', () => {
    // The lower mover sees the free stands in reverse and the lowest attacker first, so it gets 2.
    expect(standsOf(around(90, -90))).toEqual([0, 2]);
    expect(standsOf(around(-90))).toEqual([1]);
    expect(standsOf(around(90, 60, 30, 10))).toEqual([0, 1, 2, -1]);
  });

  it('two that attack each other are not both beside', () => {
    const { target, movers } = around(90);
    // The target attacks back, which rules out the stand beside; the mover then takes the first
    // free one from above.
    movers[0]!.attackerFightUnits.push(target);
    expect(findStand(target, movers[0]!)).toBe(0);
  });

  it('nobody in the place of the living; the fallen make room', () => {
    const { target, movers } = around(90, 60);
    const [first, second] = movers as [Stander, Stander];
    first.standTargetPosIndex = 0;
    // Index and busy set go together: a fallen attacker's index tells which stand to free.
    target.busyPositions.add(0);
    expect(findStand(target, second)).toBe(1);
    Object.assign(first, { isDead: true });
    expect(findStand(target, second)).toBe(0);
  });
});
