import { Component, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { countDown } from '~/ui/kit/countDown';
import type TimeLine from '~/ui/kit/TimeLine';
import heroKingData from './HeroKingData';

/** A panel from which others of the tournament open. */
export interface Below {
  readonly isValid: boolean;
  /** Hidden while another panel lies over it. */
  content?: Node;
}

/** A panel of the tournament over another one. */
export default class KingPanel extends Component {
  time?: TimeLine;
  private covered?: Node;

  /** Hides what lies below until this panel is closed, whoever closes it. */
  protected cover(node: Node | undefined): void {
    if (!node?.isValid) return;
    this.covered = node;
    node.active = false;
  }

  /** Tells what is decided next, and closes the panel when that happens. */
  protected endWithStage(): void {
    const { time } = this;
    if (!time) return;
    time.caption.string = `${heroKingData.getTimeDownTitle()}：`;
    // The panel's own clock: the line may stand on a tab that isn't shown
    countDown(
      this,
      heroKingData._data.nextStatusTime,
      left => {
        time.time.string = time.write(left);
      },
      () => gameContext.closePanel(this.node),
    );
  }

  afterClose(): void {
    if (this.covered?.isValid) this.covered.active = true;
  }
}
