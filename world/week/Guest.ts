import cmdConfig, { type CommandName, replyMessage } from '~/net/cmdConfig';
import { type Body, decode, encode, type Fields } from '~/net/codec';
import { type Frame, Line } from '../line';
import { signOut } from '../login';
import type { Player } from '../player';
import { OK } from '../refusal';
import { answer } from '../requests';
import { HOME } from '../servers';
import type { World } from '../world';

/** So often something is done again at most. */
const MANY = 300;

/** A player who is played by code, in a world of the same process. */
export class Guest {
  /** How often each command did something, by days of this player's. */
  readonly done: Map<CommandName, number>[] = [new Map()];
  private reply?: Frame;
  private line!: Line;

  constructor(
    readonly world: World,
    private readonly login: string,
  ) {
    this.signIn();
  }

  get me(): Player {
    return this.world.state.players[this.line.userId!]!;
  }

  signIn(): void {
    this.line = new Line(
      frame => {
        this.reply = frame;
      },
      () => {},
    );
    this.ask('login', { secret: this.world.accountOf(this.login).secret, serverId: HOME });
    // Nobody looks on: what changes needs not be told
    this.world.lines.delete(this.line.userId!);
  }

  signOut(): void {
    this.world.lines.set(this.line.userId!, this.line);
    signOut(this.world, this.line);
  }

  /** What a command answers; nothing when it is refused. */
  ask<N extends CommandName>(name: N, body = {} as Fields<N>): Body<`${N}Back`> | undefined {
    const cmd = cmdConfig[name];
    answer(this.world, this.line, cmd, encode(name, body));
    if (this.reply?.result !== OK) return undefined;
    const today = this.done.at(-1)!;
    today.set(name, (today.get(name) ?? 0) + 1);
    return decode(replyMessage(cmd)!, this.reply.body) as Body<`${N}Back`>;
  }

  /** Does it until it is refused. */
  askOn<N extends CommandName>(name: N, body = {} as Fields<N>): void {
    for (let i = 0; i < MANY && this.ask(name, body); i++);
  }

  /** Whether a battle was fought and won; nothing when it was refused. */
  fight<N extends CommandName>(name: N, body = {} as Fields<N>): boolean | undefined {
    const reply = this.ask(name, body) as { fightData?: Fought } & Fought;
    return reply && (reply.fightData ?? reply).fightResult?.winResult === 0;
  }

  /** Fights on as long as it wins. */
  fightOn<N extends CommandName>(name: N, body: () => Fields<N> = () => ({}) as Fields<N>): void {
    for (let i = 0; i < MANY && this.fight(name, body()); i++);
  }

  wait(seconds: number): void {
    this.world.state.ahead += 1000 * seconds;
  }
}

interface Fought {
  fightResult?: { winResult: number };
}
