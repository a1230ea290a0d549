export * from './telephony.routes';
