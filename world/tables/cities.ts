import type { CityRankRow, CityRow } from '~/data/rows';
import { CONTRIBUTION, DIAMONDS, items, range, table } from './kit';
import { powerAt } from './road';

type City = [name: string, level: 1 | 2 | 3, x: number, y: number];

const EXPLOIT = 10_017;
/** Score for breaking a city of each level, and the role level for which its garrison is made. */
const scores = [0, 100, 150, 250];
const levels = [0, 60, 90, 120];

/** Rows of `TeamNPCs` of the cities' garrisons, by their level. */
export const GARRISON = 200;

/** The map of one server. The capital lies in the middle of the upper half; flags stand along the lower edge. */
const home: City[] = [
  ['临川', 1, 220, 420],
  ['白石', 1, 560, 380],
  ['落霞', 1, 960, 440],
  ['青岚', 1, 180, 760],
  ['望月', 2, 480, 700],
  ['赤水', 1, 820, 740],
  ['寒江', 1, 1040, 960],
  ['玉门', 2, 240, 1080],
  ['云中', 2, 860, 1160],
  ['天都', 3, 560, 1020],
];

/** The map between the servers. */
const between: City[] = [
  ['平沙', 1, 200, 400],
  ['长亭', 1, 520, 360],
  ['飞虹', 1, 860, 420],
  ['听涛', 1, 1040, 620],
  ['古渡', 1, 140, 660],
  ['石林', 1, 420, 600],
  ['断桥', 1, 740, 640],
  ['雁门', 2, 220, 900],
  ['铁壁', 2, 980, 880],
  ['星湖', 2, 460, 860],
  ['龙泉', 2, 740, 900],
  ['雪岭', 1, 140, 1180],
  ['霜城', 1, 1060, 1180],
  ['紫微', 2, 820, 1300],
  ['太清', 3, 540, 1160],
];

const cities = (list: City[], pay: number) =>
  table<CityRow>(
    list.map(([name, territorialLevel, x, y], i) => ({
      id: i + 1,
      cityId: i + 1,
      name,
      xy: `${x},${y}`,
      territorialLevel,
      reward1: scores[territorialLevel]!,
      reward2: items([pay, 20 * territorialLevel]),
      reward3: items(
        [DIAMONDS, 40 * territorialLevel],
        [20_112, 6 * territorialLevel],
        [20_016, territorialLevel],
      ),
      bossArmy: GARRISON + territorialLevel,
      power: powerAt(levels[territorialLevel]!),
    })),
  );

export const Citys = cities(home, CONTRIBUTION);
export const CrossCorpsBattleCitys = cities(between, EXPLOIT);

/** Five places for legions, ten for players. */
const ranks = (pay: number) =>
  table<CityRankRow>([
    ...range(1, 5).map(place => ({
      id: place,
      type: 1,
      fixReward: items([DIAMONDS, 600 - 100 * place], [pay, 1200 - 200 * place], [20_016, 7 - place]),
    })),
    ...range(1, 10).map(place => ({
      id: 10 + place,
      type: 2,
      fixReward: items([DIAMONDS, 330 - 30 * place], [pay, 660 - 60 * place]),
    })),
  ]);

export const CityRanks = ranks(CONTRIBUTION);
export const CrossCorpsBattleCityRanks = ranks(EXPLOIT);
