/*
 * Draws one place on the sea map, with either another player's ship from a record or the player's
 * own from goldLoadData. Both show methods first settle whether the place is visible at all, then
 * go through `tell`, which resets the cell, and only then start a count-down. When a count-down
 * ends, the map is told: it asks the server again for a foreign ship and claims the pay for the
 * own one.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Sprite } from '~/engine';
import type { GoldenRoadShipVo } from '~/net/messages.generated';
import { countDown } from '~/ui/kit/countDown';
import { timeLeft } from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { getLabelColor } from '~/ui/uiUtils/labels';
import { format } from '~/words/format';
import goldLoadData, { Ship } from './goldLoadData';
import type goldLoadUI from './goldLoadUI';
import { unmarked } from './ships';

/** Colours of the owner's name. */
const OWN = 2;
const OTHERS = 1;

/** A ship on the sea map. */
export default class goldLoadItem extends Component {
  ship!: Sprite;
  tag!: Label;
  owner!: Label;
  server!: Label;
  time!: Label;
  /** The map on which it sails. */
  map?: goldLoadUI;
  private record?: GoldenRoadShipVo;
  private stop?: () => void;

  show(map: goldLoadUI, record?: GoldenRoadShipVo): void {
    Object.assign(this, { map, record });
    const { playerVo, endTime = 0, quality = 1, bePlunderingTimes = 0 } = record ?? {};
    // A missing record falls back to no player and an end of 0, so an unfilled place hides itself
    // here.
    this.node.active = !!playerVo && endTime > timeUtil.getCurTime();
    if (!this.node.active) return;
    const { name = '', serverId = 0 } = playerVo!;
    const isNear = gameRoleDataManager.getIsSameServer(serverId);
    const isEmpty = bePlunderingTimes >= goldLoadData.maxUnAtkTimes;
    // Plundered out wins over the server: an emptied ship of the same server reads 掠夺殆尽.
    this.tell(quality, name, isEmpty ? '掠夺殆尽' : isNear ? '同服玩家' : '可掠夺');
    this.tellServer(serverId ? uiUtils.getServerInfoById(serverId).name : '');
    this.count(endTime, () => {
      this.node.active = false;
      map.askSoon();
    });
  }

  showOwn(map: goldLoadUI): void {
    Object.assign(this, { map, record: undefined });
    const { isOk } = goldLoadData.judgeIsHaveAward();
    this.node.active = isOk !== Ship.IDLE;
    if (!this.node.active) return;
    const isAtSea = isOk === Ship.AT_SEA;
    this.tell(goldLoadData.shipId, gameRoleDataManager.roleVo.userName, isAtSea ? '商船工作中' : '领 取');
    // Has to follow `tell`, which gives the name the colour of others.
    getLabelColor(this.owner, OWN);
    this.tellServer('');
    if (isAtSea) this.count(goldLoadData.endWorkingTime, () => map.claim());
  }

  private tellServer(name: string): void {
    this.server.string = name;
    this.server.node.active = !!name;
  }
  private count(until: number, over: () => void): void {
    this.stop = countDown(
      this,
      until,
      left => {
        this.time.string = timeLeft(left);
      },
      over,
    );
  }

  private tell(quality: number, owner: string, tag: string): void {
    this.ship.setPicture(`goldLoad/ship_${unmarked(quality).value}`);
    // The same cell is drawn again on each page turn, so the old count-down must end before
    // another writes to this label.
    this.stop?.();
    this.stop = undefined;
    this.time.string = '';
    getLabelColor(this.owner, OTHERS);
    this.owner.string = format('%s的商船', owner);
    this.tag.string = tag;
  }

  look(): void {
    if (this.record) uicreator.showThreeConcatOneUI(this, 1, this.record);
    else uicreator.showThreeConcatOneUI(this);
  }
}
