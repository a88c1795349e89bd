/*
 * Sends the day's gifts to friends and takes those that friends have sent. Both ways go through
 * act, change friendData for the ids given when the request succeeds, and then hand the reply's
 * items to thank, which shows them as rewards or, where there are none, falls back to a toast.
 */
import globalManager from '~/data/globalManager';
import friendData from '~/data/stores/friendData';
import type { Component } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Only the first gifts of a day bring prestige. */
const thank = (rewards: readonly AbstractItemVo[], text: string): void => {
  if (rewards.length) globalManager.receiveAndShow(rewards);
  else uicreator.showToast(text);
};

/** Sends friends the day's small gift. */
export const sendGifts = (panel: Component, ids: readonly number[]): boolean =>
  act(
    panel,
    {
      check: () => (ids.length ? undefined : Lang[101260]),
      send: ['givePrestige', { ids: [...ids] }],
      ok: ({ itemVoList }) => {
        // Records the ids that were asked for, not ids from the reply, which is read for its items
        // alone.
        friendData.changeGiveByIds(ids);
        thank(itemVoList, Lang[101221]);
      },
    },
    ids.join(),
  );

/** Takes the gifts that friends have sent. */
export const takeGifts = (panel: Component, ids: readonly number[]): boolean =>
  act(
    panel,
    {
      check: () => (ids.length ? undefined : Lang[101261]),
      send: ['receivePrestige', { ids: [...ids] }],
      ok: ({ itemVoList }) => {
        friendData.changeReceiveByIds(ids);
        thank(itemVoList, Lang[101223]);
      },
    },
    ids.join(),
  );
