import ostrelGame from '~/channels/ostrelGame';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import PortalGift, { GOOD } from './PortalGift';

/** The portal's pages that ask for the name; one of them leaves it to the game to tell how it went. */
const ASKING = [484, 485];
const TELLS_NOTHING = 484;

/** A gift for telling the portal one's real name. */
export default class RealNameUI extends PortalGift {
  protected readonly gift = 10235;

  protected ask(answered: (result: unknown) => void): void {
    ostrelGame.realNameVerify(answered);
  }

  protected answered(result: unknown): void {
    const channel = Number(globalThis.gameHost?.loginData?.cch_id);
    if (channel === TELLS_NOTHING) uicreator.showToast(result ? Lang[104050] : Lang[104051]);
    if (!ASKING.includes(channel) || Number(result) !== GOOD) return;
    this.claim('getRealNameReward', () => {
      gameRoleDataManager.roleVo.realNameReward = true;
    });
  }
}
