import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import { Component, type Kids, type Label, type Prefab, prefab, type Sprite, type Tree } from '~/engine';
import { column, iconButton, label, sprite, title } from '~/ui/kit';
import type TimeLine from '~/ui/kit/TimeLine';
import { timeLine } from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import type EventHub from './EventHub';
import { hubFrame } from './EventHub';

/** Tells panels when what it knows has changed: `activeData`, or an event's own store. */
export interface Followed {
  follow(panel: Component, draw: () => void): void;
}

/**
 * The page of a hub's tab. `draw` shows everything: it runs at the start and whenever the server has told something new;
 * on a new day the hub opens the page anew.
 */
export default abstract class TabPage extends Component {
  fatherUI?: EventHub;
  /** The event's name on the picture. */
  heading!: Label;
  /** The picture behind it. */
  banner?: Sprite;
  time?: TimeLine;
  /** What it shows comes from there. */
  protected get store(): Followed {
    return activeData;
  }
  /** What the "?" tells. */
  protected readonly rules: string = '';

  init(hub?: EventHub): void {
    this.fatherUI = hub;
  }

  start(): void {
    this.draw();
    this.store.follow(this, () => this.draw());
    // A hub opens its pages anew
    if (!this.fatherUI) onNewDay(this, () => this.draw());
  }

  protected abstract draw(): void;

  /** When the event ends, above the page, or how long it still lasts, as the caption says. */
  protected showTime(event: number): void {
    const isLeft = /剩余|倒计时/.test(this.time?.caption.string ?? '');
    this.time?.of(activeData.getInfoByType(event), isLeft ? 'left' : 'end');
  }

  showRules(): void {
    uicreator.showHowToPlay2(this.rules);
  }
}

export interface TabPageOptions {
  /** In large letters on the picture. */
  title: string;
  /** Below it: what the event is about. */
  text?: string;
  /** A banner; its left side is calm and dark. */
  picture?: string;
  /** What stands before the time; '' leaves the time out. */
  time?: string;
  /** Has a "?" that shows the page's `rules`. */
  help?: boolean;
}

/** What the picture of a page is bound to. */
interface Headed extends Component {
  heading?: Label;
  banner?: Sprite;
  time?: TimeLine;
  showRules?(): void;
}

const HEAD = 164;
/** Width of a banner's calm side: who stands on the right has the rest. */
const CALM = 344;

/** A picture with the event's name, what it is about and its time. */
export const tabHead = <C extends Headed>({
  title: name,
  text = '',
  picture = 'banner/welcome',
  time = '剩余时间：',
  help,
}: TabPageOptions): Tree<C> => {
  const head = column<Headed>(
    { h: HEAD },
    sprite('banner', picture, { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    column(
      { at: { left: 24, top: 14 }, gap: 4 },
      title('heading', name, { size: 42, align: 'left' }),
      !!text && label('', text, { size: 20, lineHeight: 24, w: CALM, wrap: true }),
      !!time && timeLine('time', time, { wrap: CALM }),
    ),
    !!help && iconButton('', 'ui:btnHelp', 'showRules', { at: { right: 12, top: 12 } }),
  );
  return head as Tree<C>;
};

/**
 * The prefab of a tab's page: that picture, and below it a list or whatever the page has.
 *
 *     export default tabPage(MoneyCat, { title: '招财猫', picture: 'banner/treasure' }, list('list', 'cell/ladderRow'));
 */
export const tabPage = <C extends TabPage>(
  type: new () => C,
  options: TabPageOptions,
  ...body: Kids<C>
): Prefab<C> => prefab(type, column<C>({ gap: 12 }, tabHead<C>(options), ...body), hubFrame, 'otherPanel');
