import type { Label, Node, Tree } from '~/engine';
import { flow, label, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/** What a panel has that tells the skill of a magic weapon. */
export interface TellsSkill {
  skill: Label;
  /** Whom it serves; only where there is a skill. */
  serves: Node;
}

/** The skill of a magic weapon. */
export const skillBox = <C extends TellsSkill>(): Tree<C> =>
  skin<C>(
    'panelInset',
    { h: 96, pad: [10, 16], gap: 2 },
    flow<C>(
      { h: 28, justify: 'start' },
      label('', Lang[104180], { size: 20, quality: 5 }),
      label('@serves' as never, Lang[104183], { size: 18 }),
    ),
    label('skill' as never, '', { size: 18, w: 472, wrap: true }),
  );
