import { Claim } from '~/data/kit/ladder';
import {
  Button,
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  type ProgressBar,
  prefab,
  type RichText,
  type Sprite,
  type Tree,
} from '~/engine';
import ColorType from '../uiUtils/ColorType';
import { bar, button, column, dot, flow, label, rich, row, sprite, use } from './blocks';
import { caller } from './blocks/binding';
import { rewardStrip } from './faces';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { BETWEEN, EDGE } from './places';
import type RewardStrip from './RewardStrip';
import { stamp } from './stamp';

/** A task, a rung of a ladder or a gift, as its row tells it. */
export interface RewardText {
  text: string;
  /** How far the player is, behind the text: "3/5", or words of its own. */
  progress?: readonly [reached: number, needed: number] | string;
  /** A reward text of the tables, or things. */
  rewards?: string | readonly Thing[];
  state: Claim;
  /** It could be claimed if something else were done first: its button only tells so. */
  isIdle?: boolean;
  /** A few words below the button, such as the time left. */
  note?: string;
  /** What its buttons do, where the row's owner has no methods for them; without a way to go, a word tells. */
  claim?(): void;
  go?(): void;
}

const WIDTH = 608;
/** Of buttons and stamps. */
const RIGHT = 132;
const GAP = 10;
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
const colors = {
  [Claim.Below]: ColorType.TAVRIN_ORANGE,
  [Claim.Ready]: ColorType.TAVRIN_GREEN,
  [Claim.Taken]: ColorType.TAVRIN_GRAY,
};

/** What is to be done, how far it is done and what it gives, with the one button that fits. */
export default class RewardRow extends Component {
  ground!: Sprite;
  /** Holds the text and the progress. */
  line!: Node;
  text!: Label;
  progress!: Label | RichText;
  bar?: ProgressBar;
  rewards!: RewardStrip;
  claimButton!: Node;
  claimDot!: Node;
  goButton!: Node;
  below!: Node;
  taken!: Node;
  note!: Label;
  claims: (() => void)[] = [];
  goes: (() => void)[] = [];
  private shown?: RewardText;

  show(shown: RewardText): void {
    const { text, progress = '', rewards, state, note = '', isIdle = false } = shown;
    const leadsOn = !!shown.go || this.goes.length > 0;
    this.shown = shown;
    const [reached = 0, needed = 0] = typeof progress === 'string' ? [] : progress;
    this.text.string = text;
    this.progress.string = typeof progress === 'string' ? progress : `${reached}/${needed}`;
    this.progress.node.color = colors[state];
    const beside = this.progress.node.parent === this.line ? GAP + this.progress.node.width : 0;
    const wide = this.text.node.width + beside;
    this.line.scale = Math.min(1, this.rewards.node.width / wide);
    if (this.bar) this.bar.progress = needed ? reached / needed : 0;
    this.rewards.show(rewards);
    this.note.string = note;
    this.ground.setFrame('ui', state === Claim.Ready && !isIdle ? 'cardLight' : 'card');
    this.claimButton.active = state === Claim.Ready;
    this.claimButton.getComponent(Button)!.isIdle = isIdle;
    this.claimDot.active = !isIdle;
    this.goButton.active = state === Claim.Below && leadsOn;
    this.below.active = state === Claim.Below && !leadsOn;
    this.taken.active = state === Claim.Taken;
  }

  claim(): void {
    for (const call of this.claims) call();
    this.shown?.claim?.();
  }
  go(): void {
    for (const call of this.goes) call();
    this.shown?.go?.();
  }
}

export interface RewardLook {
  w?: number;
  /** Side of the things. */
  size?: number;
  /** Shows the progress as a bar, too. */
  hasBar?: boolean;
  /** The progress has a line of its own below the text, with colour tags where it likes. */
  twoLines?: boolean;
  /** What the buttons and marks say in place of 领 取, 前 往, 未达成, 已领取. */
  claimText?: string;
  goText?: string;
  belowText?: string;
  takenText?: string;
}

const heightOf = ({ size = 72, hasBar, twoLines }: RewardLook) =>
  size + (hasBar ? 90 : 60) + (twoLines ? 30 : 0);

const rowPrefab = perLook(({ w, ...look }: RewardLook & { w: number }) => {
  const { size = 72, hasBar, twoLines, claimText = '领 取', goText = '前 往' } = look;
  const { belowText = '未达成', takenText = '已领取' } = look;
  const corner = { w: RIGHT, at: { right: 0, top: 0 } } as const;
  return prefab(
    RewardRow,
    row(
      { w, h: heightOf(look), pad: [10, EDGE, 14, EDGE], gap: EDGE },
      sprite('ground', 'ui:card', FULL),
      column(
        { grow: 1, gap: 6 },
        flow(
          { name: 'line', h: 30, gap: GAP, justify: 'start', align: 'center' },
          label('text', '', { size: 22 }),
          !twoLines && label('progress', '', { size: 20 }),
        ),
        !!twoLines && rich('progress', '', { size: 18, h: 24, wrap: false }),
        !!hasBar && bar('bar', 'Gold'),
        rewardStrip('rewards', { size }),
      ),
      column(
        { w: RIGHT, h: 60 },
        button('@claimButton', claimText, 'claim', corner, dot('claimDot')),
        button('@goButton', goText, 'go', { look: 'Blue', ...corner }),
        label('@below', belowText, {
          size: 22,
          align: 'center',
          quality: 6,
          at: { left: 0, right: 0, top: 14 },
        }),
        stamp(takenText, { name: 'taken', at: { right: 0, top: 2 } }),
        label('note', '', { size: 18, align: 'center', at: { left: 0, right: 0, top: 66 } }),
      ),
    ),
  );
});

export interface RewardRowOptions<C> extends Omit<Options, 'w'>, RewardLook {
  /** Called by the gold button, and by the blue one that leads to where it is done; without that, a word tells. */
  claim?: Method<C>;
  go?: Method<C>;
}

/**
 * The row of a list of rewards, with the space to the next one below it:
 * `this.row.show({ text, progress: [3, 5], rewards: row.award, state })`. A list of nothing else is a `rewardList`.
 */
export function rewardRow<C>(name: Name<C, RewardRow>, options: RewardRowOptions<C> = {}): Tree<C> {
  const { w = WIDTH, claim, go, size, hasBar, twoLines, ...words } = options;
  const { claimText, goText, belowText, takenText, ...box } = words;
  const look = { w, size, hasBar, twoLines, claimText, goText, belowText, takenText };
  return column<C>(
    { w, h: heightOf(look) + BETWEEN, ...box },
    use<C, RewardRow>(
      name,
      () => rowPrefab(look),
      {},
      (row, owner) => {
        row.claims = caller(owner, claim);
        row.goes = caller(owner, go);
      },
    ),
  );
}
