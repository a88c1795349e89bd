import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { stageMark } from '~/data/stageMark';
import instanceData from '~/data/stores/InstanceData';
import timeUtil from '~/data/timeUtil';

/** The stage that was just fought, as it is told. */
export function foughtStage(): string {
  const { isSuccess, taskCityId, cityID } = instanceData;
  return stageMark(isSuccess ? taskCityId : cityID);
}

/** Title from which stages can be skipped. */
const SKIP_TITLE = 10281;

/** Stages can be skipped with a title or a VIP level. */
export const skipIsLocked = (): boolean =>
  !timeUtil.titleOpen(SKIP_TITLE) && !gameRoleDataManager.roleVo.vipLv;

/** The name of that title. */
export const skipTitle = (): string => modelData.getTitlesById(configured(SKIP_TITLE))?.name ?? '';
