import { call, delay, ease, easeInOut, easeOut, isValid, type Node, rotateBy, sequence } from '~/engine';
import uiUtils from '~/ui/uiUtils';

interface Tabs {
  toggleItems: readonly { isChecked: boolean; interactable: boolean }[];
}

/** Of the first `count` tabs marks the one selected, counted from 1; the marked one cannot be tapped. */
export function resetToggleState(count: number, tabs: Tabs, selected: number): void {
  tabs.toggleItems.slice(0, count).forEach((toggle, at) => {
    toggle.isChecked = at + 1 === selected;
    toggle.interactable = !toggle.isChecked;
  });
}

/**
 * Draws a number in picture digits, in place of what the parent held; -1 draws nothing. Aligned "C." in the
 * middle of the parent's origin, "R." left of it, else right of it.
 */
export function showNum(
  atlas: string,
  value: number | string,
  parent: Node,
  prefix: string,
  spacing = 0,
  align = 'C.',
): void {
  parent.clear();
  if (value === -1) return;
  const number = uiUtils.createNumByAtlas(prefix, value, atlas, spacing);
  number.x = -number.width * ({ 'C.': 0.5, 'R.': 1 }[align] ?? 0);
  parent.addChild(number);
}

/** Spins a pointer seven times and on to the angle; `done` comes when it turns back. */
export function turntableAction(wheel: Node | undefined, angle: number, done?: () => void): void {
  if (!isValid(wheel)) return;
  wheel.stopAllActions();
  wheel.rotation = 0;
  const turnBack = call(() => {
    wheel.runAction(ease(rotateBy(0.5, -angle), easeOut(0.4)));
    done?.();
  });
  wheel.runAction(sequence(ease(rotateBy(4, 7 * 360 + angle), easeInOut(2)), delay(0.3), turnBack));
}

/** Spins a wheel to the angle. Without `reset` it rests there, and sets off from there the next time. */
export function turntableAction2(
  wheel: Node | undefined,
  angle: number,
  done?: () => void,
  reset = true,
  duration = 4,
  turns = 7,
): void {
  if (!isValid(wheel)) return;
  wheel.stopAllActions();
  let way = 360 * turns + angle;
  if (!reset) {
    if (wheel.rotation > 0) way += 360 - (wheel.rotation % 360);
    else wheel.rotation = 0;
  }
  const end = call(() => {
    if (reset) wheel.rotation = 0;
    done?.();
  });
  wheel.runAction(sequence(ease(rotateBy(duration, way), easeInOut(2)), end));
}
