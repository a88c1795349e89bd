/*
 * Builds the siege grand award window: one prize under the first heading and four under the
 * second.
 */
import ImperialCityBigAward, { ImperialCityBigItem } from '~/contests/siege/ImperialCityBigAward';
import { prefab } from '~/engine';
import { column, label, modal, skin, title, use } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

const item = prefab(
  ImperialCityBigItem,
  skin(
    'card',
    { w: 548, h: 122, pad: [8, 16], gap: 4 },
    label('nameT', '', { size: 20, h: 28 }),
    rewardStrip('content', { size: 72 }),
  ),
);
/**
 * Adds one entry to items[] per call. Five calls are made, so index 0 is the prize under the first
 * heading and 1 to 4 are the rest.
 */
const prize = () => use<ImperialCityBigAward, ImperialCityBigItem>('items[]', () => item);

export default prefab(
  ImperialCityBigAward,
  modal(
    Lang[100935],
    { w: 604 },
    title('', Lang[100936], { size: 28, h: 36 }),
    prize(),
    title('', Lang[100937], { size: 28, h: 36 }),
    column({ gap: 8 }, prize(), prize(), prize(), prize()),
  ),
);
