/** What the squad says before the first battle, and after it. */
export interface Talk {
  /** Key of the speaker. */
  who: string;
  name: string;
  before: readonly string[];
  after: readonly string[];
}

export const talks: readonly Talk[] = [
  {
    who: 'qinglin',
    name: '青林',
    before: ['前面就是演武场，天快黑了。', '影子们抢走了场上的灯。'],
    after: ['亮了！演武场的灯亮了！', '看台上的人都在招手呢。'],
  },
  {
    who: 'honglian',
    name: '红莲',
    before: ['没有灯，谁也不敢走夜路。', '大家都在看台上等着呢。'],
    after: ['这只是第一盏。', '前面的路，还黑着一大段。'],
  },
  {
    who: 'luochuan',
    name: '洛川',
    before: ['那就别让大家久等。', '跟我来，把灯抢回来！'],
    after: ['那就一盏一盏点过去，', '直到路的尽头！'],
  },
];

/** What is called across the field before the first blow. */
export const calls = {
  own: ['影子！把演武场', '的灯还给大家！'],
  other: ['嘻嘻嘻……', '先追上我们再说！'],
};
