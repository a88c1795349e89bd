export { closePanel, type Holder, type Tap } from './binding';
export * from './controls';
export * from './holders';
export * from './lists';
export { digits, figure, sprite } from './pictures';
export { label, rich, type TextOptions, title } from './texts';
