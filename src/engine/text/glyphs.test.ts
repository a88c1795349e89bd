/*
 * Runs real labels against a stub canvas that lists each filled character, so the tests can count
 * what is drawn and what is reused. Setting a text draws nothing; the tests call `compose` by hand
 * where the renderer otherwise would. All labels share the one `glyphs`, so it is reset around
 * each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director } from '../director';
import { Node } from '../node';
import { Label } from '.';
import { glyphs } from './glyphs';
import type { GlyphText } from './glyphText';

/** Characters put on pages. */
let drawn: string[] = [];

beforeEach(() => {
  drawn = [];
  const context = {
    canvas: {},
    fillRect() {},
    strokeText() {},
    fillText: (text: string) => drawn.push(text),
    // With no outline or bold, one pixel of edge makes each character 22 × 22, so a page of 1024
    // holds 46 rows of 46, or 2116 characters.
    measureText: () => ({
      actualBoundingBoxLeft: 0,
      actualBoundingBoxRight: 20,
      actualBoundingBoxAscent: 18,
      actualBoundingBoxDescent: 2,
    }),
  };
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => context }) });
  glyphs.reset();
});

afterEach(() => {
  glyphs.reset();
  vi.unstubAllGlobals();
});

function clock(text: string): { label: Label; drawing: GlyphText } {
  const node = new Node('time');
  const label = node.addComponent(Label);
  label.string = text;
  return { label, drawing: node.view.children[0] as GlyphText };
}

test('a number that changes draws only new characters and keeps its place in the batch', () => {
  const { label, drawing } = clock('09:58');
  expect(drawn).toEqual([]);
  expect(drawing.compose()).toBe(true);
  expect(drawn).toEqual(['0', '9', ':', '5', '8']);
  label.string = '09:59';
  // The first `false` comes from writing the text anew into the same parts, the second from the
  // version check alone.
  expect(drawing.compose()).toBe(false);
  expect(drawing.compose()).toBe(false);
  label.string = '10:00';
  drawing.compose();
  expect(drawn.slice(5)).toEqual(['1']);
  expect(clock('10:59').drawing.compose()).toBe(true);
  expect(drawn).toHaveLength(6);
});

test('blanks and steering marks draw nothing, full pages are followed by others', () => {
  clock('\u3000 \u200b\u202e').drawing.compose();
  expect(drawn).toEqual([]);
  const many = Array.from({ length: 4000 }, (_, i) => String.fromCharCode(0x4e00 + i)).join('');
  const { drawing } = clock(many);
  drawing.compose();
  expect(drawn).toHaveLength(4000);
  // 4000 characters need two pages, and the text has one part for each.
  expect(drawing.parts.length).toBe(glyphs.pageCount);
});

test('all is drawn afresh after a reset', () => {
  const { drawing } = clock('12');
  drawing.compose();
  glyphs.reset();
  expect(drawing.compose()).toBe(false);
  expect(drawn).toEqual(['1', '2', '1', '2']);
});

test('full pages are given up when the scene changes, in the middle of play only when there are very many', () => {
  vi.useFakeTimers();
  const fill = (pages: number) => {
    // Each size has its own glyph set, so the same 2000 characters are drawn again; 15 rounds make
    // 30000 characters, which reach page 15.
    for (let size = 20; glyphs.pageCount < pages; size++) {
      const many = clock(String.fromCodePoint(...Array.from({ length: 2000 }, (_, i) => 0x4e00 + i)));
      many.label.fontSize = size;
      many.drawing.compose();
    }
    glyphs.upload();
    vi.advanceTimersByTime(1000);
    return glyphs.pageCount;
  };
  expect(fill(15)).toBe(15);
  director.setScene(new Node('next'));
  expect(glyphs.pageCount).toBe(0);
  // Only `upload` looks for more than 20 pages; the reset it plans comes 150 ms later, within the
  // second that `fill` lets pass.
  expect(fill(21)).toBe(0);
  vi.useRealTimers();
});

test('what the fonts lack is asked for once, and drawn again when it has come', () => {
  const ask = vi.fn();
  glyphs.expect('云中行者12I', ask);
  clock('云中1Ⅱ').drawing.compose();
  expect(ask).not.toHaveBeenCalled();
  const { drawing } = clock('云龘');
  drawing.compose();
  clock('龘').drawing.compose();
  expect(ask).toHaveBeenCalledTimes(1);
  drawn = [];
  // Only the rare character is forgotten, so 云 is still known. `reset` keeps the expected and rare
  // characters, which would carry over into a test placed after this one.
  glyphs.drawRareAgain();
  drawing.compose();
  expect(drawn).toEqual(['龘']);
});
