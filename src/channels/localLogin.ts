import config from '~/boot/config';
import { storage } from '~/engine/storage';
import httpUtil, { type Answered } from '~/net/httpUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { restWhileAway } from './foreground';
import PlatformRoleInfoVo from './PlatformRoleInfoVo';

const KEY = 'openId';

/** The channel for development: an id alone signs in. */
class LocalLogin {
  /** The player when none is stored. */
  openId = 'test001';

  init(callback?: (isReady: true) => void): void {
    restWhileAway();
    callback?.(true);
  }

  login(onSuccess: (identity: PlatformRoleInfoVo) => void, _onFailure?: () => void): void {
    const openId = storage.get(KEY) || this.openId;
    storage.set(KEY, openId);
    const identity = new PlatformRoleInfoVo();
    identity.openid = identity.nick = openId;
    onSuccess(identity);
  }

  /** Asks the development login server for the game servers. */
  requestServer(callback: Answered): void {
    const failed = () => uicreator.showToast(Lang[100004]);
    httpUtil.get(new URL('/gameServer', config.loginServer).href, '', callback, failed);
  }

  logout(): void {
    globalThis.location.reload();
  }
}

export type { LocalLogin };
export default new LocalLogin();
