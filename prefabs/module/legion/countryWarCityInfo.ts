/*
 * Builds the dialog for one city of the country war. From the top it shows siege progress, the
 * rewards for attacking and breaking the city, its holder or its garrison, the harm ranking, and
 * the challenge buttons. Two places hold alternatives: `breakNode` or `noBreakNode` in the middle,
 * and `btn_layout` or the `attacked` stamp at the foot.
 */
import { prefab } from '~/engine';
import CountryWarCityInfo from '~/legion/wars/CountryWarCityInfo';
import { bar, button, column, digits, flow, HIGHEST, label, list, modal, row, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { nothing } from '~/ui/kit/nothing';
import { playerRow } from '~/ui/kit/PlayerRow';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * One phrase carries the four captions, split at runs of whitespace. A missing piece falls back to
 * an empty caption, and a caption containing a space would shift those after it.
 */
const [place = '', legion = '', harm = '', share = ''] = Lang[101603].split(/\s+/);
/** Over the columns of `harmItem`. */
const heads = [
  [place, 40, 'center'],
  [legion, 220, 'left'],
  [harm, 140, 'right'],
  [share, 110, 'right'],
] as const;

/**
 * The heading row has to line up with `harmItem`. Its padding of 30 equals the 14 beside a 580
 * wide row centred in 608 plus that row's own padding of 16, and the widths and the gap of 12 are
 * the same in both. The two challenge buttons share `btn_challenge`, which receives 1 or 5 as its
 * argument.
 */
export default prefab(
  CountryWarCityInfo,
  modal(
    '',
    { title: 'cityNameT', w: 640, h: HIGHEST, pad: [56, 16, 20, 16], gap: 10 },
    bar('progressBar', 'Red', { w: 608, h: 28, text: 'progressT' }),
    skin(
      'panelInset',
      { h: 134, pad: [10, 14], dir: 'row', gap: 20 },
      column(
        { w: 170, gap: 4 },
        flow(
          { h: 28, gap: 4, justify: 'start' },
          label('', Lang[101598], { size: 18 }),
          label('attackCityScoreT', '', { size: 20, quality: 2 }),
        ),
        label('', Lang[101597], { size: 18 }),
        rewardStrip('challenge', { size: 56 }),
      ),
      column(
        { grow: 1, gap: 6 },
        label('', Lang[101596], { size: 18, quality: 5 }),
        rewardStrip('breakReward', { size: 76 }),
      ),
    ),
    column(
      { h: 132 },
      column(
        { name: 'breakNode', w: 608, h: 132, at: { left: 0, top: 0 }, gap: 4 },
        label('', Lang[101600], { size: 20, quality: 5 }),
        playerRow('leader', { unplaced: true }),
      ),
      column(
        { name: 'noBreakNode', w: 608, h: 132, at: { left: 0, top: 0 }, gap: 6 },
        flow(
          { h: 34, gap: 12, justify: 'start', align: 'center' },
          label('', Lang[101601], { size: 20, quality: 5 }),
          digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9 }),
        ),
        rewardStrip('garrison', { size: 84 }),
      ),
    ),
    label('', Lang[101602], { size: 20, quality: 5 }),
    row(
      { h: 26, pad: [0, 30], gap: 12, align: 'center' },
      ...heads.map(([caption, w, align]) => label<CountryWarCityInfo>('', caption, { size: 18, w, align })),
    ),
    column(
      { grow: 1 },
      list('list', 'module/legion/harmItem'),
      nothing('empty', '还没有公会攻打这座城池', { icon: 'sign/war' }),
    ),
    column(
      { h: 68, align: 'center' },
      flow(
        { name: 'btn_layout', h: 64, gap: 32 },
        button('', Lang[103014], 'btn_challenge', { arg: 1, w: 200 }),
        button('@oneKey', Lang[101044], 'btn_challenge', { arg: 5, w: 200, look: 'Blue' }),
      ),
      stamp('已攻破', { name: 'attacked', at: { left: 238, top: 4 } }),
    ),
  ),
);
