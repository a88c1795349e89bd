/*
 * Measures the login reply's binary form against JSON: size, writing and reading. One decoded
 * record feeds both forms, so the ratios compare equal content, and a ratio below 1 favours the
 * binary form.
 */
import { richest } from '../../world/accounts/richest';
import { decode, encode } from './codec';

/**
 * Odd, so that the sorted times have one middle: 41 >> 1 is 20, with 20 times on either side.
 */
const RUNS = 41;

/** Milliseconds of one run: the middle of many. */
function time(run: () => unknown): number {
  const times = Array.from({ length: RUNS }, () => {
    const began = performance.now();
    run();
    return performance.now() - began;
  });
  return times.sort((a, b) => a - b)[RUNS >> 1]!;
}

/** The login reply of the largest sample account on the wire, beside JSON of the same record. */
export function benchWire(): { name: string; value: number; unit: string }[] {
  const bytes = encode('loginBack', richest());
  const body = decode('loginBack', bytes);
  const text = JSON.stringify(body);
  const writing = time(() => encode('loginBack', body));
  const reading = time(() => decode('loginBack', bytes));
  // Counts UTF-8 bytes; `text.length` would count a Chinese character as 1 instead of 3.
  const size = new TextEncoder().encode(text).length;
  return [
    { name: 'login reply: size', value: bytes.length / 1024, unit: 'KB' },
    { name: 'login reply: encode', value: writing, unit: 'ms' },
    { name: 'login reply: decode', value: reading, unit: 'ms' },
    { name: 'login reply: encode / JSON', value: writing / time(() => JSON.stringify(body)), unit: '×' },
    { name: 'login reply: decode / JSON', value: reading / time(() => JSON.parse(text)), unit: '×' },
    { name: 'login reply: size / JSON', value: bytes.length / size, unit: '×' },
  ];
}
