/*
 * Launches Chromium through Playwright, from the path in `CHROMIUM` or, when that is unset or
 * empty, from `/usr/bin/chromium`.
 */
import { type Browser, chromium } from 'playwright-core';

/** A browser without a window, drawing in software. */
export function openBrowser(): Promise<Browser> {
  const executablePath = process.env.CHROMIUM || '/usr/bin/chromium';
  return chromium.launch({
    executablePath,
    args: [
      '--enable-unsafe-swiftshader',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-quic',
    ],
  });
}
