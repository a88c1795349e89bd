/*
 * Draws one ship on the sea map, either from another player's record or, for the player's own,
 * from goldLoadData. Both ways first hide the node if there is nothing to show, then share one
 * method for picture, owner and tag, and set the time line with what happens at its end. The
 * record that was kept decides later what a click opens.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Label, type Sprite } from '~/engine';
import type { GoldenRoadShipVo } from '~/net/messages.generated';
import { format } from '~/ui/format';
import type TimeLine from '~/ui/kit/TimeLine';
import timeUtil from '~/ui/timeUtil';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import goldLoadData, { Ship } from './goldLoadData';
import type goldLoadUI from './goldLoadUI';
import { unmarked } from './ships';

/** A ship on the sea map. */
export default class goldLoadItem extends Component {
  ship!: Sprite;
  tag!: Label;
  owner!: Label;
  server!: Label;
  time!: TimeLine;
  /** The map on which it sails. */
  map?: goldLoadUI;
  private record?: GoldenRoadShipVo;

  show(map: goldLoadUI, record?: GoldenRoadShipVo): void {
    Object.assign(this, { map, record });
    const { playerVo, endTime = 0, quality = 1, bePlunderingTimes = 0 } = record ?? {};
    // A record without a player or with its time over hides the ship; a missing end counts as 0
    // and so as over. The code below relies on the player being there.
    this.node.active = !!playerVo && endTime > timeUtil.getCurTime();
    if (!this.node.active) return;
    const { name = '', serverId = 0 } = playerVo!;
    const isNear = gameRoleDataManager.getIsSameServer(serverId);
    const isEmpty = bePlunderingTimes >= goldLoadData.maxUnAtkTimes;
    // Plundered out comes first: such a ship says so even if its owner is from the same server.
    this.tell(quality, name, isEmpty ? '掠夺殆尽' : isNear ? '同服玩家' : '可掠夺');
    // Server 0 is not looked up and leaves the label empty.
    this.server.string = (serverId && uiUtils.getServerInfoById(serverId)?.name) || '';
    // Once the time is up the ship hides itself at once, and the map is asked to fetch anew.
    this.time.until(endTime, () => {
      this.node.active = false;
      map.askSoon();
    });
  }

  showOwn(map: goldLoadUI): void {
    // Dropping the record matters when an item is used again: otherwise a click would open the
    // ship shown before.
    Object.assign(this, { map, record: undefined });
    const { isOk } = goldLoadData.judgeIsHaveAward();
    this.node.active = isOk !== Ship.IDLE;
    if (!this.node.active) return;
    const isAtSea = isOk === Ship.AT_SEA;
    this.tell(goldLoadData.shipId, gameRoleDataManager.roleVo.userName, isAtSea ? '商船工作中' : '领 取');
    this.server.string = '';
    // Back from sea there is no end to wait for, so no time is given; either way the callback
    // claims through the map.
    this.time.until(isAtSea ? goldLoadData.endWorkingTime : undefined, () => map.claim());
  }

  private tell(quality: number, owner: string, tag: string): void {
    this.ship.setPicture(`goldLoad/ship_${unmarked(quality).value}`);
    this.owner.string = format('%s的商船', owner);
    this.tag.string = tag;
  }

  look(): void {
    if (this.record) uicreator.showThreeConcatOneUI(this, 1, this.record);
    else uicreator.showThreeConcatOneUI(this);
  }
}
