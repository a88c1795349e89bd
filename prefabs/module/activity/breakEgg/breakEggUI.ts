/*
 * Lays out the egg-breaking tab: a strip with the two hammer counts and a button on top, and below
 * it a board with one tappable egg at each of its places. Names such as held and toGet and
 * handlers such as clickEgg tie the tree to breakEggUI, which fills in the numbers and answers the
 * taps.
 */
import { tabPage } from '~/events/hub/TabPage';
import { poolBoard } from '~/events/pools/board';
import { nests } from '~/events/pools/boards';
import breakEggUI from '~/events/pools/breakEggUI';
import { goldenEgg } from '~/events/pools/GoldenEgg';
import { button, flow, label, skin, sprite, tapArea } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The name is limited to the two count labels used here, and both show 0 until a value is written.
 */
const counted = (caption: string, name: 'held' | 'toGet') =>
  flow<breakEggUI>(
    { h: 34, gap: 6, justify: 'start', align: 'center' },
    label('', caption, { size: 22 }),
    label(name, '0', { size: 24, quality: 5 }),
  );

export default tabPage(
  breakEggUI,
  { title: '砸金蛋', text: '三枚一组，必藏大奖', picture: 'banner/treasure', time: Lang[100360], help: true },
  skin(
    'panelInset',
    { h: 72, dir: 'row', pad: [8, 16], gap: 24, align: 'center' },
    sprite('', 'icon/item/hammer', { w: 44, h: 44 }),
    counted(Lang[100361], 'held'),
    flow({ grow: 1, h: 34, justify: 'start', align: 'center' }, counted(Lang[100362], 'toGet')),
    button('', Lang[100349], 'clickHandler', { look: 'Blue', w: 132 }),
  ),
  poolBoard({
    picture: 'bg/flipCard/nests',
    board: nests,
    side: 212,
    // Places count from 0 but clickEgg receives a number from 1: the first place sends 1, the
    // ninth would send 9.
    place: i => tapArea('', 'clickEgg', { arg: i + 1, pressed: 0.96 }, goldenEgg('eggs[]')),
    foot: [
      label('', '每组大奖：', { size: 22 }),
      sprite('', 'icon/item/gold', { w: 36, h: 36 }),
      label('', '1000', { size: 24, quality: 5 }),
    ],
  }),
);
