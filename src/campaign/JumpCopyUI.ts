/*
 * Shows the price of the offer and either the days left or the days it would bring, and starts the
 * purchase. `init` fills the labels and hands `refresh` to `activeData`, so that the state can be
 * drawn again later. The price, the days and the purchase all go by the same `OFFER`.
 */
import { DAY } from '~/data/kit/days';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import { Component, type Label, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { buyPack, offerOf } from '~/ui/kit/buyPack';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const OFFER = { buyType: 15 };

/** The guardian spirit: for some days it leads past stages whose foes flee. */
export default class JumpCopyUI extends Component {
  state!: Sprite;
  time!: Label;
  price!: Label;

  init(): void {
    this.price.string = `${commonUtil.moneyTransfer(offerOf(OFFER)?.price ?? 0)} ${Lang[104376]}`;
    this.refresh();
    activeData.follow(this, () => this.refresh());
  }

  start(): void {
    gameContext.mainCity?.controlAllActive?.refreshJumpCopy?.(true);
  }

  private refresh(): void {
    const left = rechargeInfo.getJumpCopyTime();
    this.state.setFrame('tavrin_common', left > 0 ? 'state_1' : 'state_0');
    // Only whole days are told: two and a half days left show as 2, and the last day as 0.
    this.time.string =
      left > 0
        ? format(Lang[105141], Math.floor(left / DAY))
        : format(Lang[105142], offerOf(OFFER)?.resDays ?? 0);
  }

  explain(): void {
    uicreator.showHowToPlay(Lang[105151]);
  }

  buy(): void {
    buyPack(this, { ...OFFER, book: () => uicreator.showJumpCopyAward() });
  }
}
