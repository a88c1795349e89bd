/*
 * Builds a modal for choosing a hero from a list whose rows are heroLine cells.
 */
import { prefab } from '~/engine';
import HeroAideChoice from '~/support/HeroAideChoice';
import { list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  HeroAideChoice,
  modal(Lang[100674], { w: 608, h: 820, pad: [56, 24, 24, 24] }, list('list', 'module/assistant/heroLine')),
);
