import { prefab } from '~/engine';
import ConfirmLayer from '~/ui/ConfirmLayer';
import { column, confirm, rich } from '~/ui/kit';

export default prefab(
  ConfirmLayer,
  confirm(
    '提 示',
    {
      title: 'titleT',
      sure: 'sureBtnClick',
      close: 'close',
      sureText: 'T_btn_sure',
      closeText: 'T_btn_close',
      sureButton: 'okBtn',
      closeButton: 'cancelBtn',
    },
    rich('nameTipsRT', '', { size: 24, w: 440, align: 'center' }),
    column({ name: 'content' }),
  ),
);
