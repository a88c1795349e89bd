import { escapeMarkup } from '~/engine';
import gameContext from '~/ui/gameContext';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { stores } from '../stores';

/** A city that the player has held. */
export interface AffiliatedCity {
  location: number;
  /** 1: the player holds it. */
  status: number;
  /** The hero stationed there. */
  generalId: number;
  targetName: string;
}

/** The cities that the player holds or has lost. */
class OtherPlayerData {
  affiliatedCityList: AffiliatedCity[] = [];
  affiliatedCityUI?: unknown;

  initList(list: readonly AffiliatedCity[]): void {
    this.affiliatedCityList = [...list];
    gameContext.mainCity?.showOccupyCityInfo?.();
  }

  changeCityInfo(city: AffiliatedCity): void {
    const held = this.getAffiliatedCityInfoByLocation(city.location);
    if (!held) return;
    if (held.status === 1 && city.status !== 1) {
      stores.broadcastManager?.showMsg?.(format(Lang[100109], escapeMarkup(city.targetName)), 0);
    }
    this.addCityInfo(city);
    gameContext.mainCity?.refreshZhanLingCityInfo?.();
    gameContext.mainCity?.refreshCityInfo?.(city);
  }

  /** Replaces what is known of a city; a city that was never held is not added. */
  addCityInfo(city: AffiliatedCity): void {
    const at = this.affiliatedCityList.findIndex(({ location }) => location === city.location);
    if (at >= 0) this.affiliatedCityList[at] = city;
  }

  getMyCityCount(): number {
    return this.affiliatedCityList.filter(city => city.status === 1).length;
  }

  getAffiliatedCityInfoByLocation(location: number | string): AffiliatedCity | undefined {
    return this.affiliatedCityList.find(city => city.location === Number(location));
  }

  getAffiliatedCityInfoByGeneralId(id: number): AffiliatedCity | undefined {
    return this.affiliatedCityList.find(city => city.generalId === id && city.status === 1);
  }
}

export type { OtherPlayerData };
export default new OtherPlayerData();
