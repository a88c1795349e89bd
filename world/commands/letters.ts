/*
 * Lists a player's letters, hands out their rewards, and marks or deletes them. A letter that is
 * WAITING and has rewards is the case all handlers guard: only claiming makes it DONE, and until
 * then it can't be deleted.
 */
import type { AbstractItemVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import { refuse } from '../refusal';
import { DONE, WAITING } from '../shared/letters';
import { giveOne } from '../things';

const ALL = -1;
const NOTHING = -3;

/** Letters and what they bring. */
export const letters: Handlers = {
  getGameMessage: ({ own }) => ({ messageList: own.letters }),

  getGameRessageReward(me, { messageId }) {
    const waiting = me.own.letters.filter(
      ({ id, status, rewards }) => status === WAITING && rewards && (messageId === ALL || id === messageId),
    );
    if (!waiting.length) refuse(NOTHING);
    // Nothing is new any more then, letters without rewards neither
    if (messageId === ALL) for (const letter of me.own.letters) if (!letter.rewards) letter.status = DONE;
    const itemVoList = waiting.flatMap(letter => {
      // Marked as done so that a second claim no longer finds it and can't pay twice.
      letter.status = DONE;
      const things: AbstractItemVo[] = JSON.parse(letter.rewards);
      return things.map(({ itemId, num }) => giveOne(me, itemId, num));
    });
    return { itemVoList };
  },

  /** Only a letter without rewards is done with by being read. */
  readGameMessage({ own }, { messageId }) {
    const letter = own.letters.find(({ id }) => id === messageId) ?? refuse();
    if (!letter.rewards) letter.status = DONE;
    return undefined;
  },

  deleteGameMessage({ own }, { ids }) {
    const thrown = own.letters.filter(({ id }) => ids.includes(id));
    // One unclaimed reward among the ids refuses the whole request, so nothing is deleted in part.
    // Unknown ids are ignored as long as one letter matches.
    if (!thrown.length || thrown.some(({ status, rewards }) => status === WAITING && rewards)) refuse();
    own.letters = own.letters.filter(({ id }) => !ids.includes(id));
    return undefined;
  },
};
