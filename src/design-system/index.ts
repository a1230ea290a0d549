export * from './vyn/form/select';
export * from './vyn/menu/menu-flyout';
export * from './date-picker/date-picker';
export * from './vyn-icon.directive';
export * from '../../generated/elements';
