/*
 * Offers three face-down cards above a countdown that starts at 3s. The confirm button shares the
 * countdown's box and starts hidden, so it can take over that place without moving the text below.
 */
import RuneRobFightResult from '~/battle/RuneRobFightResult';
import { prefab } from '~/engine';
import { button, column, flow, label, row, use } from '~/ui/kit';
import Lang from '~/words/Lang';
import littleNode from '../../cell/littleNode';
import runeCard from './runeCard';

/**
 * A new node for each call, since one cannot stand in three places. Three cards take 3 × 160 + 2 ×
 * 18 = 516 of the 560 inside.
 */
const card = () => use<RuneRobFightResult, import('~/battle/CardItem').default>('cards[]', () => runeCard);

/** Below the banner of a won rune robbery. */
export default prefab(
  RuneRobFightResult,
  column(
    { w: 600, h: 372, pad: [22, 20, 8, 20], align: 'center', gap: 10 },
    row({ gap: 18 }, card(), card(), card()),
    column(
      { h: 64, w: 560, justify: 'center', align: 'center' },
      flow(
        { name: 'countDown', gap: 8, at: { left: 0, right: 0, top: 0 } },
        label('', Lang[101909], { size: 20 }),
        label('time', '3s', { size: 22, quality: 5 }),
        label('', Lang[101910], { size: 18 }),
      ),
      button('@sure_button', Lang[100140], 'onClose', { w: 200, hidden: true }),
    ),
    label('', Lang[101911], { size: 18, quality: 5, align: 'center' }),
    row(
      { name: 'extra', at: { right: 14, bottom: 16 }, gap: 4, align: 'center' },
      label('', '另得', { size: 18 }),
      use('fixed', () => littleNode, { scale: 0.8 }),
    ),
  ),
);
