import { chances } from '~/data/events/odds';
import {
  DOUBLE_POINTS,
  freeFrom,
  isFree,
  lackOf,
  type Mode,
  modes,
  pointRewards,
  priceOf,
  prizesOf,
} from '~/data/events/roulette';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { infoOf } from '~/data/itemKinds';
import { lapBeats } from '~/data/kit/beats';
import { readItems } from '~/data/kit/textLists';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';
import type DrawButton from '~/draws/DrawButton';
import type { Label, Node, Toggle } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import type AdvertButton from '~/ui/kit/AdvertButton';
import { act } from '~/ui/kit/act';
import type LightRing from '~/ui/kit/LightRing';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';
import { showWon } from './showWon';

/** From the type of a mode to its adverts. */
const ADVERTS = 8;
const ADVERT_SLOT = 1;
const TAB = 12;

const role = () => gameRoleDataManager.roleVo;

/** The wheel of fortune, and a greater one for VIPs. Turns bring points, which are rewarded, and coins for a shop. */
export default class RotaryTableUI extends TabPage {
  ring!: LightRing;
  dots: Node[] = [];
  points!: Label;
  coins!: Label;
  gives!: Label;
  bought!: Label;
  wait!: TimeLine;
  turn!: DrawButton;
  skips!: Toggle;
  advert!: AdvertButton;
  red_4!: Node;
  private mode: Mode = modes[0];

  override start(): void {
    super.start();
    this.initList();
  }

  /** Asks for free turns and rewards taken. */
  initList(): void {
    act(this, {
      send: ['getWelfareRecord'],
      ok: ({ lastNormalTunFreeTime, lastSuperTunFreeTime, luckRouletteSourceRewardLogList }) => {
        const told = { lastNormalTunFreeTime, lastSuperTunFreeTime, luckRouletteSourceRewardLogList };
        Object.assign(welfareData, told);
        welfareData.look(TAB);
      },
      redraw: () => this.draw(),
    });
  }

  choose(_tab: unknown, number: number): void {
    this.mode = modes[number === 2 ? 1 : 0];
    this.draw();
  }

  private isFree(mode = this.mode): boolean {
    return isFree(mode, role(), welfareData, timeUtil.getCurTime());
  }

  protected draw(): void {
    if (isPlaying(this)) return;
    const { mode } = this;
    const { points, thousands, type } = mode;
    const free = this.isFree();
    this.ring.show(
      prizesOf(mode)
        .map(({ reward }) => reward)
        .join(','),
    );
    this.ring.light();
    this.dots.forEach((dot, i) => {
      dot.active = this.isFree(modes[i]);
    });
    this.points.string = `${Lang[100545]}${role().luckSource}`;
    this.coins.string = `${Lang[100546]}${role().luckCoins}`;
    const isDouble = activeData.judgeActiveOnByType(DOUBLE_POINTS);
    this.gives.string = isDouble
      ? `双倍活动中：每抽一次获得${2 * points}积分`
      : Lang[type === 2 ? 100556 : 100555];
    this.bought.string = Lang[thousands > 1 ? 105052 : 105037];
    this.turn.show('抽 奖', { id: ItemXmlId.GOLD, num: free ? 0 : priceOf(mode) }, free);
    const next = freeFrom(mode, welfareData);
    const isWaiting = next > timeUtil.getCurTime();
    this.wait.node.active = isWaiting;
    this.wait.until(isWaiting ? next : undefined, () => this.draw());
    const reached = pointRewards().filter(({ weight = 0 }) => weight <= role().luckSource);
    this.red_4.active = reached.length > welfareData.luckRouletteSourceRewardLogList.length;
    this.advert.show({
      type: ADVERTS + type,
      slot: ADVERT_SLOT,
      isIdle: free,
      given: body => this.show(body, mode, false),
    });
  }

  btnchoujiang(): void {
    const { mode } = this;
    const lacks = {
      level: Lang[mode.type === 2 ? 100553 : 100552],
      vip: Lang[100554],
    };
    act(this, {
      check: () => {
        const lack = lackOf(mode, role());
        return isPlaying(this) ? '' : lack && lacks[lack];
      },
      diamonds: this.isFree() ? 0 : priceOf(mode),
      send: ['luckRoulette', { type: mode.type }],
      ok: body => {
        // Only a free turn moves the clock of free turns
        if (this.isFree(mode)) welfareData[mode.last] = Math.floor(timeUtil.getCurTime());
        this.show(body, mode, this.isValid && this.skips.isChecked);
        // The server knows when the next free one comes
        if (this.isValid) this.initList();
      },
      toasts: { [-1000]: Lang[100324] },
    });
  }

  private show(
    { id, itemVoList }: { id: number; itemVoList: readonly AbstractItemVo[] },
    { before, thousands }: Mode,
    isSkipped: boolean,
  ): void {
    playThen(
      this,
      done => (isSkipped ? done() : this.ring.run(lapBeats(this.ring.faces.length, id - before - 1), done)),
      () => {
        showWon(itemVoList, thousands);
        if (this.isValid) this.draw();
      },
    );
  }

  openjifenshop(): void {
    uicreator.showRotaryTableSmall(this);
  }

  override showRules(): void {
    const { mode } = this;
    uicreator.showHowToPlay2(
      [
        mode.type === 2 ? '超级幸运转盘奖品概率：' : '幸运转盘奖品概率：',
        ...chances(prizesOf(mode).map(row => ({ ...row, weight: row.weight ?? 0 }))).map(
          ({ reward, chance }) => {
            const [{ id, num }] = readItems(reward) as [{ id: number; num: number }];
            return `${infoOf(id)?.name}×${num}　${chance}%`;
          },
        ),
      ].join('\n'),
    );
  }
}
