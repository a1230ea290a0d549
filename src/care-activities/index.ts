export * from './activities.routes';
