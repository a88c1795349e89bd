/*
 * Collects what a channel tells about the player and shapes it into the login request. One of the
 * setters stores the channel's number together with its login data, and formatSendBody later picks
 * the fields by that number. The setter therefore has to come first, or the body is built from the
 * defaults. Logins are kept as they came, in a field per family of channels.
 */
import config from '~/boot/config';
import PlatformType from '~/data/enums/PlatformType';
import type { LoginServerReply } from '~/net/loginServiceProxy';
import Lang from '~/words/Lang';

/** What a channel's own login gives; each channel has some of these. */
export interface ChannelLogin {
  cch_id?: string | number;
  app_id?: string | number;
  access_token?: string;
  md_id?: string;
  rand?: string;
  md?: string;
  openid?: string;
  cx?: string;
  userId?: string;
  token?: string;
  cch_uid?: string;
  gameuid?: string;
}

export interface MiniGameUser {
  nickName?: string;
  avatarUrl?: string;
  sex?: number;
  country?: string;
  province?: string;
  city?: string;
  location?: string;
}

/** Who the player is to the channel, in the form that the login server asks of each. */
export default class PlatformRoleInfoVo {
  /** Number of the channel; the iOS shell has none. */
  platform: number | string | undefined = 0;
  openid = '';
  pf = 'local';
  nick = '';
  head = '';
  sex = 1;
  age = 0;
  area = 'GUANG-DONG';
  city: string = Lang[100110];
  openkey = '';
  /** Opens a session on a game server. Never to be logged. */
  secretCode = '';
  loginRes?: LoginServerReply;
  bindStatus?: number;
  bindCode?: string;
  ostrelLoginData?: ChannelLogin;
  miniProgramLoginData?: ChannelLogin;
  dorvLoginData?: ChannelLogin;
  ctype?: string;
  sign?: string;
  headIcon?: string;
  country?: string;
  location?: string;

  setWxToken(login: ChannelLogin): void {
    this.setOstrelInfo(login, PlatformType.miniGame);
  }

  /**
   * Missing texts become empty and a missing sex becomes 1, but country and location have no
   * default, so leaving them out overwrites earlier values with undefined. The province is stored
   * as the area.
   */
  setWxUserInfo({
    nickName = '',
    avatarUrl = '',
    sex = 1,
    country,
    province = '',
    city = '',
    location,
  }: MiniGameUser) {
    Object.assign(this, { nick: nickName, head: avatarUrl, sex, country, area: province, city, location });
  }

  setWanbaUserInfo(
    openid: string,
    openkey: string,
    pf: string,
    ctype: string,
    sign: string,
    nick: string,
    headIcon: string,
    sex: number,
    area: string,
    city: string,
  ): void {
    const platform = PlatformType.wanba;
    Object.assign(this, { platform, openid, openkey, pf, ctype, sign, nick, headIcon, sex, area, city });
  }

  setOstrelInfo(login: ChannelLogin, platform: number): void {
    this.platform = platform;
    this.ostrelLoginData = login;
  }

  setOstrelIosInfo(login: ChannelLogin): void {
    // The missing number is itself the mark of this shell: formatSendBody has a case for
    // undefined.
    this.platform = undefined;
    this.ostrelLoginData = login;
  }

  setMiniProgramInfo(login: ChannelLogin): void {
    this.platform = PlatformType.miniprogram;
    this.miniProgramLoginData = login;
  }

  setDorvInfo(login: ChannelLogin): void {
    this.platform = PlatformType.dorvGame;
    this.dorvLoginData = login;
  }

  /** The body that the login server expects of this channel. */
  formatSendBody(): object {
    const { openid, platform } = this;
    if (config.testPlatform !== undefined) {
      this.platform = config.testPlatform;
      return { openid, platfrom: config.testPlatform };
    }
    // Without a stored login all these fields are simply undefined. The channel's own openid stays
    // in the rest object, because the name openid is already taken by the field of this class.
    const { cch_id, app_id, access_token, md_id, rand, md, cx, userId, token, ...own } =
      this.ostrelLoginData ?? {};
    switch (platform) {
      case PlatformType.miniGame:
        // Under this share path the mini game signs in as another channel, with user id and token
        // in place of the usual fields.
        if (globalThis.gameHost?.zuSharePath === 'tulm/') {
          return { platform: PlatformType.p_7vb, cch_id, app_id, userId, token };
        }
        // A login that carries md is sent with it and the channel's openid; any other relies on
        // its access token and cx.
        return md
          ? { platform, cch_id, app_id, md, openid: own.openid }
          : { access_token, platform, cch_id, app_id, cx };
      case PlatformType.wanba: {
        const { openkey, pf, ctype, sign, nick, headIcon } = this;
        const system = globalThis.gameHost?.os === 'ios' ? '1' : '0';
        // The number is put together as text: '11' on iOS and '10' elsewhere.
        return { openid, openkey, pf, ctype, sign, nick, headIcon, platform: `1${system}` };
      }
      case PlatformType.ostrelH5:
      case PlatformType.rIrid:
      // Shares the body of the two web channels, with platform left undefined.
      case undefined:
        return { cch_id, app_id, platform, access_token, md_id, rand };
      // Like the case above, but without rand.
      case PlatformType.ostrelApp:
        return { cch_id, app_id, platform, access_token, md_id };
      case PlatformType.dorvGame:
        // The server's names differ from the channel's here: access_token goes out as token and
        // gameuid as uid.
        return { token: this.dorvLoginData?.access_token, uid: this.dorvLoginData?.gameuid, platform };
      default:
        // Channels without a case of their own send just the openid and their number, which on a
        // Nal server is replaced by that of the mini game.
        return { openid, platform: config.isNalServer ? PlatformType.miniGame : platform };
    }
  }
}
