/*
 * Builds the helper page: two columns of hero slots at the edges, with five standing places
 * between them. A second panel listing bond effects starts hidden and covers the scene when shown,
 * while a bar at the bottom stays clear of it. That bar shows two totals and holds the rules
 * button and the switch button, whose caption can change.
 */
import { prefab } from '~/engine';
import AssistantUI from '~/support/AssistantUI';
import { helpSlots } from '~/support/helpers';
import { button, column, iconButton, list, page, pair, row, skin } from '~/ui/kit';
import { slotCell } from '~/ui/kit/SlotCell';
import Lang from '~/words/Lang';

/**
 * Must stay below the 96 left on either side of the middle area, or the slots run under it: (616 -
 * 424) / 2 = 96, which leaves 16 clear.
 */
const SLOT = 80;
const MIDDLE = 424;
/**
 * Holds a whole `at` entry, so it is spread into the options rather than passed as `at`.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * Uses the slot numbers just for their count. Both sides add to the same 'slots[]' name, left
 * column first, so the order of the two calls fixes which cell belongs to which slot.
 */
const side = (slots: readonly number[]) =>
  column<AssistantUI>(
    { w: SLOT, justify: 'between' },
    ...slots.map(() => slotCell<AssistantUI>('slots[]', '', { size: SLOT, named: true })),
  );

/** A hero's place, with a ring on the ground where one stands. */
const place = (left: number, top: number) =>
  column<AssistantUI>({ w: 150, h: 200, at: { left, top } }, column({ name: '#figure', ...full }));

/**
 * The five places form a 2-1-2 pattern, symmetric in 424: the pairs span 40 to 384, and the single
 * one centres on 137 + 75 = 212.
 */
export default prefab(
  AssistantUI,
  page(
    Lang[100658],
    { ground: 'bg/assistant/bg', pad: [12, 12, 8, 12] },
    column(
      { grow: 1 },
      row(
        { name: 'scene', ...full, justify: 'between' },
        side(helpSlots[0]),
        side(helpSlots[1]),
        column(
          { name: 'poiLayer', w: MIDDLE, h: 700, at: { left: (616 - MIDDLE) / 2, top: 40 } },
          place(40, 0),
          place(234, 0),
          place(137, 240),
          place(40, 480),
          place(234, 480),
        ),
      ),
      skin(
        'panel',
        {
          name: 'bonds',
          hidden: true,
          at: { left: 0, right: 0, top: 0, bottom: 92 },
          pad: [16, 0],
          align: 'center',
        },
        list('effects', 'module/assistant/fetterEffectItem', { w: 560 }),
      ),
      skin(
        'card',
        {
          dir: 'row',
          h: 80,
          pad: [0, 14],
          gap: 12,
          align: 'center',
          at: { left: (616 - MIDDLE) / 2, bottom: 0 },
          w: MIDDLE,
        },
        column(
          { name: 'howmuch', w: 200, gap: 2 },
          pair(Lang[100660], 'jiachengT'),
          pair(Lang[100661], 'jibansT'),
        ),
        iconButton('', 'ui:btnHelp', 'showRules'),
        button('', Lang[100662], 'clickSwitch', { look: 'Blue', w: 130, caption: 'switchText' }),
      ),
    ),
  ),
);
