/*
 * Lays out the window for the first chest: its rewards, an option to share with friends and the
 * button to receive it.
 */
import { prefab } from '~/engine';
import FirstforhelpUI from '~/events/help/FirstforhelpUI';
import { shareHint } from '~/events/help/shareHint';
import { button, check, label, modal, row, title } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * The tick box sits in a named row of its own, so FirstforhelpUI can hide the whole choice without
 * touching the box.
 */
export default prefab(
  FirstforhelpUI,
  modal(
    Lang[100421],
    { gap: 20 },
    title('', '第一个宝箱', { size: 34 }),
    label('', Lang[100423], { size: 22, align: 'center' }),
    rewardStrip('rewards', { size: 96, side: 'center', w: 500 }),
    row({ name: 'choice', justify: 'center' }, check('shares', '分享给好友', '')),
    row({ justify: 'center' }, button('', Lang[100350], 'receive', { w: 220 })),
    label('', Lang[100397], { size: 18, align: 'center', color: 0xb9c4e4 }),
    shareHint(),
  ),
);
