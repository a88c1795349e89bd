/*
 * Shows the gains made while away: the time at the top, then one card for each share of the
 * experience, the items and the button that calls receive. A helper builds the cards alike, and
 * its optional names decide what the component can reach and whether a card has a button.
 */
import OutLineUI from '~/campaign/OutLineUI';
import { subscribing } from '~/channels/MyRadio';
import { type Method, type Name, type Node, prefab, type Sprite } from '~/engine';
import { button, card, column, dot, flow, label, modal, row, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/** A share of the experience, and the way to what raises it. */
const share = (
  value: 'base' | 'month' | 'life' | 'wings',
  icon: string,
  text: string,
  {
    picture = '',
    line,
    go,
  }: { picture?: Name<OutLineUI, Sprite>; line?: Name<OutLineUI, Node>; go?: Method<OutLineUI> } = {},
) =>
  card<OutLineUI>(
    { name: line, h: 68, pad: [8, 16] },
    sprite(picture, icon, { w: 48, h: 48 }),
    label('', text, { size: 22, w: 130 }),
    label(value, '', { size: 24, quality: 2, w: 130 }),
    column({ grow: 1 }),
    !!go && button('', Lang[100245], go, { look: 'Blue', w: 110, h: 48, size: 20 }),
  );

/**
 * The base share names no method, so its last child is false and no button is made. The month and
 * life cards both go by offers[], month first, and both lead to toCards; the wings card has a name
 * of its own because it is handled apart from them. Their pictures are named too, while the others
 * stay plain.
 */
export default prefab(
  OutLineUI,
  modal(
    '离线收益',
    { w: 600 },
    skin(
      'sign',
      { h: 52, justify: 'center', align: 'center' },
      label('away', ' ', { size: 24, quality: 5, align: 'center' }),
    ),
    flow(
      { h: 28, gap: 12, justify: 'center', align: 'center' },
      label('longest', ' ', { size: 20 }),
      label('@longer', `VIP3${Lang[102001]}12${Lang[100488]}`, { size: 20, quality: 6 }),
    ),
    share('base', 'icon/exp', '经验'),
    share('month', 'icon/item/monthcard', '月卡加成', {
      picture: 'monthIcon',
      line: 'offers[]',
      go: 'toCards',
    }),
    share('life', 'icon/item/card', '终身卡加成', { picture: 'lifeIcon', line: 'offers[]', go: 'toCards' }),
    share('wings', 'icon/item/wings', '羽翼加成', { line: 'wingsLine', go: 'toWings' }),
    rewardStrip('items', { size: 88, w: 540, side: 'center' }),
    row(
      { justify: 'center' },
      button('', Lang[100240], 'receive', { w: 200, caption: 'claimText' }, dot('claimDot')),
    ),
    label('tip', '', { size: 18, align: 'center' }),
    subscribing('radio', { self: 'center' }),
  ),
);
