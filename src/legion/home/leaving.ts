import { Post } from '~/data/legions';
import legionData from '~/data/stores/legionData';
import type { Node } from '~/engine';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Asks whether the player really wants to leave the legion. A leader can only close one that he is alone in. */
export function askToLeave(asker: Node): void {
  const me = legionData.legionInfoByUserId();
  const isLeader = !!me && me.post === Post.LEADER;
  if (isLeader && legionData.getCorpsMemberInfo.length > 1) {
    uicreator.showToast(Lang[100107]);
    return;
  }
  const leave = () => (isLeader ? legionData.dissolveCorpsRequest() : legionData.quitCorpsRequest());
  uicreator.showConfirmLayer(isLeader ? Lang[101644] : Lang[101645], leave, undefined, Lang[101646], asker);
}
