import { type ItemInfo, kindOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import TeamVo from '~/data/vo/TeamVo';
import type { Digits, Node } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type ItemFace from '../kit/ItemFace';
import viewCell, { type ListData } from '../list/viewCell';
import type { Item } from '../tools/commonUtil/items';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';

/** A reward as lists of reward texts show it. */
export interface Shown {
  xmlInfo?: ItemInfo;
  num?: number;
  type?: number;
  xmlId?: number;
  itemId?: number;
  /** The reward that was read from a text. */
  item?: Item;
  /** Grade of a hero or of equipment. */
  steps?: number;
  isShowName?: boolean;
  isEffect?: boolean;
  /** Taken already. */
  haveMask?: boolean;
  /** Chances of the whole list, in thousandths. */
  gailvList?: readonly number[];
}

export interface ShownList extends ListData<Shown> {
  isChargeBase?: boolean;
  chargeBaseDay?: number;
}

/** An item that always shines. */
const SHINING = 29999;
/** Names and badges of equipment by grade. */
const grades: Record<number, [name: string, badge: string]> = {
  10: [Lang[102272], '-'],
  20: [Lang[100774], '@'],
};

/** One reward of a row, with the marks of the event that gives it. */
export default class itemShowComp_smallNum extends viewCell {
  face!: ItemFace;
  /** Covers what has been taken. */
  mask!: Node;
  /** The chance to draw it. */
  diaoluo!: Node;
  gailv!: Digits;
  dataVo?: Shown;

  init(index: number | null, data: ShownList | readonly Shown[]): void {
    const list: ShownList = 'array' in data ? data : { array: data };
    const entry = list.array[index ?? 0];
    this.node.active = !!entry;
    this.dataVo = entry;
    if (entry) this.draw(entry, index ?? 0, list);
  }

  private draw(entry: Shown, index: number, { isChargeBase, chargeBaseDay = 0 }: ShownList): void {
    const { xmlInfo: info, type = entry.item?.type, num = 0, steps = 0 } = entry;
    const [prefix, grade] = this.gradeOf(type, steps);
    const count = num > 1 ? num : (entry.item?.num ?? 0);
    const name = isChargeBase ? format(Lang[102266], chargeBaseDay) : prefix + (info?.name ?? '');
    this.face.tapped = () => this.clickSelf();
    this.face.show({
      info,
      kind: type,
      name: entry.isShowName || isChargeBase ? name : '',
      count: count ? convertMoneyNum2Str(count) : '',
      grade,
      mark: type === 7 || kindOf(entry.xmlId ?? 0) === 7 ? 'deed_xie' : '',
    });
    if (isChargeBase) uiUtils.getLabelColor(this.face.caption, 5);
    this.face.shine(!isChargeBase && (!!entry.isEffect || info?.id === SHINING));
    this.mask.active = !!entry.haveMask;
    const chance = entry.gailvList?.[index];
    this.diaoluo.active = chance !== undefined;
    this.gailv.text = chance === undefined ? '' : `${convertMoneyNum2Str(chance / 10)}-`;
  }

  private gradeOf(type: number | undefined, steps: number): [name: string, badge: string] {
    if (type === 3) return grades[steps] ?? ['', ''];
    if (type !== 4 || !steps) return ['', ''];
    const name = steps % 10 ? '' : packageData.getGeneralNameIn(steps / 10);
    return [name, uiUtils.getHeroNameUrl(Math.floor(steps / 10))];
  }

  addEffect(): void {
    this.face.shine();
  }

  /** A hero is shown whole, anything else in a note. */
  clickSelf(): void {
    const { item, type, itemId } = this.dataVo ?? {};
    if (item && type === 4 && itemId) {
      uicreator.showNewGeneralDetailsUI(TeamVo.buildPreviewHeroTeamVo(itemId));
    } else this.face.explain();
  }

  clicked(): void {
    this.clickSelf();
  }
}
