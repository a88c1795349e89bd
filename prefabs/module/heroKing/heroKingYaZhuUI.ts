import HeroKingYaZhuUI from '~/contests/heroKing/HeroKingYaZhuUI';
import { prefab } from '~/engine';
import { HIGHEST, label, list, modal } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/ui/Lang';

export default prefab(
  HeroKingYaZhuUI,
  modal(
    Lang[105218]!,
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    timeLine('time', '', { centred: true }),
    list('bouts', 'module/heroKing/heroKingYaZhuItem'),
    label('', Lang[105219]!, { size: 18, h: 26, self: 'center', align: 'center' }),
  ),
);
