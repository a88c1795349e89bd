import { prefab } from '~/engine';
import { button, label, modal, row, scroll, skin } from '~/ui/kit';
import ShowHowToPlay2 from '~/ui/panels/ShowHowToPlay2';

export default prefab(
  ShowHowToPlay2,
  modal(
    '玩法说明',
    { h: 760, title: 'T_titlel', close: 'closeBtn' },
    skin(
      'panelInset',
      { grow: 1, pad: 20 },
      scroll('scrollView', {}, label('content', '', { size: 22, wrap: true, anchor: [0, 1] })),
    ),
    row(
      { name: 'btnNode', h: 60, justify: 'around', at: { left: 0, right: 0, bottom: -84 } },
      button('', '取消', 'closeBtn', { look: 'Blue', caption: 'T_console_btn', w: 190 }),
      button('', '确 定', 'surebtn', { caption: 'T_sure_btn', w: 190 }),
    ),
  ),
);
