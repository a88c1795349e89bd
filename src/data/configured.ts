import modelData from './modelData';

/** A number of the table `Configs`; 0 where there is none. */
export const configured = (id: number): number => Number(modelData.getConfigById(id)?.value) || 0;

/** The same in whole seconds or turns. */
export const configuredWhole = (id: number): number => Math.round(configured(id));
