/*
 * Prints what `playWeek` returns while each sign-in sets the level: `from` for the first two, then
 * `by` more every four.
 */
import { Guest } from './world/week/Guest';
import { playWeek } from './world/week';
const signIn = Guest.prototype.signIn as any;
const [role, from, by] = process.argv.slice(2);
let n = 0;
(Guest.prototype as any).signIn = function () {
  signIn.call(this);
  const level = Number(from) + Number(by) * Math.floor((n + 2) / 4);
  n++;
  this.world.edit(this.me.userId, (me: any) => { me.level = level; });
};
console.log(playWeek(role, 7));
process.exit();
