/*
 * Builds the page shown around a siege's start, with a countdown, three post cards side by side,
 * an entry button and the shared siege buttons. The cards are prefabs made once at load and placed
 * through 'posts[]'.
 */
import ImperialCityFightShowUI from '~/contests/siege/ImperialCityFightShowUI';
import SiegePost from '~/contests/siege/SiegePost';
import { siegeButtons } from '~/contests/siege/siegeButtons';
import { posts } from '~/contests/siege/words';
import { prefab } from '~/engine';
import { bar, button, column, gap, label, page, row, skin, title, use } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * Three cards and two gaps of 10 come to 3 × 196 + 20 = 608.
 */
const WIDTH = 196;
const HEIGHT = 470;

/**
 * The 'mark' frame starts hidden and reaches 4 units past each edge, so two neighbouring marks
 * still leave 2 of the 10-unit gap.
 */
const post = (name: string) =>
  prefab(
    SiegePost,
    column(
      { w: WIDTH, h: HEIGHT },
      skin(
        'card',
        { w: WIDTH, h: HEIGHT, pad: [16, 12, 18, 12], gap: 8, align: 'center' },
        title('', name, { size: 32 }),
        column({ grow: 1 }, column({ name: 'hero', w: 0, h: 0, at: { left: '50%', bottom: 24 } })),
        label('guard', '', { size: 20, w: 170, h: 28, fit: true, align: 'center' }),
        label('vip', '', { size: 18, h: 24, quality: 5, align: 'center' }),
        bar('life', 'Green', { w: 168 }),
        label('state', '', { size: 22, h: 30, align: 'center' }),
      ),
      skin('selected', { name: 'mark', hidden: true, at: { left: -4, right: -4, top: -4, bottom: -4 } }),
    ),
  );
/**
 * Numbering starts at 1, so the entry at index 0 of posts is not used.
 */
const cells = [1, 2, 3].map(number => post(posts[number]!));

export default prefab(
  ImperialCityFightShowUI,
  page(
    '',
    { underBar: true, ground: 'bg/imperialCity/city_bg', gap: 16 },
    skin(
      'panel',
      { h: 76, pad: 14, align: 'center', justify: 'center' },
      timeLine('time', '距离攻城开始：', { size: 28, centred: true }),
    ),
    row(
      { gap: 10 },
      cells.map(cell => use<ImperialCityFightShowUI, SiegePost>('posts[]', () => cell)),
    ),
    gap(),
    button('', '攻城', 'enter', { caption: 'action', w: 260, h: 72, size: 32, self: 'center' }),
    gap(),
    siegeButtons(),
  ),
);
