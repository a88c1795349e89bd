/*
 * Shows the shared hunt and keeps it current by polling. ask fetches the hunt into wildBossData,
 * and draw paints the page from there. An attack is sent through act; its answer is first played
 * by fly, and only then are the spoils shown and the hunt asked for again. While a throw plays,
 * answers to polls are dropped and draw returns early, so that life and score change when the
 * throw lands and not before.
 */
import { WEAPONS } from '~/data/events/festival';
import globalManager from '~/data/globalManager';
import { claimOf } from '~/data/kit/ladder';
import { hasId } from '~/data/kit/textLists';
import gameLoader from '~/data/loading/gameLoader';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import { type Digits, type Label, linear, type Node, type ProgressBar, type Sprite } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import type { festivalBossFightBack, getActivityFestivalBossInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import { countDown } from '~/ui/kit/countDown';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import type TimeLine from '~/ui/kit/TimeLine';
import { fillTo, glide } from '~/ui/motion/feel';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import festivalData from './CrossActivityData';

/** What the server tells of the beast. */
export type Hunt = getActivityFestivalBossInfoBack;

/** It is still to come, here, killed until it wakes, or gone for the day. */
export const beastState = ({ open, hp }: Pick<Hunt, 'open' | 'hp'>): 'before' | 'alive' | 'dead' | 'over' => {
  // Life counts only while open is 1: open 1 with hp 0 is 'dead', but open 2 with hp 0 is 'over'.
  if (open === 1) return hp > 0 ? 'alive' : 'dead';
  return open === 0 ? 'before' : 'over';
};

/** Seconds after which the server is asked anew: others strike, too. */
const AGAIN = 6;
/** What a throw looks like: what flies, the effect where it lands, and how much the beast shudders. */
const throws = [
  { icon: 'icon/item/firework', effect: 'vfx/baozhu_anim', shudder: 8 },
  { icon: 'icon/item/bomb', effect: 'vfx/zhadan_anim', shudder: 18 },
] as const;
/** Seconds that it takes, and the shares of them at which it lands and the beast stands still again. */
const THROW = 1.5;
/**
 * Of 1.5 seconds this is 0.45, when life and score change.
 */
const LANDS = 0.3;
/**
 * At 1.08 seconds, so the shudder lasts 0.63.
 */
const STILL = 0.72;

/** The beast that all players hunt. */
export default class NianAnimalUI extends TabPage {
  state!: Label;
  change!: TimeLine;
  leader!: Label;
  /** Holds the beast, what flies at it and the damage. */
  place!: Node;
  beast!: Sprite;
  thrown!: Sprite;
  damage!: Digits;
  dead!: Node;
  revive!: TimeLine;
  life!: ProgressBar;
  lifeText!: Label;
  attackButtons!: Node;
  moreButtons!: Node;
  counts: Label[] = [];
  score!: Label;
  boxes!: BoxBar;
  places: Label[] = [];
  myRank!: Label;
  protected override readonly rules = Lang[101980];
  /**
   * Cancels the poll that is waiting; ask calls it before it starts another, so that extra calls
   * don't add up to several timers.
   */
  private stopAsking?: () => void;

  protected override get store() {
    return festivalData;
  }
  /**
   * Read from the store at each use, so a new answer counts at once. It is undefined until the
   * store has been filled.
   */
  private get hunt(): Hunt | undefined {
    return wildBossData.nianBody;
  }

  override start(): void {
    super.start();
    // Only this first request closes the festival when it is refused. Later polls pass no
    // callback, so a refusal then leaves the page as it was.
    this.ask(() => this.fatherUI?.onclose());
  }

  /** Asks how things stand, and again after a while. */
  ask(failed?: () => void): void {
    // The timers and the end of a throw call this too, perhaps after the page has gone.
    if (!this.isValid) return;
    this.stopAsking?.();
    // The next poll is set before this request goes out, so a lost or refused answer doesn't end
    // the polling.
    this.stopAsking = countDown(
      this,
      timeUtil.getCurTime() + AGAIN,
      () => {},
      () => this.ask(),
    );
    // An answer that comes during a throw isn't kept for later: the ask that follows the throw
    // fetches a newer one.
    serviceProxy.getActivityFestivalBossInfo(({ head, body }) => {
      // What flies shows its own damage first
      if (head.result === 1 && !isPlaying(this)) wildBossData.initNianData(body);
      else if (head.result !== 1 && this.isValid) failed?.();
    });
  }

  protected draw(): void {
    const { hunt } = this;
    // A redraw in mid-throw would set life and score from the store, which doesn't know of the
    // throw yet.
    if (!hunt || isPlaying(this)) return;
    const now = beastState(hunt);
    const isHere = hunt.open === 1;
    // Both 'before' and 'over' count down to openTime; only a beast that is here, alive or dead,
    // counts to endTime.
    this.state.string = isHere ? '年兽离开还有：' : '年兽到来还有：';
    this.change.until(isHere ? hunt.endTime : hunt.openTime, () => this.ask());
    // A dead beast is hidden in favour of its own node, so the nian_die picture is seen before and
    // after the hunt, not during it.
    this.beast.node.active = now !== 'dead';
    this.beast.setPicture(`bg/newYearActivity/${isHere ? 'nian_alive' : 'nian_die'}`);
    this.dead.active = now === 'dead';
    if (now === 'dead') this.revive.until(hunt.reviveTime, () => this.ask());
    this.life.node.active = isHere;
    this.showLife(hunt.hp);
    this.attackButtons.active = now === 'alive';
    this.moreButtons.active = now !== 'alive';
    this.counts.forEach((label, i) => {
      // The index wraps round, so the labels may repeat the weapons: with two weapons, label 2
      // shows the first again.
      const held = packageData.getItemNumByXmlId(WEAPONS[i % WEAPONS.length]!);
      label.string = `×${convertMoneyNum2Str(held)}`;
    });
    this.drawScore(hunt);
    this.drawRanks(hunt);
  }

  /**
   * Takes the life as an argument because a landing throw knows it before the store does. Without
   * a hunt, or with an hpMax of 0, it divides by 1. A life of 250 out of 1000 gives a share of
   * 0.25 and the text 25.00%.
   */
  private showLife(hp: number): void {
    const share = hp / (this.hunt?.hpMax || 1);
    this.lifeText.string = `${(100 * share).toFixed(2)}%`;
    fillTo(this.life, share);
  }

  private drawScore({ killScore, rewardLog }: Hunt): void {
    this.score.string = String(killScore);
    // Sorted by the score they need, lowest first. The taps below look rows up by the same index,
    // so both must use this one order.
    const rows = Object.values(modelData.getAllFestivalBossBoxs() ?? {}).toSorted((a, b) => a.need - b.need);
    this.boxes.show(
      killScore,
      rows.map(({ id, need: at, award: rewards }) => ({
        at,
        state: claimOf(killScore, at, hasId(rewardLog, id)),
        rewards,
      })),
    );
    this.boxes.boxes.forEach((box, i) => {
      // The hunt is read at the tap and not taken from this draw, so the panel opens with the
      // latest.
      box.tapped = () => this.hunt && uicreator.showNianAnimalBoxUI(rows[i]!, this.hunt, this);
    });
  }

  private drawRanks({ rankList, myRank, damage }: Hunt): void {
    // toSorted makes a copy, so the list in the store keeps its order.
    const ranks = rankList.toSorted((a, b) => a.rank - b.rank);
    this.leader.string = `${Lang[101680]}${ranks[0]?.name ?? '-'}`;
    this.places.forEach((label, i) => {
      const one = ranks[i];
      // A place that nobody holds yet shows its number in a filler text, counted from 1.
      label.string = one
        ? `${one.rank}、${one.name}  (${convertMoneyNum2Str(one.rankValue)})`
        : format(Lang[101979], i + 1);
    });
    // A rank of 0 or less means that the player isn't ranked, and a fixed text takes the place of
    // rank and damage.
    this.myRank.string =
      myRank > 0 ? format(Lang[101978], myRank, convertMoneyNum2Str(damage)) : Lang[100825];
  }

  throwCracker(): void {
    this.attack(0);
  }
  throwBomb(): void {
    this.attack(1);
  }

  private attack(type: 0 | 1): void {
    // The empty string turns a second throw away while the first still plays; undefined lets it
    // through. The spoils and the new ask wait for the end of the play, since an answer during it
    // would be dropped.
    act(this, {
      check: () => (isPlaying(this) ? '' : undefined),
      send: ['festivalBossFight', { type }],
      ok: body =>
        playThen(
          this,
          done => this.fly(type, body, done),
          () => {
            globalManager.receiveAndShow(body.itemVoList);
            this.ask();
          },
        ),
      failed: result => {
        // This result opens the way to more of the same weapon. After another refusal the hunt is
        // asked for again, as the page may be out of date.
        if (result === -1000) this.getMore(type);
        else this.ask();
      },
      toasts: { [-3]: Lang[100077] },
    });
  }

  /** Something flies at the beast and bursts; it shudders, and the damage rises from it. */
  private fly(type: 0 | 1, { damage, hp, killScore }: festivalBossFightBack, done: () => void): void {
    const { icon, effect, shudder } = throws[type];
    const { thrown, beast, place } = this;
    const number = this.damage.node;
    // The place where the beast rests. Each frame adds its shudder to this and not to the last
    // position, so the beast can't drift and ends where it began.
    const { x, y } = beast.node;
    thrown.setPicture(icon);
    // A throw without damage is a miss: it shows '-m' and the beast doesn't shudder, though the
    // effect still plays.
    this.damage.text = damage > 0 ? `-${damage}` : '-m';
    // From the landing on, every frame has way at 1; this lets the effect and the new life come
    // only once. A jump straight to the end still lands.
    let hasLanded = false;
    const land = () => {
      hasLanded = true;
      gameLoader.loadSpine(effect, place, true, 5, '', false, true);
      this.showLife(hp);
      this.score.string = String(killScore);
    };
    const set = (share: number) => {
      // The flight takes the first 0.3 of the time. At share 0.15 way is 0.5, which puts it at
      // -100, 105, turned by 270 degrees.
      const way = Math.min(1, share / LANDS);
      thrown.node.active = way < 1;
      // In an arc from the player's side
      thrown.node.setPosition(-200 * (1 - way), -150 * (1 - way) + 180 * Math.sin(Math.PI * way));
      thrown.node.rotation = 540 * way;
      if (way === 1 && !hasLanded) land();
      // Full at the landing, then fading evenly to 0. At share 0.51 it is 0.5, so a bomb moves the
      // beast by at most 9 instead of 18.
      const shaken = damage > 0 && share > LANDS && share < STILL ? 1 - (share - LANDS) / (STILL - LANDS) : 0;
      beast.node.setPosition(x + shudder * shaken * Math.sin(110 * share), y);
      beast.node.opacity = shaken && Math.sin(60 * share) > 0.4 ? 150 : 255;
      // Runs from 0 at the landing to 1 at the end. The number has risen fully after a third of
      // that, shrinks from 1.4 to 0.8 in the first fifth and fades in the last third.
      const risen = Math.max(0, (share - LANDS) / (1 - LANDS));
      number.active = risen > 0 && risen < 1;
      number.setPosition(70, 40 + 70 * Math.min(1, 3 * risen));
      number.scale = 0.8 + 0.6 * Math.max(0, 1 - 5 * risen);
      number.opacity = 255 * Math.min(1, 3 * (1 - risen));
    };
    glide(place, THROW, set, { easing: linear, reveals: true, done });
  }

  moreCrackers(): void {
    this.getMore(0);
  }
  moreBombs(): void {
    this.getMore(1);
  }
  /** The ways there lead to other tabs of the festival. */
  private getMore(type: 0 | 1): void {
    uicreator.showInsufficientPanel(WEAPONS[type]);
  }

  golookrank(): void {
    if (this.hunt) uicreator.showNianAnimalRankUI(this.hunt);
  }
  btn_award(): void {
    if (this.hunt) uicreator.showNianAnimalAwardUI(this.hunt);
  }
  /**
   * Needs no hunt, unlike the two above, because the shop loads its own data.
   */
  showShop(): void {
    uicreator.showNianAnimalShopUI();
  }
}
