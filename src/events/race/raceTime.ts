import activeData from '~/data/stores/activeData';
import type TimeLine from '~/ui/kit/TimeLine';

const RACE = 66;

/** Hours, minutes and seconds; a day is written as 24 hours. */
const clock = (seconds: number): string =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map(part => String(Math.floor(part)).padStart(2, '0'))
    .join('：');

/** Counts down to the end of the race. */
export function showRaceTime(time?: TimeLine): void {
  if (!time) return;
  time.write = clock;
  time.of(activeData.getInfoByType(RACE), 'left');
}
