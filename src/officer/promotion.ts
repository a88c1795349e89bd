import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import summonVo from '~/data/player/SummonVo';
import taskData from '~/data/stores/TaskData';
import type { Component } from '~/engine';
import type { promoteTitleBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** The player bears the next title: with it come a salary, tasks, and whatever it opens in the city. */
export function rise({ newTaskList }: promoteTitleBack): void {
  uicreator.showfetterUI();
  summonVo.getSalaryLog = 0;
  gameRoleDataManager.roleVo.title++;
  taskData.updataTaskList(newTaskList);
  taskData.updateDataLimitTask(undefined, undefined, taskData.timeLimitTaskList[0]);
  const city = gameContext.mainCity;
  city?.controlAllActive?.upDataCrossDayProgress?.();
  // Also draws the badge
  city?.refreshRed?.();
}

const TAKEN_TODAY = -1;

/** Draws the day's salary and closes the panel that shows it; the one below draws its dots anew. */
export function drawSalary(shown: Component, below: { refreshRed(): void }): void {
  act(shown, {
    send: ['getSalary'],
    ok({ itemVoList }) {
      globalManager.receiveAndShow(itemVoList);
      summonVo.getSalaryLog = 1;
      below.refreshRed();
    },
    redraw: () => gameContext.closePanel(shown.node),
    toasts: { [TAKEN_TODAY]: Lang[101923] },
  });
}
