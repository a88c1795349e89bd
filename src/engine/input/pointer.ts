import { screen } from '../screen';
import { touch } from './touch';

/** Browsers tell the wheel in points, lines or pages. */
const WHEEL_UNITS = [1, 32, 600];

let element: HTMLElement | undefined;

/** The canvas that players touch; text fields are laid over it. */
export function touchedElement(): HTMLElement | undefined {
  return element;
}

/** From the page's points to the canvas's space. */
function place(canvas: HTMLElement, event: MouseEvent): [number, number] {
  const box = canvas.getBoundingClientRect();
  return [
    ((event.clientX - box.left) / box.width - 0.5) * screen.width,
    (0.5 - (event.clientY - box.top) / box.height) * screen.height,
  ];
}

/** Sends the pointer events of a canvas on as touches. Answers what ends that. */
export function listenTo(canvas: HTMLElement): () => void {
  const ends = new AbortController();
  const { signal } = ends;
  const { frame } = touch;
  // Slow phones draw less often than the game steps
  touch.frame = () => Number(document.timeline.currentTime);
  element = canvas;
  canvas.style.touchAction = 'none';

  canvas.addEventListener(
    'pointerdown',
    event => {
      if (event.button !== 0) return;
      canvas.setPointerCapture?.(event.pointerId);
      touch.begin(event.pointerId, ...place(canvas, event));
    },
    { signal },
  );
  canvas.addEventListener(
    'pointermove',
    event => {
      const [x, y] = place(canvas, event);
      if (event.pointerType !== 'mouse' || event.buttons) touch.move(event.pointerId, x, y);
      // What can be pressed has a hand
      else canvas.style.cursor = touch.hover(x, y) ? 'pointer' : '';
    },
    { signal },
  );
  canvas.addEventListener(
    'pointerup',
    event => {
      // A touch beside a text field ends its editing. Not before: what makes room for the keyboard moves below the finger.
      if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
      touch.end(event.pointerId, ...place(canvas, event));
    },
    { signal },
  );
  canvas.addEventListener('pointercancel', event => touch.cancel(event.pointerId), { signal });
  // The mouse event that follows a touch would take the focus from a field that the touch has opened.
  canvas.addEventListener('mousedown', event => event.preventDefault(), { signal });
  canvas.addEventListener('contextmenu', event => event.preventDefault(), { signal });
  window.addEventListener('blur', () => touch.cancel(), { signal });
  canvas.addEventListener(
    'wheel',
    event => {
      event.preventDefault();
      const unit = (WHEEL_UNITS[event.deltaMode] ?? 1) / screen.scale;
      touch.wheel(...place(canvas, event), event.deltaX * unit, event.deltaY * unit);
    },
    { signal, passive: false },
  );
  return () => {
    ends.abort();
    touch.cancel();
    touch.frame = frame;
    if (element === canvas) element = undefined;
  };
}
