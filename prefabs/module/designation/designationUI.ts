/*
 * Builds the window listing the titles, with rows from designationItem by path.
 */
import designationUI from '~/city/designationUI';
import { prefab } from '~/engine';
import { list, modal } from '~/ui/kit';

export default prefab(
  designationUI,
  modal(
    '称 号',
    { w: 620, h: 800, pad: [56, 20, 24, 20] },
    list('list', 'module/designation/designationItem'),
  ),
);
