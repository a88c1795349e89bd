/*
 * Makes a league card that is one tap area, so a tap anywhere on it reaches `league_btn_click`.
 * The `mine` tag is placed over the card's top left corner.
 */
import LeagueInvadeItem from '~/contests/leagues/LeagueInvadeItem';
import { prefab } from '~/engine';
import { label, skin, sprite, tapArea, title } from '~/ui/kit';

const W = 296;
const H = 252;
/**
 * Shared by `rank` and `score`; 272 fits the 276 left inside the card after 10 of padding on
 * either side.
 */
const line = { size: 20, w: 272, h: 28, fit: true, align: 'center' } as const;

export default prefab(
  LeagueInvadeItem,
  tapArea(
    '',
    'league_btn_click',
    { w: W, h: H, pressed: 0.96 },
    skin(
      'card',
      { w: W, h: H, pad: [8, 10, 14, 10], gap: 4, align: 'center' },
      sprite('emblem', 'league/1', { w: 120, h: 120 }),
      title('who', '', { size: 30, h: 38 }),
      label('rank', '', { ...line, quality: 5 }),
      label('score', '', line),
    ),
    skin(
      'tag',
      { name: 'mine', w: 120, h: 34, pad: [0, 14, 4, 8], justify: 'center', at: { left: -4, top: 10 } },
      label('', '我的联盟', { size: 18, align: 'center' }),
    ),
  ),
);
