/**
 * Places. Names that the game asks for:
 * - "loginGame_bg": boot and login (`login.ts`, also part of the first package)
 * - "fight/field/<map>", "fight/field/min/<map>": the road behind the city; maps 10001 to 10011 are the eleven
 *   regions, higher numbers begin again
 * - "fight/fightBg/fight_bg_<n>", "fight/fightBg/min/…": battle grounds 2, 3, 7, 11
 * - "chapter/q_<region>", "chapter/<chapter>": small views for the list of regions and for a chapter
 * - "bg/page": behind every full page, as is the ground of the event hubs; "bg/general/…": halls for one hero
 * - "banner/<name>" and the heads of event pages under "bg/": banners with room for a title at the left
 */
import { lookOf } from '../figures/cast';
import { heroBody, heroParts } from '../figures/hero';
import { drawFigure } from '../figures/portrait';
import { type Recipe, recipe } from '../provider';
import { BANNER, type BannerName, banners, paintBanner } from './banners';
import { at, random } from './draw';
import { fields, paintField } from './fields';
import { arenas, eventPicture, halls, journeys, met, themes, views } from './grounds';
import './arena';
import './board';
import './chatList';
import './crafting';
import './festival';
import './formation';
import './legends';
import './login';
import './mine';
import './pools';
import './sea';
import './shows';
import { regions } from './regions';
import { paintRoad, ROAD } from './road';
import { paintHall, paintPage } from './rooms';
import './summon';
import './talents';
import './tower';
import './town';
import './wings';
import './war';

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

/** A small view of a region: what the road leads to. */
const view = (width: number, height: number, index: number): Recipe => ({
  width,
  height,
  draw(ctx) {
    ctx.beginPath();
    ctx.roundRect(0, 0, width, height, 14);
    ctx.clip();
    const scale = Math.max(width / 640, height / 330);
    ctx.scale(scale, scale);
    ctx.translate(-372 + width / scale / 2, -150);
    paintRoad(ctx, regions[index]!, index + 1);
  },
});

recipe(/^chapter\/q_(\d+)$/, {
  width: 240,
  height: 150,
  draw: (ctx, [, region = '1'], box) => view(box.width, box.height, regionOf(region)).draw(ctx, [], box),
});

/** A chapter's place: five lie in each region, seen from another side each. */
recipe(/^chapter\/(\d+)$/, {
  width: 240,
  height: 150,
  draw(ctx, [, chapter = '1'], box) {
    const n = Number(chapter) - 1;
    const nearer = 1 + 0.14 * (n % 5);
    ctx.beginPath();
    ctx.roundRect(0, 0, box.width, box.height, 14);
    ctx.clip();
    ctx.translate(box.width / 2, box.height);
    ctx.scale(n % 2 ? -nearer : nearer, nearer);
    ctx.translate(-box.width / 2, -box.height);
    view(box.width, box.height, regionOf(String(1 + Math.floor(n / 5)))).draw(ctx, [], box);
  },
});

for (const name of ['bg/page', 'bg/activePanel/active_BG'])
  recipe(name, {
    width: 640,
    height: 1136,
    draw: (ctx, _, { width, height }) => paintPage(ctx, width, height),
  });

for (const [name, tint] of Object.entries(halls))
  recipe(name, {
    width: 640,
    height: 690,
    draw: (ctx, _, { width, height }) => paintHall(ctx, width, height, tint),
  });
for (const [name, field] of Object.entries(arenas))
  recipe(name, { ...ROAD, draw: (ctx, _, box) => battle.draw(ctx, ['', field], box) });
for (const [name, region] of Object.entries(journeys)) recipe(name, road(region - 1));
for (const [name, region] of Object.entries(views)) {
  const ground = view(608, 300, region - 1);
  const people = met[name] ?? [];
  recipe(name, {
    ...ground,
    draw(ctx, match, box) {
      ctx.save();
      ground.draw(ctx, match, box);
      ctx.restore();
      people.forEach((who, i) => {
        const look = lookOf(who)!;
        const { shadow: _, ...parts } = heroParts(look);
        at(ctx, 304 + 150 * (i - (people.length - 1) / 2), 268, 0.9 / look.size, () =>
          drawFigure(ctx, heroBody(look), parts),
        );
      });
    },
  });
}

for (const name of Object.keys(banners) as BannerName[]) {
  recipe(`banner/${name}`, { ...BANNER, draw: ctx => paintBanner(ctx, name) });
  // With room for a figure that the game puts there
  recipe(`banner/${name}/free`, { ...BANNER, draw: ctx => paintBanner(ctx, name, -1) });
}
recipe(eventPicture, {
  ...BANNER,
  draw(ctx, [name = '']) {
    const last = name.slice(name.lastIndexOf('/'));
    const [, theme] = themes.find(([words]) => words.test(last))!;
    paintBanner(ctx, theme, Math.floor(random(last.length * 31 + last.charCodeAt(last.length >> 1))() * 3));
  },
});
