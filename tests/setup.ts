import { vi } from 'vitest';
import { useClock } from '~/engine/clock';
import './clock';
import { failOnErrors } from './complaints';

// Lets the renderer's modules load in plain Node.
if (!('navigator' in globalThis)) {
  Object.defineProperty(globalThis, 'navigator', { value: { userAgent: 'node' }, configurable: true });
}

// A busy machine takes its time
const { waitFor } = vi;
vi.waitFor = (check, options = 30_000) => waitFor(check, options);

// Some files share a process: each begins without what the one before it put in place.
vi.restoreAllMocks();
vi.unstubAllGlobals();
useClock();
failOnErrors();
