// The way of legends: stones that float in the air, and what stands on them.
import { recipe } from '../provider';
import { at, clear, fall, shape } from './draw';
import { type LandmarkName, landmarks } from './landmarks';

const WIDTH = 132;
const HEIGHT = 62;

recipe('legend/stone', {
  width: WIDTH,
  height: HEIGHT,
  draw(ctx) {
    shape(ctx, 'M6,20L24,46L48,52L66,62L88,50L110,44L126,20Z', fall(ctx, 18, 62, '#8d7a68', '#4a3c44'));
    shape(ctx, 'M66,24L88,50L66,62L48,52Z', clear('#ffffff', 0.08));
    shape(
      ctx,
      'M4,18Q10,4 66,4Q122,4 128,18Q122,32 66,32Q10,32 4,18Z',
      fall(ctx, 4, 32, '#a5dc6c', '#4f9a4a'),
    );
    shape(ctx, 'M16,16Q24,9 66,9Q100,9 112,14Q90,20 66,20Q34,20 16,16Z', clear('#f4ffd0', 0.35));
  },
});

/** One for each stage, again and again. */
const places: LandmarkName[] = ['castle', 'temple', 'hut', 'lighthouse', 'icePalace'];
for (const [i, name] of places.entries())
  recipe(`legend/place_${i}`, {
    width: 104,
    height: 96,
    draw: ctx => at(ctx, 52, 92, 0.42, () => landmarks[name](ctx)),
  });
