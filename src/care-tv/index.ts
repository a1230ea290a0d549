export * from './tv.routes';
