/*
 * A window that lists what the paid pass brings, with one button that carries the price as its
 * caption.
 */
import { prefab } from '~/engine';
import GatePassBuyUI from '~/events/packs/GatePassBuyUI';
import { button, label, list, modal, row } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  GatePassBuyUI,
  modal(
    Lang[105435],
    { h: 672 },
    label('', Lang[105433], { size: 22, align: 'center' }),
    list('list', 'module/activity/gatePass/gatePassBuyItem'),
    row({ justify: 'center' }, button('', '', 'btnclick', { caption: 'price', w: 220 })),
  ),
);
