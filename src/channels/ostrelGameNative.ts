import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { Answered, Failed } from '~/net/httpUtil';
import { askOpenApi, channelCode } from './openApi';

/** The adapter of the native app. Its gift codes are for every edition. */
class OstrelGameNative {
  /** Redeems a gift code; the gift itself comes by mail. */
  gift(code: string, reply?: Answered, failed?: Failed): void {
    const { roleVo, serverInfo, ly_id, openid } = gameRoleDataManager;
    const fields = {
      card: code,
      userid: roleVo.userId,
      zoneid: serverInfo?.zoneid,
      transid: ly_id,
      openid,
      level: roleVo.level,
      terrace: channelCode(globalThis.gameHost?.loginData ?? {}, 101_329, 185),
    };
    askOpenApi({ mod: 'gift', op: 'checkcdkey', cmd: 100_001, signed: code, fields }, { reply, failed });
  }
}

export type { OstrelGameNative };
export default new OstrelGameNative();
