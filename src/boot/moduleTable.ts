import { wallClock } from '~/engine';
import { noteUnbuilt } from './unbuilt';

export interface ModuleRecord {
  exports: unknown;
}

/** Answers another module by name, running it first where that is still to do. */
export type Request = (name: string) => unknown;

/** One named module: its body puts what it makes into the record. */
export type ModuleBody = (request: Request, module: ModuleRecord, exports: object) => void;

const NAMES_A_TURN = 8;
const TURN = 3;

/** Modules by name. Each runs once, when it is first asked for or when a batch names it. */
export class ModuleTable {
  /** The modules that have run. */
  readonly required = new Map<string, ModuleRecord>();

  constructor(
    private readonly allModules: Record<string, ModuleBody>,
    /** Load order: batches take names from its front until it is empty. */
    readonly moduleNames: string[] = [],
  ) {}

  has(name: string): boolean {
    return Object.hasOwn(this.allModules, name);
  }

  /** What a module made; nothing for a name that no module has. */
  request = (name: string): unknown => {
    const done = this.required.get(name);
    if (done) return done.exports;
    if (!this.has(name)) {
      noteUnbuilt(name);
      return undefined;
    }
    const module: ModuleRecord = { exports: {} };
    this.required.set(name, module);
    try {
      this.allModules[name]!(this.request, module, module.exports as object);
    } catch (error) {
      console.error(`module ${name}`, error);
    }
    return module.exports;
  };

  /** Runs the named modules that have not run yet, in this order. */
  require(names: readonly string[]): void {
    for (const name of names) if (!this.required.has(name)) this.request(name);
  }

  /** Runs all that still waits, a few names a turn, so that pictures go on moving meanwhile. */
  runAll(done: () => void): void {
    const stop = wallClock.every(TURN, () => {
      if (this.moduleNames.length) this.require(this.moduleNames.splice(0, NAMES_A_TURN));
      else {
        stop();
        done();
      }
    });
  }
}
