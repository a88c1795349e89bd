/*
 * Raises a pet's level with food, by single pieces or by the button. Both ways send `petLevelUp`
 * and meet again in `fed` on success and `refused` on failure. No experience needed for the next
 * level means that the pet is at the top, and both ways check that before sending.
 */
import { growth } from '~/data/growth';
import { petFood, petLevelExp } from '~/data/growth/pet';
import fightBeastData from '~/data/stores/fightBeastData';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import type { petLevelUpBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import type AttrItem from './AttrItem';
import type BeastFood from './BeastFood';
import BeastTab from './BeastTab';
import type LevelItem from './LevelItem';

const FOOD = 6;
const AT_TOP = '已经满级';

/** Feeds the pet: a tap on food gives one piece, the button all that the next level takes. */
export default class BeastUpLevel extends BeastTab {
  now!: AttrItem;
  next!: AttrItem;
  step!: GrowthStep;
  foods!: tableView<BeastFood>;
  banner!: LevelItem;

  protected draw(): void {
    const { panel, step } = this;
    const pet = panel.dataVo;
    const need = petLevelExp(pet, pet.level);
    this.now.initPrefab(11, undefined, !need, panel);
    this.next.initPrefab(12, undefined, !need, panel);
    step.barText!.string = `${pet.exp}/${need}`;
    // At the top `need` is 0, so the bar gets 1 of 1 and looks full.
    step.show({
      way: growth.petLevel,
      thing: pet,
      reached: need ? [pet.exp, need] : [1, 1],
      caption: '升级',
      topCaption: '已满级',
      check: () => (need ? undefined : AT_TOP),
      // The button sends id 0 and names no food; a tap sends the id of the food.
      send: () => ['petLevelUp', { id: 0, petId: pet.id }],
      told: body => this.fed(pet, body),
      failed: result => this.refused(result, petFood()[0]),
      quiet: true,
      redraw: () => this.draw(),
    });
    const data = { array: fightBeastData.getItemsInfo(FOOD), feed: this.feed };
    if (this.foods._initSuccess) this.foods.reload(data);
    else this.foods.show(data);
  }

  /**
   * An arrow function, because the list and its cells call it without this page as `this`.
   */
  feed = (id: number): void => {
    const pet = this.panel.dataVo;
    act(
      this,
      {
        // Asked at the time of the tap, since the level may have risen since the last draw.
        check: () => (petLevelExp(pet, pet.level) ? undefined : AT_TOP),
        send: ['petLevelUp', { id, petId: pet.id }],
        ok: body => this.fed(pet, body),
        failed: result => this.refused(result, id),
      },
      'food',
    );
  };

  private fed(pet: FightBeastVo, { petVo }: petLevelUpBack): void {
    // Must be read before `took`, which hands the new record to the store.
    const before = pet.level;
    // From level 9 to 10 the power is told and the banner shown; if only experience was added, the
    // page is just drawn again.
    const isRaised = !!petVo && petVo.level !== before;
    this.panel.took(petVo, isRaised);
    if (isRaised && this.isValid) this.banner.initPrefab(pet);
  }

  /**
   * Food is the tapped piece or, for the button, the first in `petFood`. Without any food to name,
   * a toast takes the place of the panel.
   */
  private refused(result: number, food: number | undefined): void {
    if (result === -2) uicreator.showToast(AT_TOP);
    else if (result === -1000 && food)
      uicreator.showInsufficientPanel(food, () => gameContext.closePanel(this.panel.node));
    else if (result === -1000) uicreator.showToast('道具不足');
  }
}
