import type { Node } from '~/engine';
import EventHub, { hubPage } from '~/events/hub/EventHub';
import gameContext from '~/ui/gameContext';
import { type OpenerName, openers } from '~/ui/openers';

class EmptyHub extends EventHub {
  readonly tabs = [];
  override initList(): void {
    this.empty.active = false;
  }
}
const frame = hubPage(EmptyHub, '');

/** Whether a panel is a part of another, which its opener takes as an argument. */
export const isPart = (name: string): boolean =>
  /^(parent|other panel of) \d$/.test(openers[name as OpenerName]?.place ?? '');

/** What such an opener takes first where there is no other panel: an empty one that opens for it. */
export function emptyPlace(name: string): (Node | EventHub)[] {
  const node = frame.instantiate();
  gameContext.mainCity?.addModule?.(node);
  const hub = node.getComponent(EmptyHub)!;
  const { place } = openers[name as OpenerName];
  return place.startsWith('parent') ? [hub.otherPanel, hub] : [hub];
}
