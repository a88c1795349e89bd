/*
 * Builds the dialog that introduces the ranks, with a badge, a slogan, the rights and a button to
 * set out.
 */
import { prefab } from '~/engine';
import NewOfficerOpen from '~/officer/NewOfficerOpen';
import { titleBadge } from '~/officer/TitleBadge';
import { button, label, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The rights start as two blank lines, so the dialog has room for them before the text is set.
 */
export default prefab(
  NewOfficerOpen,
  modal(
    Lang[101913],
    {},
    titleBadge('badge', { self: 'center' }),
    label('', '完成任务，步步晋升，终成王者', { size: 22, align: 'center', self: 'center' }),
    label('rights', ' \n ', { size: 20, quality: 5, align: 'center', self: 'center', w: 480, wrap: true }),
    button('@go', '踏上征途', 'btn_go', { w: 220, self: 'center' }),
  ),
);
