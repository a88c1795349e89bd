/*
 * Builds the sea fight log dialog from a list of seaFightLogItem rows and a placeholder for a log
 * with no fights.
 */
import SeaFightLogUI from '~/contests/goldRoad/SeaFightLogUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  SeaFightLogUI,
  modal(
    Lang[101500],
    { w: 620, h: HIGHEST },
    list('tableView', 'module/goldLoad/seaFightLogItem'),
    nothing('empty', '你的商船还没有遇到过海战', { icon: 'sign/ship' }),
  ),
);
