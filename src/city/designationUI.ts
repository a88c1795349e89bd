/*
 * Lists the titles and handles the two presses that its rows pass up. Wearing sends a request and,
 * once it succeeds, updates the role and redraws the rows, which compare themselves with that
 * role. Getting a title leads to the tournament, unless a reason against it is found, which is
 * then shown as a toast while the panel stays open.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { PlayerTitleRow } from '~/data/rows';
import { stores } from '~/data/stores';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type designationItem from './designationItem';

const TOURNAMENT = 54;
/** Statuses of the tournament between two seasons lie outside of these. */
const [FIRST, LAST] = [1, 30];

/** The wearable titles, and what each gives. */
export default class designationUI extends Component {
  list!: tableView<designationItem>;

  start(): void {
    const array = Object.values(modelData.getAllGeneralKingTitle() ?? {});
    // With no titles to show, the panel says so and closes itself.
    if (array.length) this.list.show({ array, fatherUI: this });
    else {
      uicreator.showToast(Lang[105105]);
      gameContext.closePanel(this.node);
    }
  }

  wear({ id }: PlayerTitleRow): void {
    act(this, {
      send: ['equipPlayerTitle', { id }],
      ok: () => {
        // Has to be set before the rows are redrawn, since each row finds out from the role
        // whether it is the worn one.
        gameRoleDataManager.roleVo.playerTitle = id;
        tellGrowth(undefined, Lang[105103]);
      },
      redraw: () => this.list.reload(),
      toasts: { other: Lang[105104] },
    });
  }

  /** Titles are won in the tournament of kings. */
  get(): void {
    const objection = this.closedBy();
    if (objection) {
      uicreator.showToast(objection);
      return;
    }
    uicreator.showHeroKingUI();
    gameContext.closePanel(this.node);
  }

  /**
   * Returns the message that explains why the tournament is closed, or undefined if it is open.
   * The server day comes first, then the level, then the season.
   */
  private closedBy(): string | undefined {
    const { openDays, level } = gameRoleDataManager.roleVo;
    const { days = 0, finishNum = 0 } = modelData.getFunctionOpen(TOURNAMENT) ?? {};
    if (openDays < days) return format(Lang[105144], days);
    if (level < finishNum) return format(Lang[105143], finishNum);
    const status = stores.HeroKingData?._data?.status;
    // The status has not arrived yet, which is a different message from being between seasons.
    if (status === undefined) return Lang[100867];
    // Both ends belong to the season: 1 and 30 are open, 0 and 31 are not.
    return status >= FIRST && status <= LAST ? undefined : Lang[105145];
  }
}
