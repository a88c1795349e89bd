const logged = new Set<string>();

/** Writes an error to the console the first time it happens. */
export function logOnce(text: string): void {
  if (logged.has(text)) return;
  logged.add(text);
  console.error(text);
}
