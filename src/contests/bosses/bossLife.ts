import type { FightDataBack } from '~/net/messages.generated';

interface Outcome {
  fightData?: Pick<FightDataBack, 'roundList'>;
  /** The part of the boss's whole life that was taken. */
  percent: number;
}

/** How long the boss of a record lives: at ten rounds a second its bar loses just what was done. */
export const bossLife = ({ fightData, percent }: Outcome): Pick<FightDataBack, 'wildBossLifeTime'> => ({
  wildBossLifeTime: (fightData?.roundList.length ?? 0) / 10 / percent,
});
