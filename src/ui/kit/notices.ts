import {
  backOut,
  delay,
  ease,
  type Figure,
  type Kids,
  type Method,
  type Name,
  type Node,
  scaleTo,
  sequence,
  type Tree,
} from '~/engine';
import { column, figure, row } from './blocks';
import { backdrop } from './templates';

/** Between one thing's hop and the next. */
const BEAT = 0.06;
const MOST = 12;

/** Lets things appear one after the other. */
export function hopIn(nodes: readonly Node[]): void {
  nodes.slice(0, MOST).forEach((node, i) => {
    const { scaleX } = node;
    node.scale = 0;
    node.runAction(sequence(delay(i * BEAT), ease(scaleTo(0.18, scaleX), backOut)));
  });
}

export interface NoticeOptions<C> {
  /** Banner that comes up, as an effect. */
  banner?: string;
  /** Binds the banner, so that it can be played again or hidden. */
  title?: Name<C, Figure>;
  close?: Method<C>;
}

/** The tree of a `Notice`: dark ground that closes it, rays, a banner and what there is to tell. */
export function notice<C>(options: NoticeOptions<C>, ...body: Kids<C>): Tree<C> {
  const { banner = 'vfx/gongxihuode', title, close = 'onClose' as Method<C> } = options;
  return column<C>(
    { justify: 'center', align: 'center', gap: 24 },
    backdrop<C>(close, 210),
    row<C>(
      { w: 520, h: 120, justify: 'center' },
      figure<C>((title ?? '') as Name<C, Figure>, banner, { at: { left: 260, top: 60 } }),
    ),
    ...body,
  );
}
