/*
 * Lets the player pick one hero, piece of equipment or magic weapon, shows what its rebirth
 * returns, and sends the `rebirth` request for a price in diamonds. The tab number picks an entry
 * of `kinds`, which supplies the list, the chooser and the texts. A picked id goes through
 * `updateUI`, which looks it up and sets `changId`, the id that `rebirthBtn` sends. A change of
 * tab and the redraw handed to `act` both clear the choice with `updateUI(0)`.
 */
import globalManager from '~/data/globalManager';
import { gradeOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import { apart } from '~/data/server/rewards';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import type EmailItemItem from '~/social/EmailItemItem';
import { showheroHeadAndLabel } from '~/ui/badges';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import type SlotCell from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

type Grown = HeroVo | EquipVo | MagicWeaponVo;

/**
 * What differs from tab to tab. `type` is not the number of the tab: the first tab, for heroes,
 * sends 4.
 */
interface Kind<Vo extends Grown> {
  /** What `rebirth` calls it. */
  type: number;
  list(): readonly Vo[];
  choose(list: readonly Vo[], picked: (id: number) => void): void;
  none: string;
  tip: string;
  name(vo: Vo): string;
}

/** In diamonds. */
const PRICE = 1;

/**
 * Checks an entry against its own type of thing, then widens it so that all fit one array. This
 * holds only while `choose` and `name` get things from the `list` of the same entry.
 */
const kind = <Vo extends Grown>(made: Kind<Vo>) => made as unknown as Kind<Grown>;

/**
 * The order must be that of the tabs, which count from 1: `currentType` 2 reads index 1,
 * equipment.
 */
const kinds = [
  kind<HeroVo>({
    type: 4,
    list: () => packageData.generalRank(packageData.listHeroIsBase()),
    choose: (list, picked) => uicreator.createChoiceGeneral(1, undefined, picked, undefined, undefined, list),
    none: Lang[103033],
    tip: Lang[102283],
    name: ({ id }) => packageData.getGeneralName(id, 4),
  }),
  kind<EquipVo>({
    type: 3,
    list: () => packageData.generalRank(packageData.listEquipIsBase()),
    choose: (list, picked) => uicreator.createChoiceGeneral(3, undefined, picked, undefined, undefined, list),
    none: Lang[103034],
    tip: Lang[102283],
    name: ({ xmlInfo }) => xmlInfo.name,
  }),
  kind<MagicWeaponVo>({
    type: 13,
    list: () => packageData.getMagicWeaponListJJ(),
    choose: (list, picked) => uicreator.choiceMagicWeapon(undefined, undefined, undefined, list, picked),
    none: Lang[104204],
    tip: Lang[104277],
    // At `enhanceLevel` 3 the name ends in +3; at 0 it stays bare.
    name: ({ xmlInfo, enhanceLevel }) => xmlInfo.name + (enhanceLevel ? `+${enhanceLevel}` : ''),
  }),
];

/** Makes a hero, a piece of equipment or a magic weapon new, and gives back what was spent on it. */
export default class rebirthMain extends Component {
  tabs!: ToggleGroup;
  slot!: SlotCell;
  thingName!: Label;
  level!: Label;
  hint!: Node;
  tip!: Label;
  price!: Label;
  returned!: tableView<EmailItemItem>;
  currentType = 1;
  /** Id of the chosen thing, 0 for none. */
  changId = 0;
  private callback?: () => void;

  init(callback?: () => void): void {
    this.callback = callback;
  }

  start(): void {
    writePrice(this.price, PRICE);
    this.chooseKind(undefined, 1);
  }

  private get kind(): Kind<Grown> {
    return kinds[this.currentType - 1]!;
  }

  chooseKind(_tab: unknown, type: number): void {
    this.currentType = type;
    commonUtil.resetToggleState(kinds.length, this.tabs, type);
    this.tip.string = this.kind.tip;
    this.updateUI(0);
  }

  choose(): void {
    const list = this.kind.list();
    // The chooser may answer after the panel has gone, when its labels can no longer be written.
    if (list.length) this.kind.choose(list, id => this.isValid && this.updateUI(id));
    else uicreator.showToast(this.kind.none);
  }

  /** Shows a thing and what its rebirth gives back; only what can be made new stays. */
  updateUI(id: number): void {
    // An id that the current list does not hold, such as 0, gives undefined, and everything below
    // then falls back to its empty state.
    const thing = this.kind.list().find(one => one.id === id);
    this.changId = thing?.id ?? 0;
    this.slot.show({ thing: thing && ownedThing(thing) });
    this.thingName.string = thing ? this.kind.name(thing) : Lang[102286];
    showheroHeadAndLabel(0, this.thingName, gradeOf(thing?.xmlInfo));
    // A thing without `LV` leaves the label empty.
    this.level.string = thing && 'LV' in thing ? format(Lang[100165], thing.LV) : '';
    this.hint.active = !!thing;
    const costs = thing?.getAllCostList() ?? [];
    this.returned.show({ array: costs.map(({ id, num }) => ({ type: 0, itemId: id, num })) });
  }

  rebirthBtn(): void {
    // Read once at the tap, so the check and the request mean the same thing even if the choice
    // changes in between.
    const { kind, changId: id } = this;
    act(this, {
      // With nothing chosen `id` is 0, and the text is returned as the reason not to send.
      check: () => (id ? undefined : Lang[101372]),
      diamonds: PRICE,
      send: ['rebirth', { type: kind.type, id }],
      ok: ({ itemVoList }) => globalManager.receiveAndShow(apart(itemVoList)),
      toasts: { [-2]: Lang[102285] },
      redraw: () => this.updateUI(0),
    });
  }

  helpBtn(): void {
    uicreator.showHowToPlay(Lang[102284]);
  }

  afterClose(): void {
    this.callback?.();
  }
}
