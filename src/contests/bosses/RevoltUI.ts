/*
 * Shows the current boss of the revolt with its life, the next box, the turns and the ranking, and
 * sends one challenge or all at once. The reply is stored in summonVo, and body is merely a view
 * of that record, so the windows for boxes and awards change the same data. They get this panel
 * passed along and call back into it to update the box line or the award dot. After a battle the
 * record is fetched again.
 */
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import timeUtil from '~/data/timeUtil';
import { fadeIn, type Label, type Node, type ProgressBar } from '~/engine';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import { playBattle } from '~/ui/kit/playBattle';
import type RankList from '~/ui/kit/RankList';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import ModePanel, { type Mode, state } from '../ModePanel';
import type TurnsLine from '../TurnsLine';
import type BossFigure from './BossFigure';
import { boxAt, grow, isDead, killed, nextBox, type Revolt } from './revolt';

const BUYING = 3;
const MERIT_DIGITS = 5;
const ALL_AT_ONCE = 10_287;
const RULES = [
  '1.魔军入侵，每轮刷新100个BOSS，挑战持续2天。',
  '2.击杀前一个BOSS后才会刷出新的BOSS。',
  '3.每次挑战都会获得100点功勋值奖励。',
].join('\n');

/** Bosses who come one after another, and whom everybody fights. */
export default class RevoltUI extends ModePanel {
  stage!: Node;
  boss!: BossFigure;
  bossName!: Label;
  life!: ProgressBar;
  lifeText!: Label;
  boxText!: Label;
  boxBar!: ProgressBar;
  boxDot!: Node;
  awardDot!: Node;
  time!: TimeLine;
  turns!: TurnsLine;
  allButton!: Node;
  ranks!: RankList;

  get mode(): Mode {
    return {
      title: 'common_revolt',
      slot: 4,
      shop: 5,
      state: state(
        ['getRevoltInfo'],
        body => {
          summonVo.revoltData = body;
        },
        { says: '界面打开失败', closes: true },
      ),
    };
  }

  /** The one record that the city's dots read, too. */
  get body(): Revolt {
    // The `!` holds only once a reply has been stored, so nothing may read body before that.
    return summonVo.revoltData!;
  }

  onLoad(): void {
    super.onLoad();
    this.stage.opacity = 0;
    this.stage.runAction(fadeIn(0.8));
  }

  draw(): void {
    const { body } = this;
    const row = modelData.getRevoltsById(body.bossId);
    this.refreshRed2();
    this.allButton.active = timeUtil.titleOpen(ALL_AT_ONCE);
    if (row) this.boss.show(row.showHero);
    this.bossName.string = row ? format('魔化的%s(%s级)', row.name, row.level) : '';
    // Life below zero counts as none. Four decimals are kept because the text shows two decimals
    // of a percentage: 1234 of 100000 gives 0.0123 and "1.23%".
    const share = Number((Math.max(body.curHP, 0) / body.maxHP).toFixed(4));
    this.life.progress = share;
    this.lifeText.string = `${(100 * share).toFixed(2)}%`;
    this.refreshBoxT(nextBox(body));
    this.time.node.active = body.closeTime > 0;
    if (body.closeTime) this.time.until(body.closeTime, () => this.askLater());
    this.showTurns();
    const damage = (sum: number) => format('总伤害：%s', convertMainTopNum2Str(sum, MERIT_DIGITS));
    this.ranks.show(body.rankList, damage, { rank: body.rank, rankValue: body.damangeSum });
  }

  /**
   * Also serves as the callback handed to the line of turns, so maximum and time left are worked
   * out anew from the current time whenever it runs.
   */
  private showTurns(): void {
    const { most, left } = grow(this.body, timeUtil.getCurTime());
    this.turns.show(format('次数：%s/%s', this.body.revoltTimes, most), left, () => this.showTurns());
  }

  /** The progress towards a box. */
  refreshBoxT(box: number): void {
    // The box is passed in, so that RevoltBoxAward can move the line on right after a claim. With
    // 12 killed of 20 needed it reads "12/20" and the bar stands at 0.6; a surplus stops at 1, and
    // 0/0 gives 0.
    const dead = killed(this.body);
    const { needed, isReady } = boxAt(box, dead);
    this.boxText.string = `${dead}/${needed}`;
    this.boxDot.active = isReady;
    this.boxBar.progress = Math.min(1, dead / needed || 0);
  }

  refreshRed2(): void {
    this.awardDot.active = summonVo.judgeRevoltAward();
  }

  /** 1 for one challenge, 2 for all there are. */
  btn_challenge(_touch: unknown, kind: number): void {
    const { body } = this;
    // The number is fixed at the tap: with 7 turns left, kind 2 sends 7. With none left it would
    // be 0, but the check below then objects.
    const times = kind === 1 ? 1 : body.revoltTimes;
    playBattle(this, {
      check: () => {
        if (isDead(body)) return 'Boss已经全部阵亡';
        return body.revoltTimes > 0 ? undefined : '挑战次数不足';
      },
      send: ['revoltFight', { times }],
      ok: () => {
        // Takes off all the turns that were sent, as a first figure until the record is fetched at
        // the end. The record is read afresh here, since another reply may have replaced the one
        // from the tap.
        this.body.revoltTimes -= times;
      },
      ended: () => this.askAgain(),
      // Others were quicker: another boss may be there
      failed: result => {
        // Only -1 leaves the panel open and asks again; after any other failure it is closed.
        if (result === -1) this.ask();
        else if (this.isValid) gameContext.closePanel(this.node);
      },
      toasts: { [-1]: 'boss已经死亡' },
    });
  }

  /** Of the turns that were sent the boss may have needed fewer. The hub tells them, also when this panel has gone. */
  private askAgain(): void {
    if (this.isValid) this.ask();
    else
      serviceProxy.getRevoltInfo(
        good(body => {
          summonVo.revoltData = body;
          this.afterClose();
        }),
      );
  }

  btn_rule(): void {
    uicreator.showHowToPlay(RULES);
  }
  btn_box(): void {
    uicreator.showRevoltBoxAward(nextBox(this.body), this.body.bossId, this);
  }
  /**
   * Passing the panel lets the award window call refreshRed2 when it closes, so the dot follows
   * what was claimed there.
   */
  btn_award(): void {
    uicreator.showRevoltAwardUI(this.body, this);
  }
  btn_add(): void {
    // Both counters are raised in the shared record even when the panel has gone; only the drawing
    // needs it to be there.
    uicreator.showBuyCountUI(BUYING, this.body.buyTimes, count => {
      this.body.buyTimes += count;
      this.body.revoltTimes += count;
      if (this.isValid) this.showTurns();
    });
  }
}
