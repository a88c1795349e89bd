import { kindOf } from '~/data/itemKinds';
import { holds } from '~/data/kit/brackets';
import { Costs } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { Player } from '../player';
import type { World } from '../world';

const KEPT = 7 * 86_400;
/** `status` of a letter: its rewards wait, or nothing is left to do. */
export const WAITING = 0;
export const DONE = 2;

/** A row of `Mails` with what fills it, or words of its own. */
type Words = { mail: number; values?: (string | number)[] } | { title: string; text: string };
/** `rewards` as tables write them: "10002_100,4_9_1". `time` when it should have come earlier. */
export type Letter = Words & { rewards?: string; time?: number };

/** Everybody who can read letters, or who could already at some moment. */
export const readers = (world: World, at = Number.POSITIVE_INFINITY): number[] =>
  world.players().flatMap(({ userId, own }) => (own.login && own.made <= at ? userId : []));

/** Sends a letter to some players, there or away. Who is there gets it at once; roles that are gone get none. */
export function sendLetter(world: World, to: number | readonly number[], letter: Letter): void {
  const { rewards, time = world.present() } = letter;
  const words =
    'mail' in letter
      ? {
          title: `${modelData.getMailsById(letter.mail)?.title}##${letter.mail}`,
          content: (letter.values ?? []).join('|'),
        }
      : { title: letter.title, content: letter.text };
  const things = readItems(rewards).map(({ id, num }) => ({ type: kindOf(id) ?? 2, itemId: id, num }));
  for (const userId of [to].flat().filter(id => world.state.players[id]))
    world.edit(userId, them => {
      them.own.letters.push({
        ...words,
        id: ++them.own.lastId,
        sendTime: time,
        status: WAITING,
        rewards: things.length ? JSON.stringify(things) : '',
      });
    });
}

/** Sends what a player could have claimed until something ended, each thing once. */
export function sendUnclaimed(
  world: World,
  userId: number,
  letter: { mail: number; values?: string[]; time: number },
  lists: readonly string[],
): void {
  const things = new Costs().addItems(lists.flatMap(list => readItems(list))).list();
  const rewards = things.map(({ id, num }) => `${id}_${num}`).join(',');
  if (rewards) sendLetter(world, userId, { ...letter, rewards });
}

/**
 * Sends the prizes of a ranking: for each place, the best in front, who stands there, one or several. The rows say what
 * places bring; who is one of the world's people gets nothing.
 */
export function sendPrizes(
  world: World,
  letter: { mail: number; time?: number },
  places: readonly (number | readonly number[])[],
  rows: readonly { ranking: string; award: string }[],
): void {
  const able = new Set(readers(world));
  places.forEach((there, i) => {
    const rewards = rows.find(({ ranking }) => holds(ranking, i + 1))?.award;
    const to = [there].flat().filter(id => able.has(id));
    if (rewards) sendLetter(world, to, { ...letter, values: [i + 1], rewards });
  });
}

/** Rows of `Mails` with what was paid for: diamonds that come back, groups' gifts, what events still owed. */
const paidFor = [4, 63, 68, 69, 78].map(mail => `##${mail}`);

/** Letters are kept for a week, and those with something that was paid for until they are emptied. */
export function dropOldLetters(me: Player, now: number): void {
  me.own.letters = me.own.letters.filter(
    ({ sendTime, status, title }) =>
      sendTime > now - KEPT || (status === WAITING && paidFor.some(mail => title.endsWith(mail))),
  );
}
