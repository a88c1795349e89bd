/*
 * Fills the shared cash page for hero experience, with a single still picture in place of moving
 * parts.
 */
import { cashPage } from '~/events/welfare/cashTree';
import ExpCashUI from '~/events/welfare/ExpCashUI';
import { sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

export default cashPage(
  ExpCashUI,
  { title: '经验兑换', text: '让英雄更快成长', picture: 'banner/quest', hint: Lang[102268] },
  sprite('', 'icon/item/heroexp', { w: 232, h: 232 }),
);
