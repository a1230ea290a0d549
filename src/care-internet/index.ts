export * from './internet.routes';
