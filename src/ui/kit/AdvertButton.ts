import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import modelData from '~/data/modelData';
import { stores } from '~/data/stores';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Name, type Options, prefab, type Tree } from '~/engine';
import type { advertisingSendBack } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import uicreator from '../uicreator';
import { act } from './act';
import { button, column, label, use } from './blocks';
import { perLook } from './perLook';

const FUNCTION = 65;

/** Rewarded adverts of a kind that can still be watched today; only the chat app's mini-game has any. */
export function advertsLeft(type: number): number {
  const isThere =
    globalThis.gameHost?.sdkConfig?.platform === 'wx' &&
    platformHelper.platformType === PlatformType.miniGame &&
    timeUtil.functionOpen(FUNCTION).isOpen;
  const most = modelData.getAdvertisingById(type)?.num ?? 0;
  return isThere ? Math.max(0, most - (stores.welfareData?.advertising?.[type] ?? 0)) : 0;
}

interface Advert {
  type: number;
  /** Place of the advert, as the platform counts them. */
  slot: number;
  /** Nothing is given for it now, such as while there are free draws. */
  isIdle?: boolean;
  /** What the server gave for it. */
  given(body: advertisingSendBack): void;
}

/** Gives something for an advert that was watched. Where there is none, nothing stands there. */
export default class AdvertButton extends Component {
  times!: Label;
  private advert?: Advert;

  show(advert: Advert): void {
    const left = advert.isIdle ? 0 : advertsLeft(advert.type);
    this.advert = advert;
    this.node.active = left > 0;
    this.times.string = `剩余次数：${left}`;
  }

  watch(): void {
    const { advert } = this;
    if (!advert) return;
    const { type, slot, given } = advert;
    const watched = () =>
      act(this, {
        send: ['advertisingSend', { type }],
        toasts: { [-10]: Lang[105490] },
        ok: body => {
          stores.welfareData?.addAdvertising?.(type, 1);
          given(body);
        },
      });
    platformHelper.loadAd(slot, watched, () => uicreator.showToast('播放失败'));
  }
}

const advertPrefab = perLook(() =>
  prefab(
    AdvertButton,
    column(
      { w: 150, h: 88, gap: 2, align: 'center' },
      button('', '看广告', 'watch', { look: 'Blue', w: 150 }),
      label('times', '', { size: 18, align: 'center' }),
    ),
  ),
);

/** `this.advert.show({ type: 1, slot: 3, isIdle: free > 0, given: body => … })`. */
export const advertButton = <C>(name: Name<C, AdvertButton>, options: Options = {}): Tree<C> =>
  use<C, AdvertButton>(name, () => advertPrefab({}), { hidden: true, ...options });
