import type { Kids, Tree } from '~/engine';
import { button, column, flow, label, modal, skin, sprite, title } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';
import type OfferPage from './OfferPage';

/** The panel of an offer with a clock: picture, rewards, old and new price, time left; more above and below them. */
export const offerTree = <C extends OfferPage>(
  caption: string,
  name: string,
  picture: string,
  { above, below = [] }: { above?: Tree<C>; below?: Kids<C> } = {},
): Tree<C> =>
  modal<OfferPage>(
    caption,
    { w: 624, pad: [50, 22, 26, 22], gap: 14 },
    (above ?? false) as Kids<OfferPage>[number],
    column(
      { h: 172, w: 580 },
      sprite('picture', picture, { at: { left: 0, top: 0 }, w: 580, h: 172 }),
      column({ name: 'hero', w: 1, h: 1, at: { left: 456, top: 158 } }),
      column(
        { at: { left: 24, top: 24 }, gap: 8 },
        title('name', name, { size: 44, align: 'left' }),
        flow(
          { name: 'powerLine', h: 40, gap: 8, justify: 'start', align: 'center' },
          label('', '战力提升', { size: 20 }),
          label('power', '', { size: 30, quality: 5 }),
        ),
      ),
    ),
    skin(
      'panelInset',
      { h: 148, pad: [12, 12], align: 'center', justify: 'center' },
      rewardStrip('rewards', { size: 96, named: true, side: 'center', w: 540 }),
    ),
    flow(
      { h: 72, gap: 20, justify: 'center', align: 'center' },
      flow(
        { name: 'oldLine', gap: 6, align: 'center' },
        label('', '原价', { size: 20, color: 0xb9c4e4 }),
        label('oldPrice', '', { size: 24, color: 0xb9c4e4 }),
      ),
      button('@buyButton', '', 'buy', { caption: 'price', w: 220, h: 66, size: 30 }),
      stamp('已购买', { name: 'bought' }),
    ),
    flow(
      { h: 30, gap: 6, justify: 'center', align: 'center' },
      timeLine('time', ''),
      label('', Lang[102290], { size: 20 }),
    ),
    ...(below as unknown as Kids<OfferPage>),
  ) as unknown as Tree<C>;
