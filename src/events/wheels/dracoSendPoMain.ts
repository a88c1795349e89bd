/*
 * The tab page of the shared tree: one press spends a coupon, plays the shake and only then hands
 * over what was won. `draw` puts the page together from the store and the number of coupons in the
 * bag. `lotteryBtn` sends the request and places `shake` between the answer and the reward. The
 * store learns the new pool only after the show, and `draw` stands still meanwhile, so the result
 * isn't given away early.
 */
import { configured } from '~/data/configured';
import globalManager from '~/data/globalManager';
import packageData from '~/data/packageData';
import type DrawButton from '~/draws/DrawButton';
import { bounceOut, type Digits, type Node } from '~/engine';
import { random } from '~/engine/random';
import type AdvertButton from '~/ui/kit/AdvertButton';
import { act } from '~/ui/kit/act';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import TabPage, { type Followed } from '../hub/TabPage';
import dracoSendPoData from './DracoSendPoData';
import { playScenes } from './scenes';

const EVENT = 59;
const COUPON = 20_173;
const NEEDED = 10_225;
const ADVERT = 13;
const ADVERT_SLOT = 2;

const SHAKE = 1;
const FALL = 0.8;
const SWING = 5;

/** A tree full of diamonds that all servers share: coupons shake something down. */
export default class dracoSendPoMain extends TabPage {
  pool!: Digits;
  tree!: Node;
  /** Diamonds that fall. */
  gems: Node[] = [];
  lottery!: DrawButton;
  advert!: AdvertButton;
  red!: Node;
  protected override readonly rules = [
    '1.每日完成任务，可获得星钻券，累计充值金额不重置。',
    '2.每次抽奖，系统都会给宝树增加一定钻石，宝树总金额跨区共享。',
    '3.勇者有概率抽中最高奖项——当前宝树的15%，单次最高可获得98888钻石。',
    '4.抽中最高奖励，会扣除相应的宝树总金额。',
  ].join('\n');

  protected override get store(): Followed {
    return dracoSendPoData;
  }

  override start(): void {
    super.start();
    dracoSendPoData.initData();
  }

  protected draw(): void {
    // A redraw in the middle of a show would change the pool and the coupons under the falling
    // diamonds.
    if (isPlaying(this)) return;
    const held = packageData.getItemNumByXmlId(COUPON);
    // A configured value of zero or none counts as a price of one coupon.
    const num = configured(NEEDED) || 1;
    this.showTime(EVENT);
    this.pool.text = dracoSendPoData.allDiadomns;
    this.red.active = dracoSendPoData.canGetCount > 0;
    this.lottery.show(Lang[100391], { id: COUPON, num }, held >= num, held);
    this.advert.show({
      type: ADVERT,
      slot: ADVERT_SLOT,
      given: ({ itemVoList }) => {
        globalManager.receiveNoShow(itemVoList);
        uicreator.showObtainList(itemVoList);
        // The advert can outlast the page, so the things are handed over in any case but only a
        // living page is drawn.
        if (this.isValid) this.draw();
      },
    });
  }

  lotteryBtn(): void {
    act(this, {
      check: () => (isPlaying(this) ? '' : undefined),
      send: ['skyDragonActivity'],
      ok: ({ itemVoList, allDiadomns }) =>
        playThen(
          this,
          done => this.shake(done),
          () => {
            globalManager.receiveAndShow(itemVoList);
            dracoSendPoData.note({ allDiadomns });
          },
        ),
      toasts: { [-1]: Lang[100506], [-2]: Lang[100506], [-3]: Lang[100077] },
    });
  }

  private shake(done: () => void): void {
    const { tree, gems } = this;
    // Starting places are kept once, and each frame is worked out from them, so nothing adds up. A
    // diamond falls 120 to 180 and waits for up to 0.3 of the scene.
    const ways = gems.map(gem => ({ x: gem.x, y: gem.y, far: 120 + 60 * random(), later: 0.3 * random() }));
    const fall = (share: number) =>
      gems.forEach((gem, i) => {
        const { x, y, far, later } = ways[i]!;
        // The waiting time is cut out of a diamond's own share: with `later` 0.2, a share of 0.1
        // gives 0, 0.6 gives 0.5, and 1 gives 1 for all of them.
        const own = Math.min(1, Math.max(0, (share - later) / (1 - later)));
        gem.active = own > 0 && share < 1;
        gem.setPosition(x, y - far * bounceOut(own));
      });
    // The tree swings four times to and fro, fading from 5 degrees to 0, so it ends upright; then
    // the diamonds fall.
    playScenes(
      tree,
      [
        [SHAKE, share => (tree.rotation = SWING * (1 - share) * Math.sin(8 * Math.PI * share)), 'rise'],
        [FALL, fall, 'flip'],
      ],
      () => {
        // Without this the next shake would take the fallen places as its start, and the diamonds
        // would sink lower each time.
        gems.forEach((gem, i) => void gem.setPosition(ways[i]!.x, ways[i]!.y));
        done();
      },
    );
  }

  showGetPanel(): void {
    uicreator.showSendPoTaskGetUI(this);
  }
  showSendPoLogInfo(): void {
    uicreator.showSendPoLogGetUI(this);
  }
}
