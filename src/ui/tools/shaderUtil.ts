import { getModule } from '~/boot/packages';
import { drawThrough, makeShader, type Node, type Shader, setGrey } from '~/engine';

/** Draws pictures without colour, or through programs of one's own. */
class ShaderUtil {
  readonly shaderPrograms: Record<string, Shader> = {};

  /** State 1 takes the colour of a node's picture and of each below it, 0 gives it back. */
  setShader(node: Node, state = 1): void {
    setGrey(node, state === 1);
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
