import { prefab } from '~/engine';
import { column, confirm, rich } from '~/ui/kit';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';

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
