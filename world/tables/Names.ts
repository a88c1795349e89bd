import type { NameRow } from '~/data/rows';
import { table } from './kit';

const families = '云 叶 林 裴 白 苏 秦 沈 陆 顾 温 洛 季 宋 纪 楚 池 言 星野 南宫 上官 慕容'.split(' ');
const middles = '小 子 长 清 若 一 知 望 初 晚 怀 听'.split(' ');
const lasts = '舟 禾 月 风 川 青 安 行 雨 宁 歌 阳 溪 野 辰 桥 晴 远 归 岚 松 眠'.split(' ');

/** Parts of random names. The last row is never drawn. */
export default table<NameRow>(
  [...families, ''].map((f, i) => ({
    id: i + 1,
    f,
    m: i % 3 ? middles[i % middles.length] : '',
    l: lasts[i % lasts.length],
  })),
);
