export { defineIcon } from './icon/vyn-icon';
