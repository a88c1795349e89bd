/*
 * Shows what a war pays under three tabs: the boxes of cities, then the places of legions and of
 * players. The first tab is drawn from the map record already kept for the war, so that has to be
 * loaded before this panel opens. The other two ask the server for a ranking and join it with the
 * rewards from the game's tables. Both of them share one page and one list.
 */
import { Claim, shownOrder } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import legionData from '~/data/stores/legionData';
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import type { CorpsBattleRankVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type { RankHolderItem } from '~/ui/kit/RankHolders';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { openBox } from './openBox';
import { boxesLeft, citiesOf, type War, warOf } from './war';

const CITIES = 1;
const LEGIONS = 2;

/** What a war pays: boxes of cities, and places of legions and players with those who hold them. */
export default class CountryWarRewordRankUI extends Component {
  tabs!: ToggleGroup;
  pages: Node[] = [];
  cities!: RewardList;
  ranks!: tableView<RankHolderItem>;
  own!: Label;
  currentType = CITIES;
  private war!: War;
  private callback?: () => void;

  init(callback?: () => void, isCross = false): void {
    // Must run before `start`, which draws the cities of `war` at once. The callback is held until
    // the panel has closed.
    Object.assign(this, { callback, war: warOf(isCross) });
  }
  start(): void {
    this.onClickToggleHandler(undefined, CITIES);
  }
  afterClose(): void {
    this.callback?.();
  }

  /**
   * Marks the tab without changing the page. It serves both for a tap and for going back after a
   * failure.
   */
  private choose(tab: number): void {
    this.currentType = tab;
    commonUtil.resetToggleState(3, this.tabs, tab);
  }

  onClickToggleHandler(_touch: unknown, tab: number): void {
    const before = this.currentType;
    this.choose(tab);
    // Needs no request, so page and mark change together and nothing can fail in between.
    if (tab === CITIES) {
      this.open(CITIES);
      this.showCities();
      return;
    }
    // The server's types lie one below the tabs: tab 2 asks for type 1, the legions, and tab 3 for
    // type 2, the players.
    act(
      this,
      {
        send: [this.war.ranks, { type: tab - 1, cityId: 0 }],
        ok: ({ rankList, myRank, myRankValue, myBreakNum }) => {
          // A late answer for a tab that was left would otherwise overwrite the page now shown.
          if (!this.isValid || this.currentType !== tab) return;
          // Opens page 2 for tab 3 as well, since legions and players are drawn into the same
          // list.
          this.open(LEGIONS);
          this.showRanks(tab - 1, rankList);
          const place = myRank < 0 ? Lang[100091] : String(myRank);
          const mine = convertMoneyNum2Str(myRankValue);
          this.own.string = (
            tab === LEGIONS
              ? [Lang[101612] + place, Lang[101613] + mine, Lang[101611] + myBreakNum]
              : [Lang[100411] + place, Lang[105154] + mine]
          ).join('   ');
        },
        // Moves the mark back if the player has not chosen another tab since; the page itself had
        // not changed yet.
        failed: () => this.isValid && this.currentType === tab && this.choose(before),
        toasts: { [-1]: Lang[100100] },
      },
      tab,
    );
  }
  private open(page: number): void {
    this.pages.forEach((one, i) => {
      one.active = i + 1 === page;
    });
  }

  /** Boxes that wait stand first, then what has fallen. */
  private showCities(): void {
    // The state is tested in this order: a city among the boxes left is ready, one merely held is
    // taken, any other is below. A held city whose box still waits therefore counts as ready.
    const { war } = this;
    const own = legionData.getOccupyCityIdList(war.isCross);
    const boxes = boxesLeft(war);
    // Fallen cities come first, as their `percent` is 0, then those closest to falling.
    // `shownOrder` gets the list in this order and puts it into the final one by state.
    const cities = citiesOf(war)
      .toSorted((a, b) => a.cityVo.percent - b.cityVo.percent)
      .map(({ xmlInfo: { cityId, name, reward3 }, cityVo: { percent, corpsVo } }) => ({
        id: cityId,
        text: name,
        progress: percent ? '' : (corpsVo?.name ?? ''),
        rewards: reward3,
        state: boxes.includes(cityId) ? Claim.Ready : own.includes(cityId) ? Claim.Taken : Claim.Below,
        claim: () => openBox(this, war, cityId, () => this.showCities()),
      }));
    showInPlace(this.cities, shownOrder(cities));
    this.own.string = `${Lang[101611]}${own.length}`;
  }

  private showRanks(type: number, list: readonly CorpsBattleRankVo[]): void {
    // Goes by the rows of rewards, not by the ranking, so a place nobody holds is still listed
    // with its reward. Row `i` is place `i + 1`: the first row looks for the holder with rank 1.
    const array = modelData.getCityRanksByType(type, this.war.isCross).map(({ fixReward: award }, i) => {
      const holder = list.find(({ rank }) => rank === i + 1);
      const { name: who = Lang[100091], rankValue = 0, userId, head, vipLv } = holder ?? {};
      // Stays undefined without a holder, so that an empty place shows no score of 0.
      const value = holder && `${type === 1 ? Lang[101613] : Lang[105154]}${convertMoneyNum2Str(rankValue)}`;
      // The fields of a person are added for players who hold a place; rows of legions carry none.
      return { ranking: i + 1, award, who, value, ...(type === 2 && holder && { userId, head, vipLv }) };
    });
    this.ranks.show({ array });
  }
}
