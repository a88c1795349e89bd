const LOOPBACK = String.raw`(localhost|127\.\d+\.\d+\.\d+|\[::1\])([:/]|$)`;
const OPEN = new RegExp(`^(http|ws)://(?!${LOOPBACK})`, 'i');
const SAFE = new RegExp(`^(wss://|ws://${LOOPBACK})`, 'i');

/** A secure page may only reach secure servers; its own machine is an exception. */
export function secured(url: string): string {
  return globalThis.location?.protocol === 'https:' ? url.replace(OPEN, '$1s://') : url;
}

/** Whether nobody on the way can read along. */
export const isSafe = (socketUrl: string) => SAFE.test(socketUrl);

/** An address as the log may show it: queries can hold secrets. */
export const shown = (url: string) => url.replace(/[?#].*$/s, '');
