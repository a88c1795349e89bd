import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import type { LookForVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { type Explorer, showFind } from './finds';
import { LogKind } from './logKinds';
import RoadPage, { type Stock } from './RoadPage';
import type XunFangItem from './XunFangItem';
import type XunFangTitleItem from './XunFangTitleItem';

/** Exploring: each place gives something at once, or an event that waits for a while. */
export default class XunFangUI extends RoadPage implements Explorer {
  /** Events that wait. */
  finds!: XunFangTitleItem[];
  places!: tableView<XunFangItem>;
  protected readonly returns = 101952;

  start(): void {
    this.places.show({ array: Object.values(modelData.getLookforShows() ?? {}), fatherUI: this });
    this.drawStock();
    this.refresh();
  }

  protected now(): Stock {
    const { count, left } = summonVo.getLookFor();
    return { text: format(Lang[101951], count), left };
  }

  refresh(): void {
    this.loadTitleItem();
  }

  /** Asks for the events that wait; `done` gets them as they are now. */
  loadTitleItem(done?: (finds: readonly LookForVo[]) => void): void {
    if (!this.isValid) return;
    let list: readonly LookForVo[] = [];
    act(this, {
      send: ['getLookForInfo', { id: 0 }],
      ok: body => {
        list = body.list;
      },
      redraw: () => {
        this.finds.forEach((slot, i) => void slot.show(list[i], this));
        done?.(list);
      },
      toasts: { other: Lang[101950] },
    });
  }

  /** Friends may have come meanwhile, so it is shown as it is now. */
  showPanel(id: number): void {
    this.loadTitleItem(list => {
      const find = list.find(one => one.id === id);
      if (find) showFind(find, this);
      else uicreator.showToast(Lang[101941]);
    });
  }

  logUIBtn(): void {
    act(this, {
      send: ['getGameLog', { type: LogKind.Explore }],
      ok: ({ logs }) => uicreator.showZhaoXiangLogUI(logs, LogKind.Explore),
    });
  }

  playerdescBtn(): void {
    uicreator.showZhaoXiangPlayDescPanel(Lang[101953]);
  }
}
