import { type Component, prefab, type Tree } from '~/engine';
import HubSign from '~/heroes/HubSign';
import type { Sign } from '~/heroes/hubSigns';
import { dot, label, sprite, tapArea, use } from '~/ui/kit';
import { find } from '~/ui/kit/blocks/pictures';

export const SIGN = { w: 68, h: 90 };

/** A button that leads to another panel: its picture with a few words below. */
const hubSign = prefab(
  HubSign,
  tapArea(
    '',
    'tap',
    { ...SIGN, align: 'center', pressed: 0.94 },
    sprite('icon', '', { w: 62, h: 62 }),
    label('caption', '', { size: 18, w: SIGN.w, h: 26, fit: true, align: 'center' }),
    sprite('@lock', 'ui:lock', { hidden: true, scale: 0.7, at: { right: -2, top: -4 } }),
    dot('red', { at: { right: -2, top: -4 } }),
  ),
);

export default hubSign;

/** What hero panels have: buttons to other panels, with numbers. */
interface Hub extends Component {
  signs: HubSign[];
  btnHandler(event: unknown, number: number): void;
}

export const sign = (shown: Sign): Tree<Hub> =>
  use<Hub, HubSign>(
    'signs[]',
    () => hubSign,
    {},
    (made, hub) => {
      made.sign = shown;
      made.icon.show(find(`plate/${shown.icon}`));
      made.tapped = () => (hub as Hub).btnHandler(undefined, shown.press);
    },
  );
