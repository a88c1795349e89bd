// Which place or banner lies behind which panel.
import type { BannerName } from './banners';

/** Halls for one hero or one thing, with their colour. */
export const halls: Readonly<Record<string, string>> = {
  'bg/general/tavrin_general_bg': '#3d5796',
  'bg/general/general_unStance': '#3d5796',
  'bg/general/tavrin_general_lv': '#35708a',
  'bg/general/general_jj': '#6a4a96',
  'bg/general/general_zs': '#8f4a54',
  'bg/general/tavrin_general_awake': '#4a4a9c',
  'bg/general/generalFriendBg': '#3f6f7a',
  'bg/general/gem_bg': '#4f5a9c',
  'bg/rune/rune_bghigh': '#4a5f8f',
  'bg/general/gemSoul_bg': '#7a4a8f',
  'bg/allSummon/summon_bg': '#5a3f9c',
  'bg/empowerment/levy_bd': '#4a3f8f',
  'bg/heroKing/BG': '#8a5a3c',
  'bg/heroKing/BG2': '#8a5a3c',
  'bg/heroKing/BG3': '#8a5a3c',
  'bg/legion/Legion_Donate_bg': '#7a5a3c',
  'bg/equipMaster/equip_master_bg': '#8f5a3f',
  'bg/equipMaster/refining_master_bg': '#4a5f9c',
  'bg/equipMaster/enchat_bg': '#5f4a9c',
  'bg/altar/altar_bg': '#6a3f6f',
  'bg/shield/shield_bg': '#3f5f9c',
  'bg/shield/shield_inactive_bg': '#4a5068',
  'bg/assistant/bg': '#3f6f6a',
  'bg/ZhengZhaoBG/zhengzhao_Body': '#4a6fa0',
  'bg/gloryTeam/bg': '#7a5a3c',
  'bg/heroComing/bg': '#7a3f5a',
  'fightBeast/beastInfo_bg': '#3f7a5c',
};

/** Battle grounds by number. */
export const arenas: Readonly<Record<string, string>> = {
  'bg/tavrin_arena_bk': '3',
  'bg/integralBg': '3',
  'bg/peakBattle/peak22_bg': '3',
  'bg/peakBattle/peak36_bg': '3',
  'bg/wildboss_Bg/wildboss_BG': '7',
  'bg/killGeneralbg/killGeneralbg': '7',
  'bg/legion/legion_Boss_bg': '7',
  'bg/legion/legion_bg': '11',
  'bg/legion/legion_support_bg': '3',
  'bg/armyGroupFirst/groupFirst_bg': '3',
  'bg/empowerment/bg_revolt': '11',
  'bg/imperialCity/city_bg': '11',
  'bg/empowerment/worldBoss': '7',
};

/** Whole roads by region, from 1. */
export const journeys: Readonly<Record<string, number>> = {
  'bg/catchLoserBg/catchBg': 2,
  'bg/eliteCopy/elite_bg': 7,
  'bg/legend/legend_bg': 11,
  'bg/snatchResource/snatchResource_bg': 9,
  'bg/secret/secret_bg': 9,
  'bg/leagueInvade/bg': 4,
  'bg/loading01': 1,
  'bg/loading02': 5,
  'bg/loading03': 8,
};

/** Views of a region, for a panel's head. */
export const views: Readonly<Record<string, number>> = {
  'bg/ZhengZhaoBG/xunfang_bg': 1,
  'bg/ZhengZhaoBG/xunfang_bg1': 2,
  'bg/ZhengZhaoBG/xunfang_bg2': 10,
  'bg/ZhengZhaoBG/xunfang_bg3': 7,
  'bg/ZhengZhaoBG/xunfang_bg4': 3,
  'bg/ZhengZhaoBG/xunfang_bg5': 11,
  'bg/ZhengZhaoBG/xunfang_itembg1': 1,
  'bg/ZhengZhaoBG/xunfang_itembg2': 3,
  'bg/ZhengZhaoBG/xunfang_itembg3': 8,
  'bg/ZhengZhaoBG/xunfang_itembg4': 9,
  'bg/Mysterious/fight_icon': 6,
  'bg/Mysterious/buy_icon': 4,
  'bg/main_hookOn_bg': 1,
  'bg/empowerment/worldBossAway': 11,
  // Lands of the field bosses
  'bg/wildboss_Bg/wildboss_BG1': 1,
  'bg/wildboss_Bg/wildboss_BG2': 2,
  'bg/wildboss_Bg/wildboss_BG3': 3,
  'bg/wildboss_Bg/wildboss_BG4': 7,
  'bg/wildboss_Bg/wildboss_BG5': 8,
  'bg/wildboss_Bg/wildboss_BG6': 11,
};

/** Who stands in some of these views, from the left. */
export const met: Readonly<Record<string, readonly string[]>> = {
  'bg/ZhengZhaoBG/xunfang_bg1': ['19'],
  'bg/ZhengZhaoBG/xunfang_bg2': ['9', '14'],
  'bg/ZhengZhaoBG/xunfang_bg3': ['10', '20'],
  'bg/ZhengZhaoBG/xunfang_bg5': ['101', '103', '102'],
  'bg/Mysterious/fight_icon': ['102', '103', '101'],
  'bg/Mysterious/buy_icon': ['20'],
  'bg/empowerment/worldBossAway': ['111', '114', '112'],
};

/** Heads of event and welfare pages; their frames and parts are left to the skin. */
export const eventPicture = new RegExp(
  '^bg/(?:holidayActivity|crossActivity|mergeServerActivities|newYearActivity|theGodsRace|activePanel|loopGifts|' +
    'welfare|runeRob|heroComing|recordHigh|moneyWingsBG|svip|rank|openSerBg)/' +
    '(?!\\w*(?:item|kuang|info|icon|btn|select|low|body|day_))\\w*(?:top|rank|title|bg|life|month|svip|girl)\\d?$',
  'i',
);

/** What a page's name says about its picture. */
export const themes: readonly (readonly [RegExp, BannerName])[] = [
  [/rank|race|point|king|peak|battle|record/i, 'glory'],
  [/charge|gift|month|coin|money|cash|grow|vip/i, 'treasure'],
  [/buy|sale|shop|limit|consume|xiangou/i, 'market'],
  [/draw|lucky|exchange|rune|holy|autumn/i, 'fortune'],
  [/task|exp|hang|send/i, 'quest'],
  [/./, 'welcome'],
];
