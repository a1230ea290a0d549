import { InjectionToken, signal, WritableSignal } from '@angular/core';

/** Names the line or the home that the cards on the screen are about: others have the same cards. */
export const OWNER = new InjectionToken<WritableSignal<string>>('owner', { factory: () => signal('') });
