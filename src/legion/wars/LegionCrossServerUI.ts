/*
 * Shows how the war between servers stands and leads to its map, rankings, shop and rewards.
 * `ModePanel` gets its data through `mode.state`, which loads the battle record and then calls
 * `draw`. From the record and the clock `draw` derives the phase, keeps it for `enter` and starts
 * a countdown to the phase's end, after which the state is asked for again.
 */
import ModePanel from '~/contests/ModePanel';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import legionData from '~/data/stores/legionData';
import type { Button, Label, Node } from '~/engine';
import type LegionFlag from '~/legion/LegionFlag';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import uicreator from '~/ui/uicreator';
import { getServerInfoById } from '~/ui/uiUtils/texts';
import Lang from '~/words/Lang';
import { crossWar, keepMap, leftText, phaseNow, type WarPhase } from './war';

/**
 * Has one caption for each phase `phaseNow` can name; a new phase needs an entry here and in the
 * texts of `draw`.
 */
const captions = { closed: '下一轮分组：', matched: '距开战：', fight: '距结束：' };

/** The war between servers: how it stands, who won the last one, and the ways into it. */
export default class LegionCrossServerUI extends ModePanel {
  readonly mode = { title: 'legion_crossWar', state: () => this.load(), again: 30 };
  winner!: Node;
  nobody!: Node;
  flag!: LegionFlag;
  nameT!: Label;
  leaderT!: Label;
  serverT!: Label;
  state!: Label;
  caption!: Label;
  time!: Label;
  enterButton!: Button;
  private phase: WarPhase = 'closed';
  private stop?: () => void;

  private load(): void {
    // The record lands in the shared `legionData`, where `draw` and `isPart` read it; the callback
    // just tells that it has arrived.
    legionData.getCrossCorpsBattleInfo(() => this.isValid && this.draw());
  }
  /** Called by the panels that open from here. */
  initList(): void {
    this.ask();
  }

  /** The own legion fights. */
  private get isPart(): boolean {
    const { corpsId } = gameRoleDataManager.roleVo;
    // Looked up afresh at each use, so leaving or changing the legion takes effect without a new
    // request.
    return legionData.crossCorpsBattleInfo.joinCorpsVoList.some(one => one.corpsId === corpsId);
  }

  draw(): void {
    // There may be no last winner, or one without a legion id; `nobody` is shown in both cases.
    const { firstVo } = legionData.crossCorpsBattleInfo;
    this.winner.active = !!firstVo?.corpsId;
    this.nobody.active = !this.winner.active;
    if (firstVo?.corpsId) {
      this.flag.show(firstVo);
      this.nameT.string = Lang[101700] + firstVo.name;
      this.leaderT.string = Lang[101701] + (firstVo.leadPlayerVo?.name ?? '');
      this.serverT.string = Lang[101702] + getServerInfoById(firstVo.serverId).name;
    }
    const { name, until } = phaseNow(crossWar);
    this.phase = name;
    // Entering takes both the phase `fight` and a legion that is part of the war. The button
    // merely looks idle otherwise, since `enter` tests both again to say what is missing.
    const isOpen = name === 'fight' && this.isPart;
    this.state.string = { closed: '本轮尚未开启', matched: '参战公会已经确定', fight: '各服公会正在交战' }[
      name
    ];
    this.enterButton.isIdle = !isOpen;
    this.caption.string = captions[name];
    // `draw` runs after each load, so the previous countdown has to end first; otherwise two would
    // write into `time`.
    this.stop?.();
    this.stop = countDown(
      this,
      until,
      left => {
        this.time.string = leftText(crossWar, name, left);
      },
      () => this.askLater(),
    );
  }

  showRules(): void {
    const rules = [
      Lang[101706],
      Lang[101707],
      Lang[101708],
      Lang[101709],
      Lang[101710],
      Lang[101711],
      Lang[101712],
    ];
    uicreator.showHowToPlay(rules.join(''));
  }
  showLegions(): void {
    // The list of pairs opens once legions are entered in the record; before that a toast
    // explains.
    if (legionData.crossCorpsBattleInfo.joinCorpsVoList.length) uicreator.showPartitionListUI(this);
    else uicreator.showToast(Lang[101703]);
  }
  showRanks(): void {
    uicreator.showCountryWarRankUI(undefined, true);
  }
  showShop(): void {
    uicreator.showLegionCrossServerShopUI();
  }
  /** Its first list is made from the map. */
  showRewards(): void {
    // The rewards panel draws its cities without asking the server, so the map is loaded and kept
    // before it opens.
    act(this, {
      send: [crossWar.map],
      ok: body => {
        keepMap(crossWar, body);
        if (this.isValid) uicreator.showCountryWarRewordRankUI(undefined, true);
      },
      toasts: { [-1]: Lang[100100], [-2]: Lang[100101] },
    });
  }
  enter(): void {
    // Not taking part is told first, even while the war is closed, because waiting would not help
    // there.
    if (!this.isPart) uicreator.showToast(Lang[101704]);
    else if (this.phase !== 'fight') uicreator.showToast(Lang[101705]);
    else uicreator.showLegionCrossWarUI(false, this);
  }
}
