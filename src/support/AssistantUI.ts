/*
 * Shows a formation with its helpers and, after a switch, the list of its bonds. Without a team it
 * shows the player's own heroes, otherwise those of the team given to init, which has to run
 * before start. Helpers and formation are read anew through getters at each drawing, so initList
 * can be repeated when the data has changed. The panel registers itself in assistantData, where
 * AssistantPanel finds it to call changed after a sending and initList on closing.
 */
import attrData from '~/data/attr/AttrData';
import { percent } from '~/data/attr/numbers';
import { standing } from '~/data/bag/formation';
import { heroes } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import stanceData, { type HeroPanel } from '~/data/stanceData';
import assistantData from '~/data/stores/AssistantData';
import type HeroVo from '~/data/vo/HeroVo';
import type TeamVo from '~/data/vo/TeamVo';
import { Component, findPrefab, type Label, type Node } from '~/engine';
import type FetterEffectItem from '~/heroes/FetterEffectItem';
import type { BondOfHero } from '~/heroes/FetterEffectItem';
import gameContext from '~/ui/gameContext';
import type SlotCell from '~/ui/kit/SlotCell';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Anilayer from '~/ui/widgets/Anilayer';
import Lang from '~/words/Lang';
import { helpSlot, helpSlots } from './helpers';

/**
 * Taken from getAllFetter itself, so that a Field can be spread into its arguments.
 */
type Lists = Parameters<typeof assistantData.getAllFetter>;
type Field = readonly [heroes: readonly HeroVo[], helpers?: Lists[1], equipment?: Lists[2]];

/** The heroes of a formation between those who help them, and the bonds that this completes. */
export default class AssistantUI extends Component {
  /** Helpers and heroes. */
  scene!: Node;
  /** As many as `helpSlots`, in its order. */
  slots: SlotCell[] = [];
  /** Places of the five heroes. */
  poiLayer!: Node;
  jibansT!: Label;
  jiachengT!: Label;
  /** The totals; they make room for the bonds. */
  howmuch!: Node;
  bonds!: Node;
  effects!: tableView<FetterEffectItem>;
  switchText!: Label;
  fatherUI?: HeroPanel;
  /** Another player's team: only to look at. */
  teamVo?: TeamVo;

  init(team?: TeamVo, opener?: HeroPanel): void {
    this.teamVo = team;
    this.fatherUI = opener;
    assistantData.AssistantUI = this;
  }

  start(): void {
    this.initList();
  }

  onDestroy(): void {
    // A newer panel may have registered itself in init already; its entry must stay.
    if (assistantData.AssistantUI === this) assistantData.AssistantUI = undefined;
  }

  /** The formation, who helps it and what its heroes wear; for bonds. */
  private get field(): Field {
    const { teamVo } = this;
    // For the player's own formation helpers and equipment are left out, so they are undefined
    // wherever the field is taken apart.
    if (!teamVo) return [standing()];
    return [
      teamVo.battleHeroList.map(({ heroVo }) => heroVo),
      this.helpers,
      teamVo.battleHeroList.map(({ equipmentVoList }) => equipmentVoList),
    ];
  }

  private get helpers(): (HeroVo | 0)[] {
    const { teamVo } = this;
    // An id that finds no hero becomes 0 instead of being dropped, which keeps the positions equal
    // to the slots. If 6 is unknown, [5, 6, 7] gives hero 5, 0 and hero 7.
    if (!teamVo) return assistantData.helpBattleGeneralId.map(id => heroes.find(id) ?? 0);
    return teamVo.helpGeneralLocation.map(id => teamVo.helpHeroVoList.find(hero => hero.id === id) ?? 0);
  }

  /**
   * Called without arguments it keeps the team and opener it has. Passing undefined does the same,
   * so it can't turn another player's team back into one's own.
   */
  initList(team = this.teamVo, opener = this.fatherUI): void {
    this.teamVo = team;
    this.fatherUI = opener;
    const shown = {
      helpers: this.helpers,
      title: team ? team.title : gameRoleDataManager.roleVo.title,
      levels: stanceData.getUpInsLvList(team?.battleHeroList),
      isOwn: !team,
    };
    // The running index picks the cell, while the value in helpSlots picks the helper.
    helpSlots.flat().forEach((slot, i) => {
      const cell = this.slots[i]!;
      const state = helpSlot(slot, shown);
      cell.show(state);
      // Another player's slots and locked ones take no taps. The tap holds the helper of this
      // drawing, so a change needs another initList before the right hero is handed on.
      cell.taps = team || state.locked ? [] : [() => this.choose(slot, shown.helpers[slot])];
    });
    this.showHeroes();
    this.jibansT.string = String(assistantData.getAllFetter(...this.field).length);
    this.jiachengT.string = `+${percent(attrData.getHelpAttr(team ?? attrData.buildTeamVo()))}%`;
  }

  private showHeroes(): void {
    const [field, helpers, equipment] = this.field;
    this.poiLayer.children.forEach((place, i) => {
      const figure = place.getChildByName('figure')!;
      // Emptied before the hero is looked up, so that a repeated drawing doesn't stack figures and
      // a place without a hero ends up bare.
      figure.clear();
      const hero = field[i];
      if (!hero) return;
      const layer = figure.addChild(findPrefab('cell/anilayer')!.instantiate()).getComponent(Anilayer)!;
      layer.init(i, field, helpers, equipment, this, field);
    });
  }

  /**
   * Both 0 and undefined mean that nobody helps there: the state is then 1 and the hero undefined.
   */
  private choose(slot: number, hero?: HeroVo | 0): void {
    uicreator.showAssistantPanel(hero ? 3 : 1, hero || undefined, slot);
  }

  // Bonds

  clickSwitch(): void {
    const withBonds = !this.bonds.active;
    this.bonds.active = withBonds;
    this.scene.active = this.howmuch.active = !withBonds;
    this.switchText.string = withBonds ? Lang[100663] : Lang[100662];
    if (withBonds) this.showScallleView();
    else this.effects.show({ array: [] });
  }

  showScallleView(): void {
    const [field, ...others] = this.field;
    // Makes an entry for each bond, not for each hero: a hero with two bonds appears twice, one
    // with none not at all.
    const array: BondOfHero[] = field.flatMap(({ xmlId, xmlInfo }) =>
      assistantData
        .getOneHeroAssistant(xmlId, field, ...others)
        .map(fetterList => ({ fetterList, itemList: xmlInfo })),
    );
    this.effects.show({ array });
  }

  /** After somebody was sent to help, or called back. */
  changed(): void {
    // Hidden bonds can wait, since clickSwitch fills the list whenever it shows them.
    if (this.bonds.active) this.showScallleView();
  }

  showRules(): void {
    uicreator.showHowToPlay(Lang[100664]);
  }

  onclose(): void {
    gameContext.closePanel(this.node);
  }
}
