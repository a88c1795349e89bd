/*
 * Builds one column of the ladder: a lord with title, power and two captives, or a dimmed crown
 * when the place is free. Both states are built at once over the same card, so
 * CatchLoserContentItem has to show one and hide the other. A lighter card named 'first' lies over
 * the plain one as a variant.
 */
import CatchLoserContentItem from '~/contests/captives/CatchLoserContentItem';
import { prefab } from '~/engine';
import { column, digits, label, skin, sprite, tapArea } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/**
 * The card is drawn 8 narrower than the cell, which leaves the gap to the next cell; its centre is
 * therefore 98, not 102.
 */
const WIDTH = 204;
const HEIGHT = 372;
const full = { left: 0, right: 0, top: 0, bottom: 0 };
const HALF = 90;
const FACE = 52;

/**
 * Head, name and server of one captive share an index across the three '[]' names, since each call
 * adds one to each. The face is centred by (90 - 52) / 2 = 19.
 */
const captive = (left: number) =>
  column<CatchLoserContentItem>(
    { w: HALF, h: 100, at: { left, top: 266 } },
    portrait('heads[]', { size: FACE, at: { left: (HALF - FACE) / 2, top: 0 } }),
    label('names[]', '', {
      size: 18,
      w: HALF,
      h: 24,
      fit: true,
      align: 'center',
      at: { left: 0, top: 54 },
    }),
    label('servers[]', '', {
      size: 18,
      w: HALF,
      h: 24,
      fit: true,
      align: 'center',
      color: ColorType.TAVRIN_GRAY,
      at: { left: 0, top: 76 },
    }),
  );

/**
 * Captives at 6 and 100 span 6 to 96 and 100 to 190, even within the 196-wide card.
 */
export default prefab(
  CatchLoserContentItem,
  column(
    { w: WIDTH, h: HEIGHT },
    skin('card', { w: WIDTH - 8, h: HEIGHT }),
    skin('cardLight', { name: 'first', w: WIDTH - 8, h: HEIGHT, at: { left: 0, top: 0 } }),
    tapArea(
      '@filled',
      'look',
      { at: { left: 0, right: 8, top: 0, bottom: 0 } },
      column({ name: 'hero', w: 0, h: 0, at: { left: 98, top: 196 } }),
      sprite('@crown', 'icon/crown', { w: 48, h: 48, at: { left: 4, top: 4 } }),
      label('title', '', { size: 20, w: 180, h: 28, fit: true, align: 'center', at: { left: 8, top: 204 } }),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', {
        spacing: -10,
        scale: 0.8,
        align: 'center',
        at: { left: 98, top: 248 },
      }),
      captive(6),
      captive(100),
    ),
    column(
      { name: 'free', at: full, justify: 'center', align: 'center', gap: 12 },
      sprite('', 'sign/crown', { w: 72, h: 72, opacity: 110 }),
      label('', Lang[105465], { size: 20, align: 'center', color: ColorType.TAVRIN_GRAY }),
    ),
  ),
);
