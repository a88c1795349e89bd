/*
 * Checks pictures by the names under which they are asked for. Frames are looked up by bare name,
 * others by path, and each is captioned with what was asked, so a gap can be traced to its name.
 * At the end, the names without a recipe go to the console.
 */
import { missing, pictures } from '~art/index';
import { greyStamps, stamps, tags, titles } from '../digits/captions';
import type { Sheet } from './board';

/**
 * The pieces are joined and later split at single spaces, so each piece but the last must end with
 * one.
 */
const frames =
  'none_bg bg_hero_3_bg bg_hero_12_bg bg_relice_4 icon_equip_1 icon_equip_2 icon_equip_3 icon_equip_4 icon_equip_5 icon_equip_6 ' +
  'generalRank_1 generalRank_2 generalRank_3 generalRank_4 generalRank_5 generalRank_6 generalRank_7 enchat_A vipFrame1 vipFrame2 vipFrame3 ' +
  'rank_f rankicon_second rankShow_3 legion_rank_other Legion_icon_red legion_purple_big legion_green_small Legion_icon_blue ' +
  'dice_1 dice_2 dice_3 dice_4 dice_5 dice_6 common_add_btn officerNum-z_3 occupation_1 occupation_3';
const derived =
  'holidayAcivity_btn heroCall_btn SummonEquipRebate_btn moneyWings_btn miniGame_btn xunfang_noteBtn main_money_icon main_gold_icon main_exp_icon ' +
  'flame_3 zsExpG_2 treasure01 egg1 new_title site_position_2 qq_thing card3_ summon_hero_bg info_win_bg';

const sheet: Sheet = board => {
  const put = (name: string) => board.put(pictures.frame('any', name), { caption: name });
  board.heading('named by the game');
  frames.split(' ').forEach(put);
  board.heading('headings, stamps, labels');
  // Takes the names from the caption tables themselves, so a new entry there shows up here
  // unasked.
  [titles, stamps, greyStamps, tags].flatMap(table => Object.keys(table)).forEach(put);
  board.heading('by path');
  const paths =
    'bg/box/box_1_0 bg/box/box_2_1 bg/box/box_3_ready bg/box/box_4_0 bg/box/box_red_ready wheel/8 wheel/9 sign/backpack officer/officerHint_1 officer/officerHint_5 officer/officerHint_9 ' +
    'officer/officerBg_4 officer/officer_6 title/1 title/2 title/3 title/4 title/5 lilian/1 lilian/4 lilian/8 lilian/13 lilian/20 item/arena item/arena_name ' +
    'equipSuit/3 skill/fireball';
  for (const path of paths.split(' ')) board.put(pictures.picture(path), { caption: path });
  board.heading('derived');
  derived.split(' ').forEach(put);
  // Starts a row of its own and gets a fixed size of 300 by 200.
  board.line().put(pictures.picture('bg/shield/shield_bg'), {
    width: 300,
    height: 200,
    caption: 'bg/shield/shield_bg',
  });
  // Comes last, after the lookups above have been made.
  console.log('without a recipe:', missing().join(' '));
};
export default sheet;
