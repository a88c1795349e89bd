import modelData from '~/data/modelData';
import { Component, type Label } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import Lang from '~/words/Lang';

/** Prizes of the siege with their rows in `Configs`: the attackers', then those of the guards. */
const prizes = [
  [Lang[100938], 10_146],
  [Lang[100939], 10_142],
  [Lang[100940], 10_145],
  [Lang[100941], 10_144],
  [Lang[100942], 10_143],
] as const;

export class ImperialCityBigItem extends Component {
  nameT!: Label;
  content!: RewardStrip;

  show(name: string, config: number): void {
    this.nameT.string = name;
    this.content.show(String(modelData.getConfigById(config)?.value ?? ''));
  }
}

/** What the siege brings to either side. */
export default class ImperialCityBigAward extends Component {
  items: ImperialCityBigItem[] = [];

  start(): void {
    this.items.forEach((item, i) => {
      const [name, config] = prizes[i]!;
      item.show(name, config);
    });
  }
}
