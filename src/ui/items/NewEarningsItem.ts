/*
 * Turns a reward, a price or an owned thing into a drawn cell. `init` for lists, `initPrefab` and
 * `initData` store the entry with its flags and end in `initList`, which settles the row to show,
 * writes it back to `dataVo` and draws the face. The type of the owner decides on greying, marks,
 * the count and the line below. Taps read the stored row again, so the cell must have been filled
 * before.
 */
import config from '~/boot/config';
import ItemXmlId from '~/data/ItemXmlId';
import type { ItemInfo } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import summonVo from '~/data/player/SummonVo';
import TeamVo from '~/data/vo/TeamVo';
import type { Node } from '~/engine';
import type ItemFace from '../kit/ItemFace';
import viewCell, { type ListData } from '../list/viewCell';
import uicreator from '../uicreator';
import uiUtils from '../uiUtils';

/** A reward, a price or an owned thing. */
export interface Earning {
  type: number;
  xmlInfo?: ItemInfo;
  num?: number;
  xmlId?: number;
  itemId?: number | string;
  /** Of heroes. */
  generalXmlId?: number;
  intensifyLevel?: number;
  reincarnateLevel?: number;
  level?: number;
}

/** The panel that a cell belongs to; some kinds want their cells otherwise. */
export interface Owner {
  type?: number;
  onClose?(): void;
}

/** Kinds of owners. */
const STAGE = 2;
const REVOLT = 6;
const COLLECTION = 110;
const HERO = 4;
const CONTRACT = 7;

/** The collected ids of each kind. */
const logs: Record<number, (() => readonly number[]) | undefined> = {
  // Functions, so that each check reads the list the store holds at that moment, not the one it
  // had when this module loaded.
  3: () => summonVo.equipLogList,
  4: () => summonVo.generalLogList,
  9: () => summonVo.relicLogList,
  13: () => summonVo.magicLogList,
};

/** What a thing of the collection map opens. */
const previews: Record<number, (id: number) => void> = {
  3: equipmentId =>
    uicreator.showEquipDetailsUI(TeamVo.buildPreviewEquipTeamVo({ equipmentId, enchantLevel: 0, level: 1 })),
  4: id => uicreator.showNewGeneralDetailsUI(TeamVo.buildPreviewHeroTeamVo(id)),
  9: xmlId =>
    uicreator.showReliceDetial(TeamVo.buildPreviewRelicTeamVo({ xmlId, level: 1, enchantLevel: 0 })),
  13: xmlId => uicreator.showMagicWeaponInfo(TeamVo.buildPreviewMagicTeamVo({ xmlId, level: 0 })),
};

/** The reward cell of most panels. */
export default class NewEarningsItem extends viewCell {
  face!: ItemFace;
  /** In the name's place: leads from diamonds that were won to where there are more. */
  bottomLine!: Node;
  dataVo?: Earning;
  fatherUI?: Owner;
  noShowName = false;
  /** Shows the count where it would be hidden. */
  showNum = false;
  noShowNum = false;

  initData(entry: Earning, noShowName = false, fatherUI?: Owner, showNum = false): void {
    Object.assign(this, { dataVo: entry, noShowName, fatherUI, showNum });
    this.initList();
  }

  /** As `instantiate` of uiUtils calls it: such a cell shows its name or its count. */
  initPrefab(index: number, entry: Earning, fatherUI?: Owner, noShowName = false): void {
    // From index 0 on, a cell with a name loses its count. A negative index, or a hidden name,
    // leaves the count to the other rules of `countShown`.
    Object.assign(this, { dataVo: entry, noShowName, fatherUI, noShowNum: index >= 0 && !noShowName });
    this.initList();
  }

  init(index: number, { array, fatherUI }: ListData<Earning> & { fatherUI?: Owner }): void {
    const entry = array[index];
    // A cell past the end of the list is hidden, and shown again once its index has an entry.
    this.node.active = !!entry;
    if (!entry) return;
    // The first id that is neither missing nor 0 wins: `xmlId` 0 with `itemId` '25' gives 25.
    const id = Number(entry.xmlId || entry.itemId || entry.xmlInfo?.id);
    // Heroes keep their whole entry, because the name needs `intensifyLevel` and
    // `reincarnateLevel`. Other kinds are cut down to three fields, so their `level` never reaches
    // `countShown`.
    if (entry.type === HERO)
      this.initData({ ...entry, generalXmlId: entry.generalXmlId || id }, false, fatherUI);
    else {
      const { type, num, xmlInfo } = entry;
      // The row found by id goes first; the one in the entry serves only when the lookup finds
      // none.
      this.initData({ type, num, xmlInfo: uiUtils.getItemInfoByXmlId(id) ?? xmlInfo }, false, fatherUI);
    }
  }

  get type(): number {
    return this.dataVo?.type ?? 0;
  }

  private initList(): void {
    const { type, generalXmlId, num = 0 } = this.dataVo!;
    const info =
      (type === HERO && generalXmlId && uiUtils.getItemInfoByXmlId(generalXmlId)) || this.dataVo!.xmlInfo;
    // A copy, so the caller's entry stays as it was. This has to come before `isCollected`, which
    // reads the row from `dataVo`, as `onClicked` does later.
    this.dataVo = { ...this.dataVo!, xmlInfo: info };
    const isDiamonds = info?.id === ItemXmlId.GOLD;
    const isMissing = this.fatherUI?.type === COLLECTION && !this.isCollected();
    this.bottomLine.active = isDiamonds && this.fatherUI?.type === STAGE;
    // Caption and line share one place, so exactly one of them is active.
    this.face.caption!.node.active = !this.bottomLine.active;
    this.face.tapped = () => this.onClicked();
    this.face.show({
      info,
      kind: type,
      name: this.noShowName ? '' : this.heroName(info?.name),
      count: this.countShown() ? num : 0,
      mark: this.markOf(info),
      grey: isMissing,
    });
  }

  private heroName(name = ''): string {
    const { type, intensifyLevel, reincarnateLevel = 0 } = this.dataVo!;
    return type === HERO ? packageData.getGeneralName(name, 4, intensifyLevel ?? 0, reincarnateLevel) : name;
  }

  private countShown(): boolean {
    const { type, num, level } = this.dataVo!;
    const isCollection = this.fatherUI?.type === COLLECTION;
    if (this.noShowNum) return false;
    // Under an owner other than the collection, things that aren't heroes show any count but 0,
    // whatever `showNum` and `noShowName` say.
    if (type !== HERO && this.fatherUI && !isCollection) return !!num;
    // Left are heroes, cells without an owner and the collection. A level or `showNum` brings the
    // count; otherwise a hidden name or the collection suppresses it.
    return !!level || this.showNum || !(this.noShowName || isCollection);
  }

  private markOf(info?: ItemInfo): string {
    if (this.fatherUI?.type === REVOLT && info?.id === ItemXmlId.GOLD) return 'common_killBoss';
    // Comes before the contract's mark: in the collection a contract with a rarity gets the mark
    // of that rarity.
    if (this.fatherUI?.type === COLLECTION && info?.rarity) return `common_p${info.rarity}`;
    return this.type === CONTRACT ? 'deed_xie' : '';
  }

  private isCollected(): boolean {
    // A kind without a log counts as not collected, so its cell turns grey.
    return !!logs[this.type]?.().includes(this.dataVo?.xmlInfo?.id ?? 0);
  }

  showLight(): void {
    this.face.shine();
  }

  onClicked(): void {
    const { type, xmlInfo } = this.dataVo ?? {};
    if (!xmlInfo || type === CONTRACT) return;
    // False outside the collection and undefined for kinds without a preview; both fall through to
    // the face's own explanation.
    const preview = this.fatherUI?.type === COLLECTION && previews[this.type];
    if (preview) preview(xmlInfo.id);
    else this.face.explain();
  }

  clicked(): void {
    this.onClicked();
  }

  showBottomLineUI(): void {
    // The owner is told to close before the next panel opens; in audit mode nothing follows.
    this.fatherUI?.onClose?.();
    if (!config.isAudit) uicreator.WelfareUI(17);
  }
}
