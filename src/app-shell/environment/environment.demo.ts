import { Environment as SystemEnvironment } from '@front-end-library';
import { Environment } from './environment.model';
import { sites } from './sites';

/** Everything comes from the server that serves the page. */
export const environment: Environment = {
  production: true,
  debug: false,
  careBackend: window.location.origin,
  careFrontend: 'https://www.tarvelo.example',
  banner_preworld: 'demo',
  absoluteProjectDirLocation: '/www/',
  name: 'demo',
  systemEnvironment: SystemEnvironment.DEV1,
  sites: { ...sites, channelImages: window.location.origin },
};
