import type AttrBag from '~/data/attr/AttrBag';
import type { AttrLine } from '~/data/attr/lines';
import type { Sprite } from '~/engine';

type Given = Pick<AttrBag, 'phyAtk' | 'magAtk' | 'phyDef' | 'magDef' | 'hpMax'>;

/** What pets give to the whole team: the stronger attack, both defences, life. */
export const teamLines = ({ phyAtk, magAtk, phyDef, magDef, hpMax }: Given): AttrLine[] =>
  Object.entries({ 攻击: Math.max(phyAtk, magAtk), 物防: phyDef, 法防: magDef, 生命: hpMax }).map(
    ([name, value]) => ({ name: `全军${name}`, value: Math.trunc(value) }),
  );

/** As many lights of a row as a pet or a bond has stars. */
export function lightStars(stars: readonly Sprite[], count: number): void {
  stars.forEach((star, i) => {
    star.setFrame('ui', i < count ? 'star' : 'starOff');
  });
}
