// The souls of the four kinds of gems: one flame behind its facets, in the kind's own colour.

import { recipe } from '../provider/recipes';
import { disc, radial } from '../skin/brush';
import { materials } from './materials';
import { drawThing } from './symbol';

const kinds = [materials.blood, materials.gold, materials.ice, materials.leaf];

recipe(/\/gemSoulItem_([1-4])$/, {
  width: 104,
  height: 104,
  draw(ctx, [, kind]) {
    const made = kinds[Number(kind) - 1]!;
    disc(ctx, 52, 52, 50, radial(ctx, 52, 52, 50, [made.light, [0.4, made.mid], 'rgba(0,0,0,0)']));
    drawThing(ctx, 'fire-gem', 11, 10, 82, made);
  },
});
