import modelData from '../modelData';
import type { MamonActivityRow } from '../rows';
import { reached } from './claims';

/** Rolls made in the event, and what was paid in it. */
interface Rolling {
  mamonCount?: number;
  mamonRecharge?: number;
}

/** Rolls that can still be made: each is there from the beginning, or once enough was paid. */
export const rollsLeft = ({ mamonCount = 0, mamonRecharge = 0 }: Rolling): number =>
  Math.max(0, reached(modelData.getMamonActivitys(), mamonRecharge).length - mamonCount);

/** The next roll; after the last one it stays that. */
export const nextRoll = ({ mamonCount = 0 }: Rolling): MamonActivityRow | undefined =>
  modelData.getMamonActivitys()[mamonCount] ?? modelData.getMamonActivitys().at(-1);
