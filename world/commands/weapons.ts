/*
 * Advances magic weapons, takes them back, and washes what their places hold. Advancing and
 * stepping back run through the shared growth steps with weaponForm, while washing is checked and
 * paid for here. All refusals of a washing come before the place is touched.
 */
import { openPlaces, washedPlaces, washPrice } from '~/data/growth/washing';
import type { MagicWeaponVo } from '~/net/messages.generated';
import { weaponForm } from '../forms';
import { isWayOpen, step, stepBack } from '../growth';
import { type Handlers, RESULT } from '../handler';
import { refuse } from '../refusal';
import { payOne, single } from '../things';
import { openPlace, washPlace } from '../washing';

const WEAPON = 13;

/** An advance that has opened a place, too. */
const OPENED = 2;

const SHORT = -3;
const STILL_CLOSED = -4;
const EMPTY = -7;

/** Magic weapons advance, and what their places hold is washed. */
export const weapons: Handlers = {
  levelUpMagicWeapon(me, { id }) {
    step(me, weaponForm, 'magicWeapon', id, { top: -5, short: -4 });
    // Looked up after the step, so openPlace judges the weapon as it is once advanced.
    const weapon = me.magicWeaponList.find(one => one.id === id)!;
    return openPlace(weapon) ? { [RESULT]: OPENED } : undefined;
  },
  levelDownMagicWeapon: (me, { id }) => ({
    itemVoList: stepBack(me, weaponForm, 'magicWeapon', id),
  }),

  clearMagicWeapon(me, { id, index, type }) {
    if (!isWayOpen(me, 'magicWeapon') || (type !== 0 && type !== 1)) refuse();
    const weapon = (single(me, WEAPON, id) as MagicWeaponVo | undefined) ?? refuse();
    const vo = weaponForm.of(weapon);
    if (index >= openPlaces(vo)) refuse(STILL_CLOSED);
    // The price goes by the rank among the washed places, not by the index: if places 0, 2 and 3
    // are listed, index 2 has order 1.
    const order = washedPlaces(vo).findIndex(place => place.index === index);
    if (order < 0) refuse(EMPTY);
    const price = washPrice(vo.xmlInfo.star, order, type as 0 | 1);
    payOne(me, price.id, price.num, SHORT);
    washPlace(weapon, index, type === 1);
    return undefined;
  },
};
