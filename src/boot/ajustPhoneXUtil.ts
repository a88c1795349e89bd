import { DESIGN, director, isValid, type Node, screen, Widget } from '~/engine';
import config from './config';

/** Windows that are taller than this for their width are filled from edge to edge. */
const UPRIGHT = 1.3;
const NOTCH = 54;
const GESTURE_BAR = 34;
const twoPlaces = (n: number) => Math.round(n * 100) / 100;

/** Bound to all four edges of its parent without a margin. */
const fills = (w: Widget) => [w.top, w.bottom, w.left, w.right].every(margin => margin === 0);

/** Fits the canvas to the device and tells screens how to adapt to very tall and to short ones. */
class AjustPhoneXUtil {
  /** A tall screen with a notch; stays set for the run. */
  isPhoneX = false;
  /** Factors by which panels are drawn: x is always 1, y below 1 on short screens. */
  gameScale = { x: 1, y: 1 };
  /** The canvas keeps the design's proportions. */
  isFitHeightAndWidth?: boolean;
  /** Replaced in tests. */
  isMobile = () => globalThis.matchMedia?.('(pointer: coarse)').matches ?? false;

  constructor() {
    screen.events.on('changed', this.turned, this);
  }

  /** A page that was opened sideways fills the phone once that stands upright. */
  private turned(): void {
    const isUpright = screen.windowHeight / screen.windowWidth > UPRIGHT;
    if (!this.isFitHeightAndWidth || !isUpright || !this.isMobile()) return;
    this.checkPhoneX();
    this.resetWidget(director.canvas);
  }

  checkPhoneX(): void {
    this.setGameScale();
    const proportion = screen.windowHeight / screen.windowWidth;
    if (!this.isMobile() || proportion <= UPRIGHT) {
      this.isFitHeightAndWidth = true;
      this.gameScale = { x: 1, y: 1 };
      screen.apply('both');
      return;
    }
    this.isFitHeightAndWidth = false;
    if (proportion > 2) {
      this.isPhoneX = !this.hidesNotch();
      screen.safeTop = this.isPhoneX ? NOTCH : 0;
      screen.safeBottom = this.isPhoneX ? GESTURE_BAR : 0;
    }
    screen.apply('width');
  }

  /** Device pixels a design unit at most: the window may come to fill the device's screen, a phone may be turned. */
  finestPixels({ width, height }: { width: number; height: number } = globalThis.screen): number {
    const [short, long] = width < height || !this.isMobile() ? [width, height] : [height, width];
    return screen.pixelRatio * Math.max(screen.scale, Math.min(short / DESIGN.width, long / DESIGN.height));
  }

  /** One maker's phones report their height without the notch in one edition. */
  private hidesNotch(): boolean {
    const { brand, model } = globalThis.systemInfo ?? {};
    return (
      !!model &&
      (brand?.toLowerCase() === 'xiaomi' || model.toLowerCase().includes('mi')) &&
      config.evn === config.ostrelH5
    );
  }

  setGameScale(): void {
    const pixels = screen.scale * screen.pixelRatio;
    const height = twoPlaces((screen.height * pixels) / DESIGN.height);
    const width = twoPlaces((screen.width * pixels) / DESIGN.width);
    this.gameScale = { x: 1, y: height / width };
  }

  getGameScale(): number {
    return Math.min(this.gameScale.x, this.gameScale.y);
  }
  isShortHeight(): number {
    return this.gameScale.y / this.gameScale.x;
  }
  isShort(): boolean {
    return this.isShortHeight() < 1;
  }

  /** On notched screens moves what is bound to the upper or lower edge away from it, once a node. */
  resetWidget(node: Node | undefined): void {
    if (!this.isPhoneX || !isValid(node) || node.notchDone) return;
    const widget = node.getComponent(Widget);
    if (node.name === 'Canvas' || (widget && fills(widget))) {
      for (const child of node.children) this.resetWidget(child);
      return;
    }
    if (!widget) return;
    node.notchDone = true;
    if (typeof widget.top === 'number') widget.top += NOTCH;
    if (typeof widget.bottom === 'number') widget.bottom += GESTURE_BAR;
    widget.align();
  }

  /** On short screens shrinks a node, or frees it from the lower edge. */
  shortHeightWidget(node: Node, byScale = false): void {
    const ratio = this.isShortHeight();
    if (byScale) {
      if (ratio < 1) node.setScale(Math.sign(node.scaleX) * ratio, Math.sign(node.scaleY) * ratio);
      return;
    }
    const widget = node.getComponent(Widget);
    if (!widget) return;
    widget.top = undefined;
    widget.bottom = ratio < 1 ? undefined : (widget.bottom ?? 0);
    widget.align();
  }
}

export type { AjustPhoneXUtil };
export default new AjustPhoneXUtil();
