/*
 * Puts a status, VIP digits, a name and a text on one line, followed by a tap area that starts
 * hidden. GAP comes from ChatItemPanel, so the class and this layout share one spacing.
 */
import { prefab } from '~/engine';
import ChatItemPanel, { GAP } from '~/social/ChatItemPanel';
import { digits, flow, label, rich, tapArea } from '~/ui/kit';

const size = 18;

export default prefab(
  ChatItemPanel,
  flow(
    { w: 560, h: 24, gap: GAP, justify: 'start', align: 'center' },
    label('statusT', '', { size }),
    digits('vip', 'tavrin_common', 'ChatVip-', '', { spacing: -5, scale: 1 }),
    rich('nameT', '', { size, wrap: false }),
    rich('richTextT', '', { size, wrap: false }),
    tapArea('@goBtn', 'goWay', { w: 72, h: 24, hidden: true }, label('goBtnT', '', { size, quality: 2 })),
  ),
);
