/*
 * Asks the portal to follow and claims the gift if the answer is good; any other answer leaves the
 * panel open for another press. Time and toast come only once the claim has succeeded.
 */
import ostrelGame from '~/channels/ostrelGame';
import summonVo from '~/data/player/SummonVo';
import timeUtil from '~/data/timeUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import PortalGift, { GOOD } from './PortalGift';

/** A gift for following the game's news on the portal. */
export default class FollowUI extends PortalGift {
  protected readonly gift = 10110;

  protected ask(answered: (result: unknown) => void): void {
    ostrelGame.follow(answered);
  }

  protected answered(result: unknown): void {
    // The text '1' and `true` count as good too.
    if (Number(result) !== GOOD) return;
    this.claim('getCollectionReward', () => {
      summonVo.lastCollectionTime = timeUtil.getCurTime();
      uicreator.showToast(Lang[104069]);
    });
  }
}
