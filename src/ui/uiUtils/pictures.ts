import gameLoader from '~/data/loading/gameLoader';
import modelData from '~/data/modelData';
import { Component, Figure, frame, isValid, loadRemotePicture, Node, type Picture, Sprite } from '~/engine';

/** Pictures of this many points and more are let go with their sprite. */
const LARGE = 363_520;

type Done = (error: Error | undefined, picture: Picture | undefined) => void;

/** What is on its way to a sprite, and the picture that is given back when another comes or the sprite goes. */
class Borrowed extends Component {
  private held = '';
  private wishes = 0;

  /** A new wish. It is answered in time as long as no newer one was made. */
  wish(): () => boolean {
    const mine = ++this.wishes;
    return () => this.isValid && mine === this.wishes;
  }

  show(shown: Picture, held = ''): void {
    this.giveBack();
    this.node.getComponent(Sprite)?.show(shown);
    this.held = held;
  }

  private giveBack(): void {
    if (this.held) gameLoader.releaseInstance(this.held);
  }

  onDestroy(): void {
    this.giveBack();
  }
}

const borrowedBy = ({ node }: Sprite) => node.getComponent(Borrowed) ?? node.addComponent(Borrowed);

/** Loads a picture into a sprite. The newest wish wins, whatever answers first. */
export function loadItemIcon(
  path: string,
  sprite: Sprite | undefined,
  done?: Done | (() => void),
  autoRelease = false,
): void {
  if (!isValid(sprite)) return;
  const borrowed = borrowedBy(sprite);
  const isNewest = borrowed.wish();
  gameLoader.loadRes<Picture>(path, 'picture', (error, picture) => {
    if (error || !picture) {
      console.warn(`icon load error:${path}`);
      done?.(error, undefined);
      return;
    }
    const release = autoRelease || picture.width * picture.height >= LARGE;
    if (isNewest()) borrowed.show(picture, release ? path : '');
    else if (release) gameLoader.releaseInstance(path);
    done?.(undefined, picture);
  });
}

/** Loads a picture from another server, by a secure address. One that fails leaves the sprite as it is. */
export function loadRemoteIcon(url: string, sprite: Sprite | undefined): void {
  if (!isValid(sprite)) return;
  const borrowed = borrowedBy(sprite);
  const isNewest = borrowed.wish();
  loadRemotePicture(url).then(
    found => isNewest() && borrowed.show(found),
    () => {},
  );
}

/** A loader for pictures of one folder. */
const from =
  (folder: string, autoRelease = true) =>
  (name: string | number, sprite?: Sprite): void =>
    loadItemIcon(folder + name, sprite, undefined, autoRelease);

const heroPicture = (id: number | string) => modelData.getHeroXmlInfo(Number(id))?.image ?? '';

export const loadImg = (path: string, sprite?: Sprite, autoRelease = false) =>
  loadItemIcon(path, sprite, undefined, autoRelease);
export const loadHeroIcon = from('');
export const loadEquipIcon = from('');
export const loadPlayerIcon = (id: number, sprite?: Sprite) =>
  loadItemIcon(heroPicture(id), sprite, undefined, true);
export const loadUserHeadIcon = (id: number | string, sprite?: Sprite) =>
  loadItemIcon(heroPicture(id), sprite);
export const loadWorldMap = from('', false);
export const loadHeroKuang = from('generals/bg_hero_');
export const loadSkillIcon = from('skill/');
export const loadgetFunctionOpenIcon = from('item/', false);
export const loadgetFunctionOpenNameIcon = from('item/', false);
export const loadExperiences = from('lilian/');
export const loadLimitActivities = from('bg/limitActivities/');
export const loadMaterialCopyBg = from('module/materialCopy/images/');
export const loadMaterialTypeUIBg = from('module/materialCopy/images_/');
export const loadDeedIcon = from('heroDeed/');
export const loadOfficerNameIcon = from('officer/officer_');
export const loadOfficerIcon = from('officer/officerHint_');
export const loadOfficerFlame = from('officer/offFlame_');
export const loadOfficerNameBg = from('officer/officerBg_');

/** Hands a picture over without showing it. */
export function loadButtonIcon(path: string, done: (picture: Picture) => void): void {
  gameLoader.loadRes<Picture>(path, 'picture', (_, picture) => {
    if (picture) done(picture);
  });
}

/** A number or other signs as a row of frames "prefix + character", from its node's origin to the right. */
export function createNumByAtlas(prefix: string, value: number | string, atlas: string, spacing = 0): Node {
  const row = new Node(prefix);
  let x = 0;
  for (const sign of String(value)) {
    const digit = new Node(sign);
    digit.setAnchor(0, 0.5);
    const sprite = digit.addComponent(Sprite);
    sprite.ownSize = true;
    const shown = frame(atlas, prefix + sign);
    sprite.show(shown);
    digit.x = x;
    if (shown) x += shown.width + spacing;
    row.addChild(digit);
  }
  row.width = x;
  return row;
}

/** Shows a hero's figure, standing idle, under a node. */
export function loadGeneralAnimation(
  id: number | string,
  parent: Node,
  done?: (node: Node) => void,
  _keepChildren = false,
  scale = 1,
): void {
  const model = modelData.getModelXmlInfo(Number(id));
  if (!model) return;
  const path = `fight/spine/${String(model.atlas).padStart(2, '0')}`;
  gameLoader.loadRes<string>(path, 'figure', (_, source) => {
    if (!source) return;
    if (!isValid(parent)) {
      gameLoader.releaseInstance(path);
      return;
    }
    const node = new Node('model');
    const figure = node.addComponent(Figure);
    figure.load(source);
    node.scale = scale * model.is * 0.8;
    parent.addChild(node);
    gameLoader.setAutoRelease(node, path);
    done?.(node);
  });
}
