import globalManager from '~/data/globalManager';
import type { Component } from '~/engine';
import { act, type Sent } from '~/ui/kit/act';
import Lang from '~/words/Lang';

/** How the server refuses a claim. */
export const Refused = { TAKEN: -1, BELOW: -2, CLOSED: -3 } as const;
const unlessEarned = {
  taken: Refused.TAKEN,
  toasts: {
    [Refused.TAKEN]: Lang[100369],
    [Refused.BELOW]: Lang[100414],
    [Refused.CLOSED]: Lang[100077],
  },
};
/** How it refuses one of a card or a fund, which must be bought first. */
export const unlessBought = {
  taken: -2,
  toasts: { [-1]: Lang[100479], [-2]: Lang[100369], [-3]: Lang[100414] },
};

/**
 * Claims a reward of an event. `taken` enters it into the record: also when it turns out that an answer was lost, and the
 * reward is the player's already.
 */
export function claimReward(
  panel: Component,
  send: Sent,
  id: number,
  taken: () => void,
  redraw: () => void,
  refused: { taken: number; toasts: Record<number, string> } = unlessEarned,
): void {
  act(
    panel,
    {
      // All of these commands are answered with things
      send: send as readonly ['getTotalRechargeActivityReward', { id: number }],
      ok: ({ itemVoList }) => {
        taken();
        globalManager.receiveAndShow(itemVoList);
      },
      failed: result => {
        if (result !== refused.taken) return;
        taken();
        if (panel.isValid) redraw();
      },
      redraw,
      toasts: refused.toasts,
    },
    id,
  );
}
