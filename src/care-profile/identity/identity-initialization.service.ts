import { HttpClient } from '@angular/common/http';
import { ErrorHandler, inject, Injectable, InjectionToken, PlatformRef } from '@angular/core';
import { environment, trackingConfiguration } from '@app-shell';
import { UserStoreService } from '@care-core';
import { backEndAddress, DocumentRef, TrackingConfiguration } from '@front-end-library';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom, Observable } from 'rxjs';
import { createIdentityDependencyRegistry, IdentityDependencyRegistry } from './identity-dependency-registry';

interface IdentityModuleConfig {
  httpClient: HttpClient;
  translateService: TranslateService;
  trackingConfiguration: TrackingConfiguration;
  allFeaturesAreEnabledByDefault: boolean;
  currentUserBavn$: Observable<string>;
}

declare global {
  interface Window {
    careIdentityDependencies?: IdentityDependencyRegistry;
    bootstrapCareIdentityModule?: (config: IdentityModuleConfig) => unknown;
  }
}

/** The only origin whose code is run. */
export const IDENTITY_ORIGIN = new InjectionToken('identity origin', { factory: () => environment.careBackend });

/** Loads and starts the identity module, a script of the back end that draws the settings of the log-in. */
@Injectable({ providedIn: 'root' })
export class IdentityInitializationService {
  private readonly document = inject(DocumentRef).nativeDocument;
  private readonly platform = inject(PlatformRef);
  private readonly http = inject(HttpClient);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly origin = inject(IDENTITY_ORIGIN);
  private readonly config: IdentityModuleConfig = {
    httpClient: this.http,
    translateService: inject(TranslateService),
    trackingConfiguration,
    allFeaturesAreEnabledByDefault: !environment.production,
    currentUserBavn$: inject(UserStoreService).selectUserBavn(),
  };
  private isInitialized = false;

  /** Tries once in a run of the app, and never fails. False only for the call whose attempt went wrong. */
  async initialize(): Promise<boolean> {
    if (this.isInitialized) return true;
    this.isInitialized = true;
    window.careIdentityDependencies = createIdentityDependencyRegistry(this.platform);

    let failure = 'error while loading name of latest identity web components package!';
    try {
      const name = await this.getPackageName();
      failure = 'identity web components could not be loaded!';
      this.run(await this.download(name));
      failure = 'error while bootstrapping identity components!';
      await this.bootstrap();
      return true;
    } catch (cause) {
      this.report(failure, cause as Partial<Error> | undefined);
      return false;
    }
  }

  private async getPackageName(): Promise<string> {
    const name = await firstValueFrom(
      this.http.get('/qox/rir/v1/identity/ui/latestPackageName', { responseType: 'text' }),
    );
    if (!name || /[/\\:?#]|\.\./.test(name)) throw new Error('The name is not a single path segment');
    return name;
  }

  /** A script element would follow a redirect to anywhere, so the code is fetched first. */
  private async download(name: string): Promise<string> {
    const url = new URL(this.origin + backEndAddress`/qox/rir/v1/identity/ui/${name}`);
    if (url.protocol !== 'https:') throw new Error('The back end is not reached over HTTPS');

    const response = await fetch(url, { redirect: 'error' });
    if (response.status !== 200) throw new Error(`The back end answered with status ${response.status}`);
    return response.text();
  }

  private run(code: string): void {
    const script = this.document.createElement('script');
    script.text = code;
    this.document.head.append(script);
  }

  private bootstrap(): unknown {
    if (!window.bootstrapCareIdentityModule) throw new Error('The package defines no bootstrapCareIdentityModule');
    return window.bootstrapCareIdentityModule(this.config);
  }

  private report(message: string, cause?: Partial<Error>): void {
    try {
      this.errorHandler.handleError(new Error(`${message}; cause: ${cause?.message}`));
    } catch {
      // Nobody is left to tell.
    }
  }
}
