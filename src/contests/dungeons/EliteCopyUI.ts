/*
 * Draws the player's progress from the shared elite data: the six stages of the present section,
 * the reward of the next battle, and a bar of boxes that can be leafed through by chapter. A won
 * battle or a claimed box changes that shared data first, and the panel is then drawn anew from
 * it. Drawing everything returns to the present chapter, while turning pages or claiming redraws
 * only the boxes.
 */
import globalManager from '~/data/globalManager';
import { claimOf } from '~/data/kit/ladder';
import { type Button, delay, forever, type Label, moveBy, type Node, sequence } from '~/engine';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import ModePanel from '../ModePanel';
import type EliteCityItem from './EliteCityItem';
import elite, { CHAPTER, SECTION } from './EliteDungeonData';

const RANKING = 11;
/** The mark of the next battle stands above its stage. */
const ABOVE = 58;

/** A long ladder of stages, with a box behind every sixth. */
export default class EliteCopyUI extends ModePanel {
  readonly mode = { title: 'common_elite_tittle', slot: 12 } as const;

  progress!: Label;
  cities: EliteCityItem[] = [];
  /** Stands where the next battle is. */
  fightAni!: Node;
  boxes!: BoxBar;
  left!: Button;
  right!: Button;
  leftDot!: Node;
  rightDot!: Node;
  reward!: RewardStrip;
  challenge!: Label;
  /** Of the boxes shown, counted from the present one. */
  private chapter = 0;

  start(): void {
    this.fightAni.runAction(forever(sequence(moveBy(0.5, 0, 8), moveBy(0.5, 0, -8), delay(0.1))));
    super.start();
  }

  draw(): void {
    const { eliteId, eliteDoId, limit } = elite;
    this.progress.string = format('%s / %s 关', eliteId, limit.length);
    const stages = elite.cityInfo();
    // With stage 8 next, the section holds stages 7 to 12, and 7 and 8 count as reached. Once all
    // are passed eliteDoId is 0, so every stage shown is reached. Places without a row are hidden.
    this.cities.forEach((city, i) => {
      const row = stages[i];
      city.node.active = !!row;
      if (!row) return;
      city.show(row, !eliteDoId || row.id <= eliteDoId);
      if (row.id === eliteDoId) this.fightAni.setPosition(city.node.x, city.node.y + ABOVE);
    });
    this.fightAni.active = !!eliteDoId;
    // Rows are indexed from 0 and stages from 1. After the last victory the final stage's reward
    // stays; with no stages at all the index is -1 and nothing is found.
    this.reward.show(limit[(eliteDoId || eliteId) - 1]?.bossReward);
    this.challenge.string = eliteDoId ? '挑战' : '已通关';
    this.chapter = 0;
    this.showBoxes();
  }

  private showBoxes(): void {
    const { eliteId, rewardLogList, limit } = elite;
    const rows = elite.boxInfo(this.chapter);
    // Stages passed before the chapter shown. With 20 passed the present chapter is 1, so first is
    // 18, last is 36, the bar stands at 2 and the boxes at 6, 12 and 18.
    const first = CHAPTER * (elite.chapter + this.chapter);
    const last = first + CHAPTER;
    this.boxes.show(
      eliteId - first,
      rows.map(({ id, boxReward: rewards }) => ({
        at: id - first,
        caption: format('第%s关', id),
        state: claimOf(eliteId, id, rewardLogList.includes(id)),
        rewards,
      })),
    );
    /** Boxes that wait between two stages. */
    const wait = (from: number, to: number) =>
      Math.floor(to / SECTION) - Math.floor(from / SECTION) >
      rewardLogList.filter(id => id > from && id <= to).length;
    this.left.node.active = first > 0;
    // One chapter ahead of the present one is as far as it goes.
    this.right.node.active = last < limit.length && this.chapter < 1;
    // Capped at the stages passed, since a chapter ahead starts beyond them. With 20 passed and
    // first at 36, it compares the 3 boxes up to stage 20 with those taken.
    this.leftDot.active = wait(0, Math.min(first, eliteId));
    this.rightDot.active = eliteId > last && wait(last, eliteId);
  }

  /** Looks at the chapter before or after. */
  turn(_touch: unknown, by: number): void {
    // No bounds are checked here: showBoxes hides the arrow that would lead out of the range.
    this.chapter += by;
    this.showBoxes();
  }

  claimBox(index: number): void {
    // The index counts within the chapter shown, so the offset must be the one the boxes were
    // drawn with.
    const { id } = elite.boxInfo(this.chapter)[index]!;
    act(this, {
      send: ['getEliteDungeonBoxReward', { id }],
      ok: ({ itemVoList }) => {
        elite.rewardLogList.push(id);
        globalManager.receiveAndShow(itemVoList);
      },
      redraw: () => this.showBoxes(),
      toasts: { [-1]: '未通关该关卡', [-2]: '该关卡没有精英宝箱', [-3]: '已经领取过' },
    });
  }

  fight(): void {
    playBattle(this, {
      check: () => (elite.eliteDoId ? undefined : '精英副本已经通关！'),
      send: ['eliteDungeonFight'],
      ok: (_, isWon) => {
        if (isWon) elite.passedRefresh();
      },
      ended: () => {
        if (this.isValid) this.draw();
      },
    });
  }

  showRanking(): void {
    act(this, {
      send: ['getRankInfo', { type: RANKING }],
      ok: body => uicreator.showEliteCopyRankUI(body),
      toasts: { other: '获取精英副本排行信息失败' },
    });
  }
}
