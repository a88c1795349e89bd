import { Component, type Toggle } from '~/engine';
import gameContext from '~/ui/gameContext';
import resourceContentionData from './ResourceContentionData';
import type ResourceContentionUI from './ResourceContentionUI';

/** Asks before a refresh clears the progress of the boxes. */
export default class ResourceContentionSure extends Component {
  newtoggel!: Toggle;
  /** The question isn't asked again. */
  issure = false;
  private panel!: ResourceContentionUI;

  init(panel: ResourceContentionUI): void {
    this.panel = panel;
  }

  sureBtn(): void {
    this.issure = this.newtoggel.isChecked;
    resourceContentionData.queding(this.issure);
    gameContext.closePanel(this.node);
    if (this.panel.isValid) this.panel.Refresh();
  }
}
