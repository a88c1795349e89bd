/*
 * Draws a war's map from the stored state that `war.ts` reads: city markers, legion flags, arrows,
 * attacks left and the countdown of the phase. Loading goes through the own legion's data, then
 * sends the map request, keeps the reply and draws. Opening a box or buying attacks changes the
 * stored map and redraws without a new request, while the end of a phase asks the server again.
 * Markers and arrow nodes are reused between draws, and the markers must exist before the arrows,
 * which look up their cities among them.
 */
import ModePanel from '~/contests/ModePanel';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import legionData from '~/data/stores/legionData';
import { findPrefab, type Label, Node, type ScrollView } from '~/engine';
import type LegionFlag from '~/legion/LegionFlag';
import type { CorpsBattleCorpsTargetVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import ArrowLine from './ArrowLine';
import CountryWarCityItem from './CountryWarCityItem';
import { openBox } from './openBox';
import { boxesLeft, citiesOf, keepMap, leftText, linesOf, mapOf, phaseNow, type War } from './war';

const CAPITAL = 3;
const ATTACKS = 10_130;
const colors = ['red', 'purple', 'green', 'blue'];
const captions = { closed: '战事未开', matched: '距开战：', fight: '距结束：' };

export type Legion = Pick<
  CorpsBattleCorpsTargetVo,
  'corpsId' | 'icon' | 'iconTitle' | 'name' | 'targetCityList'
>;

/** The map of a war: cities, the flags of those who fight, and arrows to what they attack. */
export default abstract class WarMap extends ModePanel {
  abstract readonly war: War;
  readonly mode = { title: '', state: () => this.load(), again: 10 };
  map!: ScrollView;
  land!: Node;
  lines!: Node;
  flags: LegionFlag[] = [];
  names: Label[] = [];
  timesT!: Label;
  caption!: Label;
  endTimeT!: Label;
  common_red!: Node;
  private readonly cities = new Map<number, CountryWarCityItem>();
  private stop?: () => void;

  private load(): void {
    const { war } = this;
    // The own flag stands there without a target, too
    legionData.know(this, () =>
      act(this, {
        send: [war.map],
        ok: body => keepMap(war, body),
        redraw: () => this.draw(),
        toasts: { [-1]: Lang[100100], [-2]: Lang[100101] },
      }),
    );
  }

  draw(): void {
    const { war } = this;
    const { count = 0 } = mapOf(war) ?? {};
    this.timesT.string = `${Lang[101623]}${count}/${modelData.getConfigById(ATTACKS)?.value ?? 0}`;
    const boxes = boxesLeft(war);
    const own = legionData.getOccupyCityIdList(war.isCross);
    this.common_red.active = boxes.length > 0;
    // Read before the loop fills the map of markers. Later draws find it filled and leave the
    // player's scroll position alone.
    const isFirst = !this.cities.size;
    for (const city of citiesOf(war)) {
      const { cityId } = city.cityVo;
      // The box has three states: undefined for a city that others hold, true while an own box
      // waits, false once it is taken.
      this.markerOf(cityId, city.xmlInfo.xy).show(
        city,
        own.includes(cityId) ? boxes.includes(cityId) : undefined,
      );
    }
    if (isFirst) this.lookAtCapital();
    this.showFlagNode();
    this.countPhase();
  }

  /**
   * Makes one marker per city and hands the same one back on later draws. The tap handler keeps
   * only the id, so `enter` looks up the city's state as it is at the tap.
   */
  private markerOf(id: number, xy: string): CountryWarCityItem {
    const known = this.cities.get(id);
    if (known) return known;
    const node = findPrefab('module/legion/countryWarCityItem')!.instantiate();
    const [x = 0, y = 0] = xy.split(',').map(Number);
    this.land.addChild(node);
    // A city's xy counts from the lower left corner of the land: "300,400" stands 300 right of its
    // left edge and 400 above its bottom.
    node.setPosition(this.land.left + x, this.land.bottom + y);
    const marker = node.getComponent(CountryWarCityItem)!;
    marker.tapped = () => this.enter(id);
    this.cities.set(id, marker);
    return marker;
  }

  private lookAtCapital(): void {
    const capital = modelData.getCitysByGroup(this.war.isCross).find(row => row.territorialLevel === CAPITAL);
    if (!capital) return;
    const [x = 0, y = 0] = capital.xy.split(',').map(Number);
    const { width, height } = this.map.view;
    // The offset runs down from the top, a city's y up from the bottom. With a land 1500 high, a
    // view 800 high and y = 900, it is 1500 - 900 - 400 = 200, which puts the capital in the
    // middle.
    this.map.scrollToOffset({ x: x - width / 2, y: this.land.height - y - height / 2 });
  }

  /** A box that can be opened is; otherwise the city's panel opens. */
  private enter(id: number): void {
    const { war } = this;
    const city = citiesOf(war).find(({ cityVo }) => cityVo.cityId === id);
    if (boxesLeft(war).includes(id)) openBox(this, war, id, () => this.draw());
    else if (city) uicreator.showCountryWarCityInfo(city, this, () => this.isValid && this.ask());
  }

  /** The own legion stands first, also without a target. */
  private showFlagNode(): void {
    const { corpsId } = gameRoleDataManager.roleVo;
    const { cityVoList = [], corpsTargetCityVoList = [] } = mapOf(this.war) ?? {};
    const { icon, iconTitle, name } = legionData.corpsVo;
    // Without a target the own legion is missing from the server's list, so an entry with no
    // cities is built for it. Index 0 is therefore the own legion, which `!i` relies on below.
    const mine: Legion = corpsTargetCityVoList.find(one => one.corpsId === corpsId) ?? {
      ...{ corpsId, icon, iconTitle, name },
      targetCityList: [],
    };
    const legions = [mine, ...corpsTargetCityVoList.filter(one => one.corpsId !== corpsId)];
    const lines: Parameters<ArrowLine['show']>[] = [];
    // The loop goes over the flags, not the legions: spare flags are hidden, and legions beyond
    // the last flag get neither flag nor arrows.
    this.flags.forEach((flag, i) => {
      const legion = legions[i];
      flag.node.active = !!legion;
      this.names[i]!.string = legion?.name ?? '';
      if (!legion) return;
      flag.show(legion);
      for (const id of linesOf(legion, cityVoList, !i)) {
        const city = this.cities.get(id)?.node;
        // An icon outside the four colours falls back to red: 2 gives `arrow_green`, 7 gives
        // `arrow_red`.
        if (city) lines.push([flag.node, city, `arrow_${colors[legion.icon] ?? colors[0]}`, !i]);
      }
    });
    lines.forEach((line, place) => void this.lineAt(place).show(...line));
    // Arrows left from a fuller draw go: with 3 lines and 5 children the last 2 are destroyed.
    for (const line of this.lines.children.slice(lines.length)) line.destroy();
  }

  private lineAt(place: number): ArrowLine {
    const known = this.lines.children[place];
    return known
      ? known.getComponent(ArrowLine)!
      : this.lines.addChild(new Node('line')).addComponent(ArrowLine);
  }

  /** At its end the phase is asked for anew, until the server has turned as well. */
  private countPhase(): void {
    // A countdown from an earlier draw would go on writing to the same label.
    this.stop?.();
    const { name, until } = phaseNow(this.war);
    this.caption.string = captions[name];
    this.endTimeT.string = '';
    // After the end of a war `until` is 0: nothing is counted and the time stays blank.
    if (!until) return;
    this.stop = countDown(
      this,
      until,
      left => {
        this.endTimeT.string = leftText(this.war, name, left);
      },
      () => this.askLater(),
    );
  }

  showRules(): void {
    uicreator.showHowToPlay(this.war.rules ?? '');
  }
  showRewards(): void {
    uicreator.showCountryWarRewordRankUI(() => this.isValid && this.ask(), this.war.isCross);
  }
  showRanks(): void {
    uicreator.showCountryWarRankUI(undefined, this.war.isCross);
  }
  /** Buys attacks of the day; they are there at once, and gone with it. */
  buyAttacks(): void {
    const { war } = this;
    if (phaseNow(war).name !== 'fight') {
      uicreator.showToast(war.over);
      return;
    }
    uicreator.showBuyCountUI(war.buys, mapOf(war)?.buyCount ?? 0, (bought: number) => {
      // Looked up again here, because a newer reply may have replaced the map while the dialog was
      // open.
      const map = mapOf(war);
      if (map) Object.assign(map, { buyCount: map.buyCount + bought, count: map.count + bought });
      if (this.isValid) this.draw();
    });
  }
}
