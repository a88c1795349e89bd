import {
  type Container,
  ExtensionType,
  extensions,
  type Instruction,
  type InstructionSet,
  type Renderer,
} from 'pixi.js';
import { glyphs } from './glyphs';
import { GlyphText } from './glyphText';

/** Lets the renderer draw texts: their parts go into the same batches as sprites do. */
class GlyphPipe {
  static extension = {
    type: [ExtensionType.WebGLPipes, ExtensionType.WebGPUPipes],
    name: 'glyphs',
  } as const;

  /** Stands before the batches that need characters drawn since the last frame. */
  private readonly upload: Instruction = { renderPipeId: 'glyphs', canBundle: false };
  private uploadsIn?: InstructionSet;

  constructor(private readonly renderer: Renderer) {
    glyphs.onReset = () => refresh(renderer.lastObjectRendered);
  }

  validateRenderable(text: GlyphText): boolean {
    if (text.globalDisplayStatus < 7) return false;
    if (text.compose() || glyphs.dirty) return true;
    return text.parts.some(part => !part._batcher.checkAndUpdateTexture(part, part.texture));
  }

  addRenderable(text: GlyphText, instructions: InstructionSet): void {
    text.compose();
    if (glyphs.dirty && this.uploadsIn !== instructions) {
      this.uploadsIn = instructions;
      instructions.add(this.upload);
    }
    for (const part of text.parts) this.renderer.renderPipes.batch.addToBatch(part, instructions);
  }

  updateRenderable(text: GlyphText): void {
    for (const part of text.parts) part._batcher.updateElement(part);
  }

  execute(): void {
    this.uploadsIn = undefined;
    glyphs.upload();
  }

  destroy(): void {
    glyphs.onReset = undefined;
  }
}

/** Has every text below a container composed again. */
function refresh(container?: Container): void {
  if (container instanceof GlyphText) container.change();
  for (const child of container?.children ?? []) refresh(child);
}

extensions.add(GlyphPipe);
