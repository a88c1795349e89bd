import taskData from '~/city/TaskData';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import summonVo from '~/data/player/SummonVo';
import type { promoteTitleBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';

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
