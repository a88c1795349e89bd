import type { Handlers } from '../handler';
import { bag } from './bag';
import { buying } from './buying';
import { campaign } from './campaign';
import { fighting } from './fighting';
import { growing } from './growing';
import { loading } from './loading';
import { role } from './role';
import { wearing } from './wearing';

/** What the world can do, a file a subject. Commands that no file names are answered all the same. */
export const handlers: Handlers = {
  ...loading,
  ...role,
  ...wearing,
  ...growing,
  ...bag,
  ...buying,
  ...campaign,
  ...fighting,
};
