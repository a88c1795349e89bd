/** The adapter of the mini-game platform. Elsewhere its login is over at once. */
class MiniGame {
  wxLogin(done: () => void): void {
    done();
  }
  logout(): void {}
}

export type { MiniGame };
export default new MiniGame();
