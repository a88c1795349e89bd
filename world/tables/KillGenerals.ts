import type { KillGeneralRow } from '~/data/rows';
import { DIAMONDS, HERO_EXP, items, neat, range, table, things } from './kit';
import { idleCoins, powerAt } from './road';

export const LAYERS = 60;
/** Role levels from which the towers can be climbed. */
const opens: { readonly [type: number]: number } = { 1: 10, 2: 100, 3: 150 };
/** Role levels that their keepers are made for, at the foot of each and at the top of the last one. */
const levels = [35, 100, 150, 200];
/** Each fifth layer pays more, and high ones give a rune of six stars. */
const LANDING = 5;
const RUNES_FROM = 45;
const HEROES = 24;
/** How strong a keeper is beside a team that keeps pace. */
const EASE = 0.65;

export const towerOpens = (type: number): number => opens[type] ?? Number.POSITIVE_INFINITY;

/** Role level at which a layer is meant to be beaten. */
export const levelOfLayer = (type: number, layer: number): number =>
  levels[type - 1]! + ((levels[type]! - levels[type - 1]!) * layer) / LAYERS;

/** The highest layer that a role of a level beats easily. */
export const layerAt = (type: number, level: number): number =>
  Math.max(
    0,
    Math.min(
      LAYERS,
      Math.floor((LAYERS * (level - levels[type - 1]!)) / (levels[type]! - levels[type - 1]!)),
    ),
  );

export default table<KillGeneralRow>(
  range(1, 3).flatMap(type =>
    range(1, LAYERS).map(layer => {
      const level = levelOfLayer(type, layer);
      const isLanding = layer % LANDING === 0;
      const much = isLanding ? 3 : 1;
      const rune = 80_601 + ((layer / LANDING) % 4);
      return {
        id: LAYERS * (type - 1) + layer,
        type,
        layer,
        showHero: 1 + ((7 * layer + 5 * type) % HEROES),
        showPower: neat(EASE * powerAt(level)),
        firstRewardShow: [
          items([DIAMONDS, isLanding ? 50 : 10], [20_112, much * (2 + level / 20)]),
          isLanding && layer >= RUNES_FROM ? things([5, rune, 1]) : '',
        ]
          .filter(Boolean)
          .join(','),
        rewardShow: items(
          [HERO_EXP, neat((much * idleCoins(level)) / 4)],
          [20_112, much * (1 + level / 40)],
          [20_110, much * (2 + level / 20)],
          [20_102, isLanding ? 1 + level / 20 : 0],
        ),
      };
    }),
  ),
);
