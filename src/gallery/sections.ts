import { Type } from '@angular/core';

/** Each section by the end of its address. */
export const sections: Record<string, () => Promise<{ default: Type<unknown> }>> = {
  buttons: () => import('./sections/buttons.section'),
  waiting: () => import('./sections/waiting.section'),
};
