/** Frames that have taken longer have no time to spare. */
const BUSY_MS = 8;
/** Where no frame has time, a piece is done so seldom that nobody sees it. */
const PATIENCE_MS = 250;

/** Work that can wait; it yields after each small piece. */
const waiting: Iterator<unknown>[] = [];
let last = 0;

/** Does a piece of the work in each frame that leaves time for it. */
export function inSpareTime(work: Iterator<unknown>): void {
  waiting.push(work);
}

/** Called at the end of a frame that began then. */
export function spendRest(begun: number): void {
  const work = waiting[0];
  if (!work) return;
  const now = performance.now();
  if (now - begun > BUSY_MS && now - last < PATIENCE_MS) return;
  last = now;
  try {
    if (!work.next().done) return;
  } catch (error) {
    console.error(error);
  }
  waiting.shift();
}
