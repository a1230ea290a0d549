/*
 * Posts a log line, made of a level and a message, to the back end. As with any HttpClient call,
 * nothing is sent until somebody subscribes.
 */
import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { backEndAddress } from '../platform/back-end-address';

export enum LogLevel {
  INFO = 'INFO',
}

@Injectable({ providedIn: 'root' })
export class LoggingHttpService {
  private readonly http = inject(HttpClient);

  log(line: { level: LogLevel; message: string }): Observable<unknown> {
    return this.http.post(backEndAddress`/qox/dax/v1/qox_dax_common/logging`, line);
  }
}
