export * from './access/deep-link-use-case';
export * from './access/session';
export * from './platform/back-end-address';
export * from './platform/system-environment';
