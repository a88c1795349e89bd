import { type Body, decode } from '~/net/codec';

/** A message with all its fields: as text, the server leaves out what is 0 or empty. */
export const fullBody = <M extends string>(message: M, body: object): Body<M> =>
  Object.assign(decode(message, new Uint8Array()) as object, body) as Body<M>;
