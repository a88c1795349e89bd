/*
 * Lists the rewards of a group under the stars now won in it. That count is read from
 * `wildBossData.newNewStar`, which `SecretUI.draw` writes beforehand.
 */
import modelData from '~/data/modelData';
import wildBossData from '~/data/stores/WildBossData';
import { Component, type Label } from '~/engine';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import type SecretTakeLookItem from './SecretTakeLookItem';
import type SecretUI from './SecretUI';

/** What the stars of a group give. */
export default class SecretTakeLookUI extends Component {
  stars!: Label;
  stages!: Label;
  list!: tableView<SecretTakeLookItem>;

  init(_area: SecretUI | undefined, group: number): void {
    const array = modelData.getAllsecretAreaRewardByGroup(group);
    // '4|5|6' in the group's last row gives 4 and 6 for the text; without a bar both ends are the
    // same.
    const stages = (array.at(-1)?.countInstance ?? '').split('|');
    this.stars.string = format('当前：%s', wildBossData.newNewStar);
    this.stages.string = format('第%s-%s关中赢取足够星数可获得奖励', stages[0]!, stages.at(-1)!);
    this.list.show({ array });
  }
}
