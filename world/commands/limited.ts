import { isDoubleHour } from '~/contests/goldRoad/hours';
import type { LimitActivityVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Line } from '../line';
import type { Player } from '../player';
import { leagues } from '../shared/leagues';
import { type Mode, phaseOf } from '../shared/phases';
import { siege } from '../shared/siege';
import { hoursFrom } from '../shared/voyages';
import { functionOpen } from '../wear';
import type { World } from '../world';
import { crossWildBoss } from './crossWildBosses';
import { revolt } from './revolt';
import { wildBoss } from './wildBosses';
import { worldBoss } from './worldBoss';

const FUNCTION = 56;
const GOLDEN_ROAD = 39;
/** Seconds before its beginning from which a mode is announced. */
const SOON = 300;
const Status = { AWAY: 0, SOON: 1, RUNNING: 2 };

/** By function: the mode, and the phase for which players come. The revolt always goes on; its rounds are announced. */
const modes: { readonly [id: number]: readonly [Mode, string?] } = {
  8: [revolt],
  12: [worldBoss, 'fight'],
  15: [siege, 'fight'],
  22: [wildBoss, 'here'],
  35: [crossWildBoss, 'open'],
  53: [leagues, 'raid'],
};

/** Until when it runs, or when it begins next. */
function turnOf(world: World, mode: Mode, name = ''): { isOn: boolean; next: number } {
  let phase = phaseOf(world, mode);
  if (phase.name === name) return { isOn: true, next: phase.until };
  if (!name) return { isOn: false, next: phase.until };
  while (phase.name !== name) phase = phaseOf(world, mode, phase.until);
  return { isOn: false, next: phase.since };
}

/** All modes with hours of their own, as they stand now. */
function limitedNow(world: World): LimitActivityVo[] {
  const now = world.seconds();
  const record = (id: number, isOn: boolean, nextTime: number): LimitActivityVo => {
    const isSoon = nextTime - now <= SOON;
    return { id, status: isOn ? Status.RUNNING : isSoon ? Status.SOON : Status.AWAY, nextTime };
  };
  const isDouble = isDoubleHour(now);
  return [
    ...Object.entries(modes).map(([id, [mode, name]]) => {
      const { isOn, next } = turnOf(world, mode, name);
      return record(Number(id), isOn, next);
    }),
    record(GOLDEN_ROAD, isDouble, hoursFrom(now, !isDouble)),
  ];
}

/** What each player was told last. */
const told = new WeakMap<Line, string>();

/** Tells a player of the modes that have begun, ended or come near since he last heard of them. */
export function tellLimited(me: Player, world: World): void {
  const line = world.lines.get(me.userId);
  if (!line || !functionOpen(me, FUNCTION)) return;
  const list = limitedNow(world);
  const text = JSON.stringify(list);
  if (text === told.get(line)) return;
  told.set(line, text);
  line.push('updateLimitActivity', { list });
}

export const limitedModes: Handlers = {
  getLimitActivityInfo(me, _, world) {
    const list = limitedNow(world);
    const line = world.lines.get(me.userId);
    if (line) told.set(line, JSON.stringify(list));
    return { list };
  },
};
