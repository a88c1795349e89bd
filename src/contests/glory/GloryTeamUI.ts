import FightType from '~/data/enums/FightType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { call, type Label, moveTo, type Node, scaleTo, sequence, type Toggle, together } from '~/engine';
import type { gloryTeamFightBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { writePrice } from '~/ui/kit/costs';
import { holdTouches } from '~/ui/kit/holdTouches';
import { replayBattle } from '~/ui/kit/replayBattle';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import ModePanel, { state } from '../ModePanel';
import type TurnsLine from '../TurnsLine';
import type Bout from '../tournament/Bout';
import { ownTag } from '../tournament/BoutSide';
import gloryTeamData, { isWon, type Member, TEAM } from './gloryTeamData';
import { Search, searchPrice } from './prices';

const TURNS = 14;
/** Seconds between the results of two bouts, and until that of the fight lies in its place. */
const BOUT = 0.8;
const FLIGHT = 0.5;
const PAUSE = 1;

/** Searches for rivals that a day allows. */
const mostSearches = (): number => {
  const { vipLv } = gameRoleDataManager.roleVo;
  return Number(modelData.getVipItemByVipLv(vipLv)?.gloryTeamRefreshRivalTimes ?? 0);
};

const look = (one: Member) => ({ ...one, power: convertMoneyNum2Str(one.capacity) });

/** The player and two mates against three others, place against place. */
export default class GloryTeamUI extends ModePanel {
  readonly mode = {
    title: 'gloryTeam',
    slot: 18,
    shop: 25,
    state: state(['getGloryTeamInfo'], body => gloryTeamData.init(body), {
      says: Lang[103112],
      closes: true,
    }),
  } as const;

  season!: Node;
  over!: Node;
  wins!: Label;
  rank!: Label;
  bouts: Bout[] = [];
  /** Over places without a mate, and without a rival. */
  invitations: Node[] = [];
  vacancies: Node[] = [];
  /** Where two fight right now. */
  clashes: Node[] = [];
  /** How the fight ended for the player's side, and for the other. */
  won: Node[] = [];
  lost: Node[] = [];
  /** The victory on its way to the winner's side. */
  token!: Node;
  price!: Label;
  auto!: Toggle;
  turns!: TurnsLine;
  /** Results that are shown: fewer than there are while a fight is on. */
  private told: number = TEAM.length;
  /** The fight that is on. */
  private present?: gloryTeamFightBack;
  private wasLeft = false;
  /** The player has agreed that the automatic search costs something. */
  private mayPay = false;
  private free = () => {};

  draw(): void {
    const isOpen = gloryTeamData.isOpen();
    this.season.active = isOpen;
    this.over.active = !isOpen;
    if (!isOpen) {
      uicreator.showToast(Lang[101458]);
      return;
    }
    const { winCount, myRank, rivalCount } = gloryTeamData.gloryTeamInfo;
    this.wins.string = String(winCount);
    this.rank.string = myRank < 0 ? Lang[100091] : String(myRank);
    writePrice(this.price, searchPrice(Search.Rivals, rivalCount));
    this.drawTurns();
    this.drawTeams();
  }

  private drawTurns(): void {
    const { count, most, left } = gloryTeamData.turns();
    this.turns.show(`${Lang[101451]} ${count}/${most}`, left, () => this.drawTurns());
  }

  drawTeams(): void {
    const { ourResult } = gloryTeamData.gloryTeamInfo;
    const [ours, theirs] = [gloryTeamData.myTeams, gloryTeamData.enemyTeams];
    for (const position of TEAM) {
      const [one, other] = [ours[position], theirs[position]];
      const result = position < this.told ? ourResult[position] : undefined;
      const won = result === undefined ? undefined : result === 0;
      const odds = one && other && !ourResult.length && (one.capacity >= other.capacity ? '占优' : '劣势');
      this.bouts[position]!.show({
        sides: [
          one && { ...look(one), won, tag: ownTag(one.userId), notes: odds ? [odds] : [] },
          other && { ...look(other), won: won === undefined ? undefined : !won },
        ],
        replay: won !== undefined,
      });
      this.invitations[position]!.active = !one;
      this.vacancies[position]!.active = !other;
      const fights = !!this.present && position === this.told;
      this.clashes[position]!.active = fights;
      if (fights) this.bouts[position]!.versus.active = false;
    }
    const isDone = ourResult.length > 0 && !this.present;
    const winner = isWon(ourResult) ? 0 : 1;
    [0, 1].forEach(side => {
      this.won[side]!.active = isDone && side === winner;
      this.lost[side]!.active = isDone && side !== winner;
    });
  }

  /** Once the season is over there is nothing left to do here. */
  private inSeason(): boolean {
    if (gloryTeamData.isOpen()) return true;
    uicreator.showToast(Lang[101458]);
    gameContext.closePanel(this.node);
    return false;
  }

  private objection(): string | undefined {
    const { ourResult } = gloryTeamData.gloryTeamInfo;
    if (!gloryTeamData.enemyTeams.every(Boolean)) return Lang[104018];
    if (ourResult.length) return Lang[101461];
    if (gloryTeamData.turns().count <= 0) return Lang[101050];
    return gloryTeamData.IsCanBattle() ? undefined : Lang[101462];
  }

  fight(): void {
    if (!this.inSeason()) return;
    act(this, {
      check: () => {
        const objection = this.objection();
        if (objection === undefined) this.free = holdTouches(this);
        return objection;
      },
      send: ['gloryTeamFight'],
      ok: body => {
        gloryTeamData.setBattleResult(body);
        this.present = body;
        if (this.isValid && this.running) this.begin();
        else this.settle();
      },
      failed: () => this.free(),
    });
  }

  /** One bout after the other, then the result of all. */
  private begin(): void {
    this.told = 0;
    this.drawTurns();
    this.drawTeams();
    this.schedule(this.tell, BOUT, TEAM.length - 1);
  }

  private tell = (): void => {
    this.told++;
    this.drawTeams();
    if (this.told < TEAM.length) return;
    const { token } = this;
    const place = this.won[isWon(this.present?.ourResult ?? []) ? 0 : 1]!;
    const from = { x: token.x, y: token.y };
    token.active = true;
    token.scale = 0.2;
    const arrived = () => {
      token.active = false;
      token.setPosition(from.x, from.y);
      this.conclude();
    };
    token.runAction(
      sequence(
        scaleTo(FLIGHT, 1.6),
        together(moveTo(FLIGHT, place.x, place.y), scaleTo(FLIGHT, 1)),
        call(arrived),
      ),
    );
  };

  /** Once all of the fight was told. */
  private conclude(): void {
    if (!this.settle(() => this.searchOn())) return;
    this.draw();
    act(
      this,
      {
        send: ['getGloryTeamInfo'],
        ok: body => gloryTeamData.init(body),
        redraw: () => this.draw(),
      },
      'place',
    );
  }

  /** The fight is over, whether all of it was seen or not. Answers whether there was one; `read` follows what it brought. */
  private settle(read?: () => void): boolean {
    const { present } = this;
    this.present = undefined;
    this.told = TEAM.length;
    this.unschedule(this.tell);
    this.free();
    if (!present) return false;
    const { ourResult, rewardInfo } = present;
    if (isWon(ourResult)) globalManager.receiveAndShow(rewardInfo, false, read);
    else {
      uicreator.showToast(format(Lang[101463], rewardInfo[0]?.num ?? 0));
      read?.();
    }
    return true;
  }

  /** Whoever leaves in the middle of a fight finds its result. */
  onDisable(): void {
    this.wasLeft = this.settle();
  }
  onEnable(): void {
    if (this.wasLeft) this.ask();
    this.wasLeft = false;
  }

  /** The box for the automatic search was ticked, or the tick taken away. */
  ticked(): void {
    this.mayPay = false;
  }

  /** With the box ticked it looks for the next rivals by itself, while a turn is left. The first price is asked for. */
  private searchOn(): void {
    if (!this.isValid || !this.auto.isChecked || gloryTeamData.turns().count <= 0) return;
    const { rivalCount } = gloryTeamData.gloryTeamInfo;
    const price = searchPrice(Search.Rivals, rivalCount);
    if (!price || this.mayPay || rivalCount >= mostSearches()) {
      this.refresh();
      return;
    }
    // Ticked again only by a yes
    this.auto.isChecked = false;
    const agree = () => {
      this.auto.isChecked = this.mayPay = true;
      this.refresh();
    };
    const dearest = searchPrice(Search.Rivals, mostSearches() - 1);
    const question = `自动匹配下一组对手需要${price}钻石，之后每次最多${dearest}钻石。是否继续自动匹配？`;
    uicreator.showConfirmLayer(question, agree, undefined, Lang[101453], this.node);
  }

  refresh(): void {
    if (!this.inSeason()) return;
    const { rivalCount } = gloryTeamData.gloryTeamInfo;
    act(this, {
      check: () => (rivalCount >= mostSearches() ? Lang[101464] : undefined),
      diamonds: searchPrice(Search.Rivals, rivalCount),
      pause: PAUSE,
      send: ['gloryTeamMatchRival'],
      ok: ({ rivalList }) => gloryTeamData.setRivals(rivalList),
      redraw: () => this.draw(),
    });
  }

  exchange(): void {
    if (!this.inSeason()) return;
    act(this, {
      send: ['gloryTeamChangeTeammatePosition'],
      ok: () => {
        if (!gloryTeamData.exchangeFriend()) uicreator.showToast(Lang[101459]);
      },
      redraw: () => this.drawTeams(),
      toasts: { other: Lang[101460] },
    });
  }

  choose(_: unknown, position: number): void {
    if (this.inSeason()) uicreator.showGloryTeamSelectFriendUI(position, this);
  }

  replay(bout: Bout): void {
    const position = this.bouts.indexOf(bout);
    if (this.inSeason()) replayBattle(this, FightType.GLORY_PLAYBACK, ['gloryTeamFightData', { position }]);
  }

  buy(): void {
    if (!this.inSeason()) return;
    const info = gloryTeamData.gloryTeamInfo;
    uicreator.showBuyCountUI(TURNS, info.buyfightCount, (count: number) => {
      gloryTeamData.addTurns(count);
      gloryTeamData.gloryTeamInfo.buyfightCount += count;
      if (this.isValid) this.drawTurns();
    });
  }

  showAwards(): void {
    if (this.inSeason()) uicreator.showGloryTeamAwardUI();
  }
  showRanking(): void {
    if (this.inSeason()) uicreator.showGloryTeamRankUI();
  }
  showRules(): void {
    uicreator.showHowToPlay(Lang[101466]);
  }
}
