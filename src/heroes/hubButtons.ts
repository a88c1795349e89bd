/*
 * Maps the number of a button to what a press does with the hero panel it is given. An entry
 * switches the tab, opens another panel for the place shown, or tells in a toast why it can't. The
 * guards run at the moment of the press, so a function that opens meanwhile works without
 * rebuilding the table. Panels that may change the hero get the hub itself or a callback that
 * redraws it.
 */
import attrData from '~/data/attr/AttrData';
import ShownHero from '~/data/attr/ShownHero';
import { heroAt, slots } from '~/data/bag/formation';
import { equips } from '~/data/bag/stores';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import timeUtil from '~/data/timeUtil';
import { askPrecious } from '~/ui/kit/askPrecious';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { chooseHero } from './GeneralCommonUse';
import { canAwake, hasPartners } from './hubSigns';
import type NewGeneralUI from './NewGeneralUI';

type Press = (hub: NewGeneralUI) => void;

/**
 * A player of level 9 gets the message with this number, one of level 10 the page.
 */
const ADVANCES_FROM = 10;
const SHIELD = 27;
const AIDES = 40;

const say = (text: string) => uicreator.showToast(text);

/** A function that may still be closed: then it tells what opens it. */
const when =
  (id: number, press: Press): Press =>
  hub => {
    // The second argument asks for the telling; calls without it below only want the answer and
    // speak for themselves.
    if (timeUtil.functionOpen(id, true).isOpen) press(hub);
  };

const tab =
  (index: number): Press =>
  hub =>
    hub.choose(index);

/** Draws everything anew when another panel has changed something. */
const again = (hub: NewGeneralUI) => (hasChanged: unknown) => {
  // A panel closed without a change costs no redrawing.
  if (hasChanged) hub.refreshMainPanel();
};

const assistants: Press = hub => {
  // This may be reached from the choice that button 6 shows, which has to go first.
  hub.hideChoiceNode();
  uicreator.showAssistant(undefined, hub);
};

const magicWeapon: Press = hub => {
  const { location } = hub;
  if (!packageData.magicWeaponList.length) say(Lang[104219]);
  else
    uicreator.choiceMagicWeapon(
      slots.find(location)?.magicWeapon,
      location,
      hub,
      packageData.getMagicWeaponList(-1, true),
    );
};

/** The better pieces are those with more stars: until they are strengthened, the hero may be weaker with them. */
const equipAll: Press = hub => {
  const { location } = hub;
  // Pieces that would improve on what is worn; an empty list ends in the same message as an empty
  // place.
  const ids = stanceData.getOneGeneralEquips(location);
  const shown = ShownHero.standing(location);
  if (!ids.length || !shown) {
    say(Lang[101406]);
    return;
  }
  // Compares the power now with that in the new pieces; ids without a piece drop out. From 5000 to
  // 4700 the loss is 300 and is named; to 5200 it is -200, and undefined takes the place of the
  // number.
  const loss = shown.power - shown.wearing(ids.flatMap(id => equips.find(id) ?? [])).power;
  askPrecious(() => hub.oneKeyEquipSend(ids, location), '一键装备', [
    '新装备还没有强化，换上后战力会减少',
    loss > 0 ? String(loss) : undefined,
    '，确定换上吗？',
  ]);
};

/** What the buttons of the hero panel do, by their numbers, which tasks and advice know too. */
export const hubButtons: { readonly [number: number]: Press | undefined } = {
  1: tab(0),
  2: tab(1),
  3: hub => {
    if (gameRoleDataManager.roleVo.level < ADVANCES_FROM) say(format(Lang[101401], ADVANCES_FROM));
    else hub.choose(2);
  },
  4: tab(3),
  5: when(16, tab(4)),
  6: when(9, hub => {
    // With aides open there are two ways to go, so the choice is shown; otherwise the press leads
    // straight to the assistants.
    if (timeUtil.functionOpen(AIDES).isOpen) hub.helpChoiceNode.active = true;
    else assistants(hub);
  }),
  // Redraws on the callback whether or not something changed, unlike the panels that use again.
  7: hub => uicreator.showdoubtful(undefined, undefined, () => hub.refreshMainPanel()),
  8: equipAll,
  9: when(13, hub => uicreator.showRuneUI(undefined, hub.location, again(hub))),
  10: hub => chooseHero(hub, hub.location),
  11: when(5, hub =>
    uicreator.showGeneralGemUI(undefined, hub, hub.location, gameRoleDataManager.roleVo.title),
  ),
  12: when(18, hub => {
    // An empty place gets the same message as a hero who can't awaken.
    const hero = heroAt(hub.location);
    if (hero && canAwake(hero)) uicreator.showGeneralAwark(hero);
    else say(Lang[103130]);
  }),
  13: hub => {
    const { location } = hub;
    if (!stanceData.isInEquipMasterUI(location)) say(Lang[101403]);
    else
      uicreator.showNewEquipMasterUI(location, false, (hasChanged: unknown) => {
        // Only the equipment is redrawn, for the place at the time of the press, even if the panel
        // has since turned to another.
        if (hasChanged) hub.refreshEquip(location);
      });
  },
  14: hub => uicreator.showNewGeneralDetailsUI(attrData.buildTeamVo(), hub.location),
  // Number 15 has no entry, so looking it up gives undefined, as the type allows.
  16: hub => {
    if (timeUtil.functionOpen(SHIELD).isOpen)
      uicreator.showShieldUI(undefined, hub.location, () => hub.refreshMainPanel());
    else say(Lang[100246]);
  },
  17: hub => {
    const hero = heroAt(hub.location);
    // Partners are checked first: a hero without them is told so, rather than what would open the
    // function.
    if (!hero || !hasPartners(hero)) say(Lang[103129]);
    else if (timeUtil.functionOpen(34, true).isOpen) uicreator.showFightFriendUI(hub.location, hub);
  },
  18: when(37, hub => uicreator.showStarPowerUI(undefined, hub.location, () => hub.refreshMainPanel())),
  19: when(9, assistants),
  20: hub => {
    hub.hideChoiceNode();
    uicreator.showHeroAideUI(hub);
  },
  21: hub => hub.choiceRelicBtn(),
  22: hub => uicreator.showGeneralMagicUI(undefined, hub, hub.location),
  23: magicWeapon,
};
