/*
 * Hands out the environment found under an injection token and tells whether it is production.
 * Where nobody provides the token its factory answers PROD, so a forgotten provider makes the app
 * behave as in production.
 */
import { inject, Injectable, InjectionToken } from '@angular/core';
import { Environment } from './system-environment';

/** The app shell provides the environment it was built for. */
export const SYSTEM_ENVIRONMENT = new InjectionToken<Environment>('system environment', {
  factory: () => Environment.PROD,
});

@Injectable({ providedIn: 'root' })
export class SystemEnvironmentService {
  private readonly environment = inject(SYSTEM_ENVIRONMENT);

  getSystemEnvironment(): Environment {
    return this.environment;
  }

  isProductionEnvironment(): boolean {
    return this.environment === Environment.PROD;
  }
}
