import raceData from '~/data/stores/TheGodsRaceData';

/** The race's own record, as pages read it. */
export const raceRecord = {
  follow: raceData.follow,
  get told(): object {
    return raceData.allActivityData;
  },
  initData: raceData.initData,
  changed: (): void => raceData.changed(),
};
