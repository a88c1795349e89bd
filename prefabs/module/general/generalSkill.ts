/*
 * Builds the skill page of a hero for otherNode of newGeneralUI. The hero stands between a talent
 * tile and a magic tile, and five skill rows follow below with one growth step for the page. The
 * rows are copies of generalSkillItem gathered in skills[], so their order in the tree is their
 * order in that array.
 */
import { prefab } from '~/engine';
import NewGeneralSkill from '~/heroes/NewGeneralSkill';
import { column, dot, label, row, sprite, tapArea, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import { heroHeader } from '~/ui/kit/HeroHeader';
import generalSkillItem from './generalSkillItem';
import newGeneralUI from './newGeneralUI';

/**
 * Shared by both tiles, so that talent and magic stay alike in size on either side of the hero.
 */
const tile = { w: 116, h: 112, align: 'center', gap: 4, pressed: 0.94 } as const;
const SIDE = 76;
/**
 * Left 20 centres the slot in its tile: (116 - 76) / 2. It comes before the icon among the
 * children, so the icon is drawn over it.
 */
const ground = () =>
  sprite<NewGeneralSkill>('', 'ui:slotEmpty', { w: SIDE, h: SIDE, at: { left: 20, top: 0 } });
const name = { size: 18, w: 116, h: 26, fit: true, align: 'center' } as const;

/**
 * The lower part is a tight fit: five rows of 86 make 430, five gaps of 6 make 30 and the padding
 * 24, which leaves 72 of the 556 for the growth step. A taller row takes its room from there.
 */
export default prefab(
  NewGeneralSkill,
  column(
    {},
    row(
      { grow: 1, justify: 'between', align: 'end', pad: [0, 8, 12, 8] },
      tapArea(
        '@talent',
        'showSkillInfoDetial',
        tile,
        ground(),
        sprite('talentIcon', '', { w: SIDE, h: SIDE }),
        label('talentName', '', name),
      ),
      heroHeader('header', { w: 340, h: 190, size: 0.66 }),
      tapArea(
        '@magic',
        'showSkill2Panel',
        tile,
        ground(),
        sprite('magicIcon', 'icon/magic/2', { w: SIDE, h: SIDE }),
        label('magicName', '', name),
        dot('red_skill2', { at: { top: -6, right: 14 } }),
      ),
    ),
    column(
      { h: 556, gap: 6, pad: [10, 0, 14, 0], align: 'center' },
      ...[1, 2, 3, 4, 5].map(() => use<NewGeneralSkill, never>('skills[]', () => generalSkillItem as never)),
      column({ grow: 1, justify: 'end' }, growthStep('step')),
    ),
  ),
  newGeneralUI,
  'otherNode',
);
