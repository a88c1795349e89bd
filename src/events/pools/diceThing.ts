import type { Thing } from '~/ui/kit/ItemFace';

/** Dice count in the tower alone: they are no thing of the bag. */
export const diceThing = (count: number): Thing => ({
  info: { id: 0, name: '骰子', icon: 'icon/item/dice', borderColor: 5 } as Thing['info'],
  count,
});
