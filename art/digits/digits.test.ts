import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { pictures } from '~art/index';
import { findRecipe } from '../provider/recipes';
import { CHARACTERS, fonts } from './fonts';

const drawers = /\b(?:createNumByAtlas|showNum|showFont|showArtWords|digits|numberPicture)\(/g;
const notSigns = /^(?:[CRL]\.|font|tavrin_\w+|\w+[aA]tlas)$/;

/** The text between a call's brackets. */
function argumentsAt(text: string, start: number): string {
  let depth = 1;
  let end = start;
  while (depth && end < text.length) {
    if (text[end] === '(') depth++;
    if (text[end] === ')') depth--;
    end++;
  }
  return text.slice(start, end - 1);
}

/** What a piece of code draws that no font can show. */
function lacking(code: string): string[] {
  const faults: string[] = [];
  for (const call of code.matchAll(drawers)) {
    // The kit's block takes a name before all, and how it looks after.
    const own = call[0] === 'digits(' ? /^\s*'[^']*',|(?<!\$)\{[\s\S]*$/g : /^$/;
    const args = argumentsAt(code, call.index + call[0].length).replace(own, '');
    const texts = [...args.matchAll(/'([^'\n]*)'|`([^`]*)`/g)].map(([, plain, template]) => {
      return plain ?? template!.replace(/\$\{[^}]*\}/g, '');
    });
    const prefix =
      texts.find(text => text && Object.hasOwn(fonts, text)) ?? texts.find(text => /\w[-_]$/.test(text));
    if (!prefix) continue;
    const font = fonts[prefix];
    // Some digits are pictures of their own
    if (!font && !findRecipe('atlas', `${prefix}1`)) faults.push(prefix);
    const signs = texts.filter(text => text !== prefix && !notSigns.test(text)).join('');
    for (const sign of font ? signs : '') {
      if (sign !== ' ' && !font?.stands?.[sign] && !CHARACTERS.includes(sign)) faults.push(prefix + sign);
    }
  }
  return faults;
}

test('every number picture that the code draws has its font and its signs', () => {
  const wrong =
    "showNum('font', 'd' + level(x) + 'Q', node, 'layer_', -3, 'C.'); createNumByAtlas('none-', 1)";
  expect(lacking(wrong)).toEqual(['layer_Q', 'none-']);
  const files = ['src', 'prefabs'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => `${folder}/${file}`),
  );
  const faults = files
    .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .flatMap(file => lacking(readFileSync(file, 'utf8')).map(fault => `${file}: ${fault}`));
  expect(faults).toEqual([]);
});

test('a frame is the longest prefix that fits and one sign', () => {
  const width = (name: string) => pictures.frame('atlas', name)!.width;
  expect(width('main_fight_num-1')).toBe(width('main_fight_num-7'));
  // "vip_num-" and "num-" end alike, "VIP" is wider than a digit
  expect(width('vip_num--')).toBeGreaterThan(width('vip_num-1') * 2);
  expect(width('num-1')).toBeLessThan(width('vip_num-1'));
  // "3/10": a slash is narrower than a digit, too
  expect(width('num-/')).toBeLessThan(width('num-1'));
});
