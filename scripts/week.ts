// npm run bench -- week [role …]: plays a week as some roles, each in a world of its own, and prints how they stand.
import { execFile } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { playWeek } from '../world/week';

/** What events ask of a newcomer ends with his second week. */
const daysOf = (role: string): number => (role === 'new' ? 14 : 7);
const roles = process.argv.slice(2);

if (roles.length === 1) {
  console.log(
    playWeek(
      roles[0]!,
      daysOf(roles[0]!),
      fileURLToPath(new URL(`../build/week/${roles[0]}.json`, import.meta.url)),
    ),
  );
} else {
  // Side by side: each role has a process of its own
  const play = (role: string) =>
    promisify(execFile)(process.execPath, [...process.execArgv, process.argv[1]!, role]);
  const weeks = (roles.length ? roles : ['new', 'mid', 'late']).map(play);
  for (const week of weeks) console.log((await week).stdout);
}
process.exit();
