/*
 * Checks that a half-month season lasts to its last second, that midnight already belongs to the
 * next one, and that this holds over New Year.
 */
import { expect, test } from 'vitest';
import { seasonAt } from './kingStages';

test.each([
  ['2026-12-15T23:59:59', '2026-12-01', '2026-12-16'],
  ['2026-12-16T00:00:00', '2026-12-16', '2027-01-01'],
  ['2027-01-01T00:00:00', '2027-01-01', '2027-01-16'],
])('the season at %s', (at, since, until) => {
  const seconds = (text: string) => new Date(text.length > 10 ? text : `${text}T00:00:00`).getTime() / 1000;
  expect(seasonAt(seconds(at))).toEqual({ since: seconds(since), until: seconds(until) });
});
