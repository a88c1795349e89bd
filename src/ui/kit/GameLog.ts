import { dateAt } from '~/data/kit/days';
import timeUtil from '~/data/timeUtil';
import { Component, Label, type Name, type Options, type RichText, type Tree } from '~/engine';
import type { GameLogVo } from '~/net/messages.generated';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import { returnMsg } from '../tools/commonUtil/logs';
import uiUtils from '../uiUtils';
import ColorType from '../uiUtils/ColorType';
import { column, list } from '.';
import { act } from './act';
import { nothing } from './nothing';

/** A line of the game's log, or one that brings its own text with colour tags. */
type Line = Pick<GameLogVo, 'time' | 'cid' | 'param'> & { text?: string };
/** Whether a line tells of a victory; without it lines have no mark. */
type Won = (line: Line) => boolean;

/** Says when something happened, by day and time. */
export function tellWhen({ date, time }: { date: Label; time: Label }, at: number): void {
  const { month, day } = dateAt(at);
  date.string = format(Lang[101964], month, day);
  time.string = timeUtil.activeUseTime(at, true);
}

export class GameLogItem extends viewCell {
  date!: Label;
  time!: Label;
  text!: RichText;
  mark!: Label;

  init(index: number, { array, won }: ListData<Line> & { won?: Won }): void {
    const line = array[index];
    this.node.active = !!line;
    if (!line) return;
    tellWhen(this, line.time);
    uiUtils.isLinkBoldRichText(this.text, line.text ?? returnMsg(line));
    const isWon = won?.(line);
    this.mark.string = isWon === undefined ? '' : isWon ? '胜' : '负';
    this.mark.node.color = isWon ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
  }
}

/** A line that is only its text, for narrow logs. */
export class TextLine extends viewCell {
  text!: RichText;

  init(index: number, { array }: ListData<Line>): void {
    const line = array[index];
    this.node.active = !!line;
    if (line) uiUtils.isLinkBoldRichText(this.text, line.text ?? returnMsg(line));
  }
}

/** Lines of the game's log. */
export class GameLog extends Component {
  /** What stands there without any. */
  set none(text: string) {
    this.node.children[1]!.getComponentInChildren(Label)!.string = text;
  }

  show(array: readonly Line[], won?: Won): void {
    (this.node.getComponentInChildren(tableView) as tableView<GameLogItem | TextLine>).show({ array, won });
    this.node.children[1]!.active = !array.length;
  }
}

/** `this.log.show(logs, ({ cid }) => cid === 4001)`. It fills the room that it is given; a `narrow` one is 204 wide. */
export function gameLog<C>(
  name: Name<C, GameLog>,
  { none = '这里还没有战报', narrow, ...box }: Options & { none?: string; narrow?: boolean } = {},
): Tree<C> {
  const made = column<C>(
    { grow: 1, ...box },
    list<C>('', narrow ? 'cell/textLine' : 'cell/gameLogItem'),
    nothing<C>('', none, { icon: 'sign/task' }),
  );
  const names = typeof name === 'string' ? [name] : name;
  return { ...made, names, parts: [{ type: GameLog }, ...made.parts] };
}

/**
 * A panel of one kind of log: `class IntegralArenaBattleLogUI extends LogPanel { type = 4; }`, its prefab
 * `modal('战斗记录', { h: 800 }, gameLog('log'))`.
 */
export default abstract class LogPanel extends Component {
  log!: GameLog;
  abstract type: number;
  /** Whether the newest line stands first; else they stand as they come. */
  sorted = true;
  won?: Won;

  start(): void {
    act(this, {
      send: ['getGameLog', { type: this.type }],
      ok: ({ logs }) => {
        if (!this.isValid) return;
        this.log.show(this.sorted ? logs.toSorted((a, b) => b.time - a.time) : logs, this.won);
      },
    });
  }
}
