/*
 * Builds one row for `DetailItem`: an icon, a name with a line of detail, five stars, and a button
 * that calls `onClick`. The stars share the name `star[]` and start out with the same picture.
 */
import DetailItem from '~/city/DetailItem';
import { prefab } from '~/engine';
import { button, card, column, label, row, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  DetailItem,
  column(
    { w: 452, h: 128 },
    card(
      { h: 116 },
      sprite('icon', '', { w: 76, h: 76 }),
      column(
        { grow: 1, gap: 4 },
        label('label_name', ' ', { size: 24, quality: 5 }),
        label('label_detail', ' ', { size: 20, w: 190, h: 26, fit: true, outline: 0 }),
        row(
          { gap: 2 },
          ...[1, 2, 3, 4, 5].map(() => sprite<DetailItem>('star[]', 'ui:star', { w: 26, h: 26 })),
        ),
      ),
      button('@jump_btn', Lang[100245], 'onClick', { look: 'Blue', w: 124, minW: 0 }),
    ),
  ),
);
