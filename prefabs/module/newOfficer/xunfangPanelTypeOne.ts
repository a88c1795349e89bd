/*
 * Fills the shared find dialog with a single item face and a button that does nothing but close
 * the panel.
 */
import { prefab } from '~/engine';
import { findDialog } from '~/officer/FindPanel';
import XunFangPanelTypeOne from '~/officer/XunFangPanelTypeOne';
import { button, closePanel } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

export default prefab(
  XunFangPanelTypeOne,
  findDialog(
    itemFace('face', { named: 200, self: 'center' }),
    button('', Lang[100225], closePanel, { w: 200, self: 'center' }),
  ),
);
