export type { FlipDirection } from './icon/flip';
export { defineIcon, type IconName } from './icon/vyn-icon';
