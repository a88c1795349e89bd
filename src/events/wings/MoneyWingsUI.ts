import { configured } from '~/data/configured';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import RankPage, { type heldPlaces, rankRules } from '~/events/ladders/RankPage';
import type { RankVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type { HeldPlace } from '~/ui/kit/RankHolders';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** The row of `Configs` with the cheers that each player has. */
const CHEERS = 10_233;

/** Who spends most on all servers wins the wings. Whoever likes one of them cheers, which brings him points. */
export default class MoneyWingsUI extends RankPage {
  protected override readonly rules = Lang[104044];
  protected readonly ranking = rankRules({
    event: 65,
    question: 'getSwingConsumeRankActivityInfo',
    sum: 'consumeSum',
    prizes: () => Object.values(modelData.getConsumeRankWings() ?? {}),
    value: Lang[104030],
  });

  override start(): void {
    super.start();
    // How many cheers are used comes with the record of all events
    activeData.askServerData();
  }

  protected override places(...told: Parameters<typeof heldPlaces>): HeldPlace[] {
    const [, ranked] = told;
    return super.places(...told).map(place => {
      const holder = ranked.find(({ userId }) => userId === place.userId);
      return holder ? { ...place, deed: { text: Lang[104045], press: () => this.cheer(holder) } } : place;
    });
  }

  private cheer({ userId, serverId }: RankVo): void {
    const { swingConsumeRankCheerTimes: used } = activeData.serverData;
    if (used === undefined) return;
    const left = configured(CHEERS) - used;
    if (left <= 0) {
      uicreator.showToast(Lang[104326]);
      return;
    }
    const send = () =>
      act(this, {
        send: ['swingConsumeRankCheer', { userId, serverId }],
        ok: () => {
          activeData.serverData.swingConsumeRankCheerTimes = used + 1;
          uicreator.showToast(Lang[104033]);
        },
        redraw: () => this.draw(),
        toasts: { [-1]: Lang[105300], [-3]: Lang[104032], 0: Lang[104034] },
      });
    uicreator.showConfirmLayer(format(Lang[104031], left), send, undefined, Lang[104045], this.node);
  }
}
