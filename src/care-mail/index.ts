export * from './email-tile.service';
export * from './hub/mail-hub.component';
export * from './mail.routes';
export * from './messaging-service/mail-store.service';
export * from './messaging-service/mail.store';
