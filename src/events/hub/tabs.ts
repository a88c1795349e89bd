import config from '~/boot/config';
import activeData from '~/data/stores/activeData';
import type { Node } from '~/engine';
import type { TabFace } from '~/ui/kit/TabStrip';
import type { OpenerName } from '~/ui/openers';
import type EventHub from './EventHub';

/** A tab of a hub. */
export interface HubTab<H extends EventHub = EventHub> extends TabFace {
  /** By this number others call it: most often the type of its event. */
  type: number;
  /** When it is listed: while the event of that type is open, unless it says so itself. */
  when?: () => unknown;
  /** What opens its page. */
  page: OpenerName;
  /** What that takes, where it isn't the place and the hub. */
  given?: (place: Node, hub: H) => readonly unknown[];
}

/** For pages that open only when somebody asks for them. */
export const never = (): boolean => false;

/** An event about money is open, and so is paying. */
export const isPaidEvent = (type: number): boolean =>
  !config.isCloseCharge && !config.isAudit && activeData.judgeActiveOnByType(type);

/** Makes the tabs of a hub. What follows from their numbers is said once; each tab can say otherwise. */
export const tabMaker =
  <H extends EventHub = EventHub>(common: (type: number) => Partial<HubTab<H>> = () => ({})) =>
  (
    type: number,
    caption: string,
    icon: string,
    page: OpenerName,
    own: Partial<HubTab<H>> = {},
  ): HubTab<H> => ({ type, caption, icon: `sign/${icon}`, page, ...common(type), ...own });

/** The tabs of a hub as they stand in its strip. */
export const listed = <T extends Pick<HubTab, 'type' | 'when'>>(tabs: readonly T[]): T[] =>
  tabs.filter(({ type, when }) => when?.() ?? activeData.judgeActiveOnByType(type));

/** Something waits behind a listed tab: the dot of the hub's button. */
export const isLit = (tabs: readonly Pick<HubTab, 'type' | 'when' | 'dot'>[]): boolean =>
  listed(tabs).some(({ dot }) => dot?.());
