/*
 * Shows who has lent a hero, puts the player's strongest one on the tapped place, and runs two
 * countdowns. `load` first gets the legion's record and then the places, because `draw` works out
 * both countdowns from that record. Lending asks for the state again, whereas a call for support
 * only sets its clock and draws. The reply to a lent hero tells whether it took a place or
 * completed the stage.
 */
import ModePanel from '~/contests/ModePanel';
import attrData from '~/data/attr/AttrData';
import { strongestHero } from '~/data/attr/power';
import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import legionData from '~/data/stores/legionData';
import { two } from '~/data/timeTexts';
import timeUtil from '~/data/timeUtil';
import type { Button, Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type SupportPlace from './SupportPlace';

/**
 * The key under which the pause is looked up, not the pause itself.
 */
const PAUSE = 10_128;
/**
 * In seconds, counted from the last call.
 */
const CALL_PAUSE = 30;
/**
 * The result that comes back when the hero completes the stage; 1 means that he just stands there.
 */
const FULL = 2;
const HOUR = 3600;

/** Five members lend a hero each: with the fifth all are paid, unless that was not long ago. */
export default class LegionSupportUI extends ModePanel {
  // Others lend heroes, too
  readonly mode = { title: 'legion_support', state: () => this.load(), again: 15 };
  places: SupportPlace[] = [];
  restNode!: Node;
  restT!: Label;
  supportBtn!: Button;
  supportT!: Label;
  private stops: (() => void)[] = [];

  override onLoad(): void {
    super.onLoad();
    // The index of a place is the `location` sent and received, so the order of `places` must not
    // change.
    this.places.forEach((place, location) => {
      place.tapped = () => this.putHero(location);
    });
  }

  /** The legion's record has both clocks; who comes by a call in the chat hasn't it yet. */
  private load(): void {
    legionData.ask(this, () =>
      act(this, {
        send: ['getCorpsHeroStageInfo'],
        ok: ({ voList }) => {
          if (!this.isValid) return;
          // Goes through all places rather than through the reply: a place that no entry names
          // gets undefined and is emptied, as after a completed stage.
          this.places.forEach((place, i) => {
            place.show(voList.find(({ location }) => location === i));
          });
        },
        redraw: () => this.draw(),
      }),
    );
  }

  /** When the stage pays again. */
  private get paysAt(): number {
    return legionData.getLastRewardTime() + configured(PAUSE);
  }

  draw(): void {
    // `draw` runs again with every refresh. Countdowns left over from the last run would go on
    // writing to the same labels, so they are stopped and the list is emptied first.
    for (const stop of this.stops.splice(0)) stop();
    const rest = countDown(this, this.paysAt, left => {
      this.restNode.active = left > 0;
      // 7384 seconds become 2 hours, 3 minutes and 4 seconds: 7200 go to the hours, and the
      // remaining 184 are 3 times 60 plus 4.
      const parts = [Math.floor(left / HOUR), Math.floor((left % HOUR) / 60), left % 60];
      this.restT.string = format(Lang[101746], ...parts.map(two));
    });
    const call = countDown(this, legionData.getLastSupportTime() + CALL_PAUSE, left => {
      this.supportBtn.interactable = !left;
      this.supportT.string = left ? format(Lang[101747], left) : Lang[101738];
    });
    this.stops.push(rest, call);
  }

  putHero(location: number): void {
    const hero = strongestHero(attrData.buildTeamVo());
    if (!hero) return;
    const { userName: name } = gameRoleDataManager.roleVo;
    act(
      this,
      {
        // The same hero may not stand twice for one player. Places are compared by hero and player
        // name, as a place keeps no user id.
        check: () =>
          this.places.some(place => place.shows(hero.heroVo.xmlId, name)) ? Lang[101741] : undefined,
        send: ['corpsHeroStage', { location }],
        good: [1, FULL],
        ok: (_, { head: { result } }) => {
          // An ordinary place is filled at once, without waiting for the new state. A completed
          // stage skips this, because it is empty again afterwards.
          if (result !== FULL) {
            uicreator.showToast(Lang[101742]);
            if (this.isValid)
              this.places[location]!.show({ generalXmlId: hero.heroVo.xmlId, power: hero.power, name });
            return;
          }
          // By the clock of now, not by that of the opening
          if (timeUtil.getCurTime() < this.paysAt) return;
          // Only after the check above: `paysAt` is worked out from this very time, and setting it
          // first would make every payout look too early.
          legionData.refreshLastRewardTime();
          uicreator.showXunFangSuccessPanel('支援集结');
        },
        redraw: () => this.ask(),
        failed: () => this.isValid && this.ask(),
        toasts: { [-1]: Lang[101743], [-2]: Lang[101744], [-3]: Lang[101745] },
      },
      'hero',
    );
  }

  supported(): void {
    act(
      this,
      {
        send: ['corpsHeroStageRequestSupport'],
        ok: () => {
          uicreator.showToast(Lang[101748]);
          // Sets the clock before the redraw, which then starts the 30 seconds and locks the
          // button.
          legionData.refreshLastSupportTime();
        },
        redraw: () => this.draw(),
        toasts: { [-1]: Lang[101749], [-2]: Lang[101750] },
      },
      'call',
    );
  }

  showTips(): void {
    uicreator.showHowToPlay(Lang[101751]);
  }
}
