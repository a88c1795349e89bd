import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { ChargeRow } from '~/data/rows';
import type { Answered } from '~/net/httpUtil';
import audioPlayer from '~/ui/sound/audioPlayer';
import { host, publish, SignIn, tellPlayer, textOf } from './host';
import localLogin from './localLogin';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import { openTill } from './payment';

type Account = Parameters<PlatformRoleInfoVo['setWanbaUserInfo']>;

/** The game in the page of a social network, which calls it back by name. */
class WanbaGame {
  private account?: Account;
  private readonly signIn = new SignIn();
  private rechageCallback?: () => void;
  private shareSuccessCallback?: () => void;

  private get page() {
    return host().G ?? {};
  }

  init(done: (isReady: boolean) => void): void {
    done(true);
  }

  /** The page tells who plays: openid, openkey, pf, ctype, sig, nick, headIcon, gender, province, city. */
  setGameInfo(...account: unknown[]): void {
    const told = account.slice(0, 10).map((value, i) => (i === 7 ? Number(value) || 1 : textOf(value)));
    this.account = told as Account;
    this.enter();
  }
  /** The page may tell it a moment later. */
  login(success: (identity: PlatformRoleInfoVo) => void, failure?: () => void): void {
    this.signIn.begin(success, failure);
    this.enter();
  }
  private enter(): void {
    const { account } = this;
    if (account) this.signIn.succeed(identity => identity.setWanbaUserInfo(...account));
  }
  loginSuccess(data: unknown): void {
    this.page.loginSuccess?.(data);
  }
  logout(): void {}
  /** The servers are listed where the player signs in. */
  requestServer(reply: Answered): void {
    localLogin.requestServer(reply);
  }

  /** The page counts in tenths. It orders by itself. */
  recharge({ id, price, productId }: ChargeRow, paid?: () => void): void {
    this.rechageCallback = paid;
    const extra = `${gameRoleDataManager.roleVo.userId}|${id}`;
    openTill(() => this.page.recharge?.(Math.round(10 * price), productId, 1, 100, extra));
  }
  /** Names no order: the server tells what was paid. */
  paySuccess(): void {
    this.rechageCallback?.();
  }

  shareMsg(_first: unknown, shared?: () => void): void {
    this.shareSuccessCallback = shared;
    this.page.shareMsg?.();
  }
  sharesuccess(): void {
    this.shareSuccessCallback?.();
  }
  shortCut(): void {
    this.page.shortCut?.();
  }

  /** The page shows the game, or hides it. */
  webglRender(isVisible: unknown): void {
    if (isVisible) audioPlayer.resumeBgMusic();
    else audioPlayer.pauseBgMusic();
  }
  alert(text: unknown): void {
    tellPlayer(text);
  }
}

export type { WanbaGame };

const wanbaGame = new WanbaGame();
publish({ wanbaGame });
export default wanbaGame;
