/*
 * Draws one group of the lottery from what its owner passes in: the row, the money paid so far and
 * a test for won places.
 */
import type { VipLimitBuyDrawRow } from '~/data/rows';
import { Component, type Label, type Sprite } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { thingsOf } from '~/ui/kit/things';
import commonUtil from '~/ui/tools/commonUtil';
import ColorType from '~/ui/uiUtils/ColorType';

/** A group of draws: what it holds, and the money that unlocks it. */
export default class choujiangItem extends Component {
  ground!: Sprite;
  paid!: Label;
  rewards!: RewardStrip;

  show(row: VipLimitBuyDrawRow, paid: number, isWon: (place: number) => boolean): void {
    // Paying exactly the price already opens the group.
    const isOpen = paid >= row.price;
    const stands = row.show.split('|');
    this.ground.setFrame('ui', isOpen ? 'cardLight' : 'card');
    this.paid.string = [paid, row.price].map(commonUtil.moneyTransfer).join('/');
    this.paid.node.color = isOpen ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    const things = thingsOf(row.item);
    this.rewards.show(
      things.map((thing, i) =>
        isWon(i) ? { ...thing, grey: true, name: '已获得' } : { ...thing, grey: !isOpen },
      ),
    );
    // The flags in show run parallel to the things. With 0|1|0 the second one shines, provided
    // that the group is open and it is not yet won.
    this.rewards.faces.forEach((face, i) => void face.shine(isOpen && stands[i] === '1' && !isWon(i)));
  }
}
