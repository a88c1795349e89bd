/*
 * Shows a wrapped text that the component fills in, with one button that closes the panel.
 */
import { prefab } from '~/engine';
import ZhaoXiangPlayDesc from '~/officer/ZhaoXiangPlayDesc';
import { button, closePanel, label, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The height is left open here, unlike the width.
 */
export default prefab(
  ZhaoXiangPlayDesc,
  modal(
    Lang[101929],
    { w: 580 },
    label('desc', ' ', { size: 22, lineHeight: 34, w: 516, wrap: true, anchor: [0, 1] }),
    button('', Lang[100140], closePanel, { w: 200, self: 'center' }),
  ),
);
