import { stores } from '~/data/callStore';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import timeUtil from '~/ui/timeUtil';

/** What battles ask of the main road's progress, which may not be there yet. */
interface Road {
  taskCityId: number;
  cityID: number;
  isSuccess: boolean;
  masterExp: number;
  masterMoney: number;
}

const road = () => stores.find('InstanceData') as Partial<Road> | undefined;

/** Short label of the stage that was just fought. */
export function foughtStage(): string | undefined {
  const { taskCityId = 0, cityID = 0, isSuccess } = road() ?? {};
  return modelData.getInstancesInfoById(isSuccess ? taskCityId : cityID)?.chapter2;
}

/** What the road brings in an hour. */
export function income(): { masterExp: number; masterMoney: number } {
  const { masterExp = 0, masterMoney = 0 } = road() ?? {};
  return { masterExp, masterMoney };
}

/** Title from which stages can be skipped. */
const SKIP_TITLE = 10281;

/** Stages can be skipped with a title or a VIP level. */
export const skipIsLocked = (): boolean =>
  !timeUtil.titleOpen(SKIP_TITLE) && !gameRoleDataManager.roleVo.vipLv;
