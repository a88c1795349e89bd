import type { Point } from '~/engine';
import type { InstanceCityRow } from '../rows';

/** One stage on the world map; the chapter's boss stands there twice, small and large. */
export interface StageSpot {
  cityVo: InstanceCityRow;
  size: 1 | 2;
  pos: Point;
}

/** A line of the world map: a chapter's picture alone, or its stages. */
export type WorldRow = StageSpot[] | [{ cityVo: InstanceCityRow }];

export const PER_CHAPTER = 5;
const REGIONS = 10;

const spots = (...pairs: [number, number][]): Point[] => pairs.map(([x, y]) => ({ x, y }));
const mirrored = (places: readonly Point[]): Point[] => places.map(({ x, y }) => ({ x: -x, y }));
const right = spots([-162, 105], [-95, 30], [2, 8], [100, -10], [178, -55], [130, -134]);
const left = spots([27, 103], [-93, 72], [-184, 34], [-138, -28], [-56, -70], [60, -105]);

/** Places of a chapter's five stages and of its large boss; chapters below one another wind along the road. */
const layouts = [right, left, mirrored(right), mirrored(left)];

/** The lines of one region: each chapter's stages, below its picture where it has one. */
export function worldRows(region: readonly InstanceCityRow[], newestFirst = false): WorldRow[] {
  const stages = newestFirst ? region.toSorted((a, b) => b.id - a.id) : region;
  const pictures = stages.filter(({ icon }) => icon);
  const rows: WorldRow[] = [];
  for (let group = 0; group * PER_CHAPTER < stages.length; group++) {
    const chapter = stages.slice(group * PER_CHAPTER, (group + 1) * PER_CHAPTER);
    const places = layouts[(group + (newestFirst ? 0 : 2)) % layouts.length]!;
    const row: StageSpot[] = chapter.map((cityVo, i) => ({ cityVo, size: 1, pos: places[i]! }));
    const boss = newestFirst ? chapter[0] : chapter[PER_CHAPTER - 1];
    if (boss) {
      const large: StageSpot = { cityVo: boss, size: 2, pos: places[PER_CHAPTER]! };
      if (newestFirst) row.push(large);
      else row.unshift(large);
    }
    if (newestFirst) row.sort((a, b) => a.cityVo.id - b.cityVo.id);
    const shown = row[0]!.cityVo.chapter - (newestFirst ? 0 : 1);
    const cityVo = pictures.find(picture => picture.chapter === shown);
    if (cityVo) rows.push([{ cityVo }]);
    rows.push(row);
  }
  return rows;
}

/** The regions shown together with this one: 1 to 10, 11 to 20 … */
export function regionsAround(region: number, stages: readonly InstanceCityRow[]): number[] {
  const ten = Math.ceil(region / REGIONS);
  return [...new Set(stages.map(({ cityQuality }) => cityQuality))].filter(
    other => Math.ceil(other / REGIONS) === ten,
  );
}
