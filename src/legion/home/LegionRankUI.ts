/*
 * Ranks legions by level or by power, with the player's own legion below the list. Choosing a tab
 * sends a request, and its answer fills the rows, the empty hint and the own place together.
 * `isLevel` travels with the rows, because the same `rankValue` is written differently in the two
 * rankings.
 */
import legionData from '~/data/stores/legionData';
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import type { CorpsRankVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str, convertMoneyNum2Str } from '~/words/shortNumbers';
import type LegionRow from '../LegionRow';

const LEVEL = 1;
/** Digits from which the own power is shortened. */
const LONG = 9;

/** A legion of the ranking. */
export class LegionRankItem extends viewCell {
  legion!: LegionRow;

  init(index: number, { array, isLevel }: ListData<CorpsRankVo> & { isLevel: boolean }): void {
    // An index without an entry hides the row and leaves its old content undrawn.
    const vo = array[index];
    this.node.active = !!vo;
    if (!vo) return;
    const { rank: place, name, leaderName, rankValue, memberNum, memberLimit } = vo;
    this.legion.show({
      flag: vo,
      place,
      name,
      facts: format(Lang[101729], memberNum, memberLimit),
      under: Lang[101604] + leaderName,
      value: isLevel ? `${rankValue}${Lang[101100]}` : convertMoneyNum2Str(rankValue),
    });
  }
}

/** The legions of the server by level (1) or by power (2). */
export default class LegionRankUI extends Component {
  readonly topBar = 'legion_rank';
  tabs!: ToggleGroup;
  tableView!: tableView<LegionRankItem>;
  empty!: Node;
  rankT!: Label;
  caption!: Label;
  valueT!: Label;
  currentType = LEVEL;

  /** The hall from which it is opened has nothing to tell. */
  init(_hub?: unknown): void {}

  start(): void {
    this.tableView.show({ array: [], isLevel: true });
    // The first request waits for the own legion, since `show` reads level and power from
    // `corpsVo`.
    legionData.know(this, () => this.getCorpsRankRequest(undefined, LEVEL));
  }

  /**
   * The tabs count 1 and 2, but the request wants 1 for level and 0 for power.
   */
  getCorpsRankRequest(_toggle: unknown, type: number): void {
    this.currentType = type;
    const isLevel = type === LEVEL;
    commonUtil.resetToggleState(2, this.tabs, type);
    act(
      this,
      {
        send: ['getCorpsRank', { type: isLevel ? 1 : 0 }],
        ok: ({ rankList, myRank }) => {
          // Tapping tab 2 before the answer for tab 1 has come makes `currentType` 2, so the late
          // level list is dropped instead of covering the power list.
          if (this.isValid && this.currentType === type) this.show(rankList, myRank, isLevel);
        },
        toasts: { [-1]: Lang[100100] },
      },
      type,
    );
  }

  private show(array: readonly CorpsRankVo[], myRank: number, isLevel: boolean): void {
    const { level, power } = legionData.corpsVo;
    this.tableView.show({ array, isLevel });
    this.empty.active = !array.length;
    // A negative place means that there is none to show, so words replace the number.
    this.rankT.string = myRank < 0 ? Lang[100091] : String(myRank);
    this.caption.string = isLevel ? Lang[101733] : Lang[101734];
    this.valueT.string = isLevel ? String(level) : convertMainTopNum2Str(power, LONG);
  }
}
