// Frames that the game names itself, drawn from the shared parts.
import { drawText } from '../digits/lettering';
import { materials } from '../icons/materials';
import { drawSymbol, drawThing } from '../icons/symbol';
import { families } from '../icons/words';
import { type Ctx, type Recipe, recipe } from '../provider/recipes';
import { disc, down, frame, gradient, polygon, radial, round, starPoints } from './brush';
import { cells } from './cells';
import { gold, quality } from './colors';
import { marks, medals } from './marks';
import { panels } from './panels';
import { plain } from './plain';

/** Other names of shared parts. */
const same: Record<string, keyof typeof plain> = {
  none_bg: 'slotEmpty',
  gem_none_bg: 'slotEmpty',
  gem_noCan_add: 'slotEmpty',
  gem_can_add: 'slotEmpty',
  gemSoul_noCan_add: 'slotEmpty',
  recycle_item_bd: 'slotEmpty',
  xunfang_itemnull: 'slotEmpty',
  common_add_btn: 'btnPlus',
  add_money: 'btnPlus',
  common_lock: 'lock',
  main_lock: 'lock',
  common_blue_btn: 'btnBlue',
  common_yellow_btn: 'btnGold',
  btn_black: 'btnGrey',
  btn_light: 'tabOn',
  btn_back: 'btnBack',
  btn_back_select: 'btnBack',
  red_general: 'dot',
  red_compound: 'dot',
  rankbg_first: 'cardLight',
  rankbg_second: 'card',
  rankbg_third: 'card',
  rankbg_other: 'card',
  other_icon: 'rankN',
  legion_rank_other: 'rankN',
  main_choice: 'selected',
  toggle_select: 'selected',
  border_select: 'selected',
  start_selected: 'btnGold',
  start_normal: 'btnBlue',
  checkMark: 'checkOn',
  // Named the wrong way round: the first marks places lost, the second places gained
  jt_up: 'down',
  jt_down: 'up',
  att_progress: 'barRed',
  def_progress: 'barBlue',
  progress: 'barGreen',
  progress_bg2: 'barBack',
  tip_bg: 'tip',
  loading01: 'spinner',
  attr_bg: 'panelInset',
};
// Each name gets the very same recipe object, not a copy. The type of same makes the compiler
// reject a part that does not exist.
for (const [name, part] of Object.entries(same)) recipe(name, plain[part]);
// The ground of each offer for what is missing
recipe(/^getWay\/bg_info(_\d+)?$/, panels.card);

/**
 * Index into medals, with the short and the long names side by side: s and second both give 1, the
 * silver one.
 */
const places = { f: 0, s: 1, t: 2, first: 0, second: 1, third: 2 };
for (const [name, place] of Object.entries(places)) {
  // This form needs a slash before the word and nothing after the place, as in /rankicon_first;
  // the next call takes the bare name, such as first_icon.
  recipe(new RegExp(`/(?:rank|rankicon|legion_rank)_${name}$`), medals[place]!);
  recipe(`${name}_icon`, medals[place]!);
}
recipe('ranknum_2_single', marks.rank2);
medals.forEach((medal, i) => {
  // Indexes start at 0 and the names at 1, hence i + 1: /rankShow_1 gets the gold medal.
  recipe(new RegExp(`/(?:rankShow_|num-rank|rank|elite_rank_num-limit_)${i + 1}$`), medal);
});

/** Quality grounds; the number may exceed the highest grade. */
for (let grade = 10; grade > 0; grade--) {
  const ground = cells[`quality${grade}` as keyof typeof cells];
  // After the number only _bg or the end may follow, so the rule for 1 does not catch bg_hero_10.
  recipe(new RegExp(`(?:^|/)bg_(?:hero|relice)_${grade}(?:_bg)?$`), ground);
}
recipe(/(?:^|\/)bg_(?:hero|relice)_0(?:_bg)?$/, cells.slotEmpty);
// Numbers above 10 fall back to the highest ground, so bg_hero_12 looks like grade 10. The pattern
// fits 0 to 10 as well, which have their own rules above, so keep the order of these calls.
recipe(/(?:^|\/)bg_(?:hero|relice)_\d+(?:_bg)?$/, cells.quality10);
recipe(/\/(?:bg_normal\d*|gemSoul_\d+)$/, cells.slotEmpty);

/** Empty places of gear show faintly what belongs there. */
const slots = ['gladius', 'breastplate', 'visored-helm', 'leather-boot', 'bracers', 'ring'];
// The spread brings in the size and border of the empty slot, and the undefined border after it
// cancels the latter; in the other order the border would come back.
recipe(/\/icon_equip_(\d+)$/, {
  ...cells.slotEmpty,
  border: undefined,
  draw(ctx, [, slot = '1'], box) {
    cells.slotEmpty.draw(ctx, [], box);
    ctx.globalAlpha = 0.3;
    // Slot numbers start at 1 and wrap after six: slot 1 and slot 7 both show the gladius. The
    // alpha set just before makes the symbol faint while the ground stays at full strength.
    drawSymbol(ctx, slots[(Number(slot) - 1) % slots.length]!, 20, 19, 64, { metal: ['#a9bdf0', '#7f95cf'] });
  },
});

/** One to five stars in the colour of the grade, then a crowned one. */
function stars(ctx: Ctx, count: number): void {
  // One star takes the colours of grade 2, five those of grade 6. Above five both the face and the
  // outline have fixed colours, so the cap at 8 only keeps the lookup within the table.
  const { light, dark } = quality[Math.min(count + 1, 8)]!;
  // Counting starts again after five: 6 gives one red star, 7 gives two.
  const shown = count > 5 ? count - 5 : count;
  const face = count > 5 ? ['#fff6c8', '#ff9a5a', '#e0332f'] : ['#fffbe0', light, light];
  ctx.lineJoin = 'round';
  for (let i = 0; i < shown; i++) {
    // Middles lie 17 apart from 13 on; starsWidth relies on the same two numbers.
    const points = starPoints(13 + i * 17, 14, 10.5);
    ctx.lineWidth = 4;
    ctx.strokeStyle = count > 5 ? '#5c0e12' : dark;
    polygon(ctx, points, ctx.strokeStyle);
    ctx.stroke();
    polygon(ctx, points, down(ctx, 4, 24, ...face));
  }
}
/**
 * Half a star's room of 13 at both ends plus 17 for each further star: five stars need 26 + 4 * 17
 * = 94, and the last middle is at 81. A count of 7 shows two and needs 43.
 */
const starsWidth = (count: number) => 26 + ((count > 5 ? count - 5 : count) - 1) * 17;

recipe(/\/(?:generalRank_|star_)(\d+)$/, {
  // Width and draw must read the count in the same way, or stars would be cut off. A 0 is raised
  // to 1 in both.
  width: ([, count = '1']) => starsWidth(Math.max(1, Number(count))),
  height: 28,
  draw: (ctx, [, count = '1']) => stars(ctx, Math.max(1, Number(count))),
});

/** Round badge under the level of an enchantment. */
const enchantment: Recipe = {
  width: 44,
  height: 44,
  draw(ctx) {
    // Eight rays with notches at 0.82 of the radius give a scalloped rim instead of a pointed
    // star. This first one is the shadow, one pixel lower.
    polygon(ctx, starPoints(22, 23, 21, 0.82, 8), 'rgba(8,6,24,.7)');
    polygon(ctx, starPoints(22, 22, 21, 0.82, 8), down(ctx, 2, 42, '#fff0b8', '#b97a2a'));
    // The gradient is centred 5 pixels above the disc, so the light seems to come from above.
    disc(ctx, 22, 22, 15.5, radial(ctx, 22, 17, 20, ['#c98cf4', '#6b34a8', '#3f1a70']));
  },
};
recipe('enchat_A', enchantment);
recipe('enchat_B', enchantment);

/** Crests behind a VIP number. */
const crest = (top: string, bottom: string): Recipe => ({
  width: 92,
  height: 38,
  draw(ctx) {
    // Six corners of a plate pointed at both sides; grow pushes its outline outwards, and 1.5
    // leaves a dark border round the golden one.
    const shape = (grow: number) => [
      2 - grow,
      19,
      14,
      3 - grow,
      78,
      3 - grow,
      90 + grow,
      19,
      78,
      34 + grow,
      14,
      34 + grow,
    ];
    polygon(ctx, shape(1.5), gold.dark);
    polygon(ctx, shape(0), down(ctx, 2, 36, '#fff0b8', '#e9ad3e', '#a9691e'));
    polygon(ctx, [7, 19, 16, 6, 76, 6, 85, 19, 76, 31, 16, 31], down(ctx, 6, 31, top, bottom));
  },
});
recipe('vipFrame1', crest('#c9413c', '#7a1826'));
recipe('vipFrame2', crest('#4a6fc0', '#22376f'));
recipe('vipFrame3', {
  width: 112,
  height: 112,
  border: 34,
  draw(ctx, _, { width: w, height: h }) {
    frame(ctx, 0, 1, w, h - 1, 18, '#5a2f08', 8);
    // The dark line covers 0 to 8 and the gold one 1.5 to 6.5 from the left side, so 1.5 of dark
    // is left on both sides of the gold.
    frame(ctx, 1.5, 1.5, w - 3, h - 4, 17, down(ctx, 0, h, '#fff3c0', '#e5a83c', '#a9691e', '#e5a83c'), 5);
  },
});

/** Hanging banners of the four legion colours. On the plain ones a legion has its own sign. */
const banners: Record<string, readonly [string, string]> = {
  red: ['#d9574a', '#7c1f2a'],
  purple: ['#a766d6', '#4f2580'],
  green: ['#5db85c', '#1f6336'],
  blue: ['#4f9ae2', '#1f4a90'],
};
recipe(/\/[Ll]egion_(?:icon_)?(red|purple|green|blue)(_(?:big|small))?$/, {
  // The first entry of the match is the whole matched text, so its ending tells the size. The
  // small size is 0.6 of the large one both ways, which keeps the proportions.
  width: ([name = '']) => (name.endsWith('small') ? 54 : 90),
  height: ([name = '']) => (name.endsWith('small') ? 72 : 120),
  draw(ctx, [, color = 'red', size], { width }) {
    // Everything below is laid out for 90 by 120; a width of 54 scales it by 0.6.
    ctx.scale(width / 90, width / 90);
    const [light, dark] = banners[color]!;
    polygon(ctx, [10, 12, 80, 12, 80, 100, 45, 118, 10, 100], '#3b1d09');
    polygon(ctx, [12, 12, 78, 12, 78, 98, 45, 115, 12, 98], down(ctx, 10, 116, '#ffe9a8', '#b5792b'));
    // Dark at the sides and light in the middle, from left to right, makes the cloth look rounded.
    polygon(
      ctx,
      [16, 12, 74, 12, 74, 95, 45, 110, 16, 95],
      gradient(ctx, 16, 0, 74, 0, [dark, light, light, dark]),
    );
    // The rod reaches down to 14 and the cloth starts at 12, so it has to be drawn later to cover
    // the upper edge.
    round(ctx, 2, 3, 86, 11, 5.5, '#3b1d09');
    round(ctx, 3.5, 4, 83, 8, 4, down(ctx, 4, 12, '#fff0b8', '#c98a35'));
    // Size is filled only by _big or _small; without either the banner stays without a sign.
    if (size) drawSymbol(ctx, 'griffin-symbol', 21, 26, 48);
  },
});

/** Ways to give to the legion: coins, diamonds, a treasure. */
const gifts = [
  ['coins-pile', 'gold'],
  ['cut-diamond', 'gem'],
  ['open-treasure-chest', 'wood'],
] as const;
recipe(/\/LegionDonateItem_icon_([123])$/, {
  width: 112,
  height: 112,
  draw(ctx, [, number = '1']) {
    // The pattern admits only 1 to 3, so the lookup finds an entry every time.
    const [name, made] = gifts[Number(number) - 1]!;
    round(ctx, 2, 2, 108, 108, 16, 'rgba(10,16,36,.5)');
    drawThing(ctx, name, 14, 12, 84, materials[made]);
  },
});

/** Faces of a die. */
const pips = [[4], [0, 8], [0, 4, 8], [0, 2, 6, 8], [0, 2, 4, 6, 8], [0, 2, 3, 5, 6, 8]];
recipe(/\/dice_([1-6])$/, {
  width: 72,
  height: 72,
  draw(ctx, [, number = '1']) {
    round(ctx, 2, 5, 68, 66, 15, '#7c5a2c');
    round(ctx, 2, 2, 68, 64, 15, down(ctx, 2, 66, '#fffdf4', '#f1dcae'));
    for (const pip of pips[Number(number) - 1]!) {
      const one = number === '1';
      // A pip is a cell of a 3 by 3 grid counted row by row. Cell 5 is column 2, row 1, and lands
      // at 54, 34. The single pip of the one is larger and red.
      disc(ctx, 18 + (pip % 3) * 18, 16 + Math.floor(pip / 3) * 18, one ? 9 : 6, one ? '#c9302c' : '#3b2a1c');
    }
  },
});

/** The star count of a title: red for the king of heroes. */
recipe(/\/officerNum-([rz])_(\d)$/, {
  width: 46,
  height: 34,
  draw(ctx, [, kind = 'z', digit = '0']) {
    // The star is painted in its own 28 by 28 at the left, and the digit goes beside it.
    marks.star.draw(ctx, [], { width: 28, height: 28 });
    drawText(ctx, digit, 26, 15, 24, kind === 'r' ? 'red' : 'gold');
  },
});

/** What a hero is good at. */
recipe(/(?:^|\/)occupation_(\d)$/, {
  width: 44,
  height: 44,
  draw(ctx, [, kind = '1']) {
    disc(ctx, 22, 23, 21, 'rgba(5,8,20,.6)');
    disc(ctx, 22, 21.5, 21, down(ctx, 1, 43, '#fff0b8', '#b1742a'));
    // The blue disc is 2.5 smaller than the golden one, which remains as a ring.
    disc(ctx, 22, 21.5, 18.5, down(ctx, 2, 41, '#4f659f', '#22305a'));
    // Kinds count from 1 and repeat after four, so 5 shows the same symbol as 1.
    drawSymbol(ctx, families.occupation![(Number(kind) - 1) % 4]!, 9, 8, 26);
  },
});
