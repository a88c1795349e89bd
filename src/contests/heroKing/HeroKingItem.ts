/*
 * Draws one cell of the tournament tree and says how it is laid out. The hub passes a KingCell to
 * show, which fills either the half for a present player or the placeholder for an empty place,
 * and keeps cell and hub for a later tap. One component serves both phases: while the cell stands
 * for a group a tap opens that group, and once it stands for a finalist a tap opens the player's
 * team. The prefab at the end creates nodes under the names of the component's fields, and the tap
 * area calls press by name.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Label, type Node, prefab, type Sprite } from '~/engine';
import { addVipFrame } from '~/ui/badges';
import { column, flow, label, skin, sprite, tapArea } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import { lookAtTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { nearness } from '../tournament/BoutSide';
import { forms } from '../tournament/forms';
import { idOf, type KingCell, Stage } from './finals';
import heroKingData from './HeroKingData';
import type HeroKingUI from './HeroKingUI';
import { bonusText } from './sides';

/** A group with its leader, later one of the last eight. */
export default class HeroKingItem extends Component {
  ground!: Sprite;
  group!: Label;
  there!: Node;
  nobody!: Node;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  who!: Label;
  server!: Label;
  power!: Label;
  note!: Label;
  out!: Node;
  outText!: Label;
  private cell?: KingCell;
  private hub?: HeroKingUI;

  show(cell: KingCell, hub: HeroKingUI): void {
    const { group, player, isGroup, isMe, near, out } = cell;
    Object.assign(this, { cell, hub });
    this.ground.setFrame('ui', isMe ? 'cardLight' : 'card');
    const bonus = bonusText(player?.prop ?? 0);
    // An empty bonus is filtered out, so a group without one gets no trailing space.
    this.group.string = [format(Lang[105163], group), bonus].filter(Boolean).join(' ');
    // The two halves exclude each other, so both are set on each call; a cell that is drawn again
    // may have gained or lost its player.
    this.there.active = !!player?.playerVo;
    this.nobody.active = !player?.playerVo;
    this.out.active = !!out;
    this.outText.string = out;
    // Without a player the labels below keep their former texts, which do no harm because their
    // parent was hidden above.
    if (!player?.playerVo) return;
    const { name, head, vipLv, serverId, capacity, userId } = player.playerVo;
    uiUtils.loadPlayerIcon(head, this.head);
    addVipFrame(vipLv, this.vipFrame, this.vipNumber);
    this.who.string = name;
    uiUtils.getLabelColor(this.who, nearness(userId, serverId));
    this.server.string = uiUtils.getServerInfoById(serverId).name;
    this.power.string = convertMoneyNum2Str(capacity);
    // For a group, near is a count, and one above zero is enough for a note; for a single player
    // the question is whether the server is the same. The player's own cell takes precedence over
    // both.
    const isNear = isGroup ? near > 0 : gameRoleDataManager.getIsSameServer(serverId);
    const people = isGroup ? format(Lang[105164], near) : Lang[105166]!;
    this.note.string = isMe ? Lang[105161]! : isNear ? people : '';
  }

  press(): void {
    const { status } = heroKingData._data;
    // A tap does nothing before the cell was filled, or while the status is 0.
    if (!this.cell || !status) return;
    if (this.cell.isGroup) uicreator.showHeroKingXiaoZuSaiUI({ groupId: this.cell.group }, this.hub);
    else if (status >= Stage.FINALS && this.cell.player) lookAtTeam({ userId: idOf(this.cell.player) });
  }
}

const { face } = forms.throne;
/**
 * The 12 taken from the width matches the column's padding of 6 on either side, so a fitted line
 * stays inside the card.
 */
const line = { w: face.w - 12, fit: true, align: 'center' } as const;

export const kingCell = prefab(
  HeroKingItem,
  tapArea(
    '',
    'press',
    { ...face, pressed: 0.96 },
    sprite('ground', 'ui:card', { ...face, at: { left: 0, top: 0 } }),
    column(
      { ...face, pad: 6, align: 'center' },
      label('group', '', { size: 20, h: 26, quality: 5, ...line }),
      column(
        { name: 'there', align: 'center', hidden: true },
        portrait('head', { size: 76, vip: ['vipFrame', 'vipNumber'] }),
        label('who', '', { size: 20, h: 30, margin: [8, 0, 0, 0], ...line }),
        label('server', '', { size: 18, h: 24, ...line }),
        flow(
          { h: 26, gap: 2, align: 'center' },
          sprite('', 'icon/power', { w: 24, h: 24 }),
          label('power', '', { size: 18, quality: 5 }),
        ),
        label('note', '', { size: 18, h: 24, quality: 3, ...line }),
      ),
    ),
    column(
      { name: 'nobody', at: { left: 0, right: 0, top: 60 }, align: 'center', gap: 10 },
      sprite('', 'sign/helmet', { w: 72, h: 72, opacity: 120 }),
      label('', Lang[105207]!, { size: 18, color: 0xb9c4e4 }),
    ),
    skin(
      'stampOut',
      {
        name: 'out',
        hidden: true,
        w: 84,
        h: 44,
        rotation: -12,
        at: { left: 31, top: 48 },
        justify: 'center',
        align: 'center',
        z: 3,
      },
      label('outText', '', { size: 22, align: 'center', color: 0xffd0c4 }),
    ),
  ),
);
