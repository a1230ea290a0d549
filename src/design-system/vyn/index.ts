export * from './form/Select';
export * from './menu/MenuFlyout';
