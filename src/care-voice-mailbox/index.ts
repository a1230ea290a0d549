export * from './additional-settings/additional-settings.component';
export * from './greetings/greeting.store';
export * from './hub/voxilo-hub.component';
export * from './listing/listing-table.component';
export * from './mailboxes/voxilo-navigation.service';
export * from './mailboxes/voxilo-store.service';
export * from './mailboxes/voxilo.store';
export * from './voxilo.routes';
