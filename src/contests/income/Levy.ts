/*
 * Shows the wishes that are left and the time until the next one, sends a wish, and plays stars
 * and coins when it succeeds. The numbers live in summonVo, and draw reads them anew, so a
 * message, the end of the timer, a wish and a purchase all lead back to it. The panel is
 * registered there from load until it is destroyed. The particle system is made in onLoad, which
 * must therefore run before a wish can let coins rain.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import summonVo from '~/data/player/SummonVo';
import timeUtil from '~/data/timeUtil';
import { type Label, type Node, Particles, picture, random, type Toggle } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type TimeLine from '~/ui/kit/TimeLine';
import effectUtils from '~/ui/motion/effectUtils';
import uicreator from '~/ui/uicreator';
import ModePanel from '../ModePanel';

/** VIP level that may wish with all turns at once. */
const ALL_AT_ONCE = 4;
const NO_TURNS = -1;
const STARS = ['vfx/liuxing1', 'vfx/liuxing2'];
/** Coins rain for so long. */
const RAIN = 1.2;

/** The wishing well: each wish brings something, and wishes come back with time. */
export default class Levy extends ModePanel {
  readonly mode = { slot: 1 };

  sky!: Node;
  count!: Label;
  time!: TimeLine;
  /** Holds the time until the next one. */
  waiting!: Node;
  all!: Toggle;
  private rain!: Particles;

  onLoad(): void {
    super.onLoad();
    summonVo.levy = this;
    this.rain = this.sky.addComponent(Particles);
    // Coins start on a line without height, 80% as wide as the sky. The width is read once, at
    // load.
    this.rain.spray = {
      picture: picture('icon/money'),
      rate: 30,
      life: [0.8, 1.4],
      angle: -90,
      speed: [40, 120],
      gravity: 500,
      area: { width: this.sky.width * 0.8, height: 0 },
      scale: [0.7, 0.5],
      spin: [-200, 200],
    };
    this.schedule(() => this.shoot(1), 1);
  }
  onDestroy(): void {
    // Otherwise the data would keep pointing at a destroyed panel.
    summonVo.levy = undefined;
  }
  afterClose(): void {
    super.afterClose();
    gameContext.mainCity?.refreshUserInfo?.(true);
  }

  /** Messages with another count ask for it. */
  initList(): void {
    if (this.started) this.draw();
  }

  draw(): void {
    const { levyNum, maxCount, lastTime } = summonVo.getLevy();
    this.count.string = `${levyNum}/${maxCount}`;
    this.waiting.active = lastTime > 0;
    // lastTime is a span, while the timer wants a point in time: 90 left at 1000 gives 1090. Zero
    // is passed on as zero.
    this.time.until(lastTime && timeUtil.getCurTime() + lastTime, () => this.draw());
  }

  checkAll(): void {
    // Clearing the box below may call this again; the first condition then ends it.
    if (!this.all.isChecked || gameRoleDataManager.roleVo.vipLv >= ALL_AT_ONCE) return;
    this.all.isChecked = false;
    uicreator.showToast('需要vip4才能开启');
  }

  wish(): void {
    // Box and count are read before sending, since both may change until the answer arrives.
    const { isChecked } = this.all;
    const { levyNum } = summonVo.getLevy();
    act(this, {
      send: ['levySend', { action: Number(isChecked) }],
      ok: ({ itemVoList }) => {
        // A new level may have told the old count once more
        summonVo.levyNum = isChecked ? 0 : Math.max(0, levyNum - 1);
        uicreator.showItemToastList(itemVoList);
        globalManager.receiveNoShow(itemVoList);
      },
      redraw: () => {
        this.draw();
        this.shoot(2);
        this.rain.play();
        this.scheduleOnce(() => this.rain.stop(), RAIN);
      },
      failed: result => {
        if (result !== NO_TURNS) return;
        // The count is corrected even if the panel has closed meanwhile, because the data outlives
        // it.
        summonVo.levyNum = 0;
        if (!this.isValid) return;
        this.draw();
        uicreator.showBuyPanel(ItemXmlId.XUYUAN, () => this.isValid && this.draw());
      },
      toasts: { [-10_000]: '次数不足，前往购买界面' },
    });
  }

  /** Shooting stars, unless the phone is weak. */
  private shoot(many: number): void {
    if (config.isQQMinigameAndorid) return;
    const { width, height } = this.sky;
    for (let i = 0; i < many; i++) {
      // Across, places spread 35% of the width to either side; along the height they run from -10%
      // to 40%.
      const place = { x: (random() - 0.5) * width * 0.7, y: (random() - 0.2) * height * 0.5 };
      effectUtils.playEffect(place, this.sky, 0, STARS[Math.floor(random() * STARS.length)]!, 'animation');
    }
  }
}
