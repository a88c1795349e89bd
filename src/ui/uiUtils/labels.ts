import config from '~/boot/config';
import { Label, Node, RichText } from '~/engine';
import ColorType from './ColorType';

/** A label to style, as lists of them are given. */
export interface Styled {
  Label?: Label;
  /** Quality. */
  star?: number;
  /** Style. */
  _special?: number;
  width?: number;
}

/** Styles whose text and hairline share one colour. */
const HAIRLINE = new Set([9, 10, 11, 13]);
/** Styles that let a quality pick the text's colour from the style colours. */
const BY_QUALITY = new Set([1, 2, 3, 4, 6, 9, 10, 11, 12, 13]);
/** Styles that colour the text and leave its outline. */
const TEXT_ONLY = new Set([14, 21, 22, 23, 24, 25, 26, 27, 28]);
const WHITE = 0xffffff;

const c = ColorType;
const qualityColors = [
  WHITE,
  WHITE,
  c.TAVRIN_GREEN,
  c.TAVRIN_BLUE,
  c.TAVRIN_PINK,
  c.TAVRIN_YELLOW,
  c.TAVRIN_ORANGE,
  c.TAVRIN_RED,
];
const styleColors = [
  WHITE,
  c.SPECIAL_TOGGLE_LIGHT,
  c.SPECIAL_TOGGLE_LIGHT_BORDER,
  c.SPECIAL_TOGGLE_DARK,
  c.SPECIAL_TOGGLE_DARK_BORDER,
  c.SPECIAL_GREEN,
  c.SPECIAL_GRAY,
  c.TAVRIN_WENLI_BLUE,
  c.TAVRIN_WENLI_YELLOW,
  c.SPECIAL_BLACK,
  c.SPECIAL_PINK,
  c.SPECIAL_BROWN,
  c.SPECIAL_NUDE,
  c.SPECIAL_GRAY,
  c.CHAT_NORMAL,
  c.CHAT_GREEN,
  c.CHAT_BLUE,
  c.CHAT_PURPLE,
  c.CHAT_YELLOW,
  c.CHAT_ORANGE,
  c.CHAT_SEND,
  c.CHAT_GOBTN,
  c.ZEROBUY_NAME,
  c.SPECIAL_ZEROBUY,
  c.SPECIAL_TITLEATTR,
  c.SPECIAL_TITLETIME,
  c.SPECIAL_GUIZUSHENGYAN,
  c.SPECIAL_HEFUACTIVE,
  c.SPECIAL_HEFUACTIVETIP,
];

/** Text and outline colour of a quality and a style, and the outline's width where it changes. */
export function labelLook(
  quality = 0,
  style = 0,
  width = 2,
): { text: number; outline: number; width?: number } {
  const hairline = HAIRLINE.has(style);
  const grade = hairline ? style : Math.min(7, quality);
  let text = ColorType.TAVRIN_WHITE;
  if (TEXT_ONLY.has(style)) text = styleColors[style]!;
  else if (grade && BY_QUALITY.has(style)) text = styleColors[grade]!;
  else if (grade) text = qualityColors[grade]!;
  if (TEXT_ONLY.has(style)) return { text, outline: ColorType.TAVRIN_BORDER };
  const outline = style ? styleColors[style]! : ColorType.TAVRIN_BORDER;
  return { text, outline, width: hairline ? 0.3 : width };
}

function isKind<T>(thing: unknown, kind: new () => T): thing is T {
  if (thing instanceof kind) return true;
  const { node, constructor } = thing as { node?: Node; constructor: { name: string } };
  console.warn(`Type Error: Node name is:${node?.name},Type is:${constructor.name}`);
  return false;
}

/**
 * Gives a label its colours: by quality (2 green … 7 red), by a fixed style, or the common white. Unless a width is
 * told, an outline that was made thicker stays so.
 */
export function getLabelColor(
  label: Label | undefined,
  quality?: number,
  style?: number,
  width = Math.max(2, (label as Label | undefined)?.outline?.width ?? 0),
): void {
  if (!label || !isKind(label, Label)) return;
  const look = labelLook(quality, style, width);
  label.node.color = look.text;
  if (!label.outline) return;
  if (look.width ?? width) label.outline = { color: look.outline, width: look.width ?? label.outline.width };
  else label.outline = undefined;
}

export function getLabelListColor(list: readonly Styled[]): void {
  if (!Array.isArray(list)) return;
  for (const { Label: label, star, _special, width } of list) getLabelColor(label, star, _special, width);
}

/** Red while less is held than needed. */
export function changeColor(
  label: Label,
  held: number | string,
  needed: number | string,
  color?: number,
): void {
  label.node.color = Number(held) < Number(needed) ? ColorType.TAVRIN_RED : (color ?? ColorType.TAVRIN_GRAY);
}

/** Sets a rich text, bold on the platforms whose thin letters need it; without one answers the text. */
export function isLinkBoldRichText(rich: RichText | undefined, text: string): string | undefined {
  if (rich && !isKind(rich, RichText)) return undefined;
  const shown = config.boldRich ? `<b>${text}</b>` : text;
  if (!rich) return shown;
  rich.string = shown;
  return undefined;
}

/** Makes the child "Label" once and hands it over for styling. */
export function instantiateLabel(
  parent: Node,
  text: string,
  x = 0,
  y = 0,
  size = 22,
  made: (label: Label) => void = () => {},
): void {
  if (parent.getChildByName('Label')) return;
  const node = new Node('Label');
  const label = node.addComponent(Label);
  label.fontSize = size;
  label.string = text;
  node.setPosition(x, y);
  parent.addChild(node);
  made(label);
}
