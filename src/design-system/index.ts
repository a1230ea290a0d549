export * from './vyn';
export * from './date-picker/date-picker';
