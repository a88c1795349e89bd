/*
 * Builds the emblem page of a hero for otherNode of newGeneralUI. Four emblem cards stand in two
 * rows of two above a growth step that serves whichever is chosen, and a text below leads to
 * getMore. Picture and caption belong to the layout of a card, while level, value and gain are
 * empty labels for the Emblem component to fill.
 */
import { prefab } from '~/engine';
import Emblem from '~/heroes/Emblem';
import NewGeneralSoldier from '~/heroes/NewGeneralSoldier';
import { column, digits, flow, label, row, skin, sprite, tapArea, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import { heroHeader } from '~/ui/kit/HeroHeader';
import { perLook } from '~/ui/kit/perLook';
import Lang from '~/words/Lang';
import newGeneralUI from './newGeneralUI';

const SIDE = 76;

/**
 * Takes the look as a parameter because icon and caption differ from card to card and have no
 * names to be set by later. The chosen frame starts hidden and reaches 5 beyond the card; with 12
 * between cards, even two neighbouring frames would stay 2 apart. The digits begin at 66, so they
 * hang over the lower edge of the 76 high picture.
 */
const emblem = perLook(({ icon, caption }: { icon: number; caption: string }) =>
  prefab(
    Emblem,
    skin(
      'card',
      { w: 282, h: 104, dir: 'row', pad: [0, 14], gap: 14, align: 'center' },
      skin('selected', {
        name: 'choiceFlame',
        hidden: true,
        at: { left: -5, right: -5, top: -5, bottom: -5 },
      }),
      column(
        { w: SIDE, h: SIDE },
        sprite('', `icon/emblem/${icon}`, { w: SIDE, h: SIDE }),
        digits('level', 'newGeneralAtlas', 'wenzhang-', '', {
          spacing: -3,
          align: 'right',
          at: { right: 0, top: SIDE - 10 },
        }),
      ),
      column(
        { grow: 1, gap: 4 },
        label('', caption, { size: 20 }),
        flow(
          { gap: 8, justify: 'start', h: 30 },
          label('value', '', { size: 22, quality: 5 }),
          label('gain', '', { size: 20, quality: 2 }),
        ),
      ),
      label('@max', '已满级', { size: 18, quality: 6, align: 'right', at: { right: 14, top: 14 } }),
    ),
  ),
);

/**
 * Pictures are numbered from 1 and the array from 0, hence i + 1: the third caption, at index 2,
 * gets icon/emblem/3. The order here is also that of emblems[].
 */
const emblems = [Lang[100019], Lang[100093], Lang[100020], Lang[100021]].map((caption, i) =>
  use<NewGeneralSoldier, Emblem>('emblems[]', () => emblem({ icon: i + 1, caption })),
);

/**
 * Two cards and their gap make 282 + 12 + 282 = 576 in width.
 */
export default prefab(
  NewGeneralSoldier,
  column(
    {},
    column({ grow: 1, justify: 'end', align: 'center' }, heroHeader('header', { h: 244, size: 0.95 })),
    column(
      { h: 500, pad: [18, 20, 14, 20], justify: 'between', align: 'center' },
      column({ gap: 12 }, row({ gap: 12 }, ...emblems.slice(0, 2)), row({ gap: 12 }, ...emblems.slice(2))),
      growthStep('step', { price: true, many: Lang[104130] }),
      tapArea('@getAway_btn', 'getMore', {}, label('', Lang[101154], { size: 20, quality: 3 })),
    ),
  ),
  newGeneralUI,
  'otherNode',
);
