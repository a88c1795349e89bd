import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import catchLoserData, { Filled } from './catchLoserData';

/** Tells the player who has just caught him. */
export default class CatchLoserTanBeiZhuaUI extends Component {
  playerName_L!: Label;

  init(name: string): void {
    this.playerName_L.string = name;
    // The open hub shows at once how the player stands now
    const { hub, flag } = catchLoserData;
    if (hub && flag) hub.changeToContent(flag);
  }

  btn_fanKang(): void {
    // The notice waits for the end of a battle
    if (gameContext.mainCity?.checkIsFighting?.()) return;
    const { hub } = catchLoserData;
    if (!catchLoserData.isOpen()) uicreator.showToast(Lang[100922]);
    else if (hub) hub.changeToContent(Filled.WORK);
    else uicreator.showCatchLoserUI(undefined, undefined, true);
    gameContext.closePanel(this.node);
  }
}
