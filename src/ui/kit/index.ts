export * from './blocks';
export * from './places';
export * from './templates';
