// What browsers of the last years lack of the language. It stands here before anything else runs.
import 'core-js/modules/es.array.at';
import 'core-js/modules/es.array.find-last';
import 'core-js/modules/es.array.find-last-index';
import 'core-js/modules/es.array.to-reversed';
import 'core-js/modules/es.array.to-sorted';
import 'core-js/modules/es.array.to-spliced';
import 'core-js/modules/es.array.with';
import 'core-js/modules/es.object.has-own';
import 'core-js/modules/es.string.at-alternative';

type Radii = number | readonly number[];

/** Corners from the upper left one on, as the browsers' own take them. */
CanvasRenderingContext2D.prototype.roundRect ??= function (
  x: number,
  y: number,
  w: number,
  h: number,
  radii,
) {
  const given = [radii as Radii].flat() as number[];
  const most = Math.min(w, h) / 2;
  const corner = (...choices: number[]) => Math.min(most, given[choices.find(at => at in given) ?? 0] ?? 0);
  this.moveTo(x + corner(0), y);
  this.arcTo(x + w, y, x + w, y + h, corner(1));
  this.arcTo(x + w, y + h, x, y + h, corner(2));
  this.arcTo(x, y + h, x, y, corner(3, 1));
  this.arcTo(x, y, x + w, y, corner(0));
  this.closePath();
};
