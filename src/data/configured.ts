import modelData from './modelData';

/** A number of the table `Configs`; 0 where there is none. */
export const configured = (id: number): number => Number(modelData.getConfigById(id)?.value) || 0;
