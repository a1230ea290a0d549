export * from './form/Select';
