import rechargeInfo from '~/data/player/RechargeInfo';
import type { InstanceCityRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import welfareData from '~/data/stores/welfareData';
import cmdConfig from '~/net/cmdConfig';
import type { attackBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { repeats } from '~/net/waiting';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { WON } from './result/outcome';

const MAIN_STAGE = 2;
export const ALL_PASSED = -10_000;
const BEHIND = -1;
const LOCKED = -2;

/** Notes how a challenge of the main road ended. A jump ahead waits until the player has agreed to it. */
export function noteStage(
  stage: InstanceCityRow,
  { fightResult, jumpInstance, instanceGold }: attackBack,
): void {
  instanceData.isSuccess = fightResult?.winResult === WON;
  if (!instanceData.isSuccess) return;
  instanceData.taskCityId++;
  instanceData.startCityId = stage.id;
  instanceData.endCityId = jumpInstance;
  instanceData.useJumpCopy = !!jumpInstance;
  instanceData.refreshPassRelated();
  // All that is laid aside by now, to be taken among welfare
  rechargeInfo.instanceGold = instanceGold;
  welfareData.refresh_17();
}

/**
 * Challenges a stage of the main road. `accepted` runs before its battle begins; `refused` gets the result of a
 * challenge that was turned down. Without it nobody has pressed anything: the stage is challenged by itself, and again.
 */
export function challengeStage(
  stage: InstanceCityRow,
  accepted: () => void,
  refused?: (result: number) => void,
): void {
  const hub = gameContext.mainCity;
  repeats(cmdConfig.attack, !refused);
  if (hub) hub.isFighting = true;
  if (refused) uicreator.showWaiting(accepted);
  serviceProxy.attack({ fightType: MAIN_STAGE, hitUserId: stage.id }, ({ head: { result }, body }) => {
    uicreator.hideWaiting(accepted);
    if (result === 1) {
      accepted();
      // First, since the battle tells which stage it is
      noteStage(stage, body);
      hub?.fight?.(body);
      return;
    }
    if (hub?.isAutoFight) hub.setAutoHandler?.();
    if (hub) hub.isFighting = false;
    if (result === BEHIND && body.info) instanceData.initData(body.info);
    const text = { [ALL_PASSED]: Lang[100179], [BEHIND]: Lang[103143], [LOCKED]: Lang[103144] }[result];
    if (text) uicreator.showToast(text);
    refused?.(result);
  });
}
