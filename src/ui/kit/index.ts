export * from './build';
export * from './places';
export * from './templates';
