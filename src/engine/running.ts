import { ActionManager } from './actions/manager';
import { Timers } from './timers';

/** The actions and timers of the running game. The director steps them. */
export const actions = new ActionManager();
export const timers = new Timers();
