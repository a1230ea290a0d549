export * from './vyn';
