/*
 * Builds the page for strengthening a hero's whole equipment: tabs on top, two columns of
 * equipment cells around an anvil, the current and next master with their attributes, and at the
 * bottom one box for each tab. Cells, lights, names, ranges and boxes are written several times
 * under one array name, so the order in the tree is the order NewEquipMasterUI has to count on.
 */
import { prefab } from '~/engine';
import NewEquipMasterUI from '~/gear/equipment/NewEquipMasterUI';
import {
  button,
  column,
  dot,
  flow,
  iconButton,
  label,
  page,
  row,
  skin,
  sprite,
  tabs,
  title,
  use,
} from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';
import publicEquipItem from './publicEquipItem';

/**
 * Fills the parent from edge to edge, out of the flow; used for the background and for the boxes
 * that share one place.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * One side of the anvil, with three cells and a light for each. It is called twice, left side
 * first, so the left cells come before the right ones. A light is a point without size at 52, 52,
 * half the 104 width of publicEquipItem, and z 9 keeps its effect above the cell.
 */
const cells = () =>
  column<NewEquipMasterUI>(
    { justify: 'between' },
    ...[0, 1, 2].map(() =>
      column<NewEquipMasterUI>(
        {},
        use<NewEquipMasterUI, never>('cells[]', () => publicEquipItem as never),
        column({ name: 'lights[]', w: 0, h: 0, at: { left: 52, top: 52 }, z: 9 }),
      ),
    ),
  );

/** This master, and the next one. */
const named = (quality: number) =>
  column<NewEquipMasterUI>(
    { w: 280, gap: 2 },
    label('names[]', '', { size: 20, quality, w: 280, h: 28, align: 'center', fit: true }),
    label('ranges[]', '', { size: 18, quality: 4, w: 280, h: 26, align: 'center', fit: true }),
  );

/**
 * A bottom box that only shows text. All such boxes cover the same area, so two visible at once
 * would overlap.
 */
const hint = (...texts: string[]) =>
  column<NewEquipMasterUI>(
    { name: 'boxes[]', justify: 'center', align: 'center', gap: 8, ...full },
    ...texts.map(text => label<NewEquipMasterUI>('', text, { size: 20, quality: 5, align: 'center' })),
  );

/**
 * The arrows share one handler and differ by argument: 1 for left, 2 for right. The three boxes at
 * the end follow the order of the three tabs, so a new or moved tab needs the same change there.
 */
export default prefab(
  NewEquipMasterUI,
  page(
    '',
    {
      underBar: true,
      closeButton: 'close',
      behind: [sprite('ground', '', { cover: true, ...full })],
      gap: 10,
    },
    tabs('tabs', [Lang[101091], Lang[101092], Lang[103030]], 'onClickToggleHandler', { dots: 'tabDots[]' }),
    row(
      { h: 420, justify: 'between' },
      cells(),
      column(
        { grow: 1, align: 'center', justify: 'between', pad: [6, 0] },
        flow(
          { gap: 14, h: 52 },
          iconButton('@left', 'ui:arrowLeft', 'otherHeroEquipUp', { arg: 1 }),
          label('heroName', '', { size: 24 }),
          iconButton('@right', 'ui:arrowRight', 'otherHeroEquipUp', { arg: 2 }),
        ),
        column(
          { w: 200, h: 200, justify: 'center', align: 'center' },
          sprite('', 'sign/anvil', { scale: 1.6 }),
          column({ name: 'hammer', w: 0, h: 0, at: { left: 100, top: 70 } }),
          column({ name: 'effectLvUpNode', w: 0, h: 0, at: { left: 100, top: 40 }, z: 9 }),
        ),
        title('master', '', { size: 34 }),
      ),
      cells(),
    ),
    skin(
      'panelInset',
      { pad: [12, 18], gap: 4, align: 'center' },
      row({ w: 572, justify: 'between' }, named(5), named(2)),
      attributes('rows', { w: 560 }),
    ),
    column(
      { grow: 1 },
      column(
        { name: 'boxes[]', justify: 'center', align: 'center', gap: 6, ...full },
        label('luckHint', Lang[101093], { size: 20, quality: 5 }),
        flow(
          { gap: 24 },
          priceTag('cost', { icon: 'icon/item/money' }),
          button('@oneKey', Lang[101096], 'singleReinforcement', { w: 200 }, dot('oneKeyDot')),
        ),
      ),
      hint(Lang[101094], Lang[101095]),
      hint(Lang[103060]),
    ),
  ),
);
