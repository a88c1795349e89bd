/*
 * Shows one ranking at a time: the first place large, the others in a list, and the player's own
 * standing below. init picks the tab before start builds the strip; a chosen tab then asks the
 * server, and take stores the answer and redraws. Until that answer comes, tabs.chosen may already
 * differ from index, which stays with the ranking on view. Honouring the first place changes its
 * fame and the dots, which are redrawn without asking again.
 */
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { onNewDay } from '~/data/server/newDay';
import { stores } from '~/data/stores';
import { Component, type Label, type Node } from '~/engine';
import type { getRankInfoBack, RankVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type TabStrip from '~/ui/kit/TabStrip';
import type tableView from '~/ui/list/tableView';
import { askForTeam, lookAtTeam } from '~/ui/otherTeam';
import { magicExplicit } from '~/ui/tools/commonUtil/heroEffects';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type RankFace from './RankFace';
import type RankMainItem from './RankMainItem';
import { rankingTabs } from './rankingTabs';

/** The first of these tabs can be honoured. */
const HONOURED = 6;
/**
 * Numbers of tabs, not the types sent to the server: tab 7 is asked for as type 13, tab 8 as 14.
 */
const SEASON = 7;
const PETS = 8;
const PET_SCALE = 0.75;
const HERO_SCALE = 0.9;

/** Who is the first of the server in what. */
export default class RankMainUI extends Component {
  tabs!: TabStrip;
  /** The first place, and all others. */
  top!: Node;
  first!: RankFace;
  model!: Node;
  popularity!: Node;
  fame!: Label;
  people_info!: Label;
  wishDot!: Node;
  list!: tableView<RankMainItem>;
  own!: Label;
  ownCaption!: Label;
  ownValue!: Label;

  /** The tab whose ranking is shown. */
  index = 0;
  rankList: RankVo[] = [];
  myRank = 0;
  firstInfo?: RankVo;
  fatherUI?: Node;

  init(tab?: number, host?: Node): void {
    const honoured = Array.from({ length: HONOURED }, (_, i) => i + 1);
    // A tab given by the caller wins. Otherwise it is the first one not yet honoured: with 1 and 2
    // done, tab 3. When all six are done it is tab 1.
    this.index = tab || honoured.find(one => !summonVo.judgeIsWorship(one)) || 1;
    this.fatherUI = host;
  }

  start(): void {
    // Hidden until a ranking with a first place has come.
    this.top.active = false;
    const faces = Object.entries(rankingTabs).map(([tab, row]) => {
      const type = Number(tab);
      const dot = () => type <= HONOURED && !summonVo.judgeIsWorship(type);
      return { type, icon: row!.icon, caption: row!.caption, dot };
    });
    this.tabs.show(faces, this.index);
    // Each can be honoured again
    onNewDay(this, () => {
      this.refreshPeopleCount();
      this.refershRed();
    });
  }

  /** A tab was chosen: it stays so once its ranking has come. */
  btnHandle(tab: number): void {
    // Before the first answer firstInfo is empty, so the opening tab gets through although index
    // already names it.
    if (this.firstInfo && tab === this.index) return;
    const back = () => {
      // Returns the strip to the ranking still on view, unless the player has moved on to another
      // tab or nothing was shown yet. The choice made here ends at the check above and sends
      // nothing.
      if (this.isValid && this.firstInfo && this.tabs.chosen === tab) this.tabs.choose(this.index);
    };
    act(
      this,
      {
        send: ['getRankInfo', { type: rankingTabs[tab]!.type }],
        ok: body => {
          // An answer that comes after the panel is gone or another tab was chosen is dropped; it
          // would otherwise replace the newer choice.
          if (!this.isValid || this.tabs.chosen !== tab) return;
          if (body.rankList.length) this.take(tab, body);
          else {
            uicreator.showToast(Lang[102238]);
            back();
          }
        },
        failed: back,
      },
      `tab ${tab}`,
    );
  }

  private take(tab: number, { rankList, myRank }: getRankInfoBack): void {
    // Set before the drawing, as the methods called below read the tab and the rank from the
    // panel.
    Object.assign(this, { index: tab, rankList, myRank });
    // Found by its rank, not by its position. Should nobody hold rank 1, all entries stay in the
    // list and the top is hidden.
    this.firstInfo = rankList.find(({ rank }) => rank === 1);
    const array = rankList.filter(entry => entry !== this.firstInfo);
    const data = { array, listUI: this, index: tab };
    // As many rows are filled anew where they stand
    if (this.list.getData().array.length === array.length) this.list.renew(data);
    else this.list.show(data);
    this.drawFirst();
    this.drawOwn();
    this.refershRed();
  }

  private drawFirst(): void {
    const { firstInfo, index } = this;
    this.top.active = !!firstInfo;
    if (!firstInfo) return;
    const { generalXmlId, generalIntensifyLevel, petId } = firstInfo;
    this.first.show(firstInfo, rankingTabs[index]!, true);
    const isPet = index === PETS;
    const model = (isPet ? modelData.getPetById(petId) : modelData.getHeroXmlInfo(generalXmlId))?.model;
    this.model.active = !!model;
    // Ten levels make one step of the model: level 27 gives 2. Pets have none.
    const reincarnateLevel = isPet ? 0 : Math.floor(generalIntensifyLevel / 10);
    if (model)
      magicExplicit(
        { model, reincarnateLevel },
        this.model,
        undefined,
        false,
        isPet ? PET_SCALE : HERO_SCALE,
      );
    this.popularity.active = index <= HONOURED;
    this.refreshPeopleCount();
  }

  private drawOwn(): void {
    const { index, myRank } = this;
    const { own, reached } = rankingTabs[index]!;
    // In the season a rank is written by its name if the store can tell it, otherwise as the
    // number. A rank of 0 means unranked and gets the words for that.
    const dan = index === SEASON ? stores.integralArenaData?.getInfoByRank?.(myRank) : undefined;
    this.own.string = `${Lang[100411]}${myRank ? dan?.rankName || myRank : Lang[100091]}`;
    this.ownCaption.string = `${own}：`;
    // Read from the player's own data at this moment; the server's answer carries just his rank.
    this.ownValue.string = reached();
  }

  /** How popular the first one is, and whether the player has honoured him today. */
  refreshPeopleCount(): void {
    this.fame.string = format(Lang[102246], this.firstInfo?.fame ?? 0);
    this.people_info.string = summonVo.judgeIsWorship(this.index) ? Lang[102239] : Lang[102240];
  }

  /**
   * Also run on a new day and after an honour, since both change what judgeIsWorship says.
   */
  refershRed(): void {
    this.tabs.refresh();
    this.wishDot.active = !summonVo.judgeIsWorship(this.index);
    gameContext.mainCity?.refreshRankRed?.();
  }

  wishBtn(): void {
    if (summonVo.judgeIsWorship(this.index)) uicreator.showToast(Lang[102247]);
    else uicreator.showWishUI(this);
  }

  /** Shows somebody's heroes, or his pets; those of the first place without an entry. */
  clickFirstFlameIcon(entry = this.firstInfo): void {
    if (!entry) return;
    // A pet ranking has to fetch the other player's team by his id before the pets can be shown.
    if (this.index === PETS) askForTeam(entry.userId, body => uicreator.showFightingBeastUI(body));
    else lookAtTeam(entry, this.fatherUI);
  }
}
