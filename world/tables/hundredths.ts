import { Season } from '~/data/events/seasons';
import { DiceTask } from '~/data/events/tower';
import { useGame } from '~/data/lookups/game';
import type { SeasonRow, TableName, Tables, TablesRecord } from '~/data/rows';

type Columns<R> = readonly (keyof R)[];

const { GIFTS, PAID } = Season;
const ofSeason = ({ type }: SeasonRow) => type === GIFTS || type === PAID;

/** Where the tables hold money: in these columns, of all rows or as the row says. */
const money: { readonly [N in TableName]?: Columns<Tables[N]> | ((row: Tables[N]) => Columns<Tables[N]>) } = {
  // Of some gifts the price before tells which charge it is
  Charges: ({ buyType }) => (buyType === 23 ? ['price', 'oldPrice', 'type2'] : ['price', 'oldPrice']),
  Vips: ['rexp'],
  VipLimitBuys: ['price'],
  VipLimitBuyDraws: ['price'],
  VipSupplyGifts: ['price', 'oldPrice'],
  FlySkyGifts: ['price', 'oldPrice'],
  LoopGifts: ['price', 'oldPrice'],
  ActivityPermitCharges: ['money'],
  ActivityElevens: ['money', 'value'],
  RechargeActivitys: ({ type }) => (type === 6 ? [] : ['needCharge', 'oldPrice']),
  RechargeRanks: ['minNeed'],
  FlipCardTasks: ['needCharge'],
  MamonActivitys: ['needCharge'],
  SpecialTurnTasks: ['parm'],
  CrossActivityBosss: ['needMoney'],
  ActivityDiceTasks: ({ type }) => (type === DiceTask.PAID ? ['needCharge'] : []),
  SkyDragonTasks: ({ type }) => (type === 6 ? ['parm'] : []),
  ActivityNationalDays: row => (ofSeason(row) ? ['param'] : []),
  // Their gifts name the price before, too
  ActivityMergerServers: row => (ofSeason(row) ? ['param', 'param2'] : []),
  // Recharges, diamonds spent, which are written as money is, and gifts
  GodsActivitys: ({ type }) =>
    type === 3 || type === 4 ? ['param'] : type === 5 || type === 8 ? ['price', 'oldPrice'] : [],
};

const REGIONAL = 'dorvGame';

/** The tables of the edition that counts money in hundredths, with its own charges. */
export function inHundredths(tables: TablesRecord): TablesRecord {
  const made = structuredClone(tables);
  for (const [name, columns] of Object.entries(money)) {
    for (const row of Object.values(made[name as TableName] ?? {}) as unknown as Record<string, number>[]) {
      const all = (typeof columns === 'function' ? columns(row as never) : columns) as readonly string[];
      for (const column of all) if (row[column]) row[column] *= 100;
    }
  }
  const charges = Object.values(made.Charges ?? {}).filter(({ channel }) => channel === 'default');
  return {
    ...made,
    Charges: Object.fromEntries(charges.map(row => [row.id, { ...row, channel: REGIONAL }])),
  };
}

/** Lets a world of that edition begin: its tables go by this. */
export const countInHundredths = (): void =>
  useGame({ unit: 100, channel: REGIONAL, rechargeLevel: REGIONAL });
