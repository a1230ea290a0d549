import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { required } from '@care-core';
import { backEndAddress } from '@front-end-library';
import { map, Observable } from 'rxjs';

@Injectable({ providedIn: 'root' })
export class NetflixTokenService {
  private readonly http = inject(HttpClient);

  /** The address of the page that pairs a TV subscription with an account. It is a secret: open it, keep it nowhere. */
  getNetflixToken(integrationId: string): Observable<string> {
    return this.http
      .get<{ authenticationUrl?: string }>(backEndAddress`/qox/rir/tv/netflix/v1/token/${integrationId}`)
      .pipe(map(({ authenticationUrl }) => required(authenticationUrl, 'The answer has no address')));
  }
}
