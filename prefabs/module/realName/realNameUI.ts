/*
 * Builds a small gift window from a title, a text, a reward strip and one button, and uses it for
 * the real-name gift. The builder is exported and typed against PortalGift, so other windows of
 * that kind can share the layout and differ just in their words.
 */
import { prefab, type Tree } from '~/engine';
import type PortalGift from '~/events/channel/PortalGift';
import RealNameUI from '~/events/channel/RealNameUI';
import { button, label, modal, row } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/** What the player does on the portal's pages, and the gift for it. */
export const portalGift = (title: string, text: string, press: string, below = ''): Tree<PortalGift> =>
  modal<PortalGift>(
    title,
    { gap: 24 },
    label('', text, { size: 24, align: 'center' }),
    rewardStrip('rewards', { size: 100, named: true, side: 'center', w: 500 }),
    row({ justify: 'center' }, button('', press, 'press', { w: 220 })),
    !!below && label('', below, { size: 18, align: 'center', color: 0xb9c4e4 }),
  );

/**
 * No fourth text is passed, so below stays empty, its test gives false and the small note under
 * the button is left out.
 */
export default prefab(RealNameUI, portalGift('实名认证', '完成实名认证即可领取奖励', Lang[104046]));
