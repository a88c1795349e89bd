import { getModule } from '~/boot/packages';
import { drawThrough, makeShader, type Node, type Shader, Sprite, setGrey } from '~/engine';

/** Draws whole nodes without colour, or through programs of one's own. */
class ShaderUtil {
  readonly shaderPrograms: Record<string, Shader> = {};

  /** State 1 takes the colour of a node and all below it, 0 gives it back. */
  setShader(node: Node, state = 1): void {
    setGrey(node, state === 1);
    if (state === 1) return;
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.grey = false;
    for (const child of node.children) this.setShader(child, 0);
  }

  /** The program whose sources are the modules name_Vert and name_Frag; nothing where one is missing. */
  createShaderProgram(name: string): Shader | undefined {
    const vertex = getModule<string>(`${name}_Vert`);
    const fragment = getModule<string>(`${name}_Frag`);
    if (!this.shaderPrograms[name] && vertex && fragment) {
      this.shaderPrograms[name] = makeShader(vertex, fragment);
    }
    return this.shaderPrograms[name];
  }

  setProgram(node: Node | undefined, program: Shader): void {
    if (node) drawThrough(node, program);
  }

  resetShader(): void {}
}

export type { ShaderUtil };
export default new ShaderUtil();
