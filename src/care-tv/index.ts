export * from './hub/tv-hub.component';
export * from './tv.routes';
