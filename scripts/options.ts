import { type ParseArgsConfig, parseArgs } from 'node:util';

/** Ends a command that was given something wrong. */
export function complain(what: string): never {
  console.error(what);
  process.exit(1);
}

/** What a command was called with. */
export function readOptions<T extends ParseArgsConfig>(config: T): ReturnType<typeof parseArgs<T>> {
  try {
    return parseArgs(config);
  } catch (error) {
    const [what] = (error as Error).message.split(/\.\s/);
    const known = Object.keys(config.options ?? {}).map(name => `--${name}`);
    return complain(`${what}. There are ${known.join(', ')}.`);
  }
}

export function readPort(text: string): number {
  if (/^\d{1,5}$/.test(text) && Number(text) < 65_536) return Number(text);
  return complain(`"${text}" is no port: that is a number up to 65535.`);
}
