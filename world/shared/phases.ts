import { DAY } from '~/data/kit/days';
import type { World } from '../world';

/** Modes that begin by the clock. Everything follows from the time when somebody asks. */

const WEEK = 7 * DAY;

/** What is kept of a mode's clock. */
export interface ModeClock {
  /** Up to when its beginnings have had their effect. */
  seen: number;
  /** By how much it is ahead of the world's, and the number that the round beginning at `since` was given. */
  ahead?: number;
  since?: number;
  round?: number;
}

/** A part of a mode's round. Times in seconds of the world. */
export interface Phase {
  mode: string;
  name: string;
  since: number;
  until: number;
  /** When its round began, and when the next one will. */
  begun: number;
  next: number;
  /** Tells the rounds apart; a later one has a greater number. */
  round: number;
}

export interface Mode {
  name: string;
  /** The round to which a moment belongs. */
  round: (at: number) => { since: number; until: number };
  /** The phases of a round in their order, each with its seconds. The last one lasts until the next round. */
  phases: () => Record<string, number>;
  /** What happens when a phase begins, whether anybody is there or not: ranks are paid, winners are drawn. */
  begins?: Record<string, (world: World, phase: Phase) => void>;
  /** What may happen at any time: looked at whenever somebody asks the world for anything. */
  goesOn?: (world: World, phase: Phase) => void;
}

/** The round at a moment, of those that begin at these times. */
export const roundAt = (at: number, starts: readonly number[]): ReturnType<Mode['round']> => ({
  since: Math.max(...starts.filter(start => start <= at)),
  until: Math.min(...starts.filter(start => start > at)),
});

/** Rounds that begin at some times of some days, of which there is one in each `days`. */
const roundsOn =
  (times: () => readonly string[], days: number, begins: (date: Date) => boolean): Mode['round'] =>
  at => {
    const starts: number[] = [];
    for (let day = -days; day <= days; day++) {
      const date = new Date(at * 1000);
      date.setDate(date.getDate() + day);
      if (!begins(date)) continue;
      for (const time of times()) {
        const [hour, minute] = time.split(':').map(Number);
        starts.push(date.setHours(hour, minute, 0, 0) / 1000);
      }
    }
    return roundAt(at, starts);
  };

/** Rounds that begin at these times, such as "12:30", each day or on one day of the week (0 is Sunday). */
export const startingAt = (times: () => readonly string[], weekday?: number): Mode['round'] =>
  weekday === undefined
    ? roundsOn(times, 1, () => true)
    : roundsOn(times, 7, date => date.getDay() === weekday);

/** Rounds of so many days each, whatever the week. */
export const startingEvery = (days: number, time: string): Mode['round'] =>
  roundsOn(
    () => [time],
    days,
    date => (Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / (1000 * DAY)) % days === 0,
  );

/** Where the phases of the round at a moment begin and end, by the mode's own clock. */
function partsOf(mode: Mode, at: number) {
  const { since, until } = mode.round(at);
  const phases = Object.entries(mode.phases());
  let end = since;
  return phases.map(([name, seconds], i) => {
    const begin = end;
    end = i === phases.length - 1 ? until : Math.min(until, begin + seconds);
    return { name, begin, end, since, next: until };
  });
}

/** The phase in which a mode is, now or at another time. */
export function phaseOf(world: World, mode: Mode, at = world.seconds()): Phase {
  const { ahead = 0, since, round } = (world.state.modes[mode.name] ?? {}) as Partial<ModeClock>;
  const time = at + ahead;
  const part = partsOf(mode, time).find(({ end }) => time < end)!;
  return {
    mode: mode.name,
    name: part.name,
    since: part.begin - ahead,
    until: part.end - ahead,
    begun: part.since - ahead,
    next: part.next - ahead,
    round: round !== undefined && part.since === since ? round : part.since - ahead,
  };
}

/** When a mode's season begins and ends: the one that is on, or else the next one, which is as long. */
export function seasonTimes({ name, begun, next }: Phase, seconds: number) {
  const begins = name === 'season' ? begun : next;
  return { begins, ends: begins + seconds };
}

/**
 * Lets a mode be in a phase from now on, with so many seconds left of it; afterwards it goes on by itself. A phase that
 * is still to come belongs to the same round, and so does the present one if seconds are named; any other begins a new
 * round. Without a phase the clock holds again.
 */
export function setPhase(world: World, mode: Mode, name?: string | null, left = 0): Phase {
  const { modes } = world.state;
  const now = world.seconds();
  catchUp(world, [mode]);
  if (!name) modes[mode.name] = { seen: now };
  else {
    const present = phaseOf(world, mode);
    const parts = partsOf(mode, now + (modes[mode.name]?.ahead ?? 0));
    const names = parts.map(part => part.name);
    const [from, to] = [present.name, name].map(one => names.indexOf(one));
    if (to < 0) throw new Error(`${mode.name} has these phases: ${names.join(', ')}`);
    const { begin, end, since } = parts[to];
    const time = left ? Math.max(begin, end - left) : begin;
    const isSame = to > from || (to === from && left > 0);
    const round = isSame ? present.round : Math.max(now, present.round + 1);
    modes[mode.name] = { ahead: time - now, since, round, seen: now };
    for (const passed of names.slice(isSame ? from + 1 : 0, to + 1))
      mode.begins?.[passed]?.(world, { ...phaseOf(world, mode), name: passed });
  }
  world.save();
  return phaseOf(world, mode);
}

/** Makes up for what has begun since somebody was last there. */
export function catchUp(world: World, modes: readonly Mode[]): void {
  const now = world.seconds();
  for (const mode of modes) {
    if (!mode.begins && !mode.goesOn) continue;
    world.state.modes[mode.name] ??= { seen: now };
    const kept = world.state.modes[mode.name];
    // Nothing happens twice in the same second, nor when the clock was set back
    const seen = Math.min(now, Math.max(kept.seen, now - WEEK));
    if (seen === now) {
      kept.seen = now;
      continue;
    }
    for (let phase = phaseOf(world, mode, seen); phase.until <= now; ) {
      phase = phaseOf(world, mode, phase.until);
      mode.begins?.[phase.name]?.(world, phase);
    }
    kept.seen = now;
    mode.goesOn?.(world, phaseOf(world, mode));
  }
}

/** What all players share in a round of a mode: a boss's life, who did what damage. Each round begins with a blank. */
export function sharedIn<T extends object>(
  world: World,
  { mode, round }: Pick<Phase, 'mode' | 'round'>,
  blank: () => T,
): T {
  const { rounds } = world.state;
  if (rounds[mode]?.round !== round) rounds[mode] = { round, shared: blank() };
  return rounds[mode].shared as T;
}
