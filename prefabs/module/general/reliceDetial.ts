/*
 * Shows a relic in full: the relic itself, its attributes, its talents and its bond, stacked in
 * one dialog. Nothing here starts an action of its own.
 */
import { prefab } from '~/engine';
import { relicBond } from '~/gear/relics/RelicBond';
import ReliceDetial from '~/gear/relics/ReliceDetial';
import { talentList } from '~/gear/relics/talentList';
import { modal } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { thingPane } from '~/ui/kit/ThingPane';
import Lang from '~/words/Lang';

export default prefab(
  ReliceDetial,
  modal<ReliceDetial>(
    Lang[101416],
    {},
    thingPane('pane', { w: 504 }),
    attributes('rows', { w: 504, lines: 4 }),
    talentList(5),
    relicBond('bond'),
  ),
);
