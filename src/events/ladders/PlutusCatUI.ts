import { ladders } from '~/data/events/ladders';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import type { Label } from '~/engine';
import LadderPage from '~/events/ladders/LadderPage';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** The VIP level from which the cat's diamonds come. */
const FROM_VIP = 10263;

/** A cat that lays diamonds aside, and rewards for recharging while it is there. */
export default class PlutusCatUI extends LadderPage {
  readonly ladder = ladders.moneyCat;
  collected!: Label;
  vip!: Label;
  protected override readonly rules = Lang[105056];

  protected override draw(): void {
    super.draw();
    this.collected.string = format(Lang[105054], activeData.activeData2?.moneycatCollect ?? 0);
    this.vip.string = format(Lang[105043], modelData.getConfigById(FROM_VIP)?.value ?? '');
  }
}
