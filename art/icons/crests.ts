// The dans of the contest: a shield of the dan's metal between wings or laurels.
import { recipe } from '../provider/recipes';
import { radial } from '../skin/brush';
import { type Material, materials } from './materials';
import { drawThing } from './symbol';

const silver: Material = materials.steel;
const platinum: Material = { light: '#f2fffb', mid: '#8fe0d0', dark: '#2f8f88', outline: '#0c3a3c' };

/** What lies behind the shield, what stands on it, the dan's metal, and that of the sign on it. */
const crests: Record<string, [behind: string, on: string, metal: Material, mark: Material]> = {
  bronze: ['laurels', 'crossed-swords', materials.copper, silver],
  silver: ['laurels', 'crossed-swords', silver, materials.gold],
  gold: ['laurels', 'round-star', materials.gold, silver],
  platinum: ['angel-wings', 'round-star', platinum, materials.gold],
  diamond: ['angel-wings', 'cut-diamond', materials.ice, materials.gem],
  king: ['angel-wings', 'imperial-crown', materials.gold, materials.blood],
};

recipe(/^\/?bg\/integral\/(.+)$/, {
  width: 132,
  height: 132,
  draw(ctx, [, dan = '']) {
    const [behind, on, metal, mark] = crests[dan] ?? crests.bronze!;
    ctx.fillStyle = radial(ctx, 66, 66, 66, [`${metal.mid}90`, `${metal.mid}40`, `${metal.mid}00`]);
    ctx.fillRect(0, 0, 132, 132);
    drawThing(ctx, behind, 4, 4, 124, metal);
    drawThing(ctx, 'bordered-shield', 26, 24, 82, metal);
    drawThing(ctx, on, 46, 40, 42, mark);
  },
});

/** The four leagues: flower, moon, flame and dragon. */
const leagues: readonly [on: string, shield: Material, mark: Material][] = [
  ['lotus-flower', materials.leaf, materials.gem],
  ['moon', materials.ice, materials.gold],
  ['small-fire', materials.blood, materials.fire],
  ['dragon-spiral', materials.magic, materials.gold],
];
leagues.forEach(([on, shield, mark], i) => {
  recipe(`league/${i + 1}`, {
    width: 132,
    height: 132,
    draw(ctx) {
      ctx.fillStyle = radial(ctx, 66, 66, 66, [`${shield.mid}90`, `${shield.mid}40`, `${shield.mid}00`]);
      ctx.fillRect(0, 0, 132, 132);
      drawThing(ctx, 'bordered-shield', 12, 12, 108, shield);
      drawThing(ctx, on, 37, 34, 58, mark);
    },
  });
});
