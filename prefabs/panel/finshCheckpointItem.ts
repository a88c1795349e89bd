/*
 * Builds the window for an item with a time limit: its face, name and description, then a VIP
 * level and a time, then two buttons. FinshCheckpointItem fills in the fields by name.
 */
import FinshCheckpointItem from '~/campaign/FinshCheckpointItem';
import { prefab } from '~/engine';
import { button, column, label, modal, pair, row } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * Both buttons call onClicked: the blue one on the left passes 2, the other 1. Swapping their
 * order is harmless, but swapping the args changes what they do.
 */
export default prefab(
  FinshCheckpointItem,
  modal(
    '限时道具',
    { gap: 20 },
    row(
      { gap: 16, align: 'center' },
      itemFace('face'),
      column(
        { grow: 1, gap: 8 },
        label('nameT', ' ', { size: 24, quality: 5 }),
        label('describeT', '', { size: 20, w: 380, h: 56, wrap: true }),
      ),
    ),
    pair(Lang[100234], 'vipT', 'VIP0'),
    pair(Lang[100235], 'timeT', '00:00:00'),
    row(
      { justify: 'center', gap: 40 },
      button('', Lang[100233], 'onClicked', { arg: 2, look: 'Blue', w: 180 }),
      button('', Lang[100140], 'onClicked', { arg: 1, w: 180 }),
    ),
  ),
);
