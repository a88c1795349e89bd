/*
 * Builds a tab with a monthly and a lifetime card offer side by side, each with its own purchase
 * handler, and a note below.
 */
import { tabPage } from '~/events/hub/TabPage';
import { cardOffer } from '~/events/welfare/CardOffer';
import MonthCard from '~/events/welfare/MonthCard';
import { label, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Only the life offer passes firstText, a caption for what the buyer receives at once.
 */
export default tabPage(
  MonthCard,
  { title: '月卡', text: '一次购买，天天有礼', picture: 'banner/treasure', time: '' },
  row(
    { justify: 'between' },
    cardOffer('month', 'monthbtnclick', {
      title: '30元月卡',
      icon: 'icon/item/monthcard',
      tag: Lang[100494],
    }),
    cardOffer('life', 'lifecardbtnclick', {
      title: '200元终身卡',
      icon: 'icon/item/emperor',
      tag: Lang[100495],
      firstText: '购买时立即获得',
    }),
  ),
  label('', Lang[100520], { size: 20, align: 'center', color: 0xb9c4e4 }),
);
