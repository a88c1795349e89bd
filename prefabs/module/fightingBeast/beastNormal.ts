/*
 * Draws the upper part of the pet page: the model in the middle, name, rank and stars above it,
 * its power below, and the skill and buttons at the sides. Almost everything is pinned to fixed
 * places in a box of 608 by 288, so a change of size has to be carried through by hand.
 */
import { prefab } from '~/engine';
import BeastNormal from '~/pets/BeastNormal';
import { button, column, digits, flow, iconButton, label, row, skin, sprite, use } from '~/ui/kit';
import beastSkillItem from './beastSkillItem';

const W = 608;
const H = 288;
/**
 * Six stars of 26 with gaps of 2 take 166, and the row centres them.
 */
const MOST_STARS = 6;

export default prefab(
  BeastNormal,
  column(
    { w: W, h: H },
    column({ name: 'model', w: 0, h: 0, scale: 0.9, at: { left: W / 2, top: 226 } }),
    flow(
      { gap: 8, h: 34, justify: 'center', at: { left: 0, right: 0, top: 0 } },
      label('petName', '', { size: 26 }),
      sprite('rank', ''),
    ),
    row(
      { gap: 2, justify: 'center', at: { left: 0, right: 0, top: 36 } },
      Array.from({ length: MOST_STARS }, () => sprite<BeastNormal>('stars[]', 'ui:star', { w: 26, h: 26 })),
    ),
    label('level', '', { size: 26, quality: 5, at: { left: 20, top: 60 } }),
    label('@inactive', '未激活', { size: 26, quality: 4, at: { left: 20, top: 60 } }),
    button('fight', '出战', 'changeState', {
      caption: 'fightText',
      look: 'Blue',
      h: 56,
      size: 24,
      at: { left: 8, top: 230 },
    }),
    column(
      { gap: 12, align: 'center', at: { right: 8, top: 48 } },
      use('skill', () => beastSkillItem),
      iconButton('', 'ui:btnHelp', 'help'),
    ),
    skin(
      'sign',
      {
        name: 'powerRow',
        at: { left: (W - 260) / 2, top: 244 },
        w: 260,
        h: 50,
        justify: 'center',
        align: 'center',
      },
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -8, align: 'center' }),
    ),
    button('@more', '属性', 'details', { look: 'Blue', h: 56, size: 24, at: { right: 8, top: 230 } }),
  ),
);
