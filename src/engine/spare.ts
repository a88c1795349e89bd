/** Frames that have taken longer have no time to spare. */
const BUSY_MS = 8;
/** Where no frame has time, a piece is done so seldom that nobody sees it. */
const PATIENCE_MS = 250;

/** Work that can wait; it yields after each small piece. */
const waiting: Iterator<unknown>[] = [];
let last = 0;
let isSpare = false;

/** Does a few pieces of the work in each frame that leaves time for it. What came last is wanted first. */
export function inSpareTime(work: Iterator<unknown>): void {
  waiting.push(work);
}

/** Whether what happens now is such work: nobody sees it yet. */
export const isSpareTime = (): boolean => isSpare;

/** Called at the end of a frame that began then. */
export function spendRest(begun: number): void {
  const now = performance.now();
  if (now - begun > BUSY_MS && now - last < PATIENCE_MS) return;
  last = now;
  isSpare = true;
  do doPiece();
  while (waiting.length && performance.now() - begun < BUSY_MS);
  isSpare = false;
}

function doPiece(): void {
  const work = waiting.at(-1);
  try {
    if (!work?.next().done) return;
  } catch (error) {
    console.error(error);
  }
  waiting.splice(waiting.indexOf(work!), 1);
}
