const OPEN = /^(http|ws):\/\/(?!localhost[:/]|127\.|\[::1\])/i;

/** A secure page may only reach secure servers; its own machine is an exception. */
export function secured(url: string): string {
  return globalThis.location?.protocol === 'https:' ? url.replace(OPEN, '$1s://') : url;
}

/** An address as the log may show it: queries can hold secrets. */
export const shown = (url: string) => url.replace(/[?#].*$/s, '');
