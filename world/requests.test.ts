/*
 * Gives each command that has a handler a request whose fields all carry one number, and expects
 * neither a logged error nor an undefined or NaN value in the player's record. Requests are built
 * from the message schema, nested messages included. One world and one player serve all commands
 * of a case, so later commands meet what earlier ones left behind.
 */
import { expect, it, vi } from 'vitest';
import type { CommandName } from '~/net/cmdConfig';
import { messages } from '~/net/schema.generated';
import { populate } from './accounts/others';
import { handlers } from './commands';
import { desk, visit } from './testing';
import { World } from './world';

const d = desk();

/** A message with the same number, or its text, in every field. */
const filled = (message: string, value: number): object =>
  Object.fromEntries(
    (messages[message] ?? '').split(' ').flatMap(field => {
      const [name, type] = field.replace('*', '').split(':');
      if (!name) return [];
      // Any other type names a nested message. A bool of false isn't nullish, so `??` keeps it.
      const one =
        !type || type === 'int64'
          ? value
          : ({ string: String(value), bool: value > 0 }[type] ?? filled(type, value));
      return [[name, field.endsWith('*') ? [one] : one]];
    }),
  );

/** Where a record holds what can't be told. */
const broken = (value: unknown, path: string): string[] => {
  if (typeof value === 'object' && value)
    return Object.entries(value).flatMap(([key, one]) => broken(one, `${path}.${key}`));
  return value === undefined || Number.isNaN(value) ? [path] : [];
};

it.each([-1, 0, 1, 2 ** 31 - 1])('no command stumbles over the number %i in all of its fields', value => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  d.world = new World();
  populate(d.world);
  const player = visit(d.world, 'max');
  const stumbled = (Object.keys(handlers) as CommandName[]).filter(name => {
    // Cleared for each command, so an error counts against the command that caused it.
    errors.mockClear();
    player.ask(name, filled(name, value));
    return errors.mock.calls.length || broken(player.me(), name).length;
  });
  errors.mockRestore();
  expect(stumbled).toEqual([]);
});
