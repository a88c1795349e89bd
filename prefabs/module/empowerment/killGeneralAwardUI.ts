/*
 * Shows a modal 800 tall with a caption and a list whose rows come from the killGeneralAwardItem
 * prefab.
 */
import KillGeneralAwardUI from '~/contests/killGeneral/KillGeneralAwardUI';
import { prefab } from '~/engine';
import { label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  KillGeneralAwardUI,
  modal(
    Lang[100997],
    { h: 800 },
    label('', Lang[100998], { size: 20, h: 28, align: 'center' }),
    list('list', 'module/empowerment/killGeneralAwardItem'),
  ),
);
