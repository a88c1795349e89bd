/*
 * Builds one cell of the region strip on the world map: background, picture, caption, lock and
 * notice dot. The parts hang on an inner card, so QualityItem can treat them as one piece within
 * the cell.
 */
import QualityItem from '~/campaign/QualityItem';
import { prefab } from '~/engine';
import { column, dot, label, skin, sprite } from '~/ui/kit';

/**
 * Cell width. The background is 8 narrower and starts at 4, leaving 4 on either side.
 */
const W = 112;
/**
 * Cell height, made up of 10 free above the card and the card's own 94.
 */
const H = 104;

export default prefab(
  QualityItem,
  column(
    { w: W, h: H },
    column(
      { name: 'card', w: W, h: 94, at: { left: 0, top: 10 } },
      sprite('ground', 'ui:sideTabOff', { w: W - 8, h: 94, at: { left: 4, top: 0 } }),
      sprite('icon', '', { w: 96, h: 60, at: { left: 8, top: 6 } }),
      label('caption', '', { size: 20, w: 96, h: 26, fit: true, align: 'center', at: { left: 8, top: 64 } }),
      skin('lock', { name: 'lock', hidden: true, at: { right: 6, top: 6 } }),
      dot('dot', { at: { right: 0, top: 0 } }),
    ),
  ),
);
