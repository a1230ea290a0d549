export * from './internet.routes';
export * from './internet.store';
export * from './hub/internet-hub.component';
