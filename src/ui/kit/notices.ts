import {
  backOut,
  call,
  delay,
  ease,
  type Figure,
  type Kids,
  Layout,
  type Method,
  type Name,
  type Node,
  type Part,
  Sprite,
  scaleTo,
  sequence,
  type Tree,
  tree,
} from '~/engine';
import { column, figure, row } from './blocks';
import { backdrop } from './templates';

/** Between one thing's hop and the next. */
const BEAT = 0.06;
const MOST = 12;
const PAD = 24;
const GAP = 20;

/** Full sizes of those that are still to appear: hidden ones wait, and cells of a list that was closed serve another. */
const coming = new WeakMap<Node, number>();

/** Lets things appear one after the other. */
export function hopIn(nodes: readonly Node[]): void {
  nodes.slice(0, MOST).forEach((node, i) => {
    const size = coming.get(node) ?? node.scaleX;
    node.stopAllActions();
    node.scale = 0;
    coming.set(node, size);
    const arrive = call(() => coming.delete(node));
    node.runAction(sequence(delay(i * BEAT), ease(scaleTo(0.18, size), backOut), arrive));
  });
}

export interface NoticeOptions<C> {
  /** Banner that comes up, as an effect. */
  banner?: string;
  /** Binds the banner, so that it can be played again or hidden. */
  title?: Name<C, Figure>;
  close?: Method<C>;
}

const ground: Part = { type: Sprite, setup: made => (made as Sprite).setFrame('ui', 'toast') };
const closesUp: Part = {
  type: Layout,
  setup: made => {
    const padding = { left: 0, right: 0, top: PAD, bottom: PAD };
    Object.assign(made, { type: 'column', resize: true, spacingY: GAP, padding });
  },
};

/** The tree of a `Notice`: on a band over the dark ground a banner and what there is to tell. A tap closes it. */
export function notice<C>(options: NoticeOptions<C>, ...body: Kids<C>): Tree<C> {
  const { banner = 'vfx/gongxihuode', title, close = 'onClose' as Method<C> } = options;
  const head = row<C>(
    { w: 520, h: 120, justify: 'center' },
    figure<C>((title ?? '') as Name<C, Figure>, banner, { at: { left: 260, top: 60 } }),
  );
  return column<C>(
    { justify: 'center' },
    backdrop<C>(close, undefined, true),
    tree('', { pad: [PAD, 0], gap: GAP, align: 'center' }, [ground, closesUp], [head, ...body]),
  );
}
