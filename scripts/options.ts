import { type ParseArgsConfig, parseArgs } from 'node:util';

/** Ends a command that was given something wrong, and what would start it anew after a change. */
export function complain(what: string): never {
  console.error(what);
  if (process.env.WATCHED_SINCE) process.kill(process.ppid);
  process.exit(1);
}

/** Without a -- before them npm keeps options for itself, and hands on at most their values. */
function askForDashes({ options = {} }: ParseArgsConfig): void {
  const { npm_lifecycle_event: script, ...env } = process.env;
  const kept = Object.keys(options).filter(name => env[`npm_config_${name}`] !== undefined);
  if (!script || !kept.length) return;
  const left = process.argv.slice(2).filter(word => !word.startsWith('-'));
  const line = kept.map(name => {
    const told = env[`npm_config_${name}`]!;
    const value = told !== 'true' ? told : kept.length === 1 ? left.join(' ') : '…';
    return options[name]!.type === 'boolean' ? `--${name}` : `--${name} ${value}`;
  });
  complain(
    `Options stand behind a --: npm ${script === 'start' ? '' : 'run '}${script} -- ${line.join(' ')}`,
  );
}

/** What a command was called with. */
export function readOptions<T extends ParseArgsConfig>(config: T): ReturnType<typeof parseArgs<T>> {
  askForDashes(config);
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
