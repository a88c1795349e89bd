import type { GeneralRow } from '~/data/rows';
import { Component, type ProgressBar } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';

const HERO = 4;

/** A hero of the squad, with the life that it has left. */
export default class NewTeamItem extends Component {
  face!: ItemFace;
  progressBar!: ProgressBar;

  init({ heroInfo, hpMax, hpMin }: { heroInfo?: GeneralRow; hpMax: number; hpMin: number }): void {
    this.node.active = !!heroInfo;
    this.face.show({ info: heroInfo, kind: HERO, star: heroInfo?.star, grey: hpMin <= 0 });
    this.progressBar.progress = hpMax ? hpMin / hpMax : 0;
  }
}
