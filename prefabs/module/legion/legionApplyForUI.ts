/*
 * Builds the page for finding a legion: a search row, the list of results, and buttons to create
 * or quickly join one.
 */
import { prefab } from '~/engine';
import LegionApplyForUI from '~/legion/home/LegionApplyForUI';
import { button, column, edit, list, page, row } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

/**
 * Return in the search field and the search button both run `findCorpsRequest`; the end of editing
 * goes to its own handler. `create` is reached from the empty notice as well as from the button
 * below.
 */
export default prefab(
  LegionApplyForUI,
  page(
    '',
    { underBar: true },
    row(
      { gap: 12, align: 'center' },
      edit('search', Lang[104359], {
        grow: 1,
        ended: 'editingDidEnded',
        returned: 'findCorpsRequest',
      }),
      button('', '搜 索', 'findCorpsRequest', { look: 'Blue' }),
    ),
    column(
      { grow: 1 },
      list('tableView', 'module/legion/legionApplyForItem'),
      nothing('empty', '这里还没有公会，来创建第一个吧', {
        icon: 'sign/legion',
        way: [Lang[101659], 'create'],
      }),
    ),
    row(
      { justify: 'center', gap: 32 },
      button('', Lang[101659], 'create', { look: 'Blue', w: 200 }),
      button('', Lang[101660], 'fastJoin', { w: 200 }),
    ),
  ),
);
