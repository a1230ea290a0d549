export * from './activities.routes';
export * from './recent/recent-activities.component';
