/*
 * Lays out the page of a war's map: the country fills it and scrolls, a strip with attacks and
 * time lies over its top, and one with flags and buttons over its bottom. Node names such as
 * `timesT` or `flags[]` and handlers such as `buyAttacks` match members of WarMap, so both sides
 * must be renamed together. The help button is there only for a war that brings rules.
 */
import { Mask, type Part, ScrollView, type Tree, tree } from '~/engine';
import { legionFlag } from '~/legion/LegionFlag';
import { button, column, dot, flow, iconButton, label, page, skin, sprite } from '~/ui/kit';
import type WarMap from './WarMap';
import type { War } from './war';

/**
 * Node and picture share this size, so that a city's coordinates meet the right spot of the
 * picture.
 */
const LAND = { w: 1200, h: 1500 };
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/** Legions whose flags stand below the map. */
const FLAGS = 6;

/** Slides both ways over the whole country. */
function country(picture: string): Tree<WarMap> {
  const setup: Part = {
    type: ScrollView,
    setup: made => {
      const scroll = made as ScrollView;
      const { node } = scroll;
      // View and content are found by their place: the first child, and the first child of that.
      // Anything put before them in the tree would be taken instead.
      scroll.view = node.children[0]!;
      scroll.content = scroll.view.children[0]!;
      Object.assign(scroll, { horizontal: true, vertical: true, elastic: false });
      // WarMap centres the capital by the width and height of the view, so the view has to follow
      // each change of size.
      node.on('size', () => scroll.view.setSize(node.width, node.height));
    },
  };
  // WarMap adds the city markers as later children, which keeps picture and lines beneath them.
  const land = tree<WarMap>(
    '@land',
    { ...LAND, at: { left: 0, top: 0 }, anchor: [0, 1] },
    [],
    [
      sprite<WarMap>('', picture, { ...LAND, at: { left: 0, top: 0 } }),
      // Below the cities, whose names can be read
      column<WarMap>({ name: 'lines', w: 0, h: 0, at: { left: 0, top: 0 } }),
    ],
  );
  return tree<WarMap>('map', FULL, [setup], [tree<WarMap>('#view', FULL, [{ type: Mask }], [land])]);
}

/** The page of a war's map. */
export const warPage = (title: string, { picture, rules }: Pick<War, 'picture' | 'rules'>): Tree<WarMap> =>
  page<WarMap>(
    title,
    { pad: 0 },
    column(
      { grow: 1 },
      country(picture),
      skin(
        'panelInset',
        { at: { left: 8, right: 8, top: 8 }, dir: 'row', h: 56, pad: [0, 16], gap: 8, align: 'center' },
        flow(
          { w: 250, h: 44, gap: 8, justify: 'start', align: 'center' },
          label('timesT', '', { size: 20 }),
          iconButton('', 'ui:btnPlus', 'buyAttacks'),
        ),
        flow(
          { grow: 1, h: 36, gap: 8, justify: 'end', align: 'center' },
          label('caption', '', { size: 20 }),
          label('endTimeT', '', { size: 22, quality: 5 }),
        ),
        ...(rules ? [iconButton<WarMap>('', 'ui:btnHelp', 'showRules')] : []),
      ),
      skin(
        'panelInset',
        {
          at: { left: 8, right: 8, bottom: 8 },
          dir: 'row',
          pad: [8, 8, 4, 4],
          justify: 'between',
          align: 'end',
        },
        ...Array.from({ length: FLAGS }, (_, i) =>
          column<WarMap>(
            { w: 74, h: 124, align: 'center' },
            legionFlag<WarMap>('flags[]', { w: i ? 50 : 62 }),
            label<WarMap>('names[]', '', {
              size: 18,
              lineHeight: 20,
              w: 74,
              wrap: true,
              anchor: [0.5, 1],
              align: 'center',
            }),
          ),
        ),
        column(
          { gap: 8 },
          button('', '奖 励', 'showRewards', { w: 120, minW: 112, size: 22, h: 52 }, dot('common_red')),
          button('', '排 行', 'showRanks', { w: 120, minW: 112, size: 22, h: 52, look: 'Blue' }),
        ),
      ),
    ),
  );
