import type { DeedRow } from '~/data/rows';
import { heroes } from '~art/figures/cast';
import FunctionOpens from './FunctionOpens';
import Generals from './Generals';
import { attack, defence, neat, share, table, worth } from './kit';

const CONTRACTS = 26;
const { describe, finishNum } = FunctionOpens[CONTRACTS]!;

/**
 * A contract with every hero: id 51000 + hero. Each star is a tab. They lie in no bag, so that their text alone says when
 * they are of use.
 */
export default table<DeedRow>(
  Object.values(Generals)
    .filter(({ id }) => id < 1000)
    .map(({ id, name, star, rarity, model }) => {
      const value = neat(40 * worth(star, rarity));
      return {
        id: 51_000 + id,
        name: `${name}的约定`,
        star,
        rarity,
        icon: `icon/contract/${id % heroes.length}`,
        group: star,
        desc: `与${name}拉过勾的，不许反悔。\n${finishNum}级起用于${describe}。`,
        baseAttr: { ...attack(value), hpMax: 10 * value },
        addAttr: { ...attack(neat(value / 4)), ...defence(neat(value / 12)), hpMax: neat(2.5 * value) },
        allAdd: star === 7 ? share(0.005 * (1 + rarity)) : 0,
        cardIcon: `${model}_${Math.min(10, star + rarity)}`,
        face: `head/${model}`,
        maxLevel: star < 4 ? 1 : 20,
        expParam: 50 * star,
        expParam2: 20 * star,
      };
    }),
);
