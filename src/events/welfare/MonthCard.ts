import modelData from '~/data/modelData';
import CardPage from './CardPage';

/** What the card for life brings at once. */
const FIRST_GIFT = 10140;

/** Cards that pay diamonds. */
export default class MonthCard extends CardPage {
  protected readonly cards = { buyType: 2, month: 1, life: 2, rule: 'refresh_2' } as const;
  protected override get first(): string {
    return String(modelData.getConfigById(FIRST_GIFT)?.value ?? '');
  }
}
