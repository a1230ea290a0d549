import { DOCUMENT, inject, Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class DocumentRef {
  readonly nativeDocument = inject(DOCUMENT);
}
