import { strFromU8, unzipSync } from 'fflate';
import { trouble } from '~/boot/packages';
import { wallClock } from '~/engine/clock';
import { inSpareTime } from '~/engine/spare';
import modelData from '../modelData';
import type { TablesRecord } from '../rows';

/** The scene component whose steps the unpacking takes part in. */
export interface StepOwner {
  isValid?: boolean;
  schedule(fn: () => void, interval: number, repeat: number): void;
  unschedule(fn: () => void): void;
}

const TABLES_A_STEP = 4;
const LONGEST_PAUSE = 15_000;
const CONFIG_TICK = 20;
/** Names that mean something to every object. */
const FORBIDDEN = new Set(['__proto__', 'constructor', 'prototype']);

/** Where archives come from. Replaced in tests. */
export const files = {
  async fetchText(path: string): Promise<string> {
    const answer = await fetch(path);
    if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
    return answer.text();
  },
};

/** A ZIP archive given as base64 text: its names in order, and some of its entries at a time. */
export class Archive {
  readonly names: string[] = [];
  private readonly bytes: Uint8Array;

  constructor(base64: string) {
    const text = atob(base64);
    this.bytes = new Uint8Array(text.length);
    for (let i = 0; i < text.length; i++) this.bytes[i] = text.charCodeAt(i);
    unzipSync(this.bytes, {
      filter: ({ name }) => {
        if (!FORBIDDEN.has(name)) this.names.push(name);
        return false;
      },
    });
  }

  /** Parses the entries from one place to another into `target`, each under its name. */
  read(from: number, to: number, target: Record<string, unknown>): void {
    const names = this.names.slice(from, to);
    const entries = unzipSync(this.bytes, { filter: ({ name }) => names.includes(name) });
    for (const name of names) target[name] = JSON.parse(strFromU8(entries[name]));
  }
}

/** Rows may leave their number to their key. Not every member of a table is a row. */
function numberRows(table: unknown): void {
  for (const [key, row] of Object.entries(table ?? {})) {
    if (Object(row) === row && !Number.isNaN(Number(key))) row.id ??= Number(key);
  }
}

/** Unpacks tables a few at a time. Answers a step, which answers whether all is done. */
export function unpacking(archive: Archive, tables: Record<string, unknown>): () => boolean {
  let next = 0;
  return () => {
    const names = archive.names.slice(next, next + TABLES_A_STEP);
    if (names.length) archive.read(next, next + TABLES_A_STEP, tables);
    for (const name of names) numberRows(tables[name]);
    next += TABLES_A_STEP;
    return next >= archive.names.length;
  };
}

/** An archive of tables that has come; whoever takes the next step goes on where the last one ended. */
interface Opened {
  tables: TablesRecord;
  steps: number;
  next: () => boolean;
}

async function open(path: string): Promise<Opened> {
  const begin = wallClock.now();
  const text = await files.fetchText(path);
  console.log('loadData zip time:', wallClock.now() - begin);
  const archive = new Archive(text);
  const tables: TablesRecord = {};
  const next = unpacking(archive, tables as Record<string, unknown>);
  return { tables, steps: Math.max(1, Math.ceil(archive.names.length / TABLES_A_STEP)), next };
}

/** What was begun before anybody waited for it, by path. */
const early = new Map<string, Promise<Opened>>();

/** Fetches tables and unpacks them in spare time, so that `loadData` finds some or all of it done. */
export function loadDataAhead(path: string): void {
  if (modelData.data || early.has(path)) return;
  const coming = open(path);
  early.set(path, coming);
  coming.then(
    ({ next }) => inSpareTime(untilDone(next)),
    () => early.delete(path),
  );
}

function* untilDone(next: () => boolean): Generator<void> {
  while (!next()) yield;
}

/** Loads all static tables; `done` is called once, with error 0. What fails is tried again, later each time. */
export function loadData(
  path: string,
  owner: StepOwner,
  done: (error: 0, tables: TablesRecord) => void,
  tries = 0,
): void {
  if (modelData.data) {
    done(0, modelData.data);
    return;
  }

  const again = (error: unknown) => {
    console.error(`loadData ${path}`, error);
    if (owner.isValid === false) return;
    const pause = Math.min(LONGEST_PAUSE, 1000 * 2 ** tries);
    trouble.tell?.(path, pause / 1000);
    wallClock.after(pause, () => {
      if (owner.isValid !== false) loadData(path, owner, done, tries + 1);
    });
  };

  const unpack = ({ tables, steps, next }: Opened) => {
    const loaded = wallClock.now();
    const step = () => {
      try {
        if (!next()) return;
      } catch (error) {
        owner.unschedule(step);
        again(error);
        return;
      }
      owner.unschedule(step);
      console.log('parse data zip time:', wallClock.now() - loaded);
      done(0, tables);
    };
    owner.schedule(step, 0, steps - 1);
  };

  const coming = early.get(path) ?? open(path);
  early.delete(path);
  coming.then(unpack).catch(again);
}

/** Settings of the engine layer; absent until their archive has been read. */
export const engineSettings: { record?: Record<string, unknown> } = {};

/** Reads `config.pack` behind the game's back: `done` is called as soon as it is there, or has failed. */
export function loadConfigZip(done: () => void, _ignored?: unknown): void {
  const { native, quickgame } = globalThis.gameHost ?? {};
  if (native || quickgame || engineSettings.record) {
    done();
    return;
  }
  const begin = wallClock.now();
  files
    .fetchText('config.pack')
    .then(text => {
      console.log('loadConfigAsync zip time:', wallClock.now() - begin);
      mergeConfig(new Archive(text));
    })
    .catch(() => {})
    .then(done);
}

/** An entry a tick; a later one overwrites what an earlier one set. */
function mergeConfig(archive: Archive): void {
  const begin = wallClock.now();
  let next = 0;
  const stop = wallClock.every(CONFIG_TICK, () => {
    const found: Record<string, Record<string, unknown>> = {};
    try {
      archive.read(next, next + 1, found);
    } catch (error) {
      console.error('config.pack', error);
    }
    engineSettings.record ??= {};
    for (const [key, value] of Object.entries(found[archive.names[next]] ?? {})) {
      if (!FORBIDDEN.has(key)) engineSettings.record[key] = value;
    }
    if (++next < archive.names.length) return;
    console.log('parse config zip time:', wallClock.now() - begin);
    stop();
  });
}
