import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { TitleRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import {
  Component,
  type Digits,
  type Name,
  type Node,
  type Options,
  prefab,
  type Sprite,
  type Tree,
} from '~/engine';
import { column, digits, row, sprite, use } from '~/ui/kit';
import shaderUtil from '~/ui/tools/shaderUtil';
import uiUtils from '~/ui/uiUtils';

/** The grade of whoever is king of heroes at the time. */
const KING = 9;
const ATLAS = 'tavrin_border_tiles';

/** The emblem of an officer title, with its name and stars. */
export default class TitleBadge extends Component {
  light!: Node;
  flame!: Sprite;
  ground!: Sprite;
  title!: Sprite;
  stars!: Digits;

  /**
   * A title that is still to come is grey; `kingly` lets the king of heroes see his own colours, and `kingUntil` shows
   * them on another player.
   */
  show(
    { id, titleRank, icon, starNum }: TitleRow,
    { grey = false, kingly = false, kingUntil = 0 } = {},
  ): void {
    const until = kingly ? gameRoleDataManager.roleVo.heroKingEndTime : kingUntil;
    const isKing = timeUtil.judgeIsHeroKingTime(until, id);
    const grade = isKing ? KING : titleRank;
    uiUtils.loadOfficerFlame(grade, this.flame);
    uiUtils.loadOfficerNameBg(grade, this.ground);
    uiUtils.loadOfficerNameIcon(isKing ? `${icon}s` : icon, this.title);
    this.stars.prefix = `officerNum-${isKing ? 'r' : 'z'}_`;
    this.stars.text = starNum || '';
    this.light.active = !grey;
    shaderUtil.setShader(this.node, grey ? 1 : 0);
  }
}

const badge = prefab(
  TitleBadge,
  column(
    { w: 220, h: 236, align: 'center' },
    sprite('@light', 'ui:shine', { w: 220, h: 220, at: { left: 0, top: -26 } }),
    sprite('flame', '', { w: 156, h: 156 }),
    column(
      { w: 200, h: 56, margin: [-12, 0, 0, 0], justify: 'center', align: 'center' },
      sprite('ground', '', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      sprite('title', ''),
    ),
    row({ h: 34, justify: 'center' }, digits('stars', ATLAS, 'officerNum-z_', '5', { align: 'center' })),
  ),
);

/** `this.badge.show(modelData.getTitlesById(3)!)`. */
export const titleBadge = <C>(name: Name<C, TitleBadge>, options: Options = {}): Tree<C> =>
  use<C, TitleBadge>(name, () => badge, options);
