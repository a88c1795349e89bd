// The parts that the first scenes show already: their symbols are their own.
import { type Recipe, recipe } from '../provider/recipes';
import { disc, down } from './brush';
import { buttons } from './buttons';
import { cells } from './cells';
import { marks } from './marks';
import { panels } from './panels';

export const plain = { ...panels, ...buttons, ...marks, ...cells };

for (const [name, part] of Object.entries<Recipe>(plain)) recipe(`ui/${name}`, part);

/** How busy a server is: a small lamp. */
const lamps: Record<string, [light: string, dark: string]> = {
  green: ['#a5f58e', '#2f8f3a'],
  red: ['#ff9a80', '#c3261f'],
  grep: ['#c9cbd3', '#6d7183'],
};
recipe(/^selectSer\/(\w+)$/, {
  width: 22,
  height: 22,
  draw(ctx, [, name = '']) {
    const [light, dark] = lamps[name] ?? lamps.grep!;
    disc(ctx, 11, 11, 10, 'rgba(8,6,24,.7)');
    disc(ctx, 11, 11, 7.6, down(ctx, 3, 19, light, dark));
    disc(ctx, 8.8, 8, 2, 'rgba(255,255,255,.7)');
  },
});
