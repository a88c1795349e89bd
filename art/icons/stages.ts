// Marks of the world map: a stage is a coin on the road, a chapter's last one a chest on a large one.
import { recipe } from '../provider/recipes';
import { disc, down } from '../skin/brush';
import { materials } from './materials';
import { drawSymbol, drawThing } from './symbol';

const won = { edge: '#6b3d0d', rim: ['#fff0b8', '#c97c1b'], face: ['#ffdf86', '#e7a431'] } as const;
const ahead = { edge: '#141d36', rim: ['#8494bd', '#3c4a74'], face: ['#5f6f9c', '#3a4770'] } as const;

const sizes = { 1: 52, 2: 92 } as const;

// Object.entries turns the keys into text, so `size` is '1' or '2' here. Together with the two
// names this registers four recipes, such as `priority1` with side 52 and `lock2` with side 92.
for (const [size, side] of Object.entries(sizes)) {
  for (const [name, { edge, rim, face }] of Object.entries({ priority: won, lock: ahead })) {
    recipe(`tavrin_newWorld/${name}${size}`, {
      width: side,
      height: side,
      draw(ctx) {
        const middle = side / 2;
        // For side 52 this disc ends at 28 + 24 = 52, the lower edge of the tile, while the rim
        // above it ends at 48. The 4 pixels between them are the coin's thickness.
        disc(ctx, middle, middle + 2, middle - 2, edge);
        disc(ctx, middle, middle - 1, middle - 3, down(ctx, 0, side, ...rim));
        disc(ctx, middle, middle - 1, middle - 8, down(ctx, 0, side, ...face));
        // The large coin carries a chest in both states and the small one a padlock when it is
        // ahead; a small coin that is won stays bare.
        if (size === '2')
          drawThing(ctx, 'locked-chest', 18, 16, 56, materials[name === 'lock' ? 'steel' : 'wood']);
        else if (name === 'lock') drawSymbol(ctx, 'padlock', 14, 11, 24);
      },
    });
  }
}

recipe('tavrin_newWorld/step', {
  width: 12,
  height: 12,
  draw(ctx) {
    disc(ctx, 6, 7, 5, won.edge);
    disc(ctx, 6, 5.5, 4.5, won.face[0]);
  },
});
