/*
 * Lays out the member dialog: a player card and three rows of buttons. The first row holds friend
 * and battle actions, the second the actions that depend on who is looking at whom, and the third
 * the management choices. OtherLegionMemberInfo shows and hides the named ones.
 */
import { prefab } from '~/engine';
import OtherLegionMemberInfo from '~/legion/home/OtherLegionMemberInfo';
import { playerCard } from '~/social/playerCard';
import { button, flow, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Defaults for the larger buttons. Spread it before any other look, since the later key wins: that
 * is how manage becomes Gold and kick Red.
 */
const wide = { w: 232, look: 'Blue' } as const;

/**
 * The dialog is 580 wide, and two wide buttons with their gap take 488 while three take 744, so
 * only two of the second row fit side by side. In funcList_bg playDetial tells its three buttons
 * apart by arg 1, 2 and 3.
 */
export default prefab(
  OtherLegionMemberInfo,
  modal(
    '成员信息',
    { w: 580, gap: 16 },
    playerCard(),
    flow(
      { h: 60, gap: 24, self: 'center' },
      button('@friend', Lang[101235], 'changeFriend', { ...wide, caption: 'friendT' }),
      button('', Lang[101230], 'battleInfo', wide),
    ),
    flow(
      { h: 60, gap: 24, self: 'center' },
      button('@mute', Lang[101763], 'shieldingSpeak', { ...wide, caption: 'muteT' }),
      button('@impeach', Lang[101766], 'dismissCorpsLeaderRequest', wide),
      button('@manage', Lang[101767], 'managementMethod', { ...wide, look: 'Gold' }),
      button('@kick', Lang[101771], 'kickOutCorpsRequest', { ...wide, look: 'Red' }),
      button('@leave', Lang[101764], 'outDetail', { ...wide, look: 'Red' }),
    ),
    flow(
      { name: 'funcList_bg', h: 60, gap: 12, self: 'center' },
      button('', Lang[101768], 'playDetial', { look: 'Blue', arg: 1, w: 160, size: 22 }),
      button('@appoint_btn', Lang[101770], 'playDetial', { look: 'Blue', arg: 2, w: 160, size: 22 }),
      button('@recall_btn', Lang[101769], 'playDetial', { look: 'Blue', arg: 3, w: 160, size: 22 }),
      button('', Lang[101771], 'kickOutCorpsRequest', { look: 'Red', w: 160, size: 22 }),
    ),
  ),
);
