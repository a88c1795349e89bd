/*
 * A festival card with two lines of text and one button. Both lines start blank and are written by
 * springWelUI, which also decides in btnGo where the button leads.
 */
import springWelUI from '~/events/festival/springWelUI';
import { tabPage } from '~/events/hub/TabPage';
import { button, label, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  springWelUI,
  { title: '节日福利', text: '节日里的好运气', picture: 'banner/fortune', time: Lang[100409] },
  skin(
    'card',
    { pad: [40, 24], gap: 24, align: 'center' },
    label('infoLb1', '', { size: 28, w: 540, align: 'center', quality: 5 }),
    label('infoLb2', '', { size: 22, w: 540, align: 'center' }),
    button('', '前 往', 'btnGo', { w: 240 }),
  ),
);
