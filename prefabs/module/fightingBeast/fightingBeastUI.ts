/*
 * Lays out the main pet screen and the frame its pages share. The panel puts the pet list, the
 * card of the pet, the empty 'otherPanel' and a notice into one area above the tabs. petPage wraps
 * the rows of a component in a dialog at the bottom and builds it on that panel, so a page such as
 * beastStar brings only its own content.
 */
import { type Component, type Kids, prefab } from '~/engine';
import FightingBeastUI, { tabNames } from '~/pets/FightingBeastUI';
import { button, column, iconButton, label, list, page, skin, sprite, tabs, use } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import beastNormal from './beastNormal';

/**
 * Stretches a node over its whole parent, so the pet's column and 'otherPanel' cover the same
 * area.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/** Height of a page below the pet. */
const PAGE = 430;
/** Height of the list of pets. */
export const LIST = 128;
/**
 * Keeps both arrows at one height; each adds its own left or right.
 */
const arrow = { top: 24 };

/**
 * The background ends PAGE above the bottom and the card keeps a bottom margin of PAGE, so both
 * stay clear of the 430 high dialog that petPage adds. All three have to use the same height, or
 * the pet slips behind the dialog or leaves a gap.
 */
const panel = prefab(
  FightingBeastUI,
  page(
    '战宠',
    {
      title: 'titleText',
      pad: [6, 16, 12, 16],
      gap: 8,
      behind: [
        sprite('', 'fightBeast/beastInfo_bg', {
          cover: true,
          at: { left: 0, right: 0, top: 0, bottom: PAGE },
        }),
      ],
    },
    column(
      { grow: 1 },
      column(
        { ...full },
        column(
          { name: 'listRow', h: LIST },
          list('list', 'module/fightingBeast/beastTitle', { across: true }),
          iconButton('@left', 'ui:arrowLeft', 'toLeft', { hidden: true, z: 9, at: { left: -14, ...arrow } }),
          iconButton('@right', 'ui:arrowRight', 'toRight', {
            hidden: true,
            z: 9,
            at: { right: -14, ...arrow },
          }),
        ),
        column(
          { grow: 1, justify: 'end', margin: [0, 0, PAGE, 0] },
          use('card', () => beastNormal),
          button('@reset', '重生', 'rebirth', {
            look: 'Blue',
            h: 48,
            size: 20,
            at: { left: 8, bottom: 140 },
          }),
        ),
      ),
      column({ name: 'otherPanel', ...full }),
      nothing('empty', '该玩家还没有战宠', { icon: 'sign/wolf-head' }),
    ),
    tabs('tabs', tabNames, 'chooseTab', { dots: 'redList[]' }),
    label('@viewed', '战斗开始时战宠会优先对敌方发动攻击', {
      size: 22,
      align: 'center',
      at: { left: 0, right: 0, bottom: 24 },
    }),
  ),
);

/**
 * A page with a layout of its own, as beastUp has, takes this panel and names 'otherPanel' itself.
 */
export default panel;

/** A page below the pet. */
export const petPage = <C extends Component>(type: new () => C, ...kids: Kids<C>) =>
  prefab(
    type,
    column<C>(
      { justify: 'end' },
      skin<C>('dialog', { h: PAGE, pad: [14, 24, 14, 24], gap: 6, align: 'center' }, ...kids),
    ),
    panel,
    'otherPanel',
  );
