import FightClose from '~/battle/FightClose';
import { goOnLine } from '~/battle/result/bodyParts';
import { prefab } from '~/engine';
import { gap, label, tapArea } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/** Below the banner of a battle that counts damage. */
export default prefab(
  FightClose,
  tapArea(
    '',
    'onClose',
    { w: 600, h: 340, pad: [24, 20, 26, 20], gap: 12, align: 'center', silent: true },
    label('', '造成伤害', { size: 24, align: 'center' }),
    label('harmT', '0', { size: 36, quality: 5, align: 'center', outline: 3 }),
    label('wildBossT', Lang[101896], { size: 20, quality: 5, align: 'center', wrap: true, w: 520 }),
    rewardStrip('rewards', { size: 88, named: true, side: 'center', w: 540 }),
    gap(),
    goOnLine('timeT'),
  ),
);
