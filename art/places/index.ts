/**
 * Places. Names that the game asks for:
 * - "loginGame_bg": boot and login (`login.ts`, also part of the first package)
 * - "fight/field/<map>", "fight/field/min/<map>": the road behind the city; maps 10001 to 10011 are the eleven
 *   regions, higher numbers begin again
 * - "fight/fightBg/fight_bg_<n>", "fight/fightBg/min/…": battle grounds 2, 3, 7, 11
 * - "chapter/q_<region>": small views for the list of regions
 * - "bg/page": behind every full page; "bg/general/…": halls for one hero
 * - "banner/<name>" and the heads of event pages under "bg/": banners with room for a title at the left
 */
import { type Recipe, recipe } from '../provider';
import { BANNER, type BannerName, banners, paintBanner } from './banners';
import { random } from './draw';
import { fields, paintField } from './fields';
import './login';
import { regions } from './regions';
import { paintRoad, ROAD } from './road';
import { paintHall, paintPage } from './rooms';

const regionOf = (map: string) => {
  const index = (Number.parseInt(map, 10) || 1) - 1;
  return ((index % 100) + regions.length) % regions.length;
};

const road = (index: number): Recipe => ({
  ...ROAD,
  draw: ctx => paintRoad(ctx, regions[index]!, index + 1),
});

recipe(/^fight\/field\/(?:min\/)?(.+)$/, {
  ...ROAD,
  draw: (ctx, [, map = ''], box) => road(regionOf(map)).draw(ctx, [], box),
});

const battle: Recipe = {
  ...ROAD,
  draw: (ctx, [, number = '']) =>
    paintField(ctx, fields[number] ?? fields[3]!, Number.parseInt(number, 10) || 3),
};
recipe(/^fight\/fightBg\/(?:min\/)?fight_bg_(\d+)$/, battle);

recipe(/^chapter\/q_(\d+)$/, {
  width: 240,
  height: 150,
  draw(ctx, [, region = '1'], { width, height }) {
    const index = regionOf(region);
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 14);
    ctx.clip();
    ctx.scale(0.5, 0.5);
    ctx.translate(-132, -190);
    paintRoad(ctx, regions[index]!, index + 1);
  },
});

recipe('bg/page', {
  width: 640,
  height: 1136,
  draw: (ctx, _, { width, height }) => paintPage(ctx, width, height),
});

const halls: readonly (readonly [RegExp, string])[] = [
  [/^bg\/general\/(?:tavrin_general_bg|general_unStance)$/, '#3d5796'],
  [/^bg\/general\/tavrin_general_lv$/, '#35708a'],
  [/^bg\/general\/general_jj$/, '#6a4a96'],
  [/^bg\/general\/general_zs$/, '#8f4a54'],
  [/^bg\/general\/tavrin_general_awake$/, '#4a4a9c'],
  [/^bg\/(?:all)?[sS]ummon\//, '#5a3f9c'],
  [/^bg\/heroKing\/BG\d?$/, '#8a5a3c'],
];
for (const [name, tint] of halls)
  recipe(name, {
    width: 640,
    height: 690,
    draw: (ctx, _, { width, height }) => paintHall(ctx, width, height, tint),
  });

for (const [name, field] of [
  ['bg/tavrin_arena_bk', '3'],
  ['bg/legion/legion_Boss_bg', '7'],
  ['bg/legion/legion_bg', '11'],
] as const)
  recipe(name, { ...ROAD, draw: (ctx, _, box) => battle.draw(ctx, ['', field], box) });
recipe('bg/mainCityBg', road(0));

for (const name of Object.keys(banners) as BannerName[])
  recipe(`banner/${name}`, { ...BANNER, draw: ctx => paintBanner(ctx, name) });

/** What an event's name says about its picture. */
const themes: readonly (readonly [RegExp, BannerName])[] = [
  [/rank|race|point|king|peak|battle|record/i, 'glory'],
  [/charge|gift|month|coin|money|cash|gold|levy|fund|svip|vip/i, 'treasure'],
  [/buy|sale|shop|limit|consume|xiangou/i, 'market'],
  [/draw|lucky|summon|exchange|egg|wish|rune|holy|autumn/i, 'fortune'],
  [/task|pass|step|box|hang|copy/i, 'quest'],
  [/./, 'welcome'],
];
const events =
  /^bg\/(?:holidayActivity|crossActivity|mergeServerActivities|newYearActivity|theGodsRace|loopGifts|runeRob|heroComing|customVipGift)\/?(?!.*(?:item|kuang|frame|icon|btn|day_|low|select|die|alive|wo$))(\w*(?:top|rank|_bg|4bg|title)\w*)$/i;
recipe(events, {
  ...BANNER,
  draw(ctx, [name = '']) {
    const theme = themes.find(([words]) => words.test(name.slice(name.lastIndexOf('/'))))!;
    paintBanner(ctx, theme[1], Math.floor(random(name.length + name.charCodeAt(name.length - 4))() * 3));
  },
});
