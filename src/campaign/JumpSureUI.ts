import { stageMark } from '~/data/stageMark';
import instanceData from '~/data/stores/InstanceData';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';

const PATIENCE = 3;

/** After a win that frightened everybody: asks whether to go on past the stages ahead. Silence means yes. */
export default class JumpSureUI extends Component {
  from!: Label;
  to!: Label;
  private isSent = false;
  private isMade = false;

  init(): void {
    this.from.string = stageMark(instanceData.startCityId);
    this.to.string = stageMark(instanceData.endCityId);
  }

  start(): void {
    this.scheduleOnce(() => this.sure(), PATIENCE);
  }

  sure(): void {
    if (this.isSent) return;
    this.isSent = act(this, {
      send: ['jumpInstance'],
      ok: () => {
        // Also when the player has declined meanwhile
        instanceData.useJumpCopy = true;
        this.isMade = true;
        if (this.isValid) gameContext.closePanel(this.node);
        uicreator.showJumpShowAward();
      },
    });
  }

  /** The stage that was won counts as it is. */
  afterClose(): void {
    if (this.isMade) return;
    instanceData.useJumpCopy = false;
    instanceData.receiveChapterAward();
  }
}
