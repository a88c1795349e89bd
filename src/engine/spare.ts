/** Frames that have taken longer have no time to spare. */
const BUSY_MS = 8;
/** The same where frames wait for the graphics card: scripts could use half of that time. */
const WAITING_MS = 30;
/** Where no frame has time, a piece is done so seldom that nobody sees it. */
const PATIENCE_MS = 250;

/** Work that can wait; it yields after each small piece. */
const waiting: Iterator<unknown>[] = [];
let last = 0;
/** When the last frame's work was done. */
let rested = 0;
let isSpare = false;

/** Does a few pieces of the work in each frame that leaves time for it. What came last is wanted first. */
export function inSpareTime(work: Iterator<unknown>): void {
  waiting.push(work);
}

/** Whether what happens now is such work: nobody sees it yet. */
export const isSpareTime = (): boolean => isSpare;

/** Called at the end of a frame that began then. */
export function spendRest(begun: number): void {
  const end = begun + Math.max(BUSY_MS, Math.min(WAITING_MS, (begun - rested) / 2));
  let now = performance.now();
  if (now < end || now - last >= PATIENCE_MS) {
    last = now;
    do {
      const work = waiting.at(-1);
      if (!work) break;
      if (doPieces(work)) waiting.splice(waiting.indexOf(work), 1);
      now = performance.now();
    } while (now < end);
  }
  rested = now;
}

/** Does a piece of such work, or as many as so many milliseconds allow; answers whether all is done. */
export function doPieces(work: Iterator<unknown>, milliseconds = 0): boolean {
  const end = performance.now() + milliseconds;
  isSpare = true;
  try {
    do if (work.next().done) return true;
    while (performance.now() < end);
    return false;
  } catch (error) {
    console.error(error);
    return true;
  } finally {
    isSpare = false;
  }
}
