/*
 * Draws another player's formation from the team info of a server reply. `init` turns the reply
 * into a `TeamVo` and picks the first place to show, `onEnable` draws it, and `refreshPanel` draws
 * again for whatever location it is given. `teamVo` and `location` are the shared state: the
 * drawing methods and the numbered buttons read them, so `init` must have run before the panel is
 * enabled.
 */
import ShownHero from '~/data/attr/ShownHero';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import TeamVo from '~/data/vo/TeamVo';
import { type Label, Layout, type Node } from '~/engine';
import { tierOf } from '~/gear/suits';
import type { getTeamInfoBack } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import fetter from './Fetter';
import type GeneralCommonUse from './GeneralCommonUse';
import HeroSheet from './HeroSheet';
import type HubSign from './HubSign';

const SLOT_TITLES = 10037;
const RELICS = 31;

/** The buttons by their numbers. What they open only shows: nothing there changes anybody's heroes. */
const buttons: { readonly [number: number]: ((panel: NewGeneralUIOther) => void) | undefined } = {
  // Each entry takes the whole panel, so it reads the team and location at the moment of the tap,
  // not those of an earlier hero.
  6: ({ teamVo }) => uicreator.showAssistant(teamVo),
  7: ({ teamVo }) => uicreator.showdoubtful(teamVo, true),
  9: ({ teamVo, location }) => uicreator.showRuneUI(teamVo, location),
  11: panel => {
    const { teamVo, location } = panel;
    uicreator.showGeneralGemUI(teamVo.battleHeroList, panel, location, teamVo.title);
  },
  14: ({ teamVo, location }) => uicreator.showNewGeneralDetailsUI(teamVo, location),
  15: ({ teamVo, location }) => {
    // An empty place and a shield level of 0 both end in the toast.
    if (teamVo.getBattelHeroVo(location)?.heroVo.shieldLv) uicreator.showShieldUI(teamVo, location);
    else uicreator.showToast(Lang[101415]);
  },
  16: ({ teamVo, location }) => uicreator.showStarPowerUI(teamVo, location),
  22: panel => uicreator.showGeneralMagicUI(panel.teamVo.battleHeroList, panel, panel.location),
};

/** Another player's formation, to look at. */
export default class NewGeneralUIOther extends HeroSheet {
  playerName!: Label;
  topCells: GeneralCommonUse[] = [];
  signs: HubSign[] = [];
  signRow!: Node;

  teamVo!: TeamVo;
  location = 0;

  init({ teamInfo }: Pick<getTeamInfoBack, 'teamInfo'>, _parent?: Node): void {
    // A reply without team info becomes a team built from an empty object, so `teamVo` is set in
    // either case.
    this.teamVo = TeamVo.coverTeamObj2TeamVo(teamInfo ?? {});
    // The titles' face lacks letters that names have
    this.playerName.font = 'text';
    this.playerName.string = teamInfo?.name ?? '';
    // The first place may be empty
    this.location = this.teamVo.battleHeroList[0]?.location ?? 0;
  }

  onEnable(): void {
    this.refreshBG(386, 125, 'bg/general/general_unStance');
    this.refreshPanel(this.location);
  }

  btnHandler(_event: unknown, number: number): void {
    // Numbers without an entry do nothing.
    buttons[number]?.(this);
  }

  refreshPanel(location: number): void {
    const { teamVo } = this;
    // Stored before the drawing, so that buttons tapped later open for the hero that is shown.
    this.location = location;
    // One title id for each place, in order: cell 2 takes the third id as its `openlv`, and a
    // missing id counts as 0.
    const titles = readIds(modelData.getConfigById(SLOT_TITLES)?.value);
    for (const [slot, cell] of this.topCells.entries())
      cell.init(0, {
        type: 3,
        listUI: this,
        data: teamVo.getBattelHeroVo(slot),
        openlv: titles[slot] ?? 0,
        choiceLocation: location,
        title: teamVo.title,
      });
    // The row of places is already drawn by now, so an empty place still gets its mark there,
    // while the hero and gear below keep what they showed before.
    const shown = ShownHero.of(teamVo, location);
    if (!shown) return;
    this.drawHero(shown, fetter.getBattleHeroFetterWhtiTeamVo(location, teamVo));
    this.drawGear(shown.place);
    // `isOpen` is handed over as a bare function. It is an arrow field, so it still finds this
    // panel's `teamVo`.
    for (const sign of this.signs) sign.show(shown.hero, this.isOpen);
    // The layout is brought up to date once all signs have been shown, not after each one.
    this.signRow.getComponent(Layout)!.updateNow();
  }

  /** By the level of the player whose team it is. */
  private isOpen = (id: number): boolean =>
    this.teamVo.lv >= (modelData.getFunctionOpen(id)?.finishNum ?? Infinity);

  private drawGear({ equipmentVoList, heroVo, relic, magicWeapon }: BattleHeroVo): void {
    // Cells count from 0 and the table's types from 1, so cell 0 looks for the piece of type 1.
    const suitOf = (place: number) => equipmentVoList.find(({ xmlInfo }) => xmlInfo.type === place + 1);
    // Counts the worn pieces of one suit and asks whether that number reaches a tier. With three
    // pieces of suit 7 it asks for `num` 3, and all three cells get the same answer. Suit 0 stands
    // for no suit and never lights up.
    const works = (suitId: number) => {
      const num = equipmentVoList.filter(({ xmlInfo }) => xmlInfo.suitId === suitId).length;
      return !!suitId && !!tierOf({ suitId, num });
    };
    this.equipList.forEach((cell, place) => {
      const data = suitOf(place);
      const showEffectList = works(data?.xmlInfo.suitId ?? 0);
      cell.init(0, { type: 4, listUI: this, data, choiceLocation: place, showEffectList });
    });
    // `isOpen` compares the shown player's level with the function's `finishNum`. A function
    // without a table row counts as `Infinity` and stays closed.
    this.relic.node.active = this.isOpen(RELICS);
    // The second argument tells whether the relic's `fetterHero` is this very hero.
    this.drawRelic(relic, relic?.xmlInfo.fetterHero === heroVo.xmlId, false, true);
    this.drawMagicWeapon(magicWeapon, false, true);
  }
}
