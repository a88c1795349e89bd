import { isVariant } from '~/data/bag/orders';
import { pieces } from '~/data/bag/pieces';
import { type BreakableKind, breakUp } from '~/data/breakUp';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import packageData from '~/data/packageData';
import { Component, type Label, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { askPrecious } from '~/ui/kit/askPrecious';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import Compound, { coins, tellCoins } from './Compound';
import type { Spare } from './CompoundItem';
import type Places from './Places';

/** The tabs: the kind of things, the number by which the bag lists them, and the star from which they are offered. */
const TABS: readonly (readonly [kind: BreakableKind, list: number, star: number])[] = [
  [4, 1, 7],
  [3, 2, 7],
  [5, 3, 5],
  [9, 9, 0],
  [12, 12, 0],
  [13, 13, 0],
];
const PLACES = 5;
const BEST = 7;

/** Why the player is asked before a thing is broken up. */
function valueOf(things: readonly Spare[], kind: BreakableKind): string | undefined {
  const isRare = ({ xmlInfo }: Spare) =>
    kind === 3 || kind === 4 ? 'rare' in xmlInfo && xmlInfo.rare === 1 : xmlInfo.star === BEST;
  const isChanged = (thing: Spare) => 'srcId' in thing && !!thing.srcId && isVariant(thing);
  if (things.some(isRare)) return '珍贵道具';
  return kind !== 5 && things.some(isChanged) ? '绝版道具' : undefined;
}

/** Breaks spare things up for their material. */
export default class ResolveUI extends Component {
  tabs!: ToggleGroup;
  places!: Places;
  fee!: Label;
  /** Number of the tab. */
  type = 1;
  costMoney = 0;

  init(type = 1): void {
    this.type = type;
  }

  start(): void {
    this.initList();
  }

  chooseKind(_tab: unknown, type: number): void {
    this.type = type;
    this.initList();
  }

  private get kind(): BreakableKind {
    return TABS[this.type - 1]![0];
  }

  initList(): void {
    commonUtil.resetToggleState(TABS.length, this.tabs, this.type);
    this.places.show({
      kind: this.kind,
      places: PLACES,
      fits: () => this.offers(),
      drawn: things => this.refreshCompound(things),
    });
  }

  /** Free things that can be broken up, the plainest first. */
  private offers(): Spare[] {
    const [kind, list, star] = TABS[this.type - 1]!;
    const spare = packageData.getAllKindsByStar(list, star) as unknown as Spare[];
    // Runes are listed stack by stack
    const each = kind === 5 ? pieces(spare) : spare;
    return each.filter(({ xmlInfo }) => breakUp(kind, xmlInfo));
  }

  /** What the things in the places give, and what it costs. */
  refreshCompound(things: readonly Spare[]): void {
    const rules = things.flatMap(({ xmlInfo }) => breakUp(this.kind, xmlInfo) ?? []);
    const sum = (of: 'least' | 'most' | 'fee') => rules.reduce((all, rule) => all + rule[of], 0);
    const [least, most] = [sum('least'), sum('most')];
    this.costMoney = sum('fee');
    this.fee.string = coins(this.costMoney);
    const id = rules.at(-1)?.id;
    this.places.outcome.show(id ? { id, count: most > least ? `${least}~${most}` : least } : undefined);
  }

  oneKeyBtn(): void {
    const offers = this.offers();
    if (!offers.length) uicreator.showToast(Lang[100742]);
    this.places.fill(Array.from({ length: PLACES }, (_, place) => offers[place]?.id ?? 0));
  }

  resolveBtn(): void {
    const { things } = this.places;
    if (!things.length) uicreator.showToast(Lang[100784]);
    else if (this.costMoney > gameRoleDataManager.roleVo.money) tellCoins(this);
    else
      askPrecious(() => this.send(things.map(({ id }) => id)), Lang[100800], [
        '被消耗的道具中有',
        valueOf(things, this.kind),
        ',请确认是否消耗。',
      ]);
  }

  private send(ids: number[]): void {
    act(this, {
      send: ['decompose', { ids, type: this.kind }],
      ok({ itemVoList }) {
        uicreator.showToast(Lang[100806]);
        globalManager.receiveAndShow(itemVoList);
      },
      toasts: { [-1]: Lang[100807] },
      failed: () => this.places.draw(),
      redraw: () => this.initList(),
    });
  }

  /** The panel from which this one is reached shows what is left. */
  afterClose(): void {
    gameContext.mainCity?.moduleLayer?.getComponentInChildren(Compound)?.initList();
  }
}
