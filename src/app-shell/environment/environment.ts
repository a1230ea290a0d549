import { Environment as SystemEnvironment } from '@front-end-library';
import { Environment } from './environment.model';
import { sites } from './sites';

export const environment: Environment = {
  production: true,
  debug: false,
  careBackend: 'https://api.tarvelo.example',
  careFrontend: 'https://www.tarvelo.example',
  banner_preworld: 'zez_idazaduve_dozo_veridoziZuDeze0',
  absoluteProjectDirLocation: '/www/',
  name: 'production',
  systemEnvironment: SystemEnvironment.PROD,
  sites,
};
