/*
 * Builds a modal that lists one hero's bonds, its title being a named node the class can set.
 */
import { prefab } from '~/engine';
import FetterEffect from '~/heroes/FetterEffect';
import { list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  FetterEffect,
  modal(
    Lang[101109],
    { title: 'heroName', w: 608, h: 660, pad: [56, 24, 24, 24] },
    list('itemLayer', 'module/assistant/fetterEffectItem'),
  ),
);
