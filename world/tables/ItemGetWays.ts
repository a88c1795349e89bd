import type { ItemGetWayRow } from '~/data/rows';
import { table } from './kit';

/** Where things come from. The ids are those of the game's jumps. */
const ways: Record<number, [name: string, desc: string, icon: string]> = {
  1: ['招募', '请一位英雄同行', 'recruit'],
  2: ['充值', '把口袋装满', 'recharge'],
  3: ['战斗', '打败敌人获得', 'fight'],
  4: ['挂机收益', '走在路上就有收获', 'road'],
  5: ['商店', '用钻石购买', 'shop'],
  7: ['寻宝', '寻得一件装备', 'compass'],
  9: ['福利', '每天都有一份', 'welfare'],
  10: ['签到', '今天也来了', 'sign'],
  12: ['竞技场', '胜者的奖励', 'arena'],
  13: ['分解', '化旧为新', 'forge'],
  14: ['夺符', '凭本事拿', 'rune'],
  15: ['野外首领', '林子里的大家伙', 'wildboss'],
  17: ['历练', '各处副本', 'copy'],
  18: ['任务', '完成任务获得', 'task'],
  20: ['魔军入侵', '击退来犯之敌', 'revolt'],
  21: ['闯关', '继续向前走', 'road'],
  23: ['许愿', '对着池子许个愿', 'levy'],
  28: ['王城商店', '用王城币兑换', 'emperor'],
  31: ['公会', '和大家一起', 'legion'],
  45: ['世界首领', '大家一起上', 'worldboss'],
  46: ['好友', '互赠心意', 'friend'],
  47: ['跨服公会战', '攻城略地', 'war'],
  48: ['英雄契约', '拉勾', 'contract'],
  49: ['圣石商店', '限时开放', 'superstone'],
  51: ['英雄合成', '五位同行，成就一位', 'heroes'],
  52: ['英雄', '提升英雄', 'hero'],
  54: ['装备', '提升装备', 'equip'],
  55: ['觉醒', '点亮心火', 'sun'],
  56: ['护盾', '点亮光珠', 'shield'],
  59: ['装备合成', '五件合一', 'forge'],
  60: ['星力', '抬头看星星', 'star'],
  61: ['宝石合成', '四颗合一', 'gem'],
  64: ['战宠', '小家伙们', 'pet'],
  68: ['符文', '刻字的石头', 'rune'],
  72: ['阵法', '阵石融合', 'stance'],
  73: ['天赋树', '浇水施肥', 'talent'],
  92: ['分解装备', '化旧为新', 'forge'],
  95: ['分解神器', '化旧为新', 'relic'],
  96: ['神兵契约', '寻找神兵', 'magicweapon'],
};

export default table<ItemGetWayRow>(
  Object.entries(ways).map(([id, [name, desc, icon]]) => ({ id: Number(id), name, desc, icon })),
);
