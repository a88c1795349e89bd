import { randomBytes } from 'node:crypto';
import { closeSync, mkdirSync, openSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createDraft, current, finishDraft, freeze } from 'immer';
import { daysBetween, midnight } from '~/data/kit/days';
import { decode, encode } from '~/net/codec';
import { beginDay } from './day';
import type { Opened, Period } from './events/schedule';
import type { Line } from './line';
import { emptyPlayer, type Player } from './player';
import { isAsStrong, powerOf } from './power';
import { pushesFor } from './pushes';
import { settle } from './settle';
import { blankLegion, type Legion } from './shared/legions';
import type { Message, Planned } from './shared/messages';
import type { ModeClock } from './shared/phases';
import type { Recruit } from './shared/wanderers';
import type { FaithWings } from './shared/wings';
import { lineUp } from './wear';

const SAVE_PAUSE = 1000;
/** Until the next try after the file couldn't be written. */
const RETRY_PAUSE = 10_000;

/** An account of the login server; `secret` opens a session on any game server. */
interface Account {
  login: string;
  accId: string;
  secret: string;
}

/** All that outlives a restart. */
interface State {
  /** Events that were opened or closed by hand, and the periods whose end is still to come. */
  events: Opened[];
  running: Record<string, Period>;
  /** The clocks of timed modes, and what all share in their present rounds (`world/shared/phases.ts`). */
  modes: Record<string, ModeClock>;
  rounds: Record<string, { round: number; shared: object }>;
  /** The places of contests: ids of players, the best in front. */
  ladders: Record<string, number[]>;
  /** The newest messages by who hears them, and the last number given to one. */
  messages: Record<string, Message[]>;
  lastMessage: number;
  /** Wandering heroes whom players have won over. */
  recruits: Recruit[];
  /** What people are about to say. */
  planned: Planned[];
  /** Up to when the world's own people have lived on (`world/folk`). */
  lived: number;
  /** All legions by id, the last id given to one, and which one is the first on each server (`world/shared/legions.ts`). */
  legions: {
    all: Record<number, Legion>;
    last: number;
    first: Record<number, { id: number; week: number; worships: number; hasWon?: boolean }>;
  };
  /** The wings of faith, once somebody has won them (`world/shared/wings.ts`). */
  wings?: FaithWings;
  /** Milliseconds by which this world is ahead of the machine's clock. */
  ahead: number;
  /** When the servers opened. */
  opened: number;
  lastUser: number;
  accounts: Account[];
  players: Record<number, Player>;
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** A kept record and the records in it, with the fields that have come since. */
function filled<T extends object>(blank: T, kept: Partial<T>): T {
  const made = { ...blank, ...kept };
  for (const key of Object.keys(blank) as (keyof T)[])
    if (isRecord(blank[key])) made[key] = filled(blank[key] as object, kept[key] ?? {}) as T[keyof T];
  return made;
}

/** A player of a file that an earlier version may have written. */
function whole({ own, ...player }: Player): Player {
  const { own: notes, ...empty } = emptyPlayer(own.login, own.zone, player.userId, 0);
  const made = {
    ...decode('loginBack', encode('loginBack', { ...empty, ...player })),
    own: filled(notes, own),
  };
  lineUp(made);
  return made;
}

const isPaying = ({ own: before }: Player, { own: after }: Player): boolean =>
  before.orders !== after.orders || before.recharge.totalRecharge !== after.recharge.totalRecharge;

/** As the process was begun: the server of the built page sets it to production for itself. */
const isDevelopment = process.env.NODE_ENV !== 'production';

/** The whole sample world: its players and its clock, who is signed in, and a file that keeps it. */
export class World {
  readonly state: State;
  /** The connection of each player who is signed in. */
  readonly lines = new Map<number, Line>();
  /** Allows sign-in by an id alone, and test purchases. */
  isDevelopment = isDevelopment;
  private timer?: NodeJS.Timeout;
  /** The file couldn't be written, and that was said. */
  private isUnsaved = false;
  /** Records that are being changed. */
  private readonly drafts = new Map<number, Player>();

  /** An order that was taken before is being paid. */
  readonly isHonouring: boolean = false;
  /** Players as they stand in the file. Such a record is frozen: `edit` puts another in its place. */
  private readonly texts = new WeakMap<Player, Buffer>();

  /** Without a file nothing is kept. */
  constructor(
    private readonly file?: string,
    reset = false,
  ) {
    this.state = {
      events: [],
      running: {},
      modes: {},
      rounds: {},
      ladders: {},
      messages: {},
      lastMessage: 0,
      recruits: [],
      planned: [],
      lived: 0,
      legions: { all: {}, last: 0, first: {} },
      ahead: 0,
      opened: 1000 * midnight(Date.now() / 1000, -20),
      lastUser: 100_000,
      accounts: [],
      players: {},
      ...(!reset && this.load()),
    };
  }

  /** Time in this world, in milliseconds. */
  now(): number {
    return Date.now() + this.state.ahead;
  }

  /** The same in whole seconds, as most records carry it. */
  seconds(): number {
    return Math.floor(this.now() / 1000);
  }

  /** The present second also where an order of an earlier one is honoured: what lasts or is sent begins now. */
  present(): number {
    return Math.floor((Date.now() + this.state.ahead) / 1000);
  }

  /** When the servers opened, or the one of a role that is as old as he is, in seconds. */
  opened(me?: Player): number {
    return me?.newServerTime || this.state.opened / 1000;
  }

  /**
   * Days since then, the first being 1. What players share goes by the servers, all else by the role's own: for him it is
   * the first day also where the clock was set back.
   */
  day(me?: Player): number {
    const day = 1 + daysBetween(this.opened(me), this.seconds());
    return me ? Math.max(1, day) : day;
  }

  players(): Player[] {
    return Object.values(this.state.players);
  }

  /** The account of a login id; a new id is a new account. */
  accountOf(login: string): Account {
    const { accounts } = this.state;
    const known = accounts.find(account => account.login === login);
    if (known) return known;
    const account = { login, accId: `acc${accounts.length + 1}`, secret: randomBytes(16).toString('hex') };
    accounts.push(account);
    this.save();
    return account;
  }

  /** Lets that day of the servers' life be today; those that opened with a role stay. */
  setDay(day: number): void {
    this.state.opened = 1000 * midnight(this.seconds(), 1 - day);
    this.save();
  }

  /** Enters a player or replaces the record. */
  put(player: Player): Player {
    settle(player, this.seconds());
    this.state.players[player.userId] = { ...player, capacity: powerOf(player) };
    this.save();
    return this.state.players[player.userId];
  }

  /**
   * Changes a player's record, which is brought to the present day first, and tells the player what is different. When
   * the change throws, nothing has happened.
   * The answer must not hand out parts of the record. A command that changes several players may come to its own
   * player again.
   */
  edit<T>(userId: number, change: (me: Player) => T): T {
    const open = this.drafts.get(userId);
    if (open) return change(open);
    const before = this.state.players[userId];
    const draft = createDraft(before);
    this.drafts.set(userId, draft);
    let answer: T;
    try {
      if (draft.own.day !== this.day()) beginDay(draft, this);
      answer = change(draft);
    } finally {
      this.drafts.delete(userId);
    }
    settle(draft, this.seconds());
    let after = finishDraft(draft);
    if (after === before) return answer;
    const capacity = isAsStrong(before, after) ? before.capacity : powerOf(after);
    if (capacity !== after.capacity) after = { ...after, capacity };
    this.state.players[userId] = after;
    // What was ordered or paid is kept before anybody hears of it
    if (isPaying(before, after)) this.flush();
    else this.save();
    const line = this.lines.get(userId);
    if (line) for (const { name, body } of pushesFor(before, after, this)) line.push(name, body);
    return answer;
  }

  /** The world with its clock at another moment. What is changed there is changed. */
  at(seconds: number): World {
    return Object.assign(Object.create(this) as World, {
      now: () => 1000 * seconds,
      // For others it is today
      edit: this.edit.bind(this),
      save: () => this.save(),
    });
  }

  /** What a change would answer. It happens to drafts of player and world, and nothing of it stays. */
  tryOut<T>(me: Player, change: (me: Player, world: World) => T): T {
    const trial = createDraft(current(me));
    const draft = {
      state: createDraft(this.state),
      drafts: new Map([[me.userId, trial]]),
      lines: new Map(),
      save: () => {},
      flush: () => {},
    };
    return change(trial, Object.assign(Object.create(this) as World, draft));
  }

  /** Writes the file soon; many changes make one writing. */
  save(): void {
    this.timer ??= setTimeout(() => this.flush(), this.isUnsaved ? RETRY_PAUSE : SAVE_PAUSE);
  }

  /** The world as it is kept, in pieces of JSON. Players who haven't changed are not written out again. */
  private *written(): Generator<string | Buffer> {
    const { players, ...rest } = this.state;
    yield `${JSON.stringify(rest).slice(0, -1)},"players":{`;
    let isFirst = true;
    for (const player of Object.values(players)) {
      let text = this.texts.get(player);
      if (!text) {
        text = Buffer.from(`,"${player.userId}":${JSON.stringify(player)}`);
        this.texts.set(freeze(player, true), text);
      }
      yield isFirst ? text.subarray(1) : text;
      isFirst = false;
    }
    yield '}}';
  }

  /** Writes the file now. When that fails the game goes on, and it is tried again. */
  flush(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (!this.file) return;
    try {
      mkdirSync(dirname(this.file), { recursive: true });
      const file = openSync(`${this.file}.new`, 'w');
      try {
        for (const piece of this.written()) writeFileSync(file, piece);
      } finally {
        closeSync(file);
      }
      renameSync(`${this.file}.new`, this.file);
      if (this.isUnsaved) console.warn('The world is saved again');
      this.isUnsaved = false;
    } catch (error) {
      if (!this.isUnsaved)
        console.error(`The world can't be saved now, and goes on without: ${(error as Error).message}`);
      this.isUnsaved = true;
      this.save();
    }
  }

  private load(): Partial<State> | undefined {
    if (!this.file) return undefined;
    try {
      const state: State = JSON.parse(readFileSync(this.file, 'utf8'));
      const players = Object.entries(state.players).map(([id, player]) => [id, whole(player)]);
      for (const [id, legion] of Object.entries(state.legions?.all ?? {}))
        state.legions.all[Number(id)] = filled(blankLegion, legion);
      return { ...state, players: Object.fromEntries(players) };
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
      const aside = `${this.file}.unreadable-${Date.now()}`;
      renameSync(this.file, aside);
      console.warn(`The saved world is unreadable: it is kept as ${aside}, and a new one begins`);
      return undefined;
    }
  }
}
