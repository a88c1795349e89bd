import { Claim } from '~/data/kit/ladder';
import { type Label, type Name, type Node, prefab, type Sprite, type Tree } from '~/engine';
import type tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import { button, column, dot, flow, label, list, sprite } from './blocks';
import type { ListOptions } from './blocks/lists';
import { cellsOf } from './cells';
import { rewardStrip } from './faces';
import { BETWEEN, CELLS } from './places';
import type RewardStrip from './RewardStrip';
import { stamp } from './stamp';

/** A day and what it brings. */
export interface DayText {
  text: string;
  /** What is better about it. */
  tag?: string;
  rewards: string;
  state: Claim;
  /** Said of a day that can't be claimed, in place of what the list says. */
  mark?: string;
  claim?(): void;
}

const TILE = { w: 144, h: 192 };
/** Height of a line of days, with the space to the next one. */
export const DAY_LINE = TILE.h + BETWEEN;

export class DayTile extends viewCell {
  ground!: Sprite;
  day!: Label;
  rewards!: RewardStrip;
  tag!: Label;
  claimButton!: Node;
  ahead!: Label;
  taken!: Node;
  private shown?: DayText;
  private usualMark?: string;

  init(index: number, { array }: ListData<DayText>): void {
    const day = array[index];
    this.shown = day;
    this.node.active = !!day;
    if (!day) return;
    this.usualMark ??= this.ahead.string;
    const { text, tag = '', rewards, state, mark = this.usualMark } = day;
    this.ground.setFrame('ui', state === Claim.Ready ? 'cardLight' : 'card');
    this.day.string = text;
    this.rewards.show(rewards);
    this.tag.string = tag;
    this.tag.node.active = !!tag;
    this.claimButton.active = state === Claim.Ready;
    this.ahead.string = mark;
    this.ahead.node.active = state === Claim.Below;
    this.taken.active = state === Claim.Taken;
  }

  claim(): void {
    this.shown?.claim?.();
  }
}

export type DayList = tableView<DayTile>;

interface Look {
  /** What the marks say in place of 未到 and 已领取. */
  belowText?: string;
  takenText?: string;
}

const BOTTOM = { left: 8, top: 132 };

const tile = ({ belowText = '未到', takenText = '已领取' }: Look) =>
  prefab(
    DayTile,
    column(
      { w: TILE.w + CELLS, h: DAY_LINE, align: 'center' },
      column(
        { ...TILE, pad: [8, 0], gap: 4, align: 'center' },
        sprite('ground', 'ui:card', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
        flow(
          { h: 28, gap: 8, align: 'center' },
          label('day', '', { size: 20 }),
          label('tag', '', { size: 18, quality: 5 }),
        ),
        rewardStrip('rewards', { w: 128, size: 84, side: 'center' }),
        button(
          '@claimButton',
          '领 取',
          'claim',
          { w: 128, h: 52, at: BOTTOM, size: 22 },
          dot('', { hidden: false }),
        ),
        label('ahead', belowText, {
          size: 20,
          w: 128,
          align: 'center',
          color: 0xb9c4e4,
          at: { left: 8, top: 142 },
        }),
        stamp(takenText, { name: 'taken', scale: 0.86, at: { left: 6, top: 128 } }),
      ),
    ),
  );

/**
 * Days that each bring something, four beside one another:
 * `this.days.renew({ array: rows.map(row => ({ text: '第3天', rewards: row.rewards, state, claim: () => … })) })`.
 */
export const dayList = <C>(name: Name<C, DayList>, look: Look = {}, options: ListOptions = {}): Tree<C> =>
  list<C>(
    name,
    cellsOf(`kit/day ${JSON.stringify(look)}`, () => tile(look)),
    options,
  );
