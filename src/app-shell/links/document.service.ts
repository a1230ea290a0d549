import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { onOrigin } from '@front-end-library';
import { Observable } from 'rxjs';
import { environment } from '../environment/environment';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { watchForDoubleTaps } from './double-tap';

/** Opens documents of the back end. */
@Injectable({ providedIn: 'root' })
export class DocumentService {
  private readonly http = inject(HttpClient);
  private readonly nativeBridge = inject(NativeBridgeService);
  private readonly isDoubleTap = watchForDoubleTaps();

  /** The native app fetches and shows a PDF itself. */
  openDocument(url: string, isPdf: boolean): void {
    if (this.isDoubleTap(url)) return;

    if (isPdf) {
      this.nativeBridge.call(NativeAction.OPEN_PDF, [onOrigin(environment.careBackend, url)]);
      return;
    }
    this.getBlobDocument(url).subscribe(saveDocument);
  }

  getBlobDocument(url: string): Observable<Blob> {
    return this.http.get(url, { responseType: 'blob' });
  }
}

/** Downloads it. The link stands outside the page, where nobody hands its address to the native app. */
export function saveDocument(document: Blob): void {
  const link = window.document.createElement('a');
  link.href = URL.createObjectURL(document);
  link.download = document.type === 'application/pdf' ? 'document.pdf' : '';
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href));
}
