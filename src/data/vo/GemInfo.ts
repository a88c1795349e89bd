/** Gems by the gear that they are set in; 0 is an empty socket. */
export interface GemPlaces {
  arm?: number[];
  armor?: number[];
  helmet?: number[];
  horse?: number[];
}

/** The lists in the order of the gear's numbers, from 1. */
const gear = ['arm', 'armor', 'helmet', 'horse'] as const;

/** Which gems are set in weapon, armour, helmet and mount. */
class GemInfo {
  private places?: GemPlaces;

  init(record: GemPlaces): void {
    this.places = record;
  }

  getGemInfoByType(type: number): number[] | undefined {
    return this.places?.[gear[type - 1]!];
  }

  setGemByTypeAndPos(type: number, position: number, id: number): void {
    const name = gear[type - 1];
    if (!this.places || !name) return;
    this.places[name] ??= [];
    this.places[name][position] = id;
  }

  /** Empties a socket and gives the gem that was in it. */
  removeGemByTypeAndPos(type: number, position: number): number {
    const gems = this.getGemInfoByType(type);
    const id = gems?.[position] ?? 0;
    if (gems) gems[position] = 0;
    return id;
  }
}

export type { GemInfo };
export default new GemInfo();
