/*
 * Shows one city of a war and lets the player strike it. `init` stores the city and the map, then
 * `start` asks for the ranking of the city, and the answer goes to `draw`. When a battle has
 * ended, `refresh` loads the war's map again, takes the new record of the same city and asks for
 * the ranking once more, so that all parts are redrawn from fresh numbers.
 */
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import { Component, type Digits, type Label, type Node, type ProgressBar } from '~/engine';
import type { CorpsBattleRankVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type PlayerRow from '~/ui/kit/PlayerRow';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type HarmItem from './HarmItem';
import type WarMap from './WarMap';
import { type CityPair, citiesOf, keepMap, mapOf, phaseNow, shareText, type War } from './war';

const HERO = 4;

/** A city of a war: what it is worth, who holds or defends it, and who has struck hardest. */
export default class CountryWarCityInfo extends Component {
  cityNameT!: Label;
  progressBar!: ProgressBar;
  progressT!: Label;
  attackCityScoreT!: Label;
  challenge!: RewardStrip;
  breakReward!: RewardStrip;
  breakNode!: Node;
  leader!: PlayerRow;
  noBreakNode!: Node;
  garrison!: RewardStrip;
  power!: Digits;
  list!: tableView<HarmItem>;
  empty!: Node;
  btn_layout!: Node;
  oneKey!: Node;
  attacked!: Node;
  private city!: CityPair;
  private war!: War;
  /** Lies behind, with the attacks that are left. */
  private map!: WarMap;
  private callback?: () => void;

  /**
   * Has to run before `start`, which reads both `war` and `city`. The war is taken from the map,
   * so the two cannot differ.
   */
  init(city: CityPair, map: WarMap, callback?: () => void): void {
    Object.assign(this, { city, map, war: map.war, callback });
  }
  start(): void {
    this.getCorpsBattleRankRequest();
  }
  afterClose(): void {
    this.callback?.();
  }

  /** The city as it stands now, with those who have struck it. */
  private getCorpsBattleRankRequest(): void {
    act(this, {
      send: [this.war.ranks, { type: 3, cityId: this.city.xmlInfo.cityId }],
      // The answer can come after the panel was closed, so nothing is drawn once the component is
      // no longer valid.
      ok: ({ rankList }) => this.isValid && this.draw(rankList),
      toasts: { [-1]: Lang[100100] },
    });
  }

  draw(array: readonly CorpsBattleRankVo[]): void {
    const { xmlInfo, cityVo } = this.city;
    const { percent, corpsVo, corpsLeaderInfo } = cityVo;
    // `percent` is the share of the city still standing, so it must be 0 and a legion must be
    // named. With 0 and legion 7 the holder is shown; with 0.4, or with 0 and no legion, the
    // garrison is shown instead.
    const isHeld = !percent && !!corpsVo?.corpsId;
    this.cityNameT.string = xmlInfo.name;
    this.progressBar.progress = percent;
    this.progressT.string = shareText(percent);
    this.attackCityScoreT.string = `+${xmlInfo.reward1}`;
    this.challenge.show(xmlInfo.reward2);
    this.breakReward.show(xmlInfo.reward3);
    this.breakNode.active = isHeld;
    this.noBreakNode.active = !isHeld;
    if (isHeld) {
      // A level without a row gives 0 here, and the missing leader below gives an empty name, so a
      // gap in the data does not stop the drawing.
      const members = modelData.getCorpsByLevel(corpsVo.level)?.memberCount ?? 0;
      const { name = '', head = 0, vipLv: vip = 0 } = corpsLeaderInfo ?? {};
      this.leader.show({
        // Those who hold it grow with the city
        ...{ head, vip, power: corpsVo.power * (mapOf(this.war)?.cityLv || 1) },
        name: corpsVo.name,
        under: `${corpsVo.level}${Lang[101100]} ${corpsVo.memberNum}/${members}`,
        value: Lang[101604] + name,
      });
    } else {
      // The army row may be missing; its `npc` text is then undefined and goes to `readIds` as
      // such.
      const ids = readIds(modelData.getTeamNPCsInfoById(xmlInfo.bossArmy)?.npc);
      this.garrison.show(ids.map(id => ({ id, kind: HERO })));
      this.power.text = `-${convertMoneyNum2Str(xmlInfo.power)}`;
    }
    this.list.show({ array, isCross: this.war.isCross, maxHp: cityVo.maxHp });
    this.empty.active = !array.length;
    // Striking is offered while anything of the city stands. At 0 these buttons give way to
    // `attacked`, even if no legion holds the city.
    this.btn_layout.active = percent > 0;
    this.oneKey.active = timeUtil.titleOpen(this.war.oneKey);
    this.attacked.active = !percent;
  }

  /**
   * `times` is sent along as the number of strikes, 1 unless the caller gives another. The phase
   * is checked before sending: outside of `fight` the panel closes and `war.over` is returned as
   * the reason.
   */
  btn_challenge(_touch: unknown, times = 1): void {
    const { war, city } = this;
    const close = () => this.isValid && gameContext.closePanel(this.node);
    playBattle(this, {
      check: () => {
        if (phaseNow(war).name === 'fight') return undefined;
        close();
        return war.over;
      },
      send: [war.fights, { cityId: city.xmlInfo.cityId, times }],
      ended: () => this.refresh(),
      // Running out of attacks is the one refusal that keeps the panel open, since the map then
      // offers more of them. Any other failure closes it.
      failed: result => {
        if (result === war.none) this.map.buyAttacks();
        else close();
      },
      toasts: war.refusals,
    });
  }

  /** The whole record: the blow that breaks a city also changes who stands there. */
  private refresh(): void {
    // The panel may have been closed during the battle; then nothing is asked for.
    if (!this.isValid) return;
    const { war, map } = this;
    act(this, {
      send: [war.map],
      ok: body => {
        // The answer is kept and the map drawn even if this panel has closed meanwhile, as both
        // outlive it.
        keepMap(war, body);
        if (map.isValid) map.draw();
        // The new pair is matched by the identity of `xmlInfo`, which holds as long as the same
        // row objects are reused. If none matches, the old pair stays, so `city` is never
        // undefined.
        this.city = citiesOf(war).find(one => one.xmlInfo === this.city.xmlInfo) ?? this.city;
      },
      redraw: () => this.getCorpsBattleRankRequest(),
    });
  }
}
