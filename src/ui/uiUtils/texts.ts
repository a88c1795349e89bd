import { names as plainNames } from '~/data/attr/texts';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { dateAt } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { wallClock } from '~/engine';
import Lang from '~/words/Lang';

/** Attributes by their keys, as heroes, gear and bonuses carry them. */
export type Attributes = Record<string, number | undefined>;

export interface AttributeLine {
  key: string;
  value: string;
}

const FLAT = new Set(['phyAtk', 'magAtk', 'phyDef', 'magDef', 'hpMax']);
const names: { [attribute: string]: string | undefined } = {
  ...plainNames,
  phyAtk_R: Lang[100019],
  magAtk_R: Lang[100019],
  phyDef_R: Lang[100020],
  magDef_R: Lang[100021],
  hpMax_R: Lang[100022],
  healerR: Lang[105516],
};
/** The two kinds of attack are told as one: the larger. */
const TWINS: Record<string, string> = {
  phyAtk: 'magAtk',
  magAtk: 'phyAtk',
  phyAtk_R: 'magAtk_R',
  magAtk_R: 'phyAtk_R',
};

/** One line for each attribute that has a name; the first of several with one name stands for all. */
export function returnShowAttr(
  attributes: Attributes | undefined,
  times = 1,
  allRatio = 0,
  colon = true,
  percentFactor = 1,
  basePercent = false,
): AttributeLine[] {
  if (allRatio) return [{ key: Lang[100335], value: `${(allRatio * 100).toFixed(2)}%` }];
  const lines = new Map<string, AttributeLine>();
  for (const [key, own = 0] of Object.entries(attributes ?? {})) {
    const name = names[key];
    if (!name) continue;
    const line = name + (colon ? ' : ' : '');
    if (lines.has(line)) continue;
    const twin = attributes![TWINS[key] ?? ''];
    const value = (own && twin ? Math.max(own, twin) : own) * (times || 1);
    const isWhole = key === 'rage' || (FLAT.has(key) && !basePercent);
    lines.set(line, {
      key: line,
      value: isWhole ? String(Math.trunc(value)) : `${(value * percentFactor * 100).toFixed(2)}%`,
    });
  }
  return [...lines.values()];
}

interface Described {
  description: string;
  initAttrValue?: number;
  value?: number;
}

const short = (value: number) => String(Number(value.toFixed(10)));

/** A skill's description with the values of a level: "#" takes the level's value, "$$id$$" an effect's. */
export function getStrBySkillAndLevel(skill: Described, level: number): string {
  const [start = '', own, end = ''] = skill.description.split('#');
  const filled =
    own === undefined
      ? start
      : start + short((skill.initAttrValue ?? 0) + (level - 1) * (skill.value ?? 0)) + end;
  return filled
    .split('$$')
    .map((piece, at) => {
      if (at % 2 === 0) return piece;
      const effect = modelData.getEffectsById(Number(piece));
      const share = (effect?.atkRBase ?? 0) + (effect?.atkRAdd ?? 0) * level;
      return `${short(Number(share.toFixed(4)) / 100)}%`;
    })
    .join('');
}

/** The units of a date text: token, value, ending in Chinese, plain ending. */
const units: readonly [string, keyof ReturnType<typeof dateAt>, string, string][] = [
  ['yyyy', 'year', Lang[100561], '-'],
  ['MM', 'month', Lang[100371], '-'],
  ['dd', 'day', `${Lang[100372]} `, ' '],
  ['hh', 'hour', Lang[100373], ':'],
  ['mm', 'minute', Lang[100374], ':'],
  ['ss', 'second', Lang[100840], ''],
];

/** Writes the units that the format names, always from the year to the second. Time in milliseconds. */
export function formateTime(format: string, chinese = false, time?: number, separator?: string): string {
  const date = dateAt((time || wallClock.now()) / 1000);
  return units
    .filter(([token]) => format.includes(token))
    .map(
      ([, unit, written, plain]) =>
        date[unit] + (chinese ? written : plain.trim() ? (separator ?? plain) : plain),
    )
    .join('');
}

/** The sign of an advancement level in the common digits. */
export const getHeroNameUrl = (level: number): string => ['', 't', 'g', 'm', 'n', 'o', 'p', 'q'][level] ?? '';

/** The server of a zone; one without a name when it is not on the list. */
export function getServerInfoById(zoneId: number | string) {
  const list = gameRoleDataManager.serverList ?? [];
  return list.find(server => Number(server.zoneid) === Number(zoneId)) ?? { name: '' };
}
