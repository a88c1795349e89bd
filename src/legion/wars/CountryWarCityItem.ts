/*
 * Draws one city on the map of a war: its picture, how much of it still stands, who holds it and
 * the state of its box. `show` can be called again with a newer record, and a tap is passed on to
 * whatever was put into `tapped`.
 */
import {
  Component,
  forever,
  type Label,
  type Node,
  type ProgressBar,
  type Sprite,
  scaleTo,
  sequence,
} from '~/engine';
import type LegionFlag from '~/legion/LegionFlag';
import { shake } from '~/ui/motion/feel';
import { type CityPair, shareText } from './war';

/** A city on the map of a war. */
export default class CountryWarCityItem extends Component {
  cityIcon!: Sprite;
  cityNameT!: Label;
  progressBar!: ProgressBar;
  progressT!: Label;
  fightAni!: Node;
  holder!: Node;
  flag!: LegionFlag;
  occupyCorpsNameT!: Label;
  can_recive!: Node;
  recived!: Node;
  tapped?: () => void;

  onLoad(): void {
    // Runs forever from loading on; `show` merely switches the node on and off.
    this.fightAni.runAction(forever(sequence(scaleTo(0.35, 1.2), scaleTo(0.35, 0.9))));
  }

  /** `box` tells of a city of the own legion whether its box is still closed. */
  show({ xmlInfo, cityVo }: CityPair, box?: boolean): void {
    const { percent, corpsVo } = cityVo;
    this.cityIcon.setFrame('tavrin_Legion', `legion_city${xmlInfo.territorialLevel}`);
    this.cityNameT.string = xmlInfo.name;
    this.progressBar.node.active = percent > 0;
    this.progressBar.progress = percent;
    this.progressT.string = shareText(percent);
    // Marks a city that was struck but not broken: 0.6 shows it, while 1 (untouched) and 0
    // (fallen) do not.
    this.fightAni.active = percent > 0 && percent < 1;
    this.holder.active = !percent && !!corpsVo?.corpsId;
    if (corpsVo?.corpsId) {
      this.flag.show(corpsVo);
      this.occupyCorpsNameT.string = corpsVo.name;
    }
    // `box` has three states: true shows the box as waiting and shakes it, false shows it as
    // taken, and undefined hides both. Hence the strict comparisons, as a plain falsy test would
    // mix up the last two.
    this.can_recive.active = box === true;
    shake(this.can_recive, box === true);
    this.recived.active = box === false;
  }

  onClicked(): void {
    this.tapped?.();
  }
}
