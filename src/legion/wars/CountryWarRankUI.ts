/*
 * Shows two rankings of one war under tabs, legions first and players second. `init` picks the
 * war, `start` opens the first tab, and each tap asks the server anew. The tab is marked at once
 * but its page changes with the answer, so answers and failures first compare `currentType` with
 * the tab they were asked for.
 */
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import { nameTabs } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type RankList from '~/ui/kit/RankList';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type CountryWarRankItem from './CountryWarRankItem';
import { type War, warOf } from './war';

const LEGIONS = 1;
const PLACES = 5;

/** The rankings of a war: legions by score, players by damage. */
export default class CountryWarRankUI extends Component {
  tabs!: ToggleGroup;
  pages: Node[] = [];
  legions!: tableView<CountryWarRankItem>;
  empty!: Node;
  legionRankT!: Label;
  breakCityScoreT!: Label;
  breakCityNumT!: Label;
  players!: RankList;
  currentType = LEGIONS;
  private war!: War;

  /** The first is what other panels call when they close: this one has nothing to tell. */
  init(_callback?: () => void, isCross = false): void {
    // Must come before `start`, which already reads `war` for the names of the tabs and for the
    // first request.
    this.war = warOf(isCross);
  }
  start(): void {
    if (this.war.isCross) nameTabs(this.tabs, [Lang[101614], Lang[101616]]);
    this.onClickToggleHandler(undefined, LEGIONS);
  }

  onClickToggleHandler(_touch: unknown, type: number): void {
    // Kept so that a failed request can move the mark back to the tab whose rows are still shown.
    const before = this.currentType;
    const choose = (tab: number) => {
      this.currentType = tab;
      commonUtil.resetToggleState(2, this.tabs, tab);
    };
    // Comes before the request, because the answer is dropped unless `currentType` equals the tab
    // it belongs to.
    choose(type);
    act(
      this,
      {
        send: [this.war.ranks, { type, cityId: 0 }],
        ok: ({ rankList, myRank, myRankValue, myBreakNum }) => {
          // The tab was left meanwhile
          if (!this.isValid || this.currentType !== type) return;
          // Tabs count from 1 and pages from 0, so type 2 switches on `pages[1]`.
          this.pages.forEach((page, i) => {
            page.active = i + 1 === type;
          });
          if (type !== LEGIONS) {
            // A negative rank means no place. It becomes 0 for the list of players, while the
            // legions' page below shows a text instead.
            const mine = { rank: Math.max(0, myRank), rankValue: myRankValue };
            this.players.show(rankList, value => `${Lang[105154]}${convertMoneyNum2Str(value)}`, mine);
            return;
          }
          // At most the first five legions are listed; the own place below comes from the answer
          // and may lie further down.
          const array = rankList.slice(0, PLACES);
          this.legions.show({ array });
          this.empty.active = !array.length;
          this.legionRankT.string = myRank < 0 ? Lang[100091] : String(myRank);
          this.breakCityScoreT.string = String(myRankValue);
          this.breakCityNumT.string = String(myBreakNum);
        },
        // The old rows stay under the old tab
        failed: () => this.isValid && this.currentType === type && choose(before),
        toasts: { [-1]: Lang[100100] },
      },
      type,
    );
  }
}
