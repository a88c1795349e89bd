import { getGeneralName } from '~/data/bag/heroLists';
import { type ItemInfo, infoOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import { escapeMarkup } from '~/engine';
import ColorType from '~/ui/uiUtils/ColorType';
import { getServerInfoById } from '~/ui/uiUtils/texts';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/**
 * Messages of the server: a template in pieces, and a value for each gap between them. A value tells its kind, as
 * "15|10001_500". Logs, the chat and banners write them with `fillMessage`, each in its style; letters and other
 * plain texts take `fillGaps` and `fillPlaces`.
 */

/** A stretch of text; without a colour it takes the label's. */
type Run = readonly [text: string, colour?: string];
type Kind = (value: string, style: MessageStyle) => Run | readonly Run[];

/** How a place of the game writes messages: its colours, and what it says in its own words. */
export interface MessageStyle {
  pieces: string;
  /** Between the values of a list. */
  comma: string;
  /** Text as it was typed. */
  typed: string;
  people: string;
  places: string;
  /** From star 2 on. */
  stars: readonly string[];
  /** No blanks anywhere. */
  isTight?: boolean;
  kinds?: { readonly [kind: number]: Kind | undefined };
}

const {
  RICH_TAVRIN_YELLOW: yellow,
  RICH_TAVRIN_ORANGE: orange,
  RICH_TAVRIN_BLUE: blue,
  RICH_TAVRIN_GREEN: green,
  RICH_TAVRIN_PINK: pink,
  RICH_TAVRIN_RED: red,
  RICH_CHATNORMAL: ink,
  RICH_CHAT_BLUEITEM: inkBlue,
  RICH_CHAT_ORANGEITEM: inkOrange,
} = ColorType;

const stars = [green, blue, pink, yellow, orange, red];

/** On dark ground: banners, the city's chat, logs of battles. */
export const onDark: MessageStyle = {
  pieces: yellow,
  comma: yellow,
  typed: yellow,
  people: blue,
  places: orange,
  stars,
};

/** In the light bubbles of the chat: the qualities' dark shades, which can be read there. */
export const inBubble: MessageStyle = {
  pieces: ink,
  comma: ink,
  typed: ink,
  people: inkBlue,
  places: inkOrange,
  stars: ['#2f7d3b', inkBlue, '#8a2f93', '#8f6200', inkOrange, '#9c2222'],
};

/** In the logs of recruiting and exploring. */
export const inLog: MessageStyle = {
  ...onDark,
  pieces: ColorType.RICH_TAVRIN_WHITE,
  typed: ColorType.RICH_CHAT_YELLOW,
  people: ColorType.RICH_CHAT_BLUE,
  isTight: true,
  kinds: {
    7: list((id, { places }) => [modelData.getTitlesById(Number(id))?.name ?? '', places]),
    10: list((id, { places }) => [Lang[id === '1' ? 100013 : 100014], places]),
  },
};

/** The colour of a star or quality from 2 to 7. */
export const starColour = (star: number | undefined, style = onDark): string | undefined =>
  style.stars[Number(star) - 2];

/** A thing's name, "+3" or "×3" included, in the colour of its quality. */
const named = (text: string, quality: number | undefined, style: MessageStyle): Run => [
  text,
  quality ? (starColour(quality, style) ?? red) : style.pieces,
];
const quality = (info: ItemInfo): number | undefined => info.star || info.borderColor;

/** The name of a hero (kind 1) or of equipment (2) at a level of advancement, ten to a grade. */
export function gradedName(kind: number, level: number, name: string): string {
  const steps = level % 10;
  if (kind === 1) return getGeneralName(name, undefined, steps, Math.trunc(level / 10));
  const grade = level >= 20 ? Lang[100016] : level >= 10 ? Lang[100018] : '%s';
  const above = level >= 20 ? level - 20 : steps;
  return format(grade, name) + (above ? `+${above}` : '');
}

/** Reads a value's record; a broken one is like none. */
function parse<T>(json: string): Partial<T> | undefined {
  try {
    return JSON.parse(json) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Several values joined by "_", with commas between them. */
function list(one: (value: string, style: MessageStyle) => Run): Kind {
  return (values, style) =>
    values
      .split('_')
      .flatMap((value, at) => [...(at ? [[',', style.comma] as const] : []), one(value, style)]);
}

/** A list of rows that have a name. */
const places = (find: (id: number) => { name: string } | undefined | null): Kind =>
  list((id, style) => [find(Number(id))?.name ?? '', style.places]);

const nothing: Run = [''];
const person: Kind = (text, { people }) => [text, people];
const ores = [Lang[100062], Lang[100063], Lang[100064], Lang[100065]];

const kinds: NonNullable<MessageStyle['kinds']> = {
  0: (text, { typed }) => [text, typed],
  1: list((id, style) => {
    const info = infoOf(Number(id));
    return info ? named(info.name, quality(info), style) : nothing;
  }),
  2: places(modelData.getCityName),
  3: list(id => [modelData.getChargesById(Number(id))?.name ?? '', red]),
  4: places(modelData.getRevoltsById),
  5: list((id, style) => {
    const [kind, thing, num] = (modelData.getLuckyRoulettes(Number(id))?.reward ?? '').split('_').map(Number);
    const info = infoOf(Number(thing), kind);
    return info ? named(`${info.name} X ${num}`, info.borderColor || info.star, style) : nothing;
  }),
  6: person,
  7: list((id, style) => [modelData.getTitlesById(Number(id))?.name2 ?? '', style.places]),
  8: list((text, style) => [text, style.places]),
  9: places(modelData.getCitysById),
  10: list((id, style) => [modelData.getKillGeneralTypeInfo(Number(id))?.degree ?? '', style.places]),
  11: list((json, style) => {
    const { itemId, num } = parse<{ itemId: number; num: number }>(json) ?? {};
    const info = infoOf(Number(itemId));
    return info ? named(`${info.name}x${num}`, info.borderColor || info.star, style) : nothing;
  }),
  12: (value, style) => {
    const [id, level] = value.split('_').map(Number);
    const row = modelData.getHeroXmlInfo(id!);
    return row ? named(gradedName(1, level ?? 0, row.name), row.generalRank, style) : nothing;
  },
  13: (value, style) => {
    const [id, level] = value.split('_').map(Number);
    const row = modelData.getEquipXmlInfo(id!);
    return row ? named(gradedName(2, level ?? 0, row.name), row.star, style) : nothing;
  },
  14: share => [`${(Number(share) * 100).toFixed(2)}%`, red],
  15: (value, style) => {
    const [id, num = 1] = value.split('_').map(Number);
    const info = infoOf(id!);
    return info ? named(info.name + (num === 1 ? '' : `x${num}`), quality(info), style) : nothing;
  },
  16: (num, style) => [format(Lang[100012], num), style.places],
  17: person,
  18: (zone, { people }) => [getServerInfoById(zone).name, people],
  19(id, { people }) {
    const mine = modelData.getCrossMinesById(Number(id));
    return mine ? [format(Lang[100066], mine.page, ores[mine.type - 1] ?? ''), people] : nothing;
  },
  20: (json, { people }) =>
    (parse<({ name: string; serverId: number } | null)[]>(json) ?? []).flatMap((who): Run[] =>
      who ? [[who.name, people], ['('], [getServerInfoById(who.serverId).name, people], [')  ']] : [],
    ),
  21: places(modelData.getWildBosssById),
  22: places(modelData.getCrossWildBosssById),
  23: id => [modelData.getPetById(Number(id))?.name ?? '', red],
};

const write = ([text, colour]: Run): string =>
  text && colour ? `<color=${colour}>${escapeMarkup(text)}</c>` : escapeMarkup(text);

/** One value, "kind|value", as rich text, or as plain text for a label. One that names nothing known is empty. */
export function writeValue(value: string, style: MessageStyle, isRich = true): string {
  const at = value.indexOf('|');
  const kind = Number(at < 0 ? Number.NaN : value.slice(0, at));
  const made = (style.kinds?.[kind] ?? kinds[kind])?.(value.slice(at + 1), style) ?? nothing;
  const runs = (Array.isArray(made[0]) ? made : [made]) as readonly Run[];
  return runs.map(run => (isRich ? write(run) : run[0])).join('');
}

/** A template with its values, which are joined by "&". */
export function fillMessage(
  pieces: readonly string[],
  values: string | undefined,
  style: MessageStyle,
  isRich = true,
): string {
  const text = fillGaps(
    pieces.map(piece => (isRich ? write([` ${piece} `, style.pieces]) : ` ${piece} `)),
    (values ?? '').split('&').map(value => writeValue(value, style, isRich)),
  );
  return style.isTight ? text.replace(/\s/g, '') : text;
}

/** Values between the pieces of a text; one without a gap isn't shown. */
export const fillGaps = (pieces: readonly string[], values: readonly string[]): string =>
  pieces.map((piece, at) => (at ? (values[at - 1] ?? '') : '') + piece).join('');

/** Values in the places that a text names in braces: "{0}" of a list, "{level}" of a row. */
export const fillPlaces = (text: string, values: object, missing: string | number = ''): string =>
  text.replace(/\{(\w+)\}/g, (_, name) => String((values as Record<string, unknown>)[name] ?? missing));

/** A line of the game's log as rich text. */
export function returnMsg(log: { cid: number; param?: string } | undefined): string {
  return fillMessage((log && modelData.getGameLogs(log.cid)?.value) ?? [], log?.param, onDark);
}
