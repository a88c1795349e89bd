import type { Label } from '~/engine';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import imperialCityData from './imperialCityData';
import SiegePanel from './SiegePanel';
import type SiegePost from './SiegePost';

/** Seconds after which the posts are asked for again. */
const PACE = 10;
export const View = { ATTACK: 1, GUARD: 2 } as const;

/** The three posts of the city, from a minute before the siege until its end. */
export default class ImperialCityFightShowUI extends SiegePanel {
  posts: SiegePost[] = [];
  time!: TimeLine;
  action!: Label;
  /** The battle lies above: it asks by itself. */
  private isCovered = false;

  draw(): void {
    if (!imperialCityData.isNear()) {
      this.giveWay(() => uicreator.showImperialCityLockUI(this.hub));
      return;
    }
    this.posts.forEach((post, i) => {
      const guard = imperialCityData.guardOf(i + 1);
      if (guard) post.show(guard);
    });
    this.action.string = imperialCityData.own ? '守城' : '攻城';
    const { isOn } = imperialCityData;
    this.time.caption.string = isOn ? '距离攻城结束：' : '距离攻城开始：';
    this.time.until(isOn ? imperialCityData.endTime : imperialCityData.beginTime, () => this.askLater());
    if (isOn && !this.isCovered) this.askLater(PACE);
  }

  initList(): void {
    this.isCovered = false;
    super.initList();
  }

  enter(): void {
    if (!imperialCityData.isOn) {
      uicreator.showToast('活动即将开始，请稍后');
      return;
    }
    this.isCovered = true;
    uicreator.showImperialCityFightUI(this, imperialCityData.own ? View.GUARD : View.ATTACK);
  }

  showAwards(): void {
    uicreator.showImperialCityBigAward();
  }
}
