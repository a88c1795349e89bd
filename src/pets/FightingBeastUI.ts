/*
 * Holds the pet panel together: the row of pets, the card, the tabs and the page of the chosen
 * tab. `init` decides whose pets are shown, `start` sorts them and selects the first, and from
 * then on each choice sets `dataVo` or `downIndex` and calls `draw`. Pages get the panel itself,
 * read the chosen pet from it and report changes through `took` or `sendToBattle`. Another
 * player's team comes with its own pets and fighter, while one's own are read from the store and
 * the role.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import fightBeastData from '~/data/stores/fightBeastData';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import type { PetRecord, TeamRecord } from '~/data/vo/records';
import TeamVo from '~/data/vo/TeamVo';
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import type BeastNormal from './BeastNormal';
import type BeastTitles from './BeastTitles';

/** The pages, by the numbers of their tabs. */
export const tabNames = ['战宠信息', '升级', '升星', '进化', '图鉴'];
/**
 * Names of `uicreator` methods in the order of `tabNames`; tab 1 is at index 0, so both lists must
 * change together.
 */
const pages = ['showBeastInfo', 'showBeastUpLevel', 'showBeastStar', 'showBeastUp', 'showBeastMaps'] as const;
const INFO = 1;
const EVOLUTION = 4;
const BONDS = 5;
/** Grade from which pets have a second form. */
const EVOLVES = 7;
/** What `rebirth` calls pets. */
const PET = 8;
const TOO_YOUNG = '该战宠无法重生';

/** All pets: who they are, how they grow, and what bonds they have. With another player's team it only shows his. */
export default class FightingBeastUI extends Component {
  titleText!: Label;
  list!: tableView<BeastTitles>;
  listRow!: Node;
  left!: Node;
  right!: Node;
  card!: BeastNormal;
  reset!: Node;
  /** Holds the page of the chosen tab. */
  otherPanel!: Node;
  tabs!: ToggleGroup;
  redList: Node[] = [];
  viewed!: Node;
  /** Another player may have no pet yet. */
  empty!: Node;

  /** The chosen tab, from 1. */
  downIndex = INFO;
  /** Another player's team. */
  teamVo?: TeamVo;
  /**
   * The other player's fighting pet, 0 if none; one's own is read from the role instead.
   */
  private battlePet = 0;
  petList: FightBeastVo[] = [];
  dataVo!: FightBeastVo;

  init(team?: { teamInfo?: TeamRecord }, tab = INFO): void {
    // The default covers only undefined, so a tab of 0 is turned into the first one here.
    this.downIndex = tab || INFO;
    // Any `team`, even one without `teamInfo`, makes this the view of another player.
    this.teamVo = team && TeamVo.coverTeamObj2TeamVo(team.teamInfo ?? {});
    this.battlePet = team?.teamInfo?.petId ?? 0;
  }

  get isOther(): boolean {
    return !!this.teamVo;
  }

  start(): void {
    this.tabs.node.active = !this.isOther;
    this.viewed.active = this.isOther;
    this.rank();
    const [first] = this.petList;
    this.empty.active = !first;
    this.card.node.active = this.reset.active = !!first;
    // `draw` needs a chosen pet, so with an empty list it is not called.
    if (first) this.select(first);
  }

  afterClose(): void {
    gameContext.mainCity?.refreshPetRed?.();
  }

  /** Puts the pet that fights in front. */
  rank(): void {
    // The lists are copied before sorting, so that the order in the store or the team stays as it
    // was.
    const { teamVo, battlePet: petId } = this;
    this.petList = teamVo
      ? fightBeastData.beastRank([...teamVo.petVoList], { teamInfo: { petId } })
      : fightBeastData.beastRank([...fightBeastData.petList]);
    this.list.initTableView(this.petList.length, { array: this.petList, fatherUI: this }, true, false);
  }

  isFighting({ id }: FightBeastVo): boolean {
    return id === (this.isOther ? this.battlePet : gameRoleDataManager.roleVo.petId);
  }

  // What is chosen

  select(pet: FightBeastVo): void {
    // Only pets the other player owns can be chosen. One's own pets at level 0 can be, because the
    // first page offers to activate them.
    if (this.isOther && !pet.level) {
      uicreator.showToast('战宠尚未解锁呢');
      return;
    }
    this.dataVo = pet;
    // A page the new pet cannot use gives way to the first page. A pet at level 0 keeps only the
    // first page and the bonds, which do not depend on the chosen pet.
    const isShut = !pet.level && this.downIndex !== BONDS;
    if (isShut || (this.downIndex === EVOLUTION && pet.xmlInfo.star < EVOLVES)) this.downIndex = INFO;
    this.draw();
  }

  chooseTab(_toggle: unknown, tab: number): void {
    const { dataVo: pet, downIndex } = this;
    const needsPet = tab !== INFO && tab !== BONDS;
    const objection =
      needsPet && !pet.level
        ? '暂未激活'
        : tab === EVOLUTION && pet.xmlInfo.star < EVOLVES
          ? '仅SSR以上战宠能够进化'
          : undefined;
    if (objection) uicreator.showToast(objection);
    // The toggle has been tapped already, so the group is set back to the page still shown, both
    // after an objection and for the same tab.
    if (objection || tab === downIndex) {
      commonUtil.resetToggleState(pages.length, this.tabs, downIndex);
      return;
    }
    this.downIndex = tab;
    this.draw();
  }

  toLeft(): void {
    this.list.scrollToOffset({ x: 0 }, 0.5);
  }
  toRight(): void {
    this.list.scrollToOffset({ x: this.farthest }, 0.5);
  }
  private get farthest(): number {
    // How far the row can scroll, and 0 when all pets fit.
    return Math.max(0, this.list.content.width - this.list.node.width);
  }
  /** Arrows tell on which side there are more pets. */
  lateUpdate(): void {
    // The offset is turned round so that it grows to the right. With 900 of content in a row of
    // 600, the left arrow shows beyond 20 and the right one below 280.
    const x = -this.list.getScrollOffset().x;
    this.left.active = x > 20;
    this.right.active = x < this.farthest - 20;
  }

  // What is shown

  /** Draws list, card, page and dots; pages call it after each change of a pet. */
  draw(): void {
    const { downIndex: tab, otherPanel, dataVo: pet } = this;
    const name = pages[tab - 1]!;
    commonUtil.resetToggleState(pages.length, this.tabs, tab);
    this.titleText.string = this.isOther ? '战宠' : tabNames[tab - 1]!;
    this.listRow.active = tab !== BONDS;
    // Evolution and bonds take the card's place, so it is neither shown nor filled there.
    this.card.node.active = tab < EVOLUTION;
    if (tab < EVOLUTION) this.card.show(this);
    this.reset.active = !this.isOther && tab < EVOLUTION && pet.level > 0;
    this.list.reload();
    // Only a change of page empties the holder; for the same tab the page stays and is drawn
    // again.
    if (this.page !== name) otherPanel.clear();
    this.page = name;
    uicreator[name](this);
    const reds = this.isOther ? [] : fightBeastData.getRedListByPetVo(pet);
    this.redList.forEach((red, i) => {
      // The open page needs no dot on its own tab.
      red.active = !!reds[i] && i !== tab - 1;
    });
  }
  private page?: string;

  /** A pet came back from the server with a new state. */
  took(record: PetRecord | undefined, tellsPower = true): void {
    // The store comes first, since the power and the page are worked out from it. It is updated
    // even if the panel has closed in the meantime.
    if (record) fightBeastData.addContractListData(record);
    if (tellsPower) uicreator.showfetterUI();
    if (this.isValid) this.draw();
  }

  /** 0 lets the one that fights rest. */
  sendToBattle(kind: number): void {
    // The role is set before the check, so the choice counts even when the panel is gone. Sorting
    // comes before drawing because the order depends on who fights.
    gameRoleDataManager.roleVo.petId = kind;
    if (!this.isValid) return;
    this.rank();
    this.draw();
  }

  // A new beginning

  rebirth(): void {
    const { dataVo: pet } = this;
    // At level 1 without stars there is nothing to give back.
    if (pet.level <= 1 && !pet.intensifyLevel) {
      uicreator.showToast(TOO_YOUNG);
      return;
    }
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_RED: red } = ColorType;
    uicreator.showImperialCityRefreshAtkPanel(
      () => this.beginAnew(pet),
      '战宠重生',
      `<color=${white}>重生消耗</c><color=${red}>1</c>` +
        `<color=${white}>钻石，战宠等级与星级重置为初始化状态，并返还100%的资源</c>`,
    );
  }

  private beginAnew({ id, petId, evoLevel, dragoBallList }: FightBeastVo): void {
    act(this, {
      diamonds: 1,
      send: ['rebirth', { type: PET, id: petId }],
      toasts: { [-2]: TOO_YOUNG },
      ok: ({ itemVoList }) => {
        globalManager.receiveAndShow(itemVoList);
        // The new state is put together here: level 1, with the evolution and the dragon balls
        // kept as they were.
        this.took({ petId: id, level: 1, evoLevel, dragoBallList });
      },
    });
  }
}
