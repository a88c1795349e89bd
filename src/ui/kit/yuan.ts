import { format } from '~/words/format';
import Lang from '~/words/Lang';
import commonUtil from '../tools/commonUtil';

/** A price or sum of money, as the edition writes it. */
export const yuan = (amount: number): string => format(Lang[100398], commonUtil.moneyTransfer(amount));
