import stanceData from '~/data/stanceData';
import instanceData from '~/data/stores/InstanceData';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';

/** What follows on a battle of the main road once its result has been seen. */
export function followStage(isWon: boolean): void {
  const hub = gameContext.mainCity;
  if (!isWon) {
    if (hub?.isAutoFight) hub.setAutoHandler?.();
    return;
  }
  // The spirit's question answers itself after a while, so it lies above
  if (instanceData._is150) {
    instanceData._is150 = false;
    uicreator.showFinshCheckpointUI();
  }
  if (instanceData.useJumpCopy) uicreator.showJumpSureUI();
  else instanceData.receiveChapterAward();
  hub?.hangUpRed?.();
  // The hero panel may have been open all the while
  stanceData.newGeneralUI?.otherUI?.count();
  stanceData.formationUI?.refreshRed();
  if (hub?.isAutoFight) hub.checkCanFight?.();
}
