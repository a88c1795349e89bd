// Marks of the battle screen: the slim bars over units.
import { type Recipe, recipe } from '../provider/recipes';
import { down, round } from './brush';

const ATLAS = 'tavrin_fight';

const filling = (height: number, ...colors: string[]): Recipe => ({
  width: 72,
  height,
  draw(ctx) {
    round(ctx, 0, 0, 72, height, 2, down(ctx, 0, height, ...colors));
  },
});

recipe(`${ATLAS}/unitBar`, {
  width: 76,
  height: 16,
  border: 6,
  draw(ctx) {
    round(ctx, 0, 0, 76, 16, 4, 'rgba(18,14,28,.82)');
  },
});
recipe(`${ATLAS}/att_progress`, filling(8, '#b6f58a', '#58c23c', '#2f8a2c'));
recipe(`${ATLAS}/def_progress`, filling(8, '#ffb39a', '#ea5a42', '#a4242a'));
recipe(`${ATLAS}/lost_progress`, filling(8, '#fff6d8', '#ffe3a0'));
recipe(`${ATLAS}/sp_progress`, filling(3, '#ffe48a', '#f0a92e'));
