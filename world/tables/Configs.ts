import type { ConfigRow } from '~/data/rows';
import { LIFE_CARD } from './Charges';
import { table } from './kit';

/** Lists of prices: the entry after the last is the last again. */
const buyPrices = '20,20,30,30,50,50,80,80,100,150';

/** Tuning values by id. Titles are ids of `Titles`; things stand as `id_count` or `type_id_count`. */
const values: Record<number, string | number> = {
  // Heroes and gear
  10023: 25, // role level from which gems are advised
  10037: '0|0|0|2|4', // title that opens each place of the formation
  10042: '3|5|7|9|11|13|15|18|21|24|27|30', // title that opens each assistant place
  10043: '0|0|1|2|4|8', // title that opens each skill
  10045: '1|0.1|0.5|0.5|0.5|0.5|10', // power: attack, life, defences, accuracy, criticals, damage, skill levels
  10060: '4|6|8|12|16|20', // title that opens each rune place
  10061: '3|5|7|9|12|15|18|22', // title that opens each gem place
  10164: 200, // room for emblem fragments
  10265: 20, // tier 1 of the school of magic that opens tier 2
  10266: 30, // and tier 2 that opens tier 3
  10267: '2_10002_200', // giving the points of the school back
  10307: '40_5|50_5|60_5|70_5', // further assistant places: advancement and number of heroes

  // Draws: id and count of a token
  10038: '20016_1',
  10039: '10002_198',
  10040: '20015_1',
  10041: '10002_198',

  // Names and legions
  10047: '2_10002_200', // a new name
  10112: '2_10002_500', // a new legion
  10122: '2_10002_500', // a new name for it
  10125: '2_10015_200', // other goods in its shop
  10128: 28_800, // seconds between rewards of support
  10132: '10001_50000|10001_100000,20016_1|10002_100,20016_2', // worship by day
  10155: 5, // hero whose portrait speaks for the system

  // Levies, sweeping and bought counts
  10044: 3600, // seconds until a levy comes back
  10054: '0|20|40|60|80|100|150|200', // quick sweeps
  10108: '10,10,20,20,30,30,50', // levy tokens
  10097: buyPrices, // rune robbing
  10098: buyPrices, // revolt
  10022: 10, // free challenges a day in the arena
  10099: buyPrices, // and those beyond
  10100: buyPrices, // daily dungeons 1 to 7
  10101: buyPrices,
  10102: buyPrices,
  10103: buyPrices,
  10104: buyPrices,
  10105: buyPrices,
  10106: buyPrices,
  10107: buyPrices, // resource contention
  10131: buyPrices, // country war
  10173: buyPrices, // wild bosses
  10175: buyPrices,
  10185: buyPrices, // integral arena
  10194: buyPrices, // peak battle
  10203: buyPrices, // mines
  10206: buyPrices, // glory team
  10242: buyPrices, // league invasion, help and revenge
  10252: buyPrices,
  10253: buyPrices,
  10280: buyPrices, // bosses of all servers
  10289: buyPrices, // daily dungeons 8 and 9
  10290: buyPrices,
  10299: buyPrices, // catching and rebelling
  10300: buyPrices,

  // Modes: most counts, seconds until one comes back, prices
  10062: 10,
  10063: 1800,
  10064: '12:30|20:00', // world boss: times, seconds of fight and of awards, inspiring, reviving
  10065: 900,
  10066: 7200,
  10067: '20,40,60,80,100',
  10068: 5,
  10069: '10,20,30,50',
  10071: 10, // treasure
  10072: 1800,
  10073: '2_10001_50000,2_20112_10,2_10002_50', // one entry a box
  10075: 10, // runes
  10130: 5,
  10159: '50,100,200',
  10165: 300,
  10171: 10,
  10172: 3600,
  10180: '50,100,200',
  10181: 10,
  10182: 3600,
  10187: 5, // battles of the peak battle's score stage
  10189: '0,20,40,60,80,100,120,140,160,180,200,220,240,260,280,300,320,340,360', // new rivals in it
  10192: 1000, // coins for a guess in its knock-out
  10200: 10,
  10201: 600,
  10204: 10,
  10205: 3600,
  10207: '0,20,40,60',
  10208: '0,20,40,60',
  10213: 3, // gold road: trips, attacks, times attacked, hours
  10214: 5,
  10215: 3,
  10216: '11:00_13:00,23:00_23:59,00:00_01:00',
  10240: 10,
  10241: 3600,
  10249: '2_10002_30',
  10262: '10001_10000',
  10268: '2_10001_20000',
  10271: 10,
  10278: 5,
  10291: 2000, // captives: score of a day, seconds of work for so many diamonds, how long they work
  10294: 60,
  10295: 1,
  10305: 7200,
  10314: 1200, // seconds until a catch or a revolt comes back, most of each
  10316: 10,
  10317: 5,
  10318: 50, // another battle spirit: price, times a day
  10319: 10,

  // The imperial city: rewards, then seconds and shares of its fights
  10142: '10002_100,10011_200',
  10143: '10011_100',
  10144: '10011_150',
  10145: '10011_200',
  10146: '10002_200,10011_300',
  10148: 20,
  10149: 61,
  10150: 60,
  10151: 2,

  // Battles: the idle road (columns, rows, and how its fights run), nine tiles a side
  10080: '8|11|1|3|3|5|1,8-3,8-5,8-6,7',
  10081: '-80,-50|-88,-160|-96,-270|-165,-50|-173,-160|-181,-270|-250,-50|-258,-160|-266,-270',
  10082: '80,-50|88,-160|96,-270|165,-50|173,-160|181,-270|250,-50|258,-160|266,-270',
  10275: '400110,400125,400150,400200,400250', // stages at which jumping ahead is offered

  // Title from which battles can be skipped or done at once
  10281: 6, // stages
  10282: 2, // the way to the material dungeons
  10283: 10, // treasure
  10284: 10, // runes
  10285: 12, // country war
  10286: 14,
  10287: 8, // revolt
  10288: 1, // the idle income

  // Gifts
  10096: '4_9_1,20016_10,10001_100000', // comes with the first payment
  10110: '10002_100,20016_2', // following
  10140: LIFE_CARD,
  10178: '10002_500,20016_3', // a review, or the chat app's list
  10186: '10002_500,20016_5,20015_5', // stage 150
  10235: '10002_100,10001_50000', // real name

  // Events
  10084: 30, // wheel of fortune: role level, free turn, price; the same for VIPs
  10085: 1,
  10086: 3600,
  10087: 50,
  10088: 7,
  10089: 1,
  10090: 7200,
  10091: 200,
  10092: '12:00_14:00,18:00_20:00,21:00_23:00',
  10094: 2,
  10095: 1000,
  10217: '20165_50',
  10218: '10001_10000',
  10222: 500,
  10223: 100,
  10224: 50,
  10225: 1,
  10227: '10004_10000',
  10228: '20112_1',
  10233: 3,
  10254: '20102_1',
  10255: '10002_2',
  10263: 5,
  10273: 5,
  10274: 50_000,
  10310: 9800,
  10311: 32_800,
};

export default table<ConfigRow>(
  Object.entries(values).map(([id, value]) => ({ id: Number(id), value: String(value) })),
);
