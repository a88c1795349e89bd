/*
 * Builds the hero details sheet: a fixed header with level, power and position, and under it a
 * scroll of three sections for numbers, skills and bonds. The header row stands outside the
 * scroll, so it stays in place while the sections move.
 */
import { type Kids, prefab } from '~/engine';
import NewGeneralDetailsUI from '~/heroes/NewGeneralDetailsUI';
import type SkillItem from '~/heroes/SkillItem';
import { column, flow, label, modal, rich, row, scroll, skin, use } from '~/ui/kit';
import { heroHeader } from '~/ui/kit/HeroHeader';
import { HIGHEST } from '~/ui/kit/places';
import Lang from '~/words/Lang';
import skillItem from './skillItem';

type Sheet = NewGeneralDetailsUI;
/**
 * The modal's 608 less its side padding of 26 twice; change the three together.
 */
const WIDTH = 556;
/**
 * Six skill items of 88 with five gaps of 5 take 553, which just fits the 556.
 */
const SKILLS = 6;
/**
 * The inset leaves 528 inside its padding, so three labels of 176 fit in a row. Twelve make four
 * rows of 34, or 136, which is the panel's 156 less 20 of padding.
 */
const NUMBERS = 12;

/**
 * Puts a heading row of 34 over whatever body it is given; the section has no height of its own,
 * so its body decides it.
 */
const section = (title: string, ...body: Kids<Sheet>) =>
  flow<Sheet>(
    { w: WIDTH, dir: 'column', gap: 8 },
    row({ h: 34, align: 'center' }, label('', title, { size: 22, quality: 5 })),
    ...body,
  );

export default prefab(
  NewGeneralDetailsUI,
  modal(
    '英雄详情',
    { w: 608, h: HIGHEST, pad: [50, 26, 22, 26] },
    row(
      { h: 216, justify: 'between', align: 'end' },
      heroHeader('header', { w: 320, h: 216, size: 0.76, voice: 'never' }),
      column(
        { w: 210, gap: 10, pad: [0, 0, 16, 0] },
        label('level', '', { size: 22 }),
        label('power', '', { size: 22, quality: 5 }),
        row(
          { gap: 0 },
          label('', Lang[105518], { size: 22 }),
          label('position', '', { size: 22, quality: 2 }),
        ),
      ),
    ),
    scroll(
      '',
      { gap: 12 },
      section(
        Lang[100035],
        skin(
          'panelInset',
          { dir: 'row', wrap: true, pad: [10, 14], h: 156 },
          ...Array.from({ length: NUMBERS }, () =>
            label<Sheet>('numbers[]', '', { size: 20, w: 176, h: 34, fit: true }),
          ),
        ),
        rich('bonus', '', { size: 18, w: WIDTH, h: 52 }),
      ),
      section(
        Lang[101108],
        flow(
          { h: 140, gap: 5, justify: 'start' },
          ...Array.from({ length: SKILLS }, () => use<Sheet, SkillItem>('skills[]', () => skillItem)),
        ),
      ),
      section(Lang[101109], flow({ name: 'bonds', w: WIDTH, wrap: true, gap: 12 })),
    ),
  ),
);
