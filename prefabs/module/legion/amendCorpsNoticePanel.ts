/*
 * Builds the notice editor, with a multiline field and a save button. The field's limit comes from
 * `longest.notice`, which keeps it in step with the legion data.
 */
import { longest } from '~/data/legions';
import { prefab } from '~/engine';
import AmendCorpsNoticePanel from '~/legion/home/AmendCorpsNoticePanel';
import { button, column, edit, label, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * `permissions_tip` covers the same box as the field, so it has to be hidden while the notice is
 * being edited.
 */
export default prefab(
  AmendCorpsNoticePanel,
  modal(
    '公会公告',
    { gap: 16 },
    column(
      { w: 504, h: 180 },
      edit('inputT', '写给大家的话', { ...FULL, w: 504, h: 180, maxLength: longest.notice, multiline: true }),
      column(
        { name: 'permissions_tip', justify: 'center', align: 'center', ...FULL },
        label('', Lang[101593], { size: 20, align: 'center' }),
      ),
    ),
    button('', Lang[101594], 'saveMethod', { self: 'center', w: 200 }),
  ),
);
