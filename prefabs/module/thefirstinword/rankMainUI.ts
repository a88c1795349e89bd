/*
 * Lays out the rankings page for `RankMainUI`. Under the tab strip comes a large card for the
 * first place, then the list of `rankMainItem` rows, then a strip with the own result. The first
 * place uses the same `rankFace` as the rows, marked with `isFirst` and given another handler.
 */
import RankMainUI from '~/contests/rankings/RankMainUI';
import { rankFace } from '~/contests/rankings/rankFaces';
import { prefab } from '~/engine';
import { button, column, dot, flow, gap, label, list, page, row, skin, sprite } from '~/ui/kit';
import { tabStrip } from '~/ui/kit/TabStrip';

/**
 * Height of the top card; less the padding of 12 above and below, 212 remain for the stage.
 */
const HIGH = 236;
/**
 * Width of the stage. Its middle, 112, places both platform and model; the platform starts at 112
 * - 128 = -16 and so reaches past the left edge.
 */
const STAGE = 224;

export default prefab(
  RankMainUI,
  page(
    '排行榜',
    {},
    tabStrip('tabs', 'btnHandle'),
    skin(
      'cardLight',
      { name: 'top', dir: 'row', h: HIGH, pad: [12, 16], gap: 16, align: 'center' },
      column(
        { w: STAGE, h: HIGH - 24 },
        sprite('', 'arena/platform_self', { at: { left: STAGE / 2 - 128, top: HIGH - 124 } }),
        column({ name: 'model', w: 0, h: 0, at: { left: STAGE / 2, top: HIGH - 78 } }),
        sprite('', 'ui:rank1', { w: 64, h: 64, at: { left: 0, top: 0 } }),
      ),
      column(
        { grow: 1, gap: 8 },
        rankFace('first', 'clickFirstFlameIcon', { isFirst: true }),
        row(
          { name: 'popularity', h: 60, align: 'center' },
          label('fame', '', { size: 20, w: 160, h: 30, fit: true }),
          gap(),
          button('', '', 'wishBtn', { caption: 'people_info', w: 140, size: 22, h: 56 }, dot('wishDot')),
        ),
      ),
    ),
    list('list', 'module/thefirstinword/rankMainItem'),
    skin(
      'cardLight',
      { dir: 'row', h: 60, pad: [0, 16], align: 'center' },
      label('own', '', { size: 22, w: 250, h: 34, fit: true }),
      gap(),
      flow(
        { h: 34, gap: 4, justify: 'end', align: 'center' },
        label('ownCaption', '', { size: 20 }),
        label('ownValue', '', { size: 22, quality: 5 }),
      ),
    ),
  ),
);
