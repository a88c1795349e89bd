/*
 * Lays out one contract cell that is reused by the contract page, the dissolve dialog and the
 * upgrade dialog. The whole card is one tap area calling `tap`, with the lock, the activation
 * ribbon, the growth arrow and the dot laid over the picture.
 */
import { prefab } from '~/engine';
import HeroContractItem from '~/support/HeroContractItem';
import { column, dot, label, skin, sprite, tapArea } from '~/ui/kit';

/**
 * The lists that show this cell are 592 wide, which is exactly four cells of 148.
 */
const WIDTH = 148;
/**
 * Positions over the picture depend on this size: the 120 wide ribbon starts at 8, leaving 8 on
 * the right of 136.
 */
const CARD = { w: 136, h: 184 };
const text = { w: CARD.w, align: 'center', fit: true } as const;

/** A contract's card with its name above and what it gives below. */
export default prefab(
  HeroContractItem,
  column(
    { w: WIDTH, h: 256, align: 'center' },
    tapArea(
      '',
      'tap',
      { w: CARD.w, h: 248, pressed: 0.97 },
      label('heroName', '', { ...text, size: 18, h: 28 }),
      column(
        CARD,
        sprite('card', '', CARD),
        sprite('stars', '', { at: { left: CARD.w / 2, top: 150 }, scale: 0.9 }),
        label('level', '', { size: 18, at: { left: 16, top: 14 } }),
        column({ name: 'locked', at: { left: 0, right: 0, top: 60 }, align: 'center' }, skin('lock')),
        skin(
          'ribbon',
          { name: 'canOpen', at: { left: 8, top: 70 }, w: 120, h: 46, justify: 'center', align: 'center' },
          label('', '可激活', { size: 20, align: 'center' }),
        ),
        sprite('@canGrow', 'ui:up', { at: { right: 14, top: 16 }, scale: 1.2 }),
        dot('dot'),
      ),
      label('attribute', '', { ...text, size: 18, h: 30, quality: 2 }),
    ),
  ),
);
