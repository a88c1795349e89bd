import { isShare } from '~/data/draws';
import ItemXmlId from '~/data/ItemXmlId';
import { infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import type { Digits, Label } from '~/engine';
import type AdvertButton from '~/ui/kit/AdvertButton';
import type { Thing } from '~/ui/kit/ItemFace';
import { thingsOf } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import diamondCarnivalData from './diamondCarnivalData';
import RingPage from './RingPage';

const ADVERT = 12;
const ADVERT_SLOT = 1;
/** From these shares on the heap of diamonds is larger. */
const heaps = [50, 20, 0] as const;

/** A share of the pool, as its place shows it. */
function shareThing(prize: string): Thing {
  const share = readItems(prize)[0]?.num ?? 0;
  const heap = heaps.find(least => share >= least);
  const info = { id: ItemXmlId.GOLD, name: infoOf(ItemXmlId.GOLD)?.name ?? '', borderColor: 5 };
  return { info: { ...info, icon: `show/diamonds_${heap || 10}` }, count: `${share}%` };
}

/** Draws feed a pool of diamonds, of which some prizes are a share; the points of each draw buy things. */
export default class DiamondCarnivalUI extends RingPage {
  pool!: Digits;
  score!: Label;
  advert!: AdvertButton;
  protected readonly lottery = diamondCarnivalData;
  protected override readonly captions = [Lang[100391], Lang[100388]] as const;

  protected override get prizes(): readonly Thing[] {
    return this.lottery.showItems.flatMap(prize => (isShare(prize) ? shareThing(prize) : thingsOf(prize)));
  }

  protected override draw(): void {
    super.draw();
    const { lottery } = this;
    this.lottery.showItems.forEach((prize, i) => {
      // There is nothing to be told of a share
      this.ring.ring.faces[i]!.tapped = isShare(prize) ? () => {} : undefined;
    });
    this.pool.text = lottery.pool;
    this.refreshsore();
    this.advert.show({
      type: ADVERT,
      slot: ADVERT_SLOT,
      isIdle: lottery.residueFreeTime > 0,
      given: ({ indexList, itemVoList }) => this.play(indexList, itemVoList, true),
    });
  }

  refreshsore(): void {
    this.score.string = `${Lang[100545]}${this.lottery.score}`;
  }

  showShop(): void {
    uicreator.showDiamondCarnivalShopUI(undefined, this);
  }
  showLogInfo(): void {
    uicreator.showLogGetUI(this);
  }

  override showRules(): void {
    uicreator.showHowToPlay2(
      [
        '1. 抽一次获得1积分，抽十次获得10积分，积分可在积分商店兑换奖品。',
        '2. 每次抽奖所花钻石的一半会进入当前奖池。',
        '3. 奖池从30000钻石开始，每天24:00重置。',
        '4. 活动结束后积分清空。',
        '5. 各奖品概率：',
        ...this.lottery.odds,
      ].join('\n'),
    );
  }
}
