/** What actions change on a node. Rotation in degrees, clockwise; opacity 0 to 255; colour 0xRRGGBB. */
export interface ActionTarget {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  rotation: number;
  opacity: number;
  color: number;
  destroy(): void;
  removeFromParent(): void;
}
