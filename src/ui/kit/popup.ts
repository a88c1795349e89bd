import { type Node, type Point, type Size, screen } from '~/engine';
import { EDGE } from './places';

/** A box of the canvas: its origin is the screen's middle, y grows upwards. */
export interface Area {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

/** What the player sees, without the notch and the screen's edge. */
const seen = (): Area => ({
  left: -screen.width / 2 + EDGE,
  right: screen.width / 2 - EDGE,
  bottom: -screen.height / 2 + screen.safeBottom + EDGE,
  top: screen.height / 2 - screen.safeTop - EDGE,
});

const within = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

/** The middle of a popup over (or under) its target: on the other side where there is no room, always within `room`. */
export function besideArea(size: Size, target: Area, room: Area, gap: number, under = false): Point {
  const [w, h] = [size.width / 2, size.height / 2];
  const over = target.top + gap + h;
  const below = target.bottom - gap - h;
  const fitsOver = over + h <= room.top;
  const fitsBelow = below - h >= room.bottom;
  const y = (under ? fitsBelow || !fitsOver : !fitsOver && fitsBelow) ? below : over;
  const x = (target.left + target.right) / 2;
  return { x: within(x, room.left + w, room.right - w), y: within(y, room.bottom + h, room.top - h) };
}

const areaOf = (node: Node): Area => {
  const low = node.toWorld(node.left, node.bottom);
  const high = node.toWorld(node.left + node.width, node.bottom + node.height);
  return { left: low.x, right: high.x, bottom: low.y, top: high.y };
};

/** Puts a popup, which stands in the scene already, beside what it tells of and inside the screen. */
export function placeBeside(popup: Node, target: Node, { gap = 8, under = false } = {}): void {
  const { left, right, bottom, top } = areaOf(popup);
  const size = { width: right - left, height: top - bottom };
  const middle = besideArea(size, areaOf(target), seen(), gap, under);
  const origin = {
    x: middle.x + size.width * (popup.anchorX - 0.5),
    y: middle.y + size.height * (popup.anchorY - 0.5),
  };
  const { x, y } = popup.parent?.toLocal(origin) ?? origin;
  popup.setPosition(x, y);
}
