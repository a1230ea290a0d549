import { Environment as SystemEnvironment } from '@front-end-library';
import { Environment } from './environment.model';
import { sites } from './sites';

export const environment: Environment = {
  production: false,
  debug: false,
  careBackend: 'https://api.test.example',
  careFrontend: 'https://www.test.example',
  banner_preworld: 'test',
  absoluteProjectDirLocation: '/www/',
  name: 'test',
  systemEnvironment: SystemEnvironment.LOCAL,
  sites,
};
