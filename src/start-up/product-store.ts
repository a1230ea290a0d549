/** The inventory brings heavy code along, which has a file of its own because of this one. */
export { provideProductStore } from '@care-core';
