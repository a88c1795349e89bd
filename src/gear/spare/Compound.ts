import { compoundFee, type SetType, sets } from '~/data/compounds';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import packageData from '~/data/packageData';
import { apart } from '~/data/server/rewards';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import { closePanel } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { oneKey } from './oneKey';
import type Places from './Places';

/** The tabs in their order. */
const TYPES = [1, 2, 9] as const;
const short = { 1: Lang[100782], 2: Lang[100783], 9: Lang[105531] };

const BATCH_LEVEL = 30;
const BATCH_VIP = 2;
const BREAK_UP_LEVEL = 80;
/** Below this star no compound is critical. */
const CRITICAL_STAR = 5;

const TEN_THOUSAND = 10_000;
/** Coins as these panels write them. */
export const coins = (num: number): string => (num ? format(Lang[100338], num / TEN_THOUSAND) : '0');

/** What refuses a compound, by the result. */
export const refusals = {
  [-2]: Lang[100785],
  [-3]: Lang[100786],
  [-4]: Lang[100787],
  [-1000]: Lang[100788],
};

/** Without the coins the player is told where to get some, and leaves for them. */
export function tellCoins(panel: Component): void {
  uicreator.showInsufficientPanel(ItemXmlId.MONEY, () => {
    if (panel.isValid) closePanel(panel);
  });
}

/** Joins spare heroes and equipment to better ones; the way to all else that becomes of spare things. */
export default class Compound extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  places!: Places;
  fee!: Label;
  /** Tells how god equipment is joined. */
  tip!: Node;
  type: SetType = 1;

  init(type: SetType = 1): void {
    this.type = type;
  }

  start(): void {
    this.initList();
  }

  changeStatus(_tab: unknown, tab: number): void {
    const type = TYPES[tab - 1]!;
    if (type === this.type) return;
    this.type = type;
    this.initList();
  }

  /** Empties the places. */
  initList(): void {
    const { type } = this;
    commonUtil.resetToggleState(TYPES.length, this.tabs, TYPES.indexOf(type) + 1);
    this.tip.active = type === 9;
    this.places.show({
      kind: sets[type].kind,
      places: sets[type].need,
      fits: there => this.offers(there && this.gradeOf(there as HeroVo | EquipVo)),
      drawn: () => this.refreshCompound(),
    });
    this.refreshRed();
  }

  private gradeOf(thing: HeroVo | EquipVo): number {
    return (sets[this.type].gradeOf as (vo: HeroVo | EquipVo) => number)(thing);
  }

  /** Free things that can be joined, of a grade or of any, the best first. */
  private offers(grade = 0): (HeroVo | EquipVo)[] {
    const free: (HeroVo | EquipVo)[] = this.type === 1 ? packageData.listHero(0) : packageData.listEquip();
    const fitting = free.filter(vo => (grade ? this.gradeOf(vo) === grade : this.gradeOf(vo) > 0));
    return packageData.generalRank(fitting as HeroVo[]);
  }

  /** Grade of what lies in the places. */
  get grade(): number {
    const [first] = this.places.things;
    return first ? this.gradeOf(first as HeroVo | EquipVo) : 0;
  }

  /** What follows from the places: the fee, and the rank of what is made. */
  refreshCompound(): void {
    const { type, grade, places } = this;
    this.fee.string = coins(grade && compoundFee(type, grade));
    const star = type === 9 ? 7 : grade + 1;
    const rarity = type === 9 ? Math.min(3, grade + 1) : 0;
    const icon = type === 1 ? 'icon/item/herocard' : 'icon/item/equip';
    places.outcome.show(grade ? { info: { id: 0, name: '', star, rarity, icon }, star } : undefined);
  }

  refreshRed(): void {
    this.dots.forEach((dot, tab) => {
      dot.active = packageData.judgeEquipAndHero(TYPES[tab]!);
    });
    gameContext.mainCity?.refreshCompoundRed?.();
  }

  oneKeyBtn(): void {
    const { type, places, grade } = this;
    const ids = oneKey({
      ids: places.ids,
      grade,
      grades: sets[type].grades,
      climbs: type !== 9,
      offers: one => this.offers(one),
    });
    if (ids) places.fill(ids);
    // Full places stay as they are when nothing better can be put in
    else if (places.ids.includes(0)) uicreator.showToast(short[type]);
  }

  compoundBtn(): void {
    const { type, places, grade } = this;
    act(this, {
      check: () => (places.ids.includes(0) ? Lang[100705] : undefined),
      send: ['compoundSend', { action: 0, type, ids: places.ids }],
      ok({ itemVoList, critFlag }) {
        const isFine = type === 9 || grade >= CRITICAL_STAR;
        globalManager.receiveAndShow(apart(itemVoList), false, undefined, isFine && critFlag);
      },
      toasts: { ...refusals, [-1]: Lang[100784] },
      failed: result => {
        if (result === -1000) tellCoins(this);
        else places.draw();
      },
      redraw: () => this.initList(),
    });
  }

  // Ways

  batchBtn(): void {
    const { level, vipLv } = gameRoleDataManager.roleVo;
    if (level >= BATCH_LEVEL || vipLv >= BATCH_VIP) uicreator.showComponundAll(this);
    else uicreator.showToast(Lang[100781]);
  }
  resolveBtn(): void {
    if (gameRoleDataManager.roleVo.level < BREAK_UP_LEVEL) uicreator.showToast(Lang[100249]);
    else uicreator.showResolveUI();
  }
  rebirthBtn(): void {
    uicreator.showRebirth(() => {
      if (this.isValid) this.initList();
    });
  }
  helpBtn(): void {
    uicreator.showHowToPlay2(Lang[105532]);
  }
}
