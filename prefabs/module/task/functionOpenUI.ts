/*
 * Lays out a modal for `FunctionOpenUI`: a growing list of `functionOpenItem` cells, and under it
 * a strip with the awards. Beside the awards, a claim button and two stamps occupy the same 140 by
 * 64 spot. All three start hidden, so showing one calls for hiding the one shown before.
 */
import FunctionOpenUI from '~/city/FunctionOpenUI';
import { prefab } from '~/engine';
import { button, column, label, list, modal, row, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * The name decides the looks as well: `seal_yilingqu` gets `stampDone` and quality 2, the other
 * name `stampOut` and quality 0.
 */
const stamp = (name: 'seal_yilingqu' | 'seal_weidacheng', text: string) =>
  skin<FunctionOpenUI>(
    name === 'seal_yilingqu' ? 'stampDone' : 'stampOut',
    { name, hidden: true, justify: 'center', align: 'center', w: 132, h: 56, at: { left: 4, top: 4 } },
    label('', text, { size: 24, align: 'center', quality: name === 'seal_yilingqu' ? 2 : 0 }),
  );

/** Functions and the gifts that come with them. */
export default prefab(
  FunctionOpenUI,
  modal(
    '功能开启',
    { w: 588, h: 860 },
    list('functions', 'module/task/functionOpenItem', { grow: 1 }),
    skin(
      'panelInset',
      { dir: 'row', h: 104, pad: [12, 16], gap: 12, align: 'center' },
      rewardStrip('awards', { grow: 1, size: 76 }),
      column(
        { w: 140, h: 64 },
        row(
          { name: 'seal_canRecive', hidden: true, at: { left: 0, top: 0 } },
          button('', Lang[100240], 'getAwardBtn', { w: 140 }),
        ),
        stamp('seal_yilingqu', Lang[100243]),
        stamp('seal_weidacheng', Lang[100242]),
      ),
    ),
  ),
);
