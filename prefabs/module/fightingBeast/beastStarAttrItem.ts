export { default } from './beastLevelAttrItem';
