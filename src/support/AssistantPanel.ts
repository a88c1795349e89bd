import { heroes } from '~/data/bag/stores';
import stanceData from '~/data/stanceData';
import assistantData from '~/data/stores/AssistantData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, isValid, type Node } from '~/engine';
import { helpBonus } from '~/heroes/advancedLines';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type HeroLine from './HeroLine';
import type { HeroToldOf } from './HeroLine';
import { type Candidate, helpCandidates } from './helpers';

/** Page of the hero's own panel on which it is advanced: that makes it a better helper. */
const ADVANCEMENT = 3;

/** Who helps from a slot: somebody else, nobody, or the same one after some training. */
export default class AssistantPanel extends Component {
  list!: tableView<HeroLine>;
  empty!: Node;
  told: readonly HeroToldOf[] = [];
  private slot = 0;
  /** Who helps there now. */
  private current?: HeroVo;

  /** The first argument is the slot's state: 3 with a hero, 1 without. */
  init(_type: number, hero: HeroVo | undefined, slot: number, _callback?: () => void): void {
    this.current = hero;
    this.slot = slot;
  }

  start(): void {
    this.told = helpCandidates(this.current).map(candidate => this.tell(candidate));
    this.empty.active = !this.told.length;
    this.list.show({ array: this.told });
  }

  private tell({ hero, bonds }: Candidate): HeroToldOf {
    const share = helpBonus(hero);
    const told = {
      hero,
      texts: [bonds ? Lang[100656] + bonds : '', share ? `${Lang[100657]}+${share}%` : ''],
    };
    if (hero !== this.current) return { ...told, main: [Lang[100677], () => this.send(hero)] };
    return {
      ...told,
      main: [Lang[100655], () => this.train(hero)],
      other: [Lang[100654], () => this.send()],
    };
  }

  private send(hero?: HeroVo): void {
    const { slot } = this;
    act(this, {
      send: ['changeHelpBattleGeneral', { location: slot, generalId: hero?.id ?? 0 }],
      ok: () => {
        const ids = assistantData.helpBattleGeneralId;
        while (ids.length < slot) ids.push(0);
        const before = heroes.find(ids[slot] ?? 0);
        if (before) before.status = 0;
        ids[slot] = hero?.id ?? 0;
        if (hero) hero.status = 2;
        uicreator.showfetterUI(hero);
        assistantData.AssistantUI?.changed();
        stanceData.newGeneralUI?.refreshMainPanel?.();
      },
      redraw: () => gameContext.closePanel(this.node),
    });
  }

  /** Closes all up to the hero panel; the helpers open again after the training. */
  private train(hero: HeroVo): void {
    const panel = assistantData.AssistantUI;
    const below = panel?.fatherUI?.node;
    gameContext.closePanel(this.node);
    if (below && isValid(below)) gameContext.closePanel(below);
    panel?.onclose();
    uicreator.showNewGeneralUINoStance(ADVANCEMENT, hero.id, undefined, true);
  }

  afterClose(): void {
    assistantData.AssistantUI?.initList();
  }
}
