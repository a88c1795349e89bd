/*
 * Lists the login rewards of a week, one entry for each step that loginSteps makes of the rows and
 * of what the store was told. draw shows them in place, and an entry's claim goes through
 * claimLogin, which moves the store on and then draws again.
 */
import { daysLoggedIn, loginSteps, Season } from '~/data/events/seasons';
import activeData from '~/data/stores/activeData';
import TabPage from '~/events/hub/TabPage';
import type { RewardList } from '~/ui/kit/rewardList';
import { showInPlace } from '~/ui/list/inPlace';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { claimLogin } from './claimLogin';
import type { SeasonEvent } from './seasons';

/** A reward for each day on which the player comes. */
export default abstract class SeasonLogin extends TabPage {
  list!: RewardList;
  protected abstract readonly season: SeasonEvent;

  protected override get store() {
    return this.season.store;
  }

  protected draw(): void {
    const { event, rows, store, time } = this.season;
    this.time?.of(activeData.getInfoByType(event), time);
    // Progress stops at what a step asks for: after 2 days, the step of day 1 shows 1 of 1 and
    // that of day 3 shows 2 of 3.
    const days = daysLoggedIn(store.told);
    showInPlace(
      this.list,
      loginSteps(rows(Season.LOGIN), store.told).map(({ id, param, reward, state }) => ({
        id,
        text: format(Lang[105341], param),
        progress: format(Lang[100566], Math.min(days, param), param),
        rewards: reward,
        state,
        claim: () => claimLogin(this, this.season, id, () => this.draw()),
      })),
    );
  }
}
