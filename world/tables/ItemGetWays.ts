/*
 * Turns a map written by hand into the rows that tell a player where a thing can be got. Names of
 * game modes are read from `modeNames`, so a mode renamed there is renamed here too, while names
 * of shops and other places are written in place. Items point to these rows by id, through their
 * `ways`.
 */
import { modeNames as is } from '~/data/modeNames';
import type { ItemGetWayRow } from '~/data/rows';
import { table } from './kit';

/** Where things come from. The ids are those of the game's jumps (`ToStrongerData`), which open just these places. */
const ways: Record<number, [name: string, desc: string, icon: string]> = {
  1: ['寻宝', '寻得一件装备', 'compass'],
  2: ['充值', '把口袋装满', 'recharge'],
  4: ['挂机收益', '走在路上就有收获', 'road'],
  5: ['商店', '用钻石购买', 'shop'],
  7: ['招募', '请一位英雄同行', 'recruit'],
  8: [is.levy, '对着池子许个愿', 'levy'],
  9: ['经验兑换', '用钻石换英雄经验', 'heroexp'],
  10: ['金币兑换', '用钻石换金币', 'money'],
  12: [is.arena, '胜者的奖励', 'arena'],
  13: ['分解', '化旧为新', 'forge'],
  14: ['魔魂商店', '用魔魂兑换', 'devil'],
  15: [is.revolt, '击退来犯之敌', 'revolt'],
  16: [is.worldboss, '大家一起上', 'worldboss'],
  17: [is.treasure, '宝物先到先得', 'treasure'],
  18: ['任务', '完成任务获得', 'task'],
  19: [is.copy, '材料都在这里', 'dungeon'],
  21: ['闯关', '继续向前走', 'fight'],
  22: [is.war, '今晚八点，王城见', 'war'],
  24: ['幸运转盘', '转一转，看手气', 'wheel'],
  26: ['功勋商店', '用功勋兑换', 'feats'],
  27: ['战魂商店', '用战魂兑换', 'warsoul'],
  28: ['王城商店', '用王城币兑换', 'emperor'],
  31: ['公会', '和大家一起', 'legion'],
  35: [is.secret, '门后面有什么', 'secret'],
  36: [is.ranking, '别的城里也有高手', 'ranking'],
  37: [is.wildboss, '林子里的大家伙', 'wildboss'],
  41: ['秘境商店', '用秘境积分兑换', 'secret'],
  43: [is.team, '并肩作战的勋绩', 'team'],
  44: ['竞技商店', '用竞技积分兑换', 'competitive'],
  45: ['荣耀商店', '用荣耀积分兑换', 'glory'],
  46: ['好友', '互赠心意', 'friend'],
  47: ['跨服公会战', '攻城略地', 'war'],
  48: ['英雄契约', '拉勾', 'contract'],
  49: ['圣石商店', '限时开放', 'superstone'],
  51: ['英雄合成', '五位同行，成就一位', 'heroes'],
  59: ['装备合成', '五件合一', 'forge'],
  79: [is.runes, '凭本事拿', 'rune'],
  92: ['分解英雄', '聚散有时', 'hero'],
  93: ['分解装备', '化旧为新', 'equip'],
  94: ['分解符文', '化旧为新', 'rune'],
  95: ['分解神器', '化旧为新', 'relic'],
  99: [is.catch, '抓住对手，领取积分', 'catch'],
};

/**
 * Object.entries gives the keys as strings, so Number makes '8' an 8 again. Whole-number keys come
 * out in ascending order however they are written above. The ids have gaps, so a row's place
 * doesn't tell its id: the third row is 4.
 */
export default table<ItemGetWayRow>(
  Object.entries(ways).map(([id, [name, desc, icon]]) => ({ id: Number(id), name, desc, icon })),
);
