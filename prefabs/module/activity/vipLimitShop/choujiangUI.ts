/*
 * Builds the daily treasure draw modal: the rules, four reward groups, the draw button with its
 * dot, and a closing note. Each group shows the experience needed to open it and its rewards.
 */
import { prefab } from '~/engine';
import choujiangItem from '~/events/packs/choujiangItem';
import choujiangUI from '~/events/packs/choujiangUI';
import { button, dot, flow, label, modal, row, skin, sprite, use } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

const word = { size: 20 };

/**
 * The width of 576 is the modal's 624 less 24 of padding on each side, and the strip's 544 is that
 * less 16 on each side. A change to one width has to be carried through.
 */
const groupPrefab = prefab(
  choujiangItem,
  skin(
    'card',
    { w: 576, h: 164, pad: [8, 16, 10, 16], gap: 4 },
    sprite('ground', 'ui:card', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    flow(
      { h: 28, gap: 6, justify: 'center', align: 'center' },
      label('', '需要', word),
      label('paid', '', word),
      label('', '奖池经验开启', word),
    ),
    rewardStrip('rewards', { size: 84, named: true, side: 'center', w: 544 }),
  ),
);
/**
 * The four calls share one groupPrefab and fill groups[] from 0 to 3.
 */
const group = () => use<choujiangUI, choujiangItem>('groups[]', () => groupPrefab);

export default prefab(
  choujiangUI,
  modal(
    '每日寻宝',
    { w: 624, pad: [54, 24, 22, 24], gap: 8 },
    label('', '每日可免费抽奖一次，每次抽奖奖励不重复，\n抽完一组即可开启下一组。', {
      size: 18,
      align: 'center',
      wrap: true,
    }),
    group(),
    group(),
    group(),
    group(),
    row({ justify: 'center' }, button('drawButton', '免费抽奖', 'btn_choujiang', { w: 240 }, dot('dot'))),
    label('', Lang[105246], { size: 18, align: 'center', color: 0xb9c4e4 }),
  ),
);
