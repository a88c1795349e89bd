/*
 * A confirm window whose title, text and sure button CommonTipUI reaches by name.
 */
import { prefab } from '~/engine';
import { confirm, label } from '~/ui/kit';
import CommonTipUI from '~/ui/panels/CommonTipUI';

export default prefab(
  CommonTipUI,
  confirm(
    '',
    { title: 'title', sure: 'sureBtn' },
    label('desc', '', { size: 24, wrap: true, w: 440, align: 'center' }),
  ),
);
