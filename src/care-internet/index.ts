export * from './internet.routes';
export * from './internet.store';
