import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import instanceData from '~/data/stores/InstanceData';
import timeUtil from '~/ui/timeUtil';

/** Short label of the stage that was just fought. */
export function foughtStage(): string | undefined {
  const { isSuccess, taskCityId, cityID } = instanceData;
  return modelData.getInstancesInfoById(isSuccess ? taskCityId : cityID)?.chapter2;
}

/** Title from which stages can be skipped. */
const SKIP_TITLE = 10281;

/** Stages can be skipped with a title or a VIP level. */
export const skipIsLocked = (): boolean =>
  !timeUtil.titleOpen(SKIP_TITLE) && !gameRoleDataManager.roleVo.vipLv;
