import config from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import wildBossData from '~/data/stores/WildBossData';
import { Component, type Node } from '~/engine';
import { act } from '~/ui/kit/act';

/** The portal's page on which a hint shows where to share. */
const HINTED = 485;
/** Seconds after which a share counts where nobody tells its end. */
const MOMENT = 2;

export const isPortal = (): boolean => config.platform === PlatformType.rIrid;
/** The page around the game offers no sharing. */
export const isShared = (): boolean => !!globalThis.gameHost?.isShare;

/** Shares the game with friends and opens a box for it. */
export default abstract class BoxOpener extends Component {
  /** Shows where the page has its button for sharing. */
  hint!: Node;
  private presses = 0;

  /** Lets the player share, then goes on: once, however often the button was pressed meanwhile. */
  protected share(then: () => void): void {
    const press = ++this.presses;
    const done = () => {
      if (!this.isValid || press !== this.presses) return;
      this.hideHint();
      then();
    };
    if (isPortal()) {
      this.hint.active = Number(globalThis.gameHost?.loginData?.cch_id) === HINTED;
      platformHelper.shareMsg(undefined, done);
    } else {
      platformHelper.shareMsg(undefined);
      this.scheduleOnce(done, MOMENT);
    }
  }

  hideHint(): void {
    this.hint.active = false;
  }

  /** `seen` runs when the player has looked at what was in the box. */
  protected openBox(seen?: () => void, redraw?: () => void): void {
    act(this, {
      send: ['getHelpBoxShareReward', { type: wildBossData.forhelpdata.sumTimes ? 1 : 0 }],
      ok: body => wildBossData.noteHelpBox(body, seen),
      redraw,
    });
  }
}
