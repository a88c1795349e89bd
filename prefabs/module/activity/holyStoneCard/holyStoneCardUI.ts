/*
 * Builds a tab with two card offers side by side, month and life, each with its own purchase
 * handler, and a note below them.
 */
import { tabPage } from '~/events/hub/TabPage';
import HolyStoneCardUI from '~/events/packs/HolyStoneCardUI';
import { cardOffer } from '~/events/welfare/CardOffer';
import { label, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The prices are plain text inside the titles, so a price change has to be made here as well.
 */
export default tabPage(
  HolyStoneCardUI,
  { title: '圣石卡', text: '天天领圣石，圣石商店换好礼', picture: 'banner/treasure', time: '' },
  row(
    { justify: 'between' },
    cardOffer('month', 'monthbtnclick', {
      title: '30元月卡',
      icon: 'icon/item/monthcard',
      tag: Lang[100494],
      isLow: true,
    }),
    cardOffer('life', 'lifecardbtnclick', {
      title: '200元终身卡',
      icon: 'icon/item/superstone',
      tag: Lang[100495],
      isLow: true,
    }),
  ),
  label('', Lang[100491], { size: 20, align: 'center', color: 0xb9c4e4 }),
);
