import ItemXmlId from '~/data/ItemXmlId';
import { gradeOf, type ItemInfo, imageOf, infoOf, kindOf } from '~/data/itemKinds';
import gameLoader from '~/data/loading/gameLoader';
import { Component, type Digits, type Label, type Node, type Sprite } from '~/engine';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import { showheroHeadAndLabel } from '../badges';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';
import { GearMarks, gearMarks } from './GearMarks';

/** A thing and what its cell tells of it. An id or a static row is enough. */
export interface Thing {
  id?: number;
  info?: ItemInfo;
  /** Kind of the thing, where the id's range doesn't tell it. */
  kind?: number;
  /** At the lower right: a number is shortened, a text stands as it is. */
  count?: number | string;
  /** In place of the count. */
  level?: number;
  /** At the upper left, in signs of the quality digits: "+9", "t+3". */
  grade?: string;
  /** Frame of the common atlas at the upper right. */
  mark?: string;
  /** Rank, below the face of a hero. */
  star?: number;
  /** How often gear was broken through, and the level of its enchantment. */
  breach?: number;
  enchanted?: number;
  /** What it serves as now, at the lower left: `stateOf` knows. */
  state?: string;
  /** In place of the thing's name. */
  name?: string;
  /** Not held, not reached. */
  grey?: boolean;
}

/** Side of a thing on its square, and how much of the rest lies below it beyond the half. */
const THING = 0.8;
const RAISED = 0.1;
/** Digits of counts that still fit. */
const SHORT = 6;
const ROOM = 8;
/** Share of the width that a count has beside what the thing serves as. */
const BESIDE = 0.6;
/** How much higher counts and levels stand above a rank, which hangs over the lower edge. */
const ABOVE = 7;
/** Side from which digits have their full size. */
const FULL = 88;

/** Numbers as item cells write them: diamonds whole, others shortened from six digits on. */
export const countText = (count: number | string = '', id = 0): string =>
  typeof count === 'string' || id === ItemXmlId.GOLD ? String(count) : convertMainTopNum2Str(count, SHORT);

/** One thing as a square: quality ground, picture, count and marks. A tap tells what it is. */
export default class ItemFace extends Component {
  ground!: Sprite;
  icon!: Sprite;
  count!: Digits;
  grade!: Digits;
  mark!: Sprite;
  stars!: Sprite;
  /** Under the square, where the cell has one. */
  caption?: Label;
  /** What is shown; nothing for an empty place. */
  thing?: Thing;
  /** What a tap does instead of explaining the thing. */
  tapped?: () => void;
  /** Made for the first piece that needs them. */
  private gear?: GearMarks;
  private light?: Node;
  private shines = false;
  /** Where the count stands without a rank. */
  private low?: number;

  /** Shows a thing, or an empty place. */
  show(thing?: Thing): void {
    const info = thing?.info ?? (thing?.id ? infoOf(thing.id, thing.kind) : undefined);
    this.thing = info && { ...thing, info };
    showheroHeadAndLabel(0, this.caption, gradeOf(info), this.ground);
    this.icon.node.active = !!info;
    if (info) this.picture(imageOf(info));
    this.icon.grey = this.ground.grey = !!thing?.grey;
    this.writeCount(thing, info?.id);
    this.write(this.grade, thing?.grade ?? '');
    this.mark.setFrame('tavrin_common', thing?.mark ?? '');
    this.stars.setFrame('tavrin_common', thing?.star ? `generalRank_${thing.star}` : '');
    this.markGear(thing);
    if (this.caption) this.caption.string = thing?.name ?? info?.name ?? '';
  }

  /** Heroes fill the square; things lie on it, a little above the middle, where the count leaves them room. */
  private picture(path: string): void {
    const { icon, ground } = this;
    const { width, x, y } = ground.node;
    const share = path.startsWith('head/') ? 1 : THING;
    icon.node.setSize(width * share, width * share).setPosition(x, y + (1 - share) * width * RAISED);
    uiUtils.loadItemIcon(path, icon);
  }

  private markGear(thing?: Thing): void {
    if (!this.gear && (thing?.breach || thing?.enchanted || thing?.state)) {
      const { node } = this.ground;
      const marks = this.node.addChild(gearMarks.instantiate()).setPosition(node.x, node.y);
      marks.scale = node.width / marks.width;
      this.gear = marks.getComponent(GearMarks);
    }
    this.gear?.show(thing);
  }

  /** Counts and levels share a place, but not their digits. */
  private writeCount({ count, level, state, star }: Thing = {}, id?: number): void {
    const { count: digits, ground } = this;
    digits.atlas = level ? 'tavrin_bag' : 'font';
    digits.prefix = level ? 'level_num-' : 'font_num_18px_fx1-';
    const room = ground.node.width * (state ? BESIDE : 1) - ROOM;
    this.write(digits, level ? `.${level}` : count ? countText(count, id) : '', room);
    this.low ??= digits.node.y;
    digits.node.y = this.low + (star ? ABOVE : 0);
  }

  /** On small squares, and in long numbers, digits are smaller. */
  private write(digits: Digits, text: string, room = this.ground.node.width - ROOM): void {
    digits.text = text;
    digits.node.scale = Math.min(1, this.ground.node.width / FULL, room / Math.max(1, digits.node.width));
  }

  tap(): void {
    if (this.tapped) this.tapped();
    else this.explain();
  }

  /** A light that runs round the square. */
  shine(on = true): void {
    this.shines = on;
    if (!on) {
      this.light?.destroy();
      this.light = undefined;
    } else if (!this.light) {
      gameLoader.loadSpine('vfx/alwayschargeanim', this.node, true, 10, '', true, true, light => {
        if (this.shines && !this.light) this.light = light;
        else light.destroy();
      });
    }
  }

  /** Tells beside the cell what it shows. */
  explain(): void {
    const { info, kind } = this.thing ?? {};
    if (info?.id) uicreator.showItemDetial(this.node, info.id, true, kind ?? kindOf(info.id));
  }

  /** Notes that stand beside the cell go with it. */
  onDestroy(): void {
    this.node.emit('close');
  }
}
