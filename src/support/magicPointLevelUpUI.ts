import type { AttrLine } from '~/data/attr/lines';
import { exact } from '~/data/attr/numbers';
import { growth } from '~/data/growth';
import type { Specialisation } from '~/data/growth/school';
import type { MagicTrainPointRow } from '~/data/rows';
import summonData from '~/data/stores/SummonData';
import { Component, type Label } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type ItemFace from '~/ui/kit/ItemFace';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

const way = growth.specialisation;

/** What a skill gives at a level: a share where a level gives less than a whole one. */
export const skillValue = (accu: number, level: number): string =>
  Number.isInteger(accu) ? `+${accu * level}` : `+${exact(accu * level * 100).toFixed(1)}%`;

/** Spends a point on a skill of the school. */
export default class magicPointLevelUpUI extends Component {
  face!: ItemFace;
  skillName!: Label;
  level!: Label;
  cost!: Label;
  /** Says whether it is the next level's value or the highest. */
  caption!: Label;
  step!: GrowthStep;
  private row!: MagicTrainPointRow;
  private isClosed = false;

  /** `at` counts the skills from 0; `isClosed` while those before it are too low. */
  init(
    row: MagicTrainPointRow,
    _levels: readonly string[],
    _at: number,
    isClosed: boolean,
    _cell?: unknown,
  ): void {
    this.row = row;
    this.isClosed = isClosed;
  }

  start(): void {
    this.refresh();
  }

  refresh(): void {
    const { row } = this;
    const thing = { id: row.id, training: summonData.magicTrainData };
    const { point } = thing.training;
    const [level, top] = [way.level(thing), way.top(thing)];
    this.face.show({ info: { ...row, star: row.star || 2 }, grey: this.isClosed });
    this.skillName.string = row.name;
    this.level.string = Lang[100299] + format(Lang[105114], level, top);
    this.cost.string = level >= top ? '' : `${Lang[105131]} ${Lang[105126]} ${point}/1`;
    this.caption.string = level >= top ? Lang[105132] : Lang[105133];
    this.step.grow.node.active = !this.isClosed && level < top;
    const lines = (shown: Specialisation): AttrLine[] => [
      { name: row.name, value: skillValue(row.accu, way.level(shown)) },
    ];
    this.step.show({
      way,
      thing,
      lines,
      caption: Lang[101151],
      topCaption: Lang[100737],
      dot: false,
      send: () => ['magicTrainMedal', { id: row.id - 1 }],
      toasts: {
        [-1]: Lang[105135],
        [-2]: Lang[100737],
        [-2000]: Lang[105136],
        [-10_000]: Lang[105137],
      },
      news: { 1: Lang[101539] },
      told: training => {
        summonData.initMagicTrainData(training);
        summonData.magicFatherUI?.changed();
      },
      redraw: () => this.refresh(),
    });
  }
}
