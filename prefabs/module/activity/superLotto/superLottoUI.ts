/*
 * Builds the lottery page through jackpotPage, with eight prize faces on an ellipse around one
 * larger prize, and an advert button.
 */
import { jackpotPage, STAGE } from '~/events/wheels/jackpotTree';
import SuperLottoUI from '~/events/wheels/SuperLottoUI';
import { skin } from '~/ui/kit';
import { advertButton } from '~/ui/kit/AdvertButton';
import { itemFace } from '~/ui/kit/faces';

const SIDE = 92;
const MIDDLE = 116;
/** Eight places round the middle. */
const places = Array.from({ length: 8 }, (_, i) => {
  // Steps of 45 degrees clockwise from the top. For i = 0 the top is 204 - 132 - 46 = 26; for i =
  // 4 it is 204 + 132 - 46 = 290.
  const angle = (Math.PI * i) / 4;
  return {
    left: STAGE.w / 2 + 218 * Math.sin(angle) - SIDE / 2,
    top: 204 - 132 * Math.cos(angle) - SIDE / 2,
  };
});
/**
 * Centres a square on the ellipse's own centre: the 116 prize gets top 146 and the 132 frame top
 * 138, so the frame shows 8 pixels on each side.
 */
const middle = (size: number) => ({ left: (STAGE.w - size) / 2, top: 204 - size / 2 });

export default jackpotPage(
  SuperLottoUI,
  '超级乐透',
  [
    skin('selected', { w: MIDDLE + 16, h: MIDDLE + 16, at: middle(MIDDLE + 16) }),
    places.map(at => itemFace<SuperLottoUI>('spots[]', { size: SIDE, at })),
    itemFace<SuperLottoUI>('prize', { size: MIDDLE, at: middle(MIDDLE) }),
  ],
  advertButton('advert'),
);
