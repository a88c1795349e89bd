import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import type { SevendayRow } from '~/data/rows';
import sevenCamivalData, { Counted } from '~/data/stores/SevenCamivalData';
import tasksJump from '~/data/TasksJump';
import type { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type { RewardText } from '~/ui/kit/RewardRow';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Without a place on a ranking. */
const UNRANKED = 99_999;
const order = [Claim.Ready, Claim.Below, Claim.Taken];

/** A task of a role's first days, as its row stands in a list. */
export interface DayTask extends RewardText {
  row: SevendayRow;
}

function progressOf({ logicType, finishNum }: SevendayRow, state: Claim, reached: number): string {
  if (state !== Claim.Below) return Lang[100190];
  if (logicType !== Counted.RANK) return `(${reached}/${finishNum})`;
  return reached >= UNRANKED ? Lang[100484] : format(Lang[100559], reached);
}

/**
 * Tasks as a panel lists them: what can be claimed on top, what was claimed last. `goesFrom` has the role levels from which
 * it makes sense to go there, by what tasks count.
 */
export function dayTasks(
  panel: Component & { draw(): void },
  rows: readonly SevendayRow[],
  goesFrom: Readonly<Record<number, number>>,
): DayTask[] {
  return rows
    .map((row): DayTask => {
      const task = sevenCamivalData.stateOf(row);
      const { state = Claim.Below, reached = row.logicType === Counted.RANK ? UNRANKED : 0 } = task ?? {};
      return {
        row,
        text: row.describe,
        progress: progressOf(row, state, reached),
        rewards: row.award,
        state,
        claim: () => claim(panel, row),
        // One that isn't open yet leads nowhere
        go: task && (() => go(panel, row, goesFrom[row.logicType])),
      };
    })
    .sort((a, b) => order.indexOf(a.state) - order.indexOf(b.state) || a.row.id - b.row.id);
}

function claim(panel: Component & { draw(): void }, { id }: SevendayRow): void {
  act(panel, {
    send: ['getSevenDayTaskReward', { id }],
    ok: ({ rewardList }) => {
      globalManager.receiveAndShow(rewardList);
      sevenCamivalData.doneTask(id);
    },
    redraw: () => panel.draw(),
  });
}

function go(panel: Component, { logicType, logicParam }: SevendayRow, from = 0): void {
  if (gameRoleDataManager.roleVo.level < from) {
    uicreator.showToast(Lang[100246]);
    return;
  }
  tasksJump.taskJump(logicType, logicParam, () => gameContext.closePanel(panel.node));
}
