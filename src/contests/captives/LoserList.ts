import { Component, type Node } from '~/engine';
import type { SlaveFightVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import { playBattle } from '~/ui/kit/playBattle';
import type tableView from '~/ui/list/tableView';
import type { ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type { OpenHub } from './catchLoserData';
import { Filled } from './catchLoserData';
import LoserCell from './LoserCell';

type Source = 'getSlaveList' | 'getSlaveMyLoserList' | 'getSlaveMyWinerList' | 'getToMeSosSlaveList';

/** A list of players who can be fought, opened from the hub. Whoever closes it returns to the hub's page of work. */
export default abstract class LoserList extends Component {
  list!: tableView<LoserCell>;
  empty!: Node;
  hub?: OpenHub;
  /** Entries of the last answer. */
  count = 0;
  /** What asks for the list, and what is said when nobody is on it. */
  abstract readonly source: Source;
  readonly nobody: string = '';

  init(_data?: undefined, hub?: OpenHub): void {
    this.hub = hub;
  }
  start(): void {
    this.initList();
  }

  /** Asks for the list anew; the cells do so after a fight. */
  initList(): void {
    act(this, {
      send: [this.source],
      ok: body => {
        const array = Object.values(body).find(Array.isArray) as SlaveFightVo[] | undefined;
        if (this.isValid) this.fill(array ?? []);
      },
    });
  }

  protected fill(array: readonly SlaveFightVo[]): void {
    this.count = array.length;
    this.list.renew({ array, fatherUI: this } as never);
    this.empty.active = !array.length;
    if (!array.length && this.nobody) uicreator.showToast(this.nobody);
  }

  afterClose(): void {
    if (this.hub?.isValid) this.hub.changeToContent(Filled.WORK);
  }
}

export type LoserData = ListData<SlaveFightVo> & { fatherUI: LoserList };
/** What is said after each result. */
type Says = { readonly [result: number]: string };

/** What results of catching mean on every list. */
export const catchResults: Says = {
  [-1]: Lang[105392],
  [-2]: Lang[105393],
  [-3]: Lang[105394],
  [-10]: Lang[105385],
  [-11]: Lang[105399],
  [-14]: Lang[105395],
  [-20]: Lang[105396],
};

/** A player who can be caught, or taken away from his lord. */
export class HuntedCell extends LoserCell {
  protected entry?: SlaveFightVo;
  protected panel?: LoserList;
  readonly says: Says = catchResults;

  init(index: number, { array, fatherUI }: LoserData): void {
    this.entry = array[index];
    this.panel = fatherUI;
    this.node.active = !!this.entry;
    if (this.entry) this.showTarget(this.entry);
  }

  act(): void {
    const { panel, entry, says } = this;
    if (!panel || !entry) return;
    playBattle(panel, {
      send: ['huntSlave', { slaveUserId: entry.slaver?.player?.userId ?? 0 }],
      toasts: says,
      ended: ({ slaveLuckyWin }, isWon) => {
        uicreator.showToast(this.outcome(isWon, slaveLuckyWin === 1));
        if (isWon && panel.isValid) panel.initList();
      },
    });
  }

  protected outcome(isWon: boolean, _escaped: boolean): string {
    return Lang[isWon ? 105391 : 105392];
  }
}
