/*
 * Builds the legion's administration page: a summary card with rename and notice buttons, then
 * tabs for members and applications. Each tab has its own list and its own group of buttons at the
 * foot.
 */
import { prefab } from '~/engine';
import LegionAdminUI from '~/legion/home/LegionAdminUI';
import { legionFlag } from '~/legion/LegionFlag';
import { button, column, flow, label, list, page, skin, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Keeps the two buttons in the summary card alike and as wide as their 120 column.
 */
const small = { look: 'Blue', w: 120, minW: 120, h: 56, size: 20 } as const;
/**
 * Places the button groups over one another at the foot. `groups[]` follows the order of the tabs:
 * leaving the legion first, then the recruiting actions.
 */
const bar = { name: 'groups[]', align: 'center', ...FULL } as const;
const buttons = { h: 60, gap: 24 } as const;

/**
 * The lists fill the same space and carry the names themselves, as their columns have none.
 * `noMumber` lies in that space too and serves both tabs. `rename`, `notice` and `joinWay` are
 * named, so each can be changed apart from the button beside it.
 */
export default prefab(
  LegionAdminUI,
  page(
    '',
    { underBar: true },
    skin(
      'cardLight',
      { dir: 'row', h: 176, pad: [14, 16], gap: 16, align: 'center' },
      legionFlag('flag', { w: 96 }),
      column(
        { grow: 1, gap: 4 },
        flow(
          { h: 34, gap: 12, justify: 'start', align: 'center' },
          label('nameT', '', { size: 24 }),
          label('levelT', '', { size: 20, quality: 5 }),
        ),
        label('leaderT', '', { size: 20, h: 28, fit: true }),
        label('memberT', '', { size: 20, h: 28 }),
        label('noticeT', '', { size: 18, h: 52, fit: true, wrap: true, quality: 2 }),
      ),
      column(
        { w: 120, gap: 10 },
        button('@rename', '更 名', 'showRename', small),
        button('@notice', '改公告', 'showNotice', small),
      ),
    ),
    tabs('tabs', [Lang[101630], Lang[101631]], 'onClickToggleHandler', { dots: 'reds[]' }),
    column(
      { grow: 1 },
      column(FULL, list('members', 'module/legion/legionAdminItem')),
      column(FULL, list('applications', 'module/legion/legionOtherAdminItem')),
      nothing('noMumber', Lang[101634] + Lang[101635], { icon: 'sign/legion' }),
    ),
    column(
      { h: 64 },
      column(bar, flow(buttons, button('', Lang[101764], 'leave', { look: 'Red', w: 200 }))),
      column(
        bar,
        flow(
          buttons,
          button('@joinWay', '招募设置', 'showJoinWay', { look: 'Blue', w: 200 }),
          button('', '清空申请', 'rejectJoinCorpsRequest', { look: 'Red', w: 200 }),
        ),
      ),
    ),
  ),
);
