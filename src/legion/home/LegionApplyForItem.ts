/*
 * Draws one legion in the list of those to choose from and passes a tap on to the panel, which
 * sends the request. init keeps the legion and the panel, fills the row and lets standingOf decide
 * which of four nodes appears at the right.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { JoinWay } from '~/data/legions';
import modelData from '~/data/modelData';
import type { Node } from '~/engine';
import type LegionRow from '~/legion/LegionRow';
import type { CorpsVo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';
import type LegionApplyForUI from './LegionApplyForUI';

/** Where a player stands with a legion. */
export type Standing = 'applied' | 'full' | 'open' | 'closed';

/**
 * The order of the tests sets the priority. An application already made wins over everything, and
 * a full legion is 'full' even if joining is free: 30 members of 30 give 'full', 29 of 30 with
 * JoinWay.FREE give 'open', and any other way gives 'closed'.
 */
export function standingOf({ request, memberNum, joinWay }: CorpsVo, most: number): Standing {
  if (request) return 'applied';
  if (memberNum >= most) return 'full';
  return joinWay === JoinWay.FREE ? 'open' : 'closed';
}

/** A legion to join, or to ask. */
export default class LegionApplyForItem extends viewCell {
  legion!: LegionRow;
  /** What stands at the right, by the player's standing. */
  applied!: Node;
  full!: Node;
  open!: Node;
  closed!: Node;
  private vo?: CorpsVo;
  private fatherUI?: LegionApplyForUI;

  init(index: number, { array, fatherUI }: ListData<CorpsVo> & { fatherUI: LegionApplyForUI }): void {
    const vo = array[index];
    this.node.active = !!vo;
    Object.assign(this, { vo, fatherUI });
    if (!vo) return;
    const { name, level, lvLimit, memberNum, manifesto } = vo;
    // Without a row for the level the limit is 0, so the legion shows as full unless the player
    // has applied.
    const most = modelData.getCorpsByLevel(level)?.memberCount ?? 0;
    this.legion.show({
      flag: vo,
      name,
      tag: `${level}${Lang[101100]}`,
      facts: `${Lang[101632]}${memberNum}/${most}`,
      need: `${Lang[101650]}${lvLimit}`,
      isShort: gameRoleDataManager.roleVo.level < lvLimit,
      under: Lang[101649] + manifesto,
    });
    const standing = standingOf(vo, most);
    // The names of the standings are also the names of the node fields, so exactly one node stays
    // lit. A new standing needs a field and a place in this list.
    for (const one of ['applied', 'full', 'open', 'closed'] as const) this[one].active = one === standing;
  }

  join(): void {
    if (this.vo) this.fatherUI?.join(this.vo);
  }
}
