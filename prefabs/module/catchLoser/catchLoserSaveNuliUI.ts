/*
 * Builds the modal listing captives who asked you for rescue, with a notice for when there are
 * none; its rows are catchLoserSaveNuLiItem.
 */
import CatchLoserSaveNuliUI from '~/contests/captives/CatchLoserSaveNuliUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';

export default prefab(
  CatchLoserSaveNuliUI,
  modal(
    '解救苦工',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    list('list', 'module/catchLoser/catchLoserSaveNuLiItem'),
    nothing('@empty', '向您求助的苦工会出现在这里', { icon: 'sign/catch', low: true }),
  ),
);
