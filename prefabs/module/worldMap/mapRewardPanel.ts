/*
 * Shows the rewards of a map stage in a small window with four fixed cells, and a line of text for
 * when there are none. The text lies over the cells' area, so MapRewardPanel must show one or the
 * other.
 */
import { prefab } from '~/engine';
import MapRewardPanel from '~/ui/items/MapRewardPanel';
import type WordItem from '~/ui/items/WordItem';
import { flow, label, modal, use } from '~/ui/kit';
import Lang from '~/words/Lang';
import wordItem from '../../cell/wordItem';

/**
 * A new node on each call, so the four cells are separate though they share a name. More than four
 * rewards would need more calls below.
 */
const cell = () => use<MapRewardPanel, WordItem>('cells[]', () => wordItem);

export default prefab(
  MapRewardPanel,
  modal(
    Lang[100241],
    { h: 260 },
    label('@empty', '这里没有奖励', {
      size: 22,
      align: 'center',
      self: 'center',
      at: { left: 0, right: 0, top: 116 },
    }),
    flow({ gap: 16, self: 'center', h: 132 }, cell(), cell(), cell(), cell()),
  ),
);
