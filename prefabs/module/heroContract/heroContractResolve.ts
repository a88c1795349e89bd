/*
 * Builds the dissolve dialog: a list of contract cells and one button that calls `dissolve`.
 */
import { prefab } from '~/engine';
import HeroContractResolve from '~/support/HeroContractResolve';
import { button, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The 620 width less 14 of padding on each side gives the list its 592.
 */
export default prefab(
  HeroContractResolve,
  modal(
    Lang[101541],
    { w: 620, pad: [56, 14, 24, 14] },
    list('cards', 'module/heroContract/heroContractItem', { w: 592, upTo: 2 }),
    button('', Lang[101542], 'dissolve', { self: 'center', w: 180 }),
  ),
);
