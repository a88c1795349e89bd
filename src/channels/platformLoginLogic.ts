import { storage } from '~/engine';
import globalConfig from '~/ui/tools/globalConfig';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import platformHelper from './platformHelper';

const RETRIES = 10;

/** The first two steps of every sign-in: start the channel, then sign in to it. Each is tried again ten times. */
class PlatformLoginLogic {
  platformType?: number;
  loginCallback?: (identity: PlatformRoleInfoVo) => void;
  initCount = 0;
  loginCount = 0;
  /** What the player's wish to get in does, as long as nobody has said who he is. */
  private next = () => {};

  setPlatformType(type: number | undefined, loginCallback: (identity: PlatformRoleInfoVo) => void): void {
    this.platformType = type;
    this.loginCallback = loginCallback;
    this.initCount = 0;
    this.loginCount = 0;
    this.next = () => platformHelper.loginAgain();
    platformHelper.setPlatformType(type);
  }

  init(ready?: () => void, authorised?: () => void, enterButton?: object): void {
    platformHelper.init(
      isReady => {
        if (isReady) {
          storage.set(globalConfig.login_platform_type, String(this.platformType ?? ''));
          ready?.();
        } else if (++this.initCount > RETRIES) uicreator.showToast(Lang[100306]);
        else this.init(ready, authorised, enterButton);
      },
      authorised,
      enterButton,
    );
  }

  login(): void {
    // He may have closed the channel's own sign-in
    this.next = () => platformHelper.loginAgain();
    platformHelper.login(
      identity => {
        this.next = () => {};
        this.loginCallback?.(identity);
      },
      () => {
        if (++this.loginCount <= RETRIES) this.login();
        else {
          this.failed();
          uicreator.showToast(Lang[100307]);
        }
      },
    );
  }

  /**
   * The sign-in has come to nothing: the player's next wish begins another. Where the channel's token was refused, and it
   * has no other, the page begins anew.
   */
  failed(isTokenRefused = false): void {
    const canAsk = !isTokenRefused || platformHelper.forgetLogin();
    this.next = () => (canAsk ? this.login() : platformHelper.logout());
  }

  /** The player wants in, though nobody has said who he is: asks once more where that was refused or closed. */
  loginAgain(): void {
    this.next();
  }
}

export type { PlatformLoginLogic };
export default new PlatformLoginLogic();
