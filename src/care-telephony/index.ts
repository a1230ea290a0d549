export * from './hub/telephony-hub.component';
export * from './telephony.routes';
