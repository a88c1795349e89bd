// The cards of a draw and the hall in which it happens.
import { type Ctx, recipe } from '../provider/recipes';
import { disc, down, frame, polygon, radial, round, starPoints } from './brush';

const CARD = { width: 112, height: 152 };

/** Gold edge round a coloured field. */
function ground(ctx: Ctx, top: string, bottom: string): void {
  const { width: w, height: h } = CARD;
  round(ctx, 0, 3, w, h - 3, 12, 'rgba(4,7,18,.7)');
  round(ctx, 0, 0, w, h - 3, 12, '#4d2c0c');
  round(ctx, 1.5, 1.5, w - 3, h - 6, 11, down(ctx, 0, h, '#ffe9a8', '#dba94a', '#a8702a', '#d9a548'));
  round(ctx, 5, 5, w - 10, h - 13, 8, down(ctx, 5, h - 8, top, bottom));
}

recipe('summon_card_back', {
  ...CARD,
  draw(ctx) {
    const { width: w, height: h } = CARD;
    ground(ctx, '#5a43ae', '#2b2062');
    frame(ctx, 11, 11, w - 22, h - 25, 6, 'rgba(255,223,134,.55)', 1.5);
    // The middle of the card itself, whose body ends 3 units above the picture's lower edge to
    // leave room for the shadow.
    const [x, y] = [w / 2, (h - 3) / 2];
    ctx.save();
    ctx.beginPath();
    ctx.roundRect(12, 12, w - 24, h - 27, 5);
    // The rays are 110 long and the corners of this clip about 76 from the middle, so each ray
    // runs out to the edge and is cut there.
    ctx.clip();
    ctx.fillStyle = radial(ctx, x, y, 70, ['rgba(190,160,255,.55)', 'rgba(190,160,255,0)']);
    ctx.fillRect(0, 0, w, h);
    ctx.strokeStyle = 'rgba(200,180,255,.22)';
    ctx.lineWidth = 2;
    for (let i = 0; i < 12; i++) {
      ctx.beginPath();
      ctx.moveTo(x, y);
      ctx.lineTo(x + 110 * Math.cos((i * Math.PI) / 6), y + 110 * Math.sin((i * Math.PI) / 6));
      ctx.stroke();
    }
    // Ends the clip before the medallion is painted over the point where the rays meet, so the
    // rays have to come first.
    ctx.restore();
    disc(ctx, x, y, 30, '#4d2c0c');
    disc(ctx, x, y, 28, '#e7b149');
    disc(ctx, x, y, 24, '#3a2a80');
    polygon(ctx, starPoints(x, y, 20), down(ctx, y - 18, y + 18, '#fff6cf', '#e7a431'));
  },
});

recipe('summon_card_front', {
  ...CARD,
  draw: ctx => ground(ctx, '#3b4f86', '#1f2c54'),
});
