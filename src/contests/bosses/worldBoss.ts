import { configuredWhole } from '~/data/configured';
import type { getWorldBossInfoBack } from '~/net/messages.generated';

export type WorldBoss = getWorldBossInfoBack;

/** Seconds before its coming from which the boss is seen, and between two attacks of a player. */
const SOON = 60;
const REST = 30;

/** What the panel is about now, and until when. */
export interface Phase {
  /** `killed`: everybody can take the reward. `soon`: the boss is seen already. */
  name: 'fight' | 'killed' | 'waiting' | 'soon';
  until: number;
  /** The time to fight isn't over yet. */
  isFightTime: boolean;
  /** Up to when the reward can be taken. */
  claimEnd: number;
}

export function phaseOf(boss: Pick<WorldBoss, 'activityTime' | 'nextTime' | 'curHP'>, now: number): Phase {
  const fightEnd = boss.activityTime + configuredWhole(10_065);
  const claimEnd = fightEnd + configuredWhole(10_066);
  const isFightTime = now < fightEnd;
  const made = { isFightTime, claimEnd };
  if (isFightTime && boss.curHP > 0) return { ...made, name: 'fight', until: fightEnd };
  if (boss.curHP <= 0 && now < claimEnd)
    return { ...made, name: 'killed', until: isFightTime ? fightEnd : claimEnd };
  const seen = boss.nextTime - SOON;
  return now < seen
    ? { ...made, name: 'waiting', until: seen }
    : { ...made, name: 'soon', until: boss.nextTime };
}

/** When the player can attack again. */
export const readyAt = ({ lastFightTime }: Pick<WorldBoss, 'lastFightTime'>, now: number): number =>
  Math.min(now + REST, lastFightTime + REST);

/** A part of the boss's life as it is written: "12.34%", cut off after two decimals. */
export const shareText = (part: number, of: number): string =>
  of > 0 && part > 0 ? `${Math.floor(Number(((1e4 * part) / of).toFixed(6))) / 100}%` : '-';
