import CardPage from '../welfare/CardPage';

/** Cards that pay holy stones, for their own shop. */
export default class HolyStoneCardUI extends CardPage {
  protected readonly cards = { buyType: 7, month: 3, life: 4, rule: 'refresh_13' } as const;
}
