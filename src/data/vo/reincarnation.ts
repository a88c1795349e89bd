import Lang, { type TextId } from '~/words/Lang';

/** Texts before a hero's name, from the first reincarnation on. */
const prefixes: TextId[] = [102231, 102230, 102229, 105352, 105353, 105354, 105355];

export function reincarnationPrefix(level: number): string {
  const text = prefixes[level - 1];
  return text ? Lang[text] : '';
}
