/*
 * Builds the page of ranks, where three tabs switch between the officer panel and a second panel
 * that starts empty. The officer panel shows the badge with its rights, then the present rank with
 * its progress and daily reward, and below them the tasks. When the tasks are done or the highest
 * rank is reached, another node takes the place of the list. The script NewOfficer decides what is
 * seen, as the nodes merely lie over each other.
 */
import { prefab } from '~/engine';
import NewOfficer from '~/officer/NewOfficer';
import { titleBadge } from '~/officer/TitleBadge';
import {
  bar,
  button,
  card,
  column,
  dot,
  flow,
  iconButton,
  label,
  list,
  page,
  skin,
  sprite,
  tabs,
  title,
} from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Stretches a node over its parent; spread into other options, or passed alone as for the task
 * list.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * 'ready' and 'max' start hidden and fill the same column as the tasks, so the list has to be
 * hidden when one of them appears. The badge panel keeps 56 of padding at its sides for the
 * arrows; at top 121 they leave 48 in the middle of its 290. The rights are 264 wide to match
 * newOfficerWangItem. 'otherPanel' has no children here and gives the other tabs a place for their
 * contents.
 */
export default prefab(
  NewOfficer,
  page(
    '',
    { underBar: true, closeButton: 'close' },
    tabs('tabs', [Lang[101913], Lang[101914], Lang[101915]], 'checkHandleBtn', { dots: 'dots[]' }),
    column(
      { grow: 1 },
      column(
        { name: 'officerPanel', gap: 12, ...FULL },
        skin(
          'panel',
          { h: 290, dir: 'row', pad: [16, 56], gap: 12, align: 'center' },
          titleBadge('badge'),
          column(
            { grow: 1, h: 250, gap: 8 },
            title('motto', '', { size: 30, align: 'left' }),
            list('rights', 'module/newOfficer/newOfficerWangItem', { w: 264 }),
            label('T_showHint', '', { size: 18, w: 264, h: 26, fit: true, color: 0xb9c4e4 }),
          ),
          skin(
            'tag',
            { name: 'icon_next', at: { left: 16, top: 12 }, pad: [4, 14] },
            label('', '下一段位', { size: 18 }),
          ),
          iconButton('', 'ui:btnHelp', 'showRules', { at: { right: 12, top: 12 } }),
          iconButton('@left', 'ui:arrowLeft', 'btn_turnLeft', { at: { left: 4, top: 121 } }),
          iconButton('@right', 'ui:arrowRight', 'btn_turnRight', { at: { right: 4, top: 121 } }),
        ),
        card(
          { light: true, h: 88 },
          column(
            { grow: 1, gap: 8 },
            flow(
              { h: 30, gap: 8, justify: 'start', align: 'center' },
              label('', '当前段位', { size: 20 }),
              label('present', '', { size: 24, quality: 5 }),
              label('T_slider', '0/0', { size: 20, quality: 2 }),
            ),
            bar('bar', 'Gold'),
          ),
          button('', Lang[101922], 'dayAwardBtn', { look: 'Blue', w: 150 }, dot('salaryDot')),
        ),
        column(
          { grow: 1 },
          list('tasks', 'module/newOfficer/newOfficerItem', FULL),
          column(
            { name: 'ready', hidden: true, justify: 'center', align: 'center', gap: 24, ...FULL },
            label('', '任务全部完成，可以晋升了', { size: 24, align: 'center' }),
            button('@guide_btn_Up', '晋升', 'upBtn', { w: 240, size: 28 }),
          ),
          column(
            { name: 'max', hidden: true, justify: 'center', align: 'center', gap: 16, ...FULL },
            sprite('', 'ui:rank1', { w: 112, h: 112 }),
            label('', Lang[105281], { size: 24, align: 'center', quality: 5 }),
          ),
        ),
      ),
      column({ name: 'otherPanel', ...FULL }),
    ),
  ),
);
