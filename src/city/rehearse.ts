import ShownHero from '~/data/attr/ShownHero';
import stanceData from '~/data/stanceData';
import { drawPictureAhead, inSpareTime, Node, picture } from '~/engine';
import { dotsOf } from '~/heroes/hubDots';
import { buildAhead } from '~/ui/loading/panelLoader';
import audioPlayer from '~/ui/sound/audioPlayer';
import { magicExplicit } from '~/ui/tools/commonUtil/heroEffects';

/** What players open first. */
const FIRST = ['module/general/newGeneralUI', 'module/bag/newBagUI', 'module/CustomsPass/fightPanel'];
/** What stands behind their first taps there. */
const NEXT = [
  'module/general/generalLvUp',
  'module/general/generalAdvance',
  'module/general/choiceGeneral',
  'module/summon/summonUI',
  'module/task/taskUI',
  'module/newOfficer/newOfficer',
  'module/equipment/newEquipMasterUI',
  'module/equipment/strengtheningNewUI',
  'module/general/generalSkill',
  'module/general/generalSoldier',
];

/** What battles show, whoever fights. */
function* rehearseBattle(): Generator<unknown> {
  audioPlayer.loadSound('audio/BgmFight', () => {});
  for (const path of ['fight/VS', 'fight/fight']) yield* buildAhead(path);
  for (const path of [stanceData.getMyVsFace(), 'fight/fightBg/fight_bg_2']) {
    const shown = picture(path);
    if (shown) yield* drawPictureAhead(shown);
  }
}

/** Does what takes long when a panel or a battle is seen for the first time, a piece at each turn. */
export function* rehearse(): Generator<unknown> {
  const hero = ShownHero.standing(0);
  yield hero?.numbers;
  yield hero?.power;
  yield dotsOf(0);
  if (hero) yield magicExplicit(hero.hero, new Node());
  for (const path of FIRST) yield* buildAhead(path);
  yield* rehearseBattle();
  for (const path of NEXT) yield* buildAhead(path);
}

let isRehearsed = false;

/** Rehearses in spare time; a city that is made anew finds it done. */
export function rehearseOnce(): void {
  if (isRehearsed) return;
  isRehearsed = true;
  inSpareTime(rehearse());
}
