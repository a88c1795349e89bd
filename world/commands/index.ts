import type { Handlers } from '../handler';
import { loading } from './loading';

/** What the world can do, a file a subject. Commands that no file names are answered all the same. */
export const handlers: Handlers = { ...loading };
