/*
 * Lays out a page with the stock card, a strip of find slots and a list of places, and sets it
 * into the newOfficer frame at otherPanel.
 */
import { prefab } from '~/engine';
import { stockCard } from '~/officer/RoadPage';
import { findSlot } from '~/officer/XunFangTitleItem';
import XunFangUI from '~/officer/XunFangUI';
import { column, list, skin } from '~/ui/kit';
import newOfficer from './newOfficer';

/**
 * Each slot is added under the same name, finds[], so this number settles how many the component
 * gets.
 */
const SLOTS = 5;

export default prefab(
  XunFangUI,
  column(
    { gap: 12 },
    stockCard(),
    skin(
      'panelInset',
      { h: 152, dir: 'row', pad: [10, 16], justify: 'between' },
      Array.from({ length: SLOTS }, () => findSlot<XunFangUI>('finds[]')),
    ),
    list('places', 'module/newOfficer/xunfangItem'),
  ),
  newOfficer,
  'otherPanel',
);
