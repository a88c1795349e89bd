import type { Label, Node, Sprite } from '~/engine';
import uiUtils from './uiUtils';

// Quality frames, VIP marks and small numbers that cells of all features carry.

const TOP_GRADE = 10;
const whole = (value: number | string | undefined) => Math.trunc(Number(value)) || 0;

/** Fills a node with a text in digit pictures and answers its width. */
function fill(node: Node, prefix: string, text: string | number, atlas: string, spacing: number): number {
  node.clear();
  const row = uiUtils.createNumByAtlas(prefix, text, atlas, spacing);
  node.addChild(row);
  return row.width;
}

/** Colours a name and a frame by rarity and star (or border colour): grade 0 is an empty place. */
export function showheroHeadAndLabel(
  rarity: number | undefined,
  label: Label | undefined,
  star: number | string | undefined,
  frame?: Sprite,
): void {
  const grade = Math.min(TOP_GRADE, whole(rarity) + whole(star));
  frame?.setFrame('tavrin_border_tiles', grade ? `bg_hero_${grade}_bg` : 'none_bg');
  if (label) uiUtils.getLabelColor(label, grade, undefined, 2);
}

/** The badge below a player's picture by VIP level, with the level's number; nothing for who has none. */
export function addVipFrame(vip: number, frame?: Sprite, number?: Node, third?: Sprite): void {
  frame?.setFrame('font', vip > 8 ? 'vipFrame1' : vip > 0 ? 'vipFrame2' : '');
  if (number) {
    number.active = vip > 0;
    showFont(number, 'vipNum-Vip', `v${vip}`, -5);
  }
  third?.setFrame('font', 'vipFrame3');
}

/** A text in frames of the atlas "font", centred; the factor shifts it. */
export function showFont(
  node: Node,
  prefix: string,
  text: string | number,
  spacing: number,
  factor = 1,
): void {
  const width = fill(node, prefix, text, 'font', spacing);
  node.children[0]!.x = (-width / 2) * (factor || 1);
}

/** The enchantment level on a piece of gear; hidden at 0. */
export function enchatmentNode(node: Node, level: number, scale = 0.8): void {
  node.active = level > 0;
  if (level <= 0) return;
  const width = fill(node, 'enchat_', level, 'tavrin_border_tiles', -4);
  node.children[0]!.x = -width / 2;
  node.scale = scale;
}

/** The grade of a magic weapon. */
export function magicWeaLevel(node: Node, level: number, scale = 1): void {
  node.clear();
  if (level <= 0) return;
  const width = fill(node, 'common_quality-', `wah${level}s`, 'tavrin_common', -2);
  node.children[0]!.x = -width / 2;
  node.scale = scale;
}

/** The title's number beside a name. */
export function officerWang(node: Node, value: number, red = false, width = node.width): void {
  node.clear();
  if (value <= 0) return;
  fill(node, `officerNum-${red ? 'r' : 'z'}_`, value, 'tavrin_border_tiles', 0);
  node.children[0]!.x = node.anchorX === 0 ? width - 55 : node.anchorX === 0.5 ? width / 2 - 25 : 0;
}
