/*
 * Shows one contestant of the player's own server in a list and lets the player collect the reward
 * for that contestant's rise. `init` fills the cell from the list's data and the shared
 * heroKingData. `claim` records success in that shared log and refusal in a set that the whole
 * list shares, and then the list is drawn again.
 */
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import type { Label, Node } from '~/engine';
import type { HeroKingPlayerVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type BoutSide from '../tournament/BoutSide';
import { idOf } from './finals';
import heroKingData from './HeroKingData';
import { rewardFor } from './server';
import { contenderOf } from './sides';

const Quality = { IN: 2, OUT: 6 } as const;

/** Somebody of the player's server: how far he came, and what his rise brings to all of them. */
export default class HeroKingCommonBiSaiTongFuItem extends viewCell {
  player!: BoutSide;
  group!: Label;
  place!: Label;
  reward!: Node;
  taken!: Node;
  private shown?: HeroKingPlayerVo;
  private refused?: Set<number>;

  /** `refused` holds those whose reward the server didn't give. */
  init(index: number, { array, refused }: ListData<HeroKingPlayerVo> & { refused: Set<number> }): void {
    const one = array[index];
    this.shown = one;
    this.refused = refused;
    this.node.active = !!one;
    if (!one) return;
    const { groupId, rank, riseStatus, prop } = one;
    // Whoever rose only to a stage before the current one is out: 3 at stage 4 is out, 3 at stage
    // 3 is still in.
    const isOut = riseStatus < heroKingData._data.status;
    this.player.show(contenderOf({ ...one, prop: isOut ? 0 : prop }));
    this.group.string = format(Lang[105155], groupId);
    this.place.string = isOut ? Lang[105157] : rank > 0 ? format(Lang[105156], rank) : '';
    uiUtils.getLabelColor(this.place, isOut ? Quality.OUT : Quality.IN);
    const reward = rewardFor(
      heroKingData._data,
      one,
      Object.values(modelData.getAllGeneralKingRewards() ?? {}),
    );
    // A reward can look open by the local data and yet have been refused, so both are asked.
    this.reward.active = reward === 'open' && !refused.has(idOf(one));
    this.taken.active = reward === 'taken';
  }

  claim(): void {
    const { _data } = heroKingData;
    // Taken before sending, because the cell may show somebody else by the time the answer comes.
    const { refused, tableView } = this;
    const [status, sameServerUserId] = [_data.status, idOf(this.shown)];
    act(
      this,
      {
        send: ['getHeroKingReward', { status, sameServerUserId }],
        ok({ itemVoList }) {
          // The log is a comma-separated text of "stage|user" pairs: "3|17" becomes "3|17,4|17".
          // The filter drops an empty log, which would otherwise leave a leading comma.
          _data.sameServerLogs = [_data.sameServerLogs, `${status}|${sameServerUserId}`]
            .filter(Boolean)
            .join();
          globalManager.receiveAndShow(itemVoList);
        },
        failed() {
          // Remembered in the set of the list, so the reload that follows hides the button for
          // this contestant.
          refused?.add(sameServerUserId);
          if (tableView?.isValid) tableView.reload();
        },
        redraw: () => tableView?.reload(),
        toasts: { [-2]: Lang[105158]!, [-3]: Lang[105159]! },
      },
      sameServerUserId,
    );
  }
}
