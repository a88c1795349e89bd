/*
 * Shows the legion's notice in an edit box to the leader, and a tip about missing rights to
 * everybody else. The panel sends nothing itself: `saveMethod` closes it and hands the text to the
 * callback given to `init`.
 */
import { Post } from '~/data/legions';
import legionData from '~/data/stores/legionData';
import { Component, type EditBox, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** Lets the leader write the legion's notice. */
export default class AmendCorpsNoticePanel extends Component {
  inputT!: EditBox;
  permissions_tip!: Node;
  private callback?: (notice: string) => void;

  init(callback?: (notice: string) => void): void {
    this.callback = callback;
  }

  start(): void {
    this.initList();
  }

  initList(): void {
    const me = legionData.legionInfoByUserId();
    // A player without a record in the legion counts as not being the leader.
    const isLeader = !!me && me.post === Post.LEADER;
    this.inputT.node.active = isLeader;
    this.permissions_tip.active = !isLeader;
    if (isLeader) this.inputT.string = legionData.corpsVo.notice;
  }

  saveMethod(): void {
    // The tip's visibility, set by `initList`, doubles as the record of who may write.
    if (this.permissions_tip.active) {
      uicreator.showToast(Lang[101595]);
      return;
    }
    const { callback, inputT } = this;
    // Read before the panel closes, as its edit box goes with it. Without a callback the panel
    // stays open.
    const notice = inputT.string;
    if (!callback) return;
    gameContext.closePanel(this.node);
    callback(notice);
  }
}
