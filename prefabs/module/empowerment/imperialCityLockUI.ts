/*
 * Builds the page shown between sieges: the last outcome and a countdown on top, a podium of
 * guards in the middle, then the selection rule and the shared siege buttons.
 */
import ImperialCityLockUI from '~/contests/siege/ImperialCityLockUI';
import { siegeButtons } from '~/contests/siege/siegeButtons';
import { prefab } from '~/engine';
import { flow, gap, label, page, skin } from '~/ui/kit';
import { podium } from '~/ui/kit/Podium';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * The rule text, including its figures of five, three and 6000, is fixed wording here, so it won't
 * follow a change in configuration.
 */
export default prefab(
  ImperialCityLockUI,
  page(
    '',
    { underBar: true, ground: 'bg/imperialCity/city_bg', gap: 16 },
    skin(
      'panel',
      { h: 116, align: 'center', justify: 'center' },
      flow(
        { dir: 'column', gap: 6, align: 'center' },
        label('outcome', '', { size: 22, align: 'center' }),
        timeLine('time', '距离守卫选拔：', { size: 28, centred: true }),
      ),
    ),
    gap(),
    podium('guards', '', { self: 'center' }),
    gap(),
    skin(
      'tip',
      { pad: [12, 16], align: 'center' },
      label('', '当天竞技场前五名，且跨服入围名单战力前三的\n玩家选为王城守卫，当选即可获得6000王城币', {
        size: 22,
        align: 'center',
        wrap: true,
        w: 560,
        lineHeight: 32,
      }),
    ),
    gap(),
    siegeButtons('@listButton'),
  ),
);
