/*
 * Composes a screen of 640 × 1136 and a dialog beside it from skin parts, icons, captions and
 * digits at fixed positions. Small helpers make a view, place it and add it to a container, so the
 * order of the calls is the order of painting: grounds first, then what lies on them. The page
 * goes to the board, and the dialog is then hung into the page.
 */
import { Container, Sprite, Text } from 'pixi.js';
import { families } from '~/engine';
import { pictures } from '~art/index';
import { cell, type Sheet, spriteOf } from './board';

/** Parts put together as panels do it, to judge them beside one another. */
const sheet: Sheet = board => {
  const page = new Container();
  const put = (name: string, x: number, y: number, width?: number, height?: number) => {
    // A slash marks the path of a picture; a plain name is a frame of the skin.
    const picture = name.includes('/') ? pictures.picture(name) : pictures.frame('ui', name);
    const view = spriteOf(picture!, width, height);
    view.position.set(x, y);
    page.addChild(view);
  };
  const write = (text: string, x: number, y: number, size = 24, fill = '#fffaf0') => {
    const label = new Text({
      text,
      style: {
        fontFamily: families('text'),
        fontSize: size,
        fontWeight: 'bold',
        fill,
        stroke: { color: '#2b1608', width: 4, join: 'round' },
      },
    });
    // x and y are the middle of the text: a tab 146 wide at 16 has its caption at 89.
    label.anchor.set(0.5);
    label.position.set(x, y);
    page.addChild(label);
  };
  const digits = (text: string, right: number, y: number) => {
    const signs = [...text].map(sign => pictures.frame('font', `font_num_18px_fx1-${sign}`)!);
    // Signs overlap by 8 and are set from the right: three signs 20 wide advance 36, so with right
    // at 610 the first starts at 574 and the last ends at 618.
    let x = right - signs.reduce((sum, sign) => sum + sign.width - 8, 0);
    for (const sign of signs) {
      const sprite = new Sprite(sign.texture);
      sprite.position.set(x, y);
      page.addChild(sprite);
      x += sign.width - 8;
    }
  };
  put('white', 0, 0, 640, 1136);
  // Works on the backdrop only while that is the first thing put on the page.
  page.children[0]!.tint = 0x16213f;
  put('titleBar', 0, 0, 640, 96);
  put('btnBack', 16, 12);
  const title = pictures.frame('common', 'common_bag')!;
  const heading = new Sprite(title.texture);
  heading.position.set(320 - title.width / 2, 14);
  page.addChild(heading);
  put('barBack', 480, 30, 140, 34);
  put('icon/money', 484, 26, 38, 38);
  digits('152万', 610, 33);
  put('panel', 16, 112, 608, 200);
  for (const [i, name] of ['道具', '英雄', '装备', '符文'].entries()) {
    put(i === 2 ? 'tabOn' : 'tabOff', 16 + i * 154, 330, 146, 56);
    write(name, 89 + i * 154, 360, 24, i === 2 ? '#ffffff' : '#b9c4e4');
  }
  put('dot', 146, 324);
  put('panel', 16, 384, 608, 560);
  const things =
    'equip/broadsword item/potion item/necklace item/scroll item/box item/egg item/feather item/gemsoul equip/visored-helm equip/leather-boot equip/golden-ring magic/7 item/shard item/key item/meat item/chest+gem gem/attack-4 rune/3 skill/4 dragonball/6'.split(
      ' ',
    );
  // Five to a row, 104 wide with gaps of 12: thing 7 stands at 268, 520 and shows the number 99.
  // Grades are matched by index, so a new thing needs a grade in the list below.
  things.forEach((name, i) => {
    const grade = [6, 2, 4, 3, 7, 5, 2, 6, 4, 3, 5, 7, 3, 2, 6, 8, 9, 10, 4, 1][i]!;
    const face = cell(104, pictures.frame('ui', `quality${grade}`), pictures.picture(`icon/${name}`));
    const x = 36 + (i % 5) * 116;
    const y = 404 + Math.floor(i / 5) * 116;
    face.position.set(x, y);
    page.addChild(face);
    digits(String((i * 37) % 160), x + 98, y + 72);
  });
  // Put after the grid to lie over its first cell, starting 6 outside the cell's corner.
  put('selected', 30, 398);
  for (let i = 0; i < 5; i++) put('slotEmpty', 36 + i * 116, 868, 104, 60);
  for (const [i, name] of ['btnGold', 'btnBlue', 'btnGreen', 'btnGrey'].entries()) {
    put(name, 24 + i * 152, 960, 136, 64);
    write(['强 化', '精 炼', '前 往', '未达成'][i]!, 92 + i * 152, 987, 25);
  }
  put('card', 16, 1036, 608, 90);
  put('btnGoldDown', 470, 1046, 136, 64);
  write('领 取', 538, 1077, 25);
  put('stampDone', 300, 1050);
  board.add(page, 640, 1136);

  const pop = new Container();
  board.add(pop, 560, 700);
  // A Pixi container has one parent, so this takes the dialog over from any other. Its position
  // then counts from the page: 20 beyond the right edge at 640.
  page.addChild(pop);
  pop.position.set(660, 60);
  const put2 = (name: string, x: number, y: number, width?: number, height?: number) => {
    const view = spriteOf(
      (name.includes('/') ? pictures.picture(name) : pictures.frame('ui', name))!,
      width,
      height,
    );
    view.position.set(x, y);
    pop.addChild(view);
  };
  put2('dialog', 0, 30, 560, 560);
  put2('ribbon', 90, 0, 380, 76);
  put2('btnClose', 516, 14);
  put2('shine', 120, 90, 320, 320);
  put2('cardLight', 40, 400, 480, 90);
  put2('btnGold', 190, 506, 180, 64);
};
export default sheet;
