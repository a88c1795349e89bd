export { boxes as default } from './ActivityGroupons';
