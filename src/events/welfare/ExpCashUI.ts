/*
 * Gives `CashPage` its exchange type and the column of its limit.
 */
import CashPage from './CashPage';

/** Experience for heroes. */
export default class ExpCashUI extends CashPage {
  protected readonly type = 2;
  protected readonly limit = 'heroExpLimit';
}
