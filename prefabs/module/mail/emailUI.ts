/*
 * Builds the mailbox page: the list of mails, a line of text and the two buttons that act on many
 * mails at once. The empty notice shares the list's column, so it appears in the list's area.
 */
import { prefab } from '~/engine';
import EmailUI from '~/social/EmailUI';
import { button, column, dot, label, list, page, row } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  EmailUI,
  page(
    '邮件',
    {},
    column(
      { grow: 1 },
      list('list', 'module/mail/emailItem'),
      nothing('empty', Lang[101810], { icon: 'icon/mail' }),
    ),
    label('des', ' ', { size: 18, align: 'center', self: 'center' }),
    row(
      { justify: 'center', gap: 40 },
      button('', Lang[101248], 'oneKeyToRemove', { look: 'Blue', w: 200 }),
      button('takeAll', Lang[101036], 'oneKeyToGet', { w: 200 }, dot('dot')),
    ),
  ),
);
