import { storage } from '~/engine';
import Lang from '~/ui/Lang';
import globalConfig from '~/ui/tools/globalConfig';
import uicreator from '~/ui/uicreator';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import platformHelper from './platformHelper';

const RETRIES = 10;

/** The first two steps of every sign-in: start the channel, then sign in to it. Each is tried again ten times. */
class PlatformLoginLogic {
  platformType?: number;
  loginCallback?: (identity: PlatformRoleInfoVo) => void;
  initCount = 0;
  loginCount = 0;
  /** The channel has refused so often that the player was told. */
  private isRefused = false;

  setPlatformType(type: number | undefined, loginCallback: (identity: PlatformRoleInfoVo) => void): void {
    this.platformType = type;
    this.loginCallback = loginCallback;
    this.initCount = 0;
    this.loginCount = 0;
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
    this.isRefused = false;
    platformHelper.login(
      identity => this.loginCallback?.(identity),
      () => {
        if (++this.loginCount <= RETRIES) this.login();
        else {
          this.isRefused = true;
          uicreator.showToast(Lang[100307]);
        }
      },
    );
  }

  /** The player wants in, though nobody has said who he is: asks once more where that was refused or closed. */
  loginAgain(): void {
    if (this.isRefused) this.login();
    else platformHelper.loginAgain();
  }
}

export type { PlatformLoginLogic };
export default new PlatformLoginLogic();
