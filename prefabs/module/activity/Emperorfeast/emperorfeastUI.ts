/*
 * Fills a tab page with a list of feast rewards, whose claim and taken words are its own, and a
 * note below.
 */
import { tabPage } from '~/events/hub/TabPage';
import EmperorfeastUI from '~/events/welfare/EmperorfeastUI';
import { label } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default tabPage(
  EmperorfeastUI,
  { title: '皇家盛宴', text: Lang[100394], picture: 'banner/welcome', time: '' },
  rewardList('list', { size: 84, claimText: '赴 宴', takenText: '已享用', belowText: '' }),
  label('', Lang[100395], { size: 20, align: 'center' }),
);
