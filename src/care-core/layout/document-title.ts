import { effect, inject, Injectable, signal } from '@angular/core';
import { Title } from '@angular/platform-browser';

/** The title of the document. A page that has none of its own is called as in the header. */
@Injectable({ providedIn: 'root' })
export class DocumentTitle {
  readonly ofHeader = signal('');
  readonly ofPage = signal('');

  constructor() {
    const title = inject(Title);
    effect(() => title.setTitle(['My Tarvelo', this.ofPage() || this.ofHeader()].filter(Boolean).join(' - ')));
  }
}
