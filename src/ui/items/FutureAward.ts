import { whole } from '~/data/attr/numbers';
import { Claim } from '~/data/kit/ladder';
import instanceData from '~/data/stores/InstanceData';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';
import { fillGrid } from '../kit/grid';
import type tableView from '../list/tableView';
import uiUtils from '../uiUtils';
import ColorType from '../uiUtils/ColorType';
import type NewEarningsItem from './NewEarningsItem';

/** The bonus of passed chapters that raises such rewards. */
const BONUS = 7;

type FutureWords = { readonly [state: number]: string };

/** What a reward brings, with its state: `Claim`, or 4 for none. */
export default class FutureAward extends Component {
  titleT!: Label;
  stateT!: Label;
  /** Claims it by the panel that has opened this one. */
  getBtn!: Node;
  getText!: Label;
  list!: tableView<NewEarningsItem>;

  dataList: readonly string[] = [];
  title?: string;
  status = 4;
  callBack?: (this: FutureAward) => void;
  /** Counts are shown without the bonus. */
  unAdd = false;
  /** Words of its own for a state; of `Claim.Ready` those on the button. */
  words: FutureWords = {};

  init(
    dataList: readonly string[],
    title?: string,
    status = 4,
    callBack?: (this: FutureAward) => void,
    unAdd = false,
    words: FutureWords = {},
  ): void {
    Object.assign(this, { dataList, title, status, callBack, unAdd, words });
  }

  start(): void {
    const { status, title, unAdd, words } = this;
    this.titleT.string = title || Lang[100241];
    this.getBtn.active = status === Claim.Ready;
    const texts: FutureWords = { [Claim.Below]: Lang[100242], [Claim.Taken]: Lang[100243], ...words };
    this.stateT.string = status === Claim.Ready ? '' : (texts[status] ?? '');
    if (words[Claim.Ready]) this.getText.string = words[Claim.Ready];
    this.stateT.node.color = status === Claim.Taken ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    const bonus = unAdd ? 0 : Number(instanceData.getParsentByIndex(BONUS));
    const rewards = uiUtils.newGetTableAwardList(this.dataList);
    const array = rewards.map(reward => ({ ...reward, num: reward.num + whole(reward.num * bonus) }));
    fillGrid(this.list, { array }, [4, 1]);
  }

  getAward(): void {
    this.callBack?.();
  }

  close(): void {
    gameContext.closePanel(this.node);
  }
}
