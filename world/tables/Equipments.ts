import type { EquipmentRow } from '~/data/rows';
import { neat, share, table, things, worth } from './kit';

interface Set {
  /** First id of the set; its six pieces follow. */
  id: number;
  star: number;
  rarity?: number;
  names: [weapon: string, armour: string, helmet: string, shoes: string, cuff: string, ring: string];
  /** Words of the icon set in the same order, behind what they are made of. */
  icons: string;
  /** `EquipSuits` id. */
  suit?: number;
  /** First id of the set that this one is a changed form of. */
  of?: number;
  desc: string;
}

/** Six pieces a set. Ids 32100 to 33000 stay out of the catalogue. */
const sets: Set[] = [
  {
    id: 30201,
    star: 2,
    names: ['行脚短剑', '行脚布衣', '行脚斗笠', '行脚草鞋', '行脚护腕', '行脚指环'],
    icons: 'broad-dagger paper-shirt straw-skimmer-hat straw-sandal bracer wooden-power-ring',
    desc: '出门第一天穿的。',
  },
  {
    id: 30301,
    star: 3,
    names: ['青铜剑', '皮背心', '皮帽', '旧皮靴', '皮护腕', '铜指环'],
    icons: 'copper-gladius leather-vest leather-outback-hat leather-boot bracers copper-ring',
    desc: '集市上讨价还价买来的。',
  },
  {
    id: 30401,
    star: 4,
    names: ['百炼剑', '锁子甲', '轻铁盔', '骑手靴', '铁护腕', '银指环'],
    icons: 'broadsword chain-mail barbute cowboy-boot gauntlet silver-ring',
    desc: '镇上铁匠的得意之作。',
  },
  {
    id: 30501,
    star: 5,
    names: ['飞羽刃', '飞羽轻甲', '飞羽冠', '飞羽靴', '飞羽腕甲', '飞羽戒'],
    icons: 'ice-winged-sword ice-scale-mail ice-elf-helmet ice-wingfoot ice-bracer ice-ring',
    suit: 1,
    desc: '轻得像风里的羽毛。',
  },
  {
    id: 30601,
    star: 6,
    names: ['星辉长剑', '星辉胸甲', '星辉盔', '星辉战靴', '星辉护臂', '星辉戒'],
    icons:
      'magic-piercing-sword magic-chest-armor magic-visored-helm magic-metal-boot magic-gauntlet magic-globe-ring',
    suit: 2,
    desc: '夜里会映出星星。',
  },
  {
    id: 30701,
    star: 7,
    names: ['曙光之刃', '曙光战甲', '曙光冠', '曙光之履', '曙光护手', '曙光之戒'],
    icons:
      'golden-relic-blade golden-breastplate golden-crenel-crown golden-boots golden-mailed-fist golden-big-diamond-ring',
    suit: 3,
    desc: '第一缕晨光落在谁的身上，谁就是勇者。',
  },
  {
    id: 31701,
    star: 7,
    rarity: 1,
    names: ['海市弯刀', '海市鳞衣', '海市珠冠', '海市踏浪靴', '海市臂环', '海市之珠'],
    icons:
      'ice-curvy-knife ice-layered-armor ice-queen-crown ice-rubber-boot ice-linked-rings ice-oyster-pearl',
    suit: 4,
    desc: '从海市蜃楼里带出来的。',
  },
  {
    id: 31801,
    star: 7,
    rarity: 2,
    names: ['龙脊重剑', '龙脊铠', '龙脊角盔', '龙脊战靴', '龙脊臂铠', '龙脊之瞳'],
    icons:
      'jade-croc-sword jade-abdominal-armor jade-horned-helm jade-steeltoe-boots jade-gauntlet jade-beast-eye',
    suit: 5,
    desc: '山脊是一条睡着的龙。',
  },
  {
    id: 31901,
    star: 7,
    rarity: 3,
    names: ['天穹圣剑', '天穹圣甲', '天穹羽冠', '天穹之翼', '天穹护手', '天穹之心'],
    icons:
      'silver-zeus-sword silver-cape-armor silver-spartan-helmet silver-feathered-wing silver-mailed-fist silver-shining-heart',
    suit: 6,
    desc: '天空的颜色会在上面慢慢变化。',
  },
  {
    id: 33701,
    star: 7,
    rarity: 2,
    of: 30701,
    names: ['不落曙光', '不落战甲', '不落冠', '不落之履', '不落护手', '不落之戒'],
    icons:
      'fire-relic-blade fire-breastplate fire-crenel-crown fire-boots fire-mailed-fist fire-big-diamond-ring',
    suit: 7,
    desc: '太阳不会落下，只是去了别处。',
  },
  {
    id: 32101,
    star: 3,
    names: ['木剑', '稻草披风', '南瓜帽', '木屐', '布条', '草戒指'],
    icons: 'wooden-broadsword straw-poncho fire-pumpkin-lantern wooden-slippers paper-bandage-roll jade-ring',
    desc: '节日里的玩具。',
  },
];

/** What each kind gives at star 4: weapon and ring attack, armour and helmet life, shoes and cuff a defence. */
const first: { [attr: string]: number }[] = [
  { phyAtk: 90, magAtk: 90 },
  { hpMax: 900 },
  { hpMax: 700 },
  { phyDef: 45 },
  { magDef: 45 },
  { phyAtk: 60, magAtk: 60 },
];
/** From this rarity on the game asks before a piece is used up. */
const PRECIOUS = 2;
/** A level of strengthening adds this share. */
const GROWTH = 0.12;

function piece(set: Set, type: number): EquipmentRow {
  const { id, star, rarity = 0, of = id, suit = 0 } = set;
  const factor = worth(star, rarity);
  const icon = `icon/equip/${set.icons.split(' ')[type - 1]}`;
  const values = Object.entries(first[type - 1]).flatMap(([name, value]) => [
    [name, neat(value * factor)],
    [`${name}Eg`, share(value * factor * GROWTH)],
  ]);
  return {
    id: id + type - 1,
    name: set.names[type - 1],
    star,
    rarity,
    rare: Number(rarity >= PRECIOUS),
    icon,
    resUrl: icon,
    type,
    srcId: of + type - 1,
    suitId: suit,
    ...Object.fromEntries(values),
    needOfficerLv: 0,
    sortPriority: id + type,
    spsort: 10 * rarity + 7 - type,
    outOfPrint: 0,
    desc: set.desc,
    decompose: things([2, 20112, neat(2 ** (star - 1) * (1 + rarity))]),
    accesssType: '1|59',
  };
}

export default table(sets.flatMap(set => set.names.map((_, i) => piece(set, i + 1))));
