/*
 * Draws one hero of the recruiting list and sends the attempt to win him. init fills the card and
 * starts its countdowns; rest() switches the price and the button between asking and waiting. The
 * pause itself is kept in the page's resting map, since cells are filled again with other heroes.
 * After an attempt the card either rests or has the page ask for a new list.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import timeUtil from '~/data/timeUtil';
import type { Label, Node, Sprite } from '~/engine';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import { showHero } from '~/ui/kit/showHero';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import { getLabelColor } from '~/ui/uiUtils/labels';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ZhaoXiangUI from './ZhaoXiangUI';
import type { Recruit } from './ZhaoXiangUI';

const RECRUITED = 2;
const TAKEN = -1;
/** What the server says against it. */
const refusals = {
  [TAKEN]: Lang[101960],
  [-2]: Lang[101961],
  [-3]: Lang[101962],
  [-1000]: Lang[101963],
};
/** Seconds for which a hero who didn't listen can't be asked again. */
const PAUSE = 2;
/** Size of the figure. */
const SMALL = 0.8;
const LINES = ['', 'front', 'middle', 'back'];

/** A hero who can be recruited. */
export default class ZhaoXiangItem extends viewCell {
  general!: Node;
  heroName!: Label;
  line!: Sprite;
  away!: Label;
  chance!: Label;
  cost!: Label;
  /** The sign of what is paid. */
  prestige!: Node;
  getBtn!: Node;
  caption!: Label;
  notOpen!: Node;
  openDes!: Label;
  private recruit?: Recruit;
  private fatherUI!: ZhaoXiangUI;
  /**
   * Ends the countdowns that init and rest() started for the hero shown now.
   */
  private stops: (() => void)[] = [];

  init(index: number, { array, fatherUI }: ListData<Recruit> & { fatherUI: ZhaoXiangUI }): void {
    const recruit = array[index];
    // Must run before the cell is filled again, or the old hero's countdown would go on writing
    // into the new one's labels. splice(0) also empties the list.
    for (const stop of this.stops.splice(0)) stop();
    this.node.active = !!recruit;
    Object.assign(this, { recruit, fatherUI });
    if (!recruit) return;
    const { hero, terms, awayTime } = recruit;
    // One character a line, so that the name stands upright.
    this.heroName.string = [...terms.newName].join('\n');
    getLabelColor(this.heroName, hero.star);
    this.line.setFrame('tavrin_common', `common_site_${LINES[hero.type2]}`);
    // The chance is kept in hundredths of a percent: 2500 is shown as 25.
    this.chance.string = format(Lang[101957], terms.costChance / 100);
    showHero(this.general, hero.id, { size: SMALL });
    const isLocked = gameRoleDataManager.roleVo.title < terms.titleLv;
    this.notOpen.active = isLocked;
    this.openDes.string = terms.openDes;
    this.getBtn.active = this.cost.node.active = !isLocked;
    this.rest();
    // A moment after the hero has left, the list is asked for anew
    this.stops.push(
      countDown(
        this,
        awayTime + 1,
        left => {
          // The countdown runs one second past awayTime, so 1 left is shown as 0, and the last 0
          // is kept from becoming -1.
          this.away.string = format(Lang[101956], timeUtil.second2Str(Math.max(0, left - 1)));
        },
        fatherUI.ask,
      ),
    );
  }

  /** The pause belongs to the hero, whichever card shows it. */
  private rest(): void {
    const { recruit, fatherUI } = this;
    if (!recruit) return;
    const until = fatherUI.resting.get(recruit.id) ?? 0;
    const write = (left: number) => {
      this.cost.string = left ? Lang[101955] : `${Lang[101954]} ${recruit.terms.cost}`;
      this.prestige.active = !left;
      this.caption.string = left ? left + Lang[100840] : Lang[101914];
    };
    if (until > timeUtil.getCurTime()) this.stops.push(countDown(this, until, write));
    else write(0);
  }

  get(): void {
    const { recruit, fatherUI } = this;
    if (!recruit) return;
    const { id, terms } = recruit;
    // The button stays active during the pause, so the tap is turned away here, before anything is
    // sent.
    if ((fatherUI.resting.get(id) ?? 0) > timeUtil.getCurTime()) return;
    act(
      fatherUI,
      {
        send: ['poachHero', { id }],
        good: [1, RECRUITED],
        ok: ({ itemVoList }, { head }) => {
          const { roleVo } = gameRoleDataManager;
          roleVo.getPrestige();
          roleVo.prestige -= terms.cost;
          if (head.result === RECRUITED) {
            globalManager.receiveAndShow(itemVoList, false, () => fatherUI.isValid && fatherUI.ask());
            return;
          }
          fatherUI.resting.set(id, timeUtil.getCurTime() + PAUSE);
          uicreator.showToast(Lang[101959]);
          // The cell may show another hero by now; rest() looks up whichever it holds.
          if (this.isValid) this.rest();
        },
        redraw: () => fatherUI.drawPrestige(),
        failed: result => {
          // The hero is no longer to be had, so the list on screen is out of date.
          if (result === TAKEN && fatherUI.isValid) fatherUI.ask();
        },
        toasts: refusals,
      },
      id,
    );
  }
}
