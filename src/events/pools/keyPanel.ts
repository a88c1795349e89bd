import { type Prefab, prefab, type Tree } from '~/engine';
import { label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';
import { prizeTiers } from './LookRewardItem';
import type PoolPreview from './PoolPreview';
import type SixBoxPanel from './SixBoxPanel';

/** The prefab of a panel with the keys of a pool. */
export const keyPanel = <P extends SixBoxPanel>(type: new () => P, title: string): Prefab<P> =>
  prefab(
    type,
    modal<SixBoxPanel>(
      title,
      { w: 632, h: 820, pad: [56, 12, 16, 12] },
      label('', Lang[100564], { size: 20, align: 'center', quality: 5 }),
      list('list', 'cell/ladderRow'),
    ) as unknown as Tree<P>,
  );

/** The prefab of a look into a pool. */
export const poolPreview = <P extends PoolPreview>(type: new () => P): Prefab<P> =>
  prefab(
    type,
    modal<PoolPreview>('奖励预览', { w: 620 }, ...prizeTiers<PoolPreview>('tiers[]')) as unknown as Tree<P>,
  );
