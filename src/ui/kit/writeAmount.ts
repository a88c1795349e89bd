import type { Digits } from '~/engine';

/** Writes a number at its scale, and smaller where it wouldn't fit into its room. */
export function writeAmount(digits: Digits, text: string, scale: number, room: number): void {
  digits.text = text;
  digits.node.scale = Math.min(scale, room / Math.max(1, digits.node.width));
}
