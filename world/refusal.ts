/** Results that mean the same for every command. Each command has its own besides. */
export const OK = 1;
export const SIGNED_OUT = -8000;
export const TAKEN_OVER = -8001;
/** Nothing is built for the command, or its body makes no sense. */
export const UNKNOWN = -9999;

/** Thrown by a handler: the command's result, and nothing of it has happened. `body` goes into the reply all the same. */
export class Refusal extends Error {
  constructor(
    readonly result: number,
    readonly body: object = {},
  ) {
    super(`refused with ${result}`);
  }
}

export function refuse(result = -1, body?: object): never {
  throw new Refusal(result, body);
}
