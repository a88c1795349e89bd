import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { type Restored, restore } from '~/data/kit/restore';
import timeUtil from '~/data/timeUtil';
import { decode } from '~/net/codec';
import type { getGloryTeamInfoBack, gloryTeamFightBack, SimplePlayerVo } from '~/net/messages.generated';

const MOST = 10_204;
const INTERVAL = 10_205;
/** Positions of a team; the player stands at the first. */
export const TEAM = [0, 1, 2] as const;

export type Member = Pick<SimplePlayerVo, 'userId' | 'name' | 'serverId' | 'head' | 'vipLv' | 'capacity'>;
type Team = (Member | undefined)[];

const placed = (list: getGloryTeamInfoBack['rivalList'], position: number): Member | undefined =>
  list.findLast(({ location }) => location === position)?.playerVo;

/** Of three bouts two win the fight; 0 says that the player's side won one. */
export const isWon = (results: readonly number[]): boolean =>
  results.filter(result => result === 0).length * 2 > TEAM.length;

/** Teams of three: the server's record of the player's season, by which both teams are told. */
class GloryTeamData {
  gloryTeamInfo = { ...decode('getGloryTeamInfoBack', new Uint8Array()) };

  init(info: getGloryTeamInfoBack): void {
    this.gloryTeamInfo = info;
  }

  isOpen(): boolean {
    const { beginTiem, endTime } = this.gloryTeamInfo;
    const now = timeUtil.getCurTime();
    return now >= beginTiem && now <= endTime;
  }

  /** The player and two mates. */
  get myTeams(): Team {
    const { userId = 0, userName: name, headIcon, vipLv, capacity } = gameRoleDataManager.roleVo;
    const serverId = Number(gameRoleDataManager.serverInfo?.zoneid ?? 0);
    const me = { userId, name, serverId, head: Number(headIcon), vipLv, capacity };
    return TEAM.map(position => (position ? placed(this.gloryTeamInfo.teammateList, position) : me));
  }

  get enemyTeams(): Team {
    return TEAM.map(position => placed(this.gloryTeamInfo.rivalList, position));
  }

  /** Both teams are whole. */
  IsCanBattle(): boolean {
    return [...this.myTeams, ...this.enemyTeams].every(Boolean);
  }

  /** Turns by now: the record is brought up to date, so that a spent one begins to come back only then. */
  turns(): Restored & { most: number } {
    const info = this.gloryTeamInfo;
    const most = configured(MOST);
    const { fightCount, lastRecoverFightCountTime: last } = info;
    const made = restore(fightCount, last, most, configured(INTERVAL), timeUtil.getCurTime());
    info.fightCount = made.count;
    info.lastRecoverFightCountTime = made.since;
    return { ...made, most };
  }

  addTurns(num: number): void {
    this.turns();
    this.gloryTeamInfo.fightCount = Math.max(0, this.gloryTeamInfo.fightCount + num);
  }

  /** Takes in a fight that the server has counted. */
  setBattleResult({ ourResult }: Pick<gloryTeamFightBack, 'ourResult'>): void {
    this.addTurns(-1);
    this.gloryTeamInfo.ourResult = ourResult;
    if (isWon(ourResult)) this.gloryTeamInfo.winCount++;
  }

  setRivals(rivalList: getGloryTeamInfoBack['rivalList']): void {
    Object.assign(this.gloryTeamInfo, { rivalList, ourResult: [] });
    this.gloryTeamInfo.rivalCount++;
  }

  /** Whoever stood there goes. */
  setMate(playerVo: SimplePlayerVo, location: number): void {
    const { teammateList } = this.gloryTeamInfo;
    this.gloryTeamInfo.teammateList = [
      ...teammateList.filter(mate => mate.location !== location),
      { location, playerVo },
    ];
  }

  /** The two mates change places; one alone stays. */
  exchangeFriend(): boolean {
    const { teammateList } = this.gloryTeamInfo;
    if (!placed(teammateList, 1) || !placed(teammateList, 2)) return false;
    this.gloryTeamInfo.teammateList = teammateList.map(({ location, playerVo }) => ({
      location: TEAM.length - location,
      playerVo,
    }));
    return true;
  }
}

export default new GloryTeamData();
