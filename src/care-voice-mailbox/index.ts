export * from './voxilo.routes';
