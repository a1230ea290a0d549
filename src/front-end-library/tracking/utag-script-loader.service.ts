import { Observable, of } from 'rxjs';
import { DocumentRef } from '../platform/document-ref';
import { WindowRef } from '../platform/window-ref';

/** What a tag manager's script wants to know. */
export interface TrackingConfiguration {
  account: string;
  profile: string;
  environment: string;
  context: string;
  platform: string;
  viewtype: string;
  suppress_first_view: boolean;
  enable: boolean;
  path: string;
  module: string;
  utagUrlPrefix: string;
  utagUrlSuffix: string;
  uxTrackingActive: boolean;
}

/** Base of the app's tracking loader; it fetches no script. */
export class UtagScriptLoaderService {
  constructor(
    protected readonly configuration: TrackingConfiguration,
    protected readonly windowRef: WindowRef,
    protected readonly documentRef: DocumentRef,
  ) {}

  loadScript(): Observable<null> {
    return of(null);
  }
}
