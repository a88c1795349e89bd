import { prefab } from '~/engine';
import reSetSurePanel from '~/support/reSetSurePanel';
import { confirm, label } from '~/ui/kit';

export default prefab(
  reSetSurePanel,
  confirm(
    '重置',
    {
      title: 'T_title',
      sure: 'sureBtn',
      close: 'closeBtn',
      sureText: 'T_sure_btn',
      closeText: 'T_console_btn',
    },
    label('costLabel', '', { size: 24, wrap: true, w: 440, align: 'center' }),
  ),
);
