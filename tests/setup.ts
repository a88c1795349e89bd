import { vi } from 'vitest';
import { useClock } from '~/engine/clock';
import './clock';

// Lets the renderer's modules load in plain Node.
if (!('navigator' in globalThis)) {
  Object.defineProperty(globalThis, 'navigator', { value: { userAgent: 'node' }, configurable: true });
}

// Some files share a process: each begins without what the one before it put in place.
vi.restoreAllMocks();
vi.unstubAllGlobals();
useClock();
