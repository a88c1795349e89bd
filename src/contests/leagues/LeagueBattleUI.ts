/*
 * Lists the enemies of the player or of his league and starts what can be done about them: a
 * revenge, a help, or a call to the league. Counts and red dots are kept in leagueInvadeData,
 * which outlives the panel, so answers are written there first and drawn only if the panel is
 * still open. Each change of tab asks the server again, and so does a finished raid. An action
 * without a count left leads to buying more instead.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import type { CoalitionInvadedPlayerVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type LeagueBattleItem from './LeagueBattleItem';
import { helpCost } from './LeagueTipUI';
import leagueInvadeData from './leagueInvadeData';
import type RaidPanel from './RaidPanel';
import { closesWithRaid, raid } from './raid';
import { Raid } from './rules';

/**
 * Toggles count from 1, while the server's list types count from 0, hence index - 1 in the
 * request.
 */
export const Tab = { Own: 1, League: 2 } as const;
const BUY_HELP = 16;
const BUY_REVENGE = 17;

/** Who has robbed the player, and against whom his league asks for help. */
export default class LeagueBattleUI extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  list!: tableView<LeagueBattleItem>;
  empty!: Node;
  helps!: Label;
  revenges!: Label;
  index: number = Tab.Own;
  private hub?: RaidPanel;

  init(tab: number = Tab.Own, hub?: RaidPanel): void {
    Object.assign(this, { index: tab, hub });
  }

  start(): void {
    closesWithRaid(this);
    this.toggleHandler(undefined, this.index);
  }

  toggleHandler(_: unknown, tab: number): void {
    this.index = tab;
    commonUtil.resetToggleState(2, this.tabs, tab);
    this.initList();
  }

  initList(): void {
    const { index } = this;
    // Draws the counts and dots already known, without waiting for the list.
    this.updateUI();
    act(
      this,
      {
        send: ['getCoalitionInvadedEnemy', { type: index - 1 }],
        ok: ({ enemyList }) => {
          // Noted for the tab that was asked for, even if another is open by now: the dot belongs
          // to that list, not to what is on view.
          leagueInvadeData[index === Tab.Own ? 'myEnemyRed' : 'leagueEnemyRed'] = enemyList.length > 0;
          // The answer for a tab that was left meanwhile
          if (this.isValid && index === this.index) this.show(enemyList);
        },
        redraw: () => this.updateUI(),
      },
      index,
    );
  }

  private show(array: readonly CoalitionInvadedPlayerVo[]): void {
    this.list.show({ array, type: this.index, fatherUI: this });
    this.empty.active = !array.length;
  }

  updateUI(): void {
    const { helpTimes = 0, revengeTimes = 0 } = leagueInvadeData.leagueData ?? {};
    this.helps.string = `${Lang[104273]}${helpTimes}`;
    this.revenges.string = `${Lang[104274]}${revengeTimes}`;
    this.dots[0]!.active = leagueInvadeData.myEnemyRed;
    this.dots[1]!.active = leagueInvadeData.leagueEnemyRed;
  }

  /** Further counts: 16 to help others, 17 for revenge. */
  bugBtn(_touch: unknown, kind: number): void {
    const state = leagueInvadeData.leagueData;
    if (!state) return;
    // Picks the two fields that belong together, the count left and the count bought, so the
    // purchase below serves both kinds.
    const [times, bought] =
      kind === BUY_HELP
        ? (['helpTimes', 'helpBuyTimes'] as const)
        : (['revengeTimes', 'revengeBuyTimes'] as const);
    uicreator.showBuyCountUI(kind, state[bought], num => {
      // Read again after the purchase, as the data may have been replaced in the meantime. Buying
      // 2 with none left and 1 bought before gives 2 left and 3 bought.
      const now = leagueInvadeData.leagueData;
      if (now) {
        now[times] += num;
        now[bought] += num;
      }
      if (this.isValid) this.updateUI();
    });
  }

  /** Fights an enemy: an own one for a revenge, one of a mate for a help. */
  fight(enemyId: number): void {
    const isOwn = this.index === Tab.Own;
    const { helpTimes = 0, revengeTimes = 0 } = leagueInvadeData.leagueData ?? {};
    // Revenges and helps are counted apart, and each tab spends its own. At 0 the matching
    // purchase opens and no raid begins.
    if ((isOwn ? revengeTimes : helpTimes) <= 0) this.bugBtn(undefined, isOwn ? BUY_REVENGE : BUY_HELP);
    else raid(this, enemyId, isOwn ? Raid.Revenge : Raid.Help, () => this.initList());
  }

  /** Asks the league for help against somebody, once the player agrees to the price. */
  call(enemyId: number): void {
    // A call for help uses up a revenge, so it needs one left just as a fight on the own tab does.
    if ((leagueInvadeData.leagueData?.revengeTimes ?? 0) <= 0) {
      this.bugBtn(undefined, BUY_REVENGE);
      return;
    }
    uicreator.showLeagueTipUI(() => {
      // The price is worked out when the player agrees, not when the panel opens. Without a price
      // the gold isn't looked at.
      const cost = helpCost();
      if (cost && gameRoleDataManager.roleVo.gold < cost.num) {
        uicreator.showInsufficientPanel(cost.id);
        return;
      }
      act(
        this,
        {
          send: ['coalitionInvadedHelp', { enemyId }],
          ok() {
            // The player's own call now stands in the league's list, so that tab has something to
            // show before it is asked for again.
            leagueInvadeData.leagueEnemyRed = true;
            const state = leagueInvadeData.leagueData;
            if (state) state.revengeTimes--;
            uicreator.showToast(Lang[104308]);
          },
          redraw: () => this.initList(),
          toasts: { [-2]: Lang[104313], [-100]: Lang[104309] },
        },
        enemyId,
      );
    });
  }

  showRules(): void {
    uicreator.showHowToPlay2(Lang[104195]);
  }

  /**
   * The hub shows dots of its own, which may be out of date after what was done here.
   */
  afterClose(): void {
    if (this.hub?.isValid) this.hub.drawDots();
  }
}
