import { write } from '~/data/stores';
import wildBossData from '~/data/stores/WildBossData';
import EventStore from '~/events/hub/EventStore';
import gameContext from '~/ui/gameContext';

/** The VIP shop of a player: what was bought, and the draws that it unlocked. */
class VipLimit extends EventStore<'getActivityVipLimitBuyInfo'> {
  /** The city's button goes by it, too. */
  override changed(): void {
    const { endTime = 0, totalMoney = 0, drawId = 0, totalHadDraw = 0 } = this.told;
    write(wildBossData, {
      vipLimitEndTime: endTime,
      activityVipLimitBuyTotalMoney: totalMoney,
      activityVipLimitBuyDrawId: drawId,
      activityVipLimitBuyHadDraw: totalHadDraw,
    });
    super.changed();
    gameContext.mainCity?.controlAllActive?.refreshVipLimit?.();
  }
}

export default new VipLimit('getActivityVipLimitBuyInfo');
