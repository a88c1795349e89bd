/*
 * Asks for the box of a city and, on success, shows the items and adds the city to
 * `breakRewardLog`, so that `boxesLeft` drops it before the map is asked for again.
 */
import globalManager from '~/data/globalManager';
import type { Component } from '~/engine';
import { act } from '~/ui/kit/act';
import Lang from '~/words/Lang';
import { mapOf, type War } from './war';

/** Opens the box of a city that the own legion holds. */
export function openBox(panel: Component, war: War, cityId: number, redraw: () => void): void {
  act(
    panel,
    {
      send: [war.boxes, { cityId }],
      ok: ({ itemVoList }) => {
        globalManager.receiveAndShow(itemVoList);
        mapOf(war)?.breakRewardLog.push(cityId);
      },
      redraw,
      toasts: { [-1]: Lang[100100], [-2]: Lang[100381], [-3]: Lang[101610] },
    },
    cityId,
  );
}
