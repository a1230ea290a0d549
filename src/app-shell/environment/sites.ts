import { Sites } from './environment.model';

export const sites: Sites = {
  helmdeck: 'https://helmdeck.tarvelo.example',
  ebill: 'https://www.ebill.example',
  shopFinder: 'https://www.tarvelo.example',
  hostingLogin: 'https://hosting.tarvelo.example/login',
  marketplace: 'https://marketplace.tarvelo.example/account',
  findora: 'https://www.findora.example',
  helpora: 'https://helpora.tarvelo.example',
  channelImages: 'https://images.tv.tarvelo.example',
  tvFlux: 'https://tvflux.tarvelo.example',
  signio: 'https://www.signio.example',
  webSite: 'https://www.tarvelo.example',
  mail: {
    mailDomain: 'mail.example',
    portal: 'https://www.orbivia.example',
    webmail: 'https://webmail.orbivia.example',
    guide: 'https://mailsetup.tarvelo.example',
    survey: 'https://survey.example/tarvelo-e-mail',
  },
  community: 'https://community.tarvelo.example',
  chat: 'https://wa.me',
  login: 'https://login.tarvelo.example',
  router: 'http://routelia.home.arpa',
  homeApp: {
    appStore: 'https://appstore.example/app/tarvelo-domisto',
    googlePlay: 'https://play.example/store/apps/details?id=example.tarvelo.domisto',
  },
  deviceHelp: {
    de: 'https://geraetehilfe.tarvelo.example',
    en: 'https://devicehelp.tarvelo.example',
    fr: 'https://aideappareils.tarvelo.example',
    it: 'https://aiutodispositivi.tarvelo.example',
  },
  myVaulto: {
    service: 'https://login.myvaulto.example',
    campaign: 'my-tarvelo-app',
    production: {
      webSite: 'https://www.tarvelo.example',
      webApp: 'https://www.myvaulto.example',
      subscriptions: 'https://plans.myvaulto.example',
    },
    test: {
      webSite: 'https://test.tarvelo.example',
      webApp: 'https://test.myvaulto.example',
      subscriptions: 'https://plans.test.myvaulto.example',
    },
  },
};
