import modelData from './modelData';

/** A stage of the road as it is told: "664-1". */
export const stageMark = (id: number): string =>
  modelData.getInstancesInfoById(id)?.chapter2.replace('--', '-') ?? '';
