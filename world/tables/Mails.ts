import { modeNames as is } from '~/data/modeNames';
import type { MailRow } from '~/data/rows';
import { table } from './kit';

/** Letters of the server. */
export default table<MailRow>([
  { id: 1, title: '欢迎启程', title2: '驿站', value: '路很长，慢慢走。一点心意，请收下。' },
  { id: 2, title: '竞技场奖励', title2: '竞技场', value: '今晚结算，你排名第{0}，这是你的奖励。' },
  { id: 3, title: '背包已满', title2: '驿站', value: '背包装不下的东西，先替你收在这里。' },
  { id: 4, title: '零元礼包返还', title2: '商会', value: '你购买的“{0}”已返还全部钻石，请查收。' },
  { id: 5, title: '礼包码', title2: '驿站', value: '兑换码“{0}”的礼物已经送到，请收下。' },
  {
    id: 40,
    title: `${is.trophy}积分赛`,
    title2: '竞技场',
    value: '积分赛排名第{0}，奥义结晶{1}颗已换成金币，这是你的奖励。',
  },
  { id: 41, title: `${is.trophy}竞猜`, title2: '竞技场', value: '你押注的{0}赢得了比赛，双倍金币请收下。' },
  { id: 42, title: `${is.trophy}巅峰赛`, title2: '竞技场', value: '巅峰赛排名第{0}，这是你的奖励。' },
  {
    id: 43,
    title: `${is.crown}押注`,
    title2: '竞技场',
    value: '你支持的{0}赢得了比赛，赔率{1}，奖金请收下。',
  },
  { id: 44, title: `${is.crown}排名`, title2: '竞技场', value: '本赛季你止步{0}，这是你的奖励。' },
  { id: 20, title: '首领掉落', title2: is.wildboss, value: '{0}已被你击败，这是它留下的东西。' },
  {
    id: 21,
    title: `${is.worldboss}排行奖励`,
    title2: is.worldboss,
    value: `你对${is.worldboss}的伤害排名第{0}，这是你的奖励。`,
  },
  {
    id: 22,
    title: `${is.worldboss}击杀奖励`,
    title2: is.worldboss,
    value: '最后一击出自你手，这是你的奖励。',
  },
  {
    id: 23,
    title: `${is.revolt}排行奖励`,
    title2: is.revolt,
    value: '本轮你的伤害排名第{0}，这是你的奖励。',
  },
  {
    id: 30,
    title: `${is.ranking}奖励`,
    title2: '竞技场',
    value: '赛季结束，你位列{0}，排名第{1}，请收下奖励。',
  },
  { id: 31, title: `${is.team}人气奖励`, title2: '竞技场', value: '本赛季你的人气排名第{0}，请收下奖励。' },
  { id: 32, title: `${is.team}胜场奖励`, title2: '竞技场', value: '本赛季你的胜场排名第{0}，请收下奖励。' },
  {
    id: 50,
    title: '王城守卫',
    title2: '王城',
    value: '你被选为{0}守卫，王城积分请收下。明晚20:30，请守住王城！',
  },
  { id: 60, title: '消费排行奖励', title2: '活动', value: '活动期间你的消费排名第{0}，这是你的奖励。' },
  { id: 61, title: '充值排行奖励', title2: '活动', value: '活动期间你的充值排名第{0}，这是你的奖励。' },
  { id: 62, title: '开服竞技奖励', title2: '活动', value: '昨日开服竞技你排名第{0}，这是你的奖励。' },
  { id: 64, title: '节日消费排行奖励', title2: '活动', value: '节日期间你的消费排名第{0}，这是你的奖励。' },
  {
    id: 65,
    title: '合服消费排行奖励',
    title2: '活动',
    value: '合服活动期间你的消费排名第{0}，这是你的奖励。',
  },
  { id: 63, title: '招财猫的礼物', title2: '活动', value: '招财猫把为你攒下的钻石都留下了，请收好。' },
  { id: 51, title: '攻城大奖', title2: '王城', value: '王宫已被攻破，这是全体攻城将士的大奖。' },
  { id: 52, title: '守城大奖', title2: '王城', value: '王宫岿然不动！这是{0}守卫的奖励。' },
  { id: 53, title: '攻城伤害排名', title2: '王城', value: '攻城伤害排名第{0}，这是你的奖励。' },
  { id: 70, title: '矿战个人排名', title2: is.mine, value: '今天您的采矿积分排名第{0}，这是您的奖励。' },
  {
    id: 71,
    title: '矿战区服排名',
    title2: is.mine,
    value: '本周您的区服采矿积分排名第{0}，这是您的奖励。',
  },
  {
    id: 72,
    title: '联盟入侵个人排名',
    title2: '联盟入侵',
    value: '本次入侵您的积分排名第{0}，这是您的奖励。',
  },
  {
    id: 73,
    title: '联盟入侵联盟排名',
    title2: '联盟入侵',
    value: '本次入侵您的联盟排名第{0}，这是您的奖励。',
  },
  {
    id: 74,
    title: '联盟入侵积分奖励',
    title2: '联盟入侵',
    value: '本次入侵还有积分奖励没有领取，现在为您补上。',
  },
]);
