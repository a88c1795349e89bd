import { Component, type Digits, type Label, type Node, type ProgressBar, type Sprite } from '~/engine';
import type ControlAllActive from './ControlAllActive';
import type FocussingUI from './FocussingUI';
import type HandHint from './HandHint';
import type MainChatPanel from './MainChatPanel';
import type MainCountryUI from './MainCountryUI';
import type MainFunctionOpen from './MainFunctionOpen';
import type MainHangUp from './MainHangUp';
import type NewTask from './NewTask';

/** What stands in the city, by the names of its prefab. */
export default abstract class CityNodes extends Component {
  // Layers and bars
  mapLayer!: Node;
  taskNode!: Node;
  center!: Node;
  topLayer!: Node;
  /** Holds the battle scene. */
  fightLayer!: Node;
  moduleLayer!: Node;
  toastModuleLayer!: Node;
  buttom!: Node;
  guideLayer!: Node;

  top_bg!: Node;
  topInfoLayer!: Node;
  /** Coins, diamonds and the title over full panels. */
  common_topLayer!: Node;
  common_name!: Sprite;

  /** The buttons at the bottom: their marks, and what takes the mark's colour. */
  down_select: Node[] = [];
  downIcons: Node[] = [];
  downCaptions: Node[] = [];

  mainCountryNode!: Node;
  /** Parent of the country view. */
  mainCityNode!: Node;
  MainCountryUI?: MainCountryUI;

  openBox_bg!: Node;

  // The player
  headIcon!: Sprite;
  userNameT!: Label;
  lv!: Digits;
  expNode!: ProgressBar;
  capacityNode!: Digits;
  vipBadge!: Node;
  vipNode!: Digits;
  vipEffect!: Node;
  coinsNumT!: Digits;
  goldNumT!: Digits;
  /** The same over full panels. */
  common_money!: Digits;
  common_gold!: Digits;
  add_money_png!: Node;
  layoutNode!: Node;
  officer_Icon!: Sprite;
  officer_name!: Label;

  // The road and its buttons
  newTask!: NewTask;
  handHint!: HandHint;
  mainChatPanel!: MainChatPanel;
  MainFunctionOpen!: MainFunctionOpen;
  hangUp!: MainHangUp;
  auto_btn!: Node;
  auto_tip!: Label;
  mysteriousNode!: Node;
  mysteriousCountT!: Digits;
  controlAllActive?: ControlAllActive;
  /** Buttons beside the road, by name. */
  functionNodes: Node[] = [];

  /** The challenge button's surroundings. */
  fubenNode!: Node;
  effectFire!: Node;
  /** Before the first battle: the light on the first thing to do, and what keeps all else from being touched. */
  focussing!: FocussingUI;
  hollow_bg!: Node;
  autoSelected!: Node;

  // Red dots
  red_rank?: Node;
  red_officer?: Node;
  red_bag?: Node;
  red_compound?: Node;
  red_general?: Node;
  red_summon?: Node;
  red_sweep?: Node;
  red_shop?: Node;
  red_country?: Node;
  red_friend?: Node;
  red_dayTask?: Node;
  red_welfare?: Node;
  red_active?: Node;
  red_kingdomAltar?: Node;
  red_soldierBag?: Node;
  red_map?: Node;
  red_pet?: Node;
  red_deed?: Node;
  red_magicTrain?: Node;
  red_fairyDead?: Node;
  red_Emain?: Node;
  taskIcon!: Sprite;
}
