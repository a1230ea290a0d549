export * from './vyn/form/Select';
export * from './vyn/menu/MenuFlyout';
export * from './date-picker/date-picker';
