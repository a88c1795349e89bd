import { type ItemInfo, kindOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import type { Label } from '~/engine';
import Lang from '~/words/Lang';
import type ItemFace from '../kit/ItemFace';
import viewCell, { type ListData } from '../list/viewCell';

/** A value object of the bag, or a record of the same shape. */
export interface Held {
  xmlInfo: ItemInfo;
  /** Of a held thing. */
  id?: number;
  xmlId?: number;
  type?: number;
  num?: number;
  /** Attribute of a smelted matrix stone. */
  secondaryAttr1?: number;
  /** Plus-level of equipment. */
  enchantLevel?: number;
}

/** Kinds that come in numbers. */
const COUNTED = new Set([undefined, 1, 2, 12]);
const STONE = 10;
const GOOD = 10;
const PERFECT = 20;

/** A reward or a thing of the bag, with its name, plus-level, rank and state. */
export default class itemShowComp extends viewCell {
  face!: ItemFace;
  stateT!: Label;
  dataVo?: Held;

  /** Without an index the data is a plain list, whose first entry is shown. */
  init(index: number | null, data: ListData<Held> | readonly Held[]): void {
    const entry = 'array' in data ? data.array[index ?? 0] : data[0];
    this.node.active = !!entry;
    this.dataVo = entry;
    if (entry) this.draw(entry);
  }

  private draw(entry: Held): void {
    const { xmlInfo: row, type, num = 0, enchantLevel = 0 } = entry;
    const kind = type || (entry.xmlId ? kindOf(entry.xmlId) : undefined);
    const isSmelted = type === STONE && num === 1 && !!entry.secondaryAttr1;
    this.stateT.string = isSmelted ? Lang[100773] : '';
    this.face.tapped = () => this.clickSelf();
    this.face.show({
      info: row,
      kind,
      name: this.nameOf(entry, kind),
      count: num > 1 && COUNTED.has(kind) ? num : '',
      grade: enchantLevel ? `+${enchantLevel}` : '',
      mark: kind === 7 ? 'deed_xie' : '',
      star: kind === 3 || kind === 4 ? row?.star : 0,
    });
  }

  private nameOf({ xmlInfo, id, enchantLevel = 0 }: Held, kind?: number): string {
    const name = xmlInfo?.name ?? '';
    if (kind === 4) return (id && packageData.getGeneralName(id, 4)) || name;
    return kind === 3 ? this.showEquipName(name, enchantLevel) : name;
  }

  showEquipName(name: string, level = 0): string {
    if (level === PERFECT) return Lang[100774] + name;
    if (level < GOOD) return level > 0 ? `${name}+${level}` : name;
    return Lang[100775] + name + (level > GOOD ? `+${level - GOOD}` : '');
  }

  clickSelf(): void {
    this.face.explain();
  }
}
