import { prefab } from '~/engine';
import CommonTipUI from '~/ui/CommonTipUI';
import { confirm, label } from '~/ui/kit';

export default prefab(
  CommonTipUI,
  confirm(
    '',
    { title: 'title', sure: 'sureBtn', close: 'onClose', sureText: 'T_sure', closeText: 'T_close' },
    label('desc', '', { size: 24, wrap: true, w: 440, align: 'center' }),
  ),
);
