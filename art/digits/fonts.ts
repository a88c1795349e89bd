// Every number picture of the game: rows of frames named prefix + character.

/** Fill from top to bottom, and the dark edge. */
export const inks = {
  cream: { fill: ['#fffef4', '#ffeec4'], edge: '#3b1d09' },
  gold: { fill: ['#fff9cf', '#ffd257', '#f3a32b'], edge: '#552706' },
  title: { fill: ['#fffdec', '#ffe9ae', '#f6c667'], edge: '#43200a' },
  orange: { fill: ['#ffeebd', '#ff9f3f'], edge: '#5b1e05' },
  damage: { fill: ['#fff6e2', '#ffd9b4', '#ffae8a'], edge: '#7d170f' },
  red: { fill: ['#ffd2bf', '#ff6a52'], edge: '#4c0a0c' },
  green: { fill: ['#f0ffd9', '#86e46c'], edge: '#0f4420' },
  blue: { fill: ['#f2fbff', '#8fcfff'], edge: '#0f2d5c' },
  silver: { fill: ['#ffffff', '#c9d4ea'], edge: '#252f4a' },
  violet: { fill: ['#fff0ff', '#e6a0f4'], edge: '#4a1358' },
} satisfies Record<string, { fill: string[]; edge: string }>;

export type Ink = keyof typeof inks;

/** What a character shows in place of itself: other characters, or a symbol of the icon set. */
export type Stand = string | { symbol: string };

export interface DigitFont {
  ink: Ink;
  /** Height of the type; digits are about three quarters of it. */
  size: number;
  /** Free width in each character, which callers take back by a negative spacing. */
  gap: number;
  stands?: Record<string, Stand>;
}

const font = (ink: Ink, size: number, gap: number, stands?: Record<string, Stand>): DigitFont => ({
  ink,
  size,
  gap,
  stands,
});

const power: Stand = { symbol: 'crossed-swords' };
const vip = { v: 'VIP', V: 'VIP', '-': 'VIP' };
/** A full minus in place of the hyphen. */
const minus = { '-': '−' };
const coin = { '-': '¥', T: '¥', y: '元' };
const clock = { '.': ':', '-': ':', m: ':', s: '秒' };
/** Refining: + and the step, marks of the tenth and the twentieth step, one flame a breach. */
const steps: Record<string, Stand> = {
  '-': { symbol: 'round-star' },
  '@': { symbol: 'crown' },
  s: { symbol: 'flame' },
};

export const fonts: Record<string, DigitFont> = {
  // everywhere
  'font_num_18px_fx1-': font('cream', 20, 8, { d: 'Lv' }),
  'font_summon_num_fx1-': font('gold', 44, 4),
  'font_partner_fx2_16px-': font('green', 23, 7),
  'main_fight_num-': font('gold', 32, 8, { '-': power, k: power, z: power, w: '万' }),
  'fight-main_fight_num-': font('gold', 32, 10, { '-': power }),
  'main_hang_num-': font('cream', 26, 7),
  'main_lv_num-': font('cream', 27, 7, { '-': 'Lv' }),
  'level_num-': font('cream', 19, 8, { '.': 'Lv.' }),
  'main_vip_num-': font('gold', 28, 7, vip),
  'ChatVip-': font('gold', 24, 4, vip),
  'vipNum-Vip': font('gold', 25, 5, vip),
  'vip-': font('gold', 22, 3, vip),
  vip_: font('gold', 25, 5, vip),
  'vip_num-': font('gold', 36, 5, { ...vip, s: '特权', x: '礼包' }),
  'privilegegift_vip-': font('gold', 30, 7, vip),
  'status-': font('gold', 26, 5, steps),
  // advancement in Roman numbers; stars of a rune; the grade of a magic weapon
  'common_quality-': font('gold', 25, 3, {
    ...steps,
    t: 'I',
    g: 'II',
    m: 'III',
    n: 'IV',
    o: 'V',
    p: 'VI',
    q: 'VII',
    x: '星',
    w: '神',
    a: '兵',
    h: '+',
    s: '阶',
  }),
  'common_friend-': font('cream', 28, 8),
  enchat_: font('cream', 22, 4),
  btn_juexing_: font('cream', 28, 8, { T: '觉醒' }),
  'wenzhang-': font('cream', 22, 3, { l: 'Lv' }),
  lv_: font('gold', 54, 5, { '-': 'Lv' }),
  '': font('orange', 28, 3, steps),

  // battle: large, shown at a third of their size
  red_big_: font('damage', 104, 5, { ...minus, m: '闪避', c: '暴击', r: '反弹', s: '怒气' }),
  Font_Heal_: font('green', 104, 5, minus),
  'fightnum-': font('damage', 52, 5, { ...minus, m: '闪避' }),
  time_: font('cream', 34, 9, clock),
  guan_: font('gold', 46, 9),
  'green-': font('green', 40, 5, { ...minus, F: '战力' }),
  'red-': font('red', 40, 5, { ...minus, F: '战力' }),

  // places and ranks
  'rank_num-': font('cream', 32, 3, { '-': 'No.', '+': '~' }),
  'num-': font('cream', 30, 3),
  num_: font('gold', 28, 3, coin),
  rank_: font('cream', 30, 4, clock),
  ranknum_: font('cream', 30, 3),
  main_: font('cream', 30, 5),
  'legion_rank-': font('cream', 30, 5, { '-': 'No.' }),
  'elite_rank_num-': font('cream', 30, 4),
  'elite_pass_num-': font('cream', 26, 4),
  'elite_fight_num-': font('gold', 28, 5, { '-': power }),
  'fight_num-': font('gold', 28, 6, { '-': power, z: power, d: '达', j: '级' }),
  'base_num-': font('gold', 30, 5, { '-': '+' }),

  // modes
  layer_: font('cream', 30, 3, { d: '第', c: '层' }),
  'KillGeneral-': font('gold', 30, 4),
  'smallNum-': font('cream', 26, 3),
  'bigNum-': font('gold', 72, 5),
  'legend_checkpoint_num-': font('cream', 32, 4, { '-': '第', z: '关' }),
  'legend_user_num-': font('blue', 30, 5, { '-': power }),
  'legend_enemy_num-': font('red', 30, 5, { '-': power }),
  'legend_shop_num-': font('gold', 28, 2),
  'boss_hit-': font('orange', 30, 2, { '-': '伤害' }),
  'beastSkill_num-': font('gold', 44, 4, { '-': '级' }),
  'shield_phase_num-': font('gold', 30, 5, { '-': '阶' }),
  nian_: font('cream', 30, 4, clock),

  // legion
  'legion_num-': font('cream', 32, 8, clock),
  'legion_crossServer_num-': font('cream', 34, 5, clock),
  'legion_harm-': font('orange', 28, 4, { '-': '伤害' }),
  'legionBoss_fight_num-': font('gold', 28, 4, { '-': power }),
  'legionBoss_pass_num-': font('gold', 34, 4),
  'legionBoss_today_num-': font('cream', 28, 4),
  'guess_title-': font('gold', 34, 5),
  'guess_result-': font('cream', 30, 5),
  'altar_level_num-': font('gold', 34, 3),

  // offers and draws
  'copperNum-': font('gold', 36, 2),
  'day-': font('gold', 34, 4),
  'price-': font('gold', 32, 3, coin),
  'privilegegift_num-': font('cream', 26, 2),
  'recharge_num-': font('gold', 34, 4, coin),
  today_: font('green', 28, 3, { W: '万', w: '万' }),
  firstCharge_: font('cream', 34, 6, coin),
  loop_: font('cream', 32, 6, coin),
  customVip_: font('cream', 32, 2, coin),
  flySky_: font('cream', 32, 2, coin),
  flySkyPrise_: font('gold', 32, 3, coin),
  flySkyOldPrise_: font('silver', 26, 3, coin),
  flySkyPower_: font('green', 32, 2, { W: '万', w: '万' }),
  upCount_: font('green', 32, 3, { W: '万', w: '万' }),
  FlashSale_: font('gold', 26, 3, { ...vip, B: '专享' }),
  Emperorfeast_: font('cream', 26, 6, { '.': ':', '-': '~' }),
  BottomLine_: font('gold', 42, 9),
  SendPo_: font('gold', 46, 12),
  LuckyDrawing_: font('gold', 40, 3),
  'LuckyDrawing_little-': font('cream', 26, 4),
  'LuckyDrawing_roll-': font('gold', 84, 3),
  'recordHigh_number_Num-': font('gold', 40, 8),
  'suijiNum-': font('cream', 22, 2, { '-': '%' }),
  count_: font('gold', 44, 6),
};

/** What every font can show besides its stands. */
export const CHARACTERS = '0123456789万亿.,+-×x:/%~';
