/*
 * Builds the 战况排行 modal with a legion page and a player page under two tabs. The legion page adds
 * a strip with the own legion's rank, score and number of cities broken.
 */
import { prefab } from '~/engine';
import CountryWarRankUI from '~/legion/wars/CountryWarRankUI';
import { column, flow, HIGHEST, label, list, modal, skin, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { rankList } from '~/ui/kit/RankList';
import Lang from '~/words/Lang';

const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Each fact takes an equal share of the strip through `grow`. The union type limits `name` to the
 * labels that CountryWarRankUI fills.
 */
const fact = (caption: string, name: 'legionRankT' | 'breakCityScoreT' | 'breakCityNumT') =>
  flow<CountryWarRankUI>(
    { grow: 1, h: 32, gap: 2, justify: 'center', align: 'center' },
    label('', caption, { size: 18 }),
    label(name, '', { size: 20, quality: 5 }),
  );

/**
 * Both pages are pinned to all sides of one column and overlap, so `onClickToggleHandler` must
 * leave one visible. `empty` sits beside the list inside the first page and goes with it.
 */
export default prefab(
  CountryWarRankUI,
  modal(
    '战况排行',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[101615], Lang[100818]], 'onClickToggleHandler'),
    column(
      { grow: 1 },
      column(
        { name: 'pages[]', ...FULL },
        column(
          { grow: 1 },
          list('legions', 'module/legion/countryWarRankItem'),
          nothing('empty', '还没有公会攻下城池', { icon: 'sign/war' }),
        ),
        skin(
          'panelInset',
          { dir: 'row', h: 56, align: 'center' },
          fact(Lang[101612], 'legionRankT'),
          fact(Lang[101613], 'breakCityScoreT'),
          fact(Lang[101611], 'breakCityNumT'),
        ),
      ),
      column({ name: 'pages[]', ...FULL }, rankList('players', { grow: 1 })),
    ),
  ),
);
