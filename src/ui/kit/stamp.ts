import type { Name, Node, Options, Tree } from '~/engine';
import { label, skin } from './blocks';

/** Degrees by which stamps lean. */
const TILT = -12;

export interface StampOptions<C> extends Options {
  name?: Name<C, Node>;
  /** The grey red one: over, sold out. */
  isOut?: boolean;
}

/** What is done with, across a corner or in a button's place: "已领取". */
export function stamp<C>(text: string, { isOut, ...options }: StampOptions<C> = {}): Tree<C> {
  return skin<C>(
    isOut ? 'stampOut' : 'stampDone',
    { w: 132, h: 56, justify: 'center', align: 'center', rotation: TILT, ...options },
    label('', text, { size: 24, align: 'center', color: isOut ? 0xe8a89c : 0x7ff0a4 }),
  );
}
