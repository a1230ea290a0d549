/*
 * Takes the place of the native app when the pages run in a browser. Each tab is a phone of its own: its session
 * storage keeps the settings and, under "selectedMockVcn", the number of the customer who is logged in ("0": nobody).
 * What the app asks for is also told to the page around it, phone.html.
 */
(() => {
  const customerKey = 'selectedMockVcn';
  /** Set until the customer has been through the onboarding. */
  const firstRunKey = 'firstRun';
  /** A business customer. Customer 200 is one too, but the app serves it, so that its pages can be seen. */
  const notServedCustomer = '201';
  /** In milliseconds: a phone never answers at once. */
  const answerTime = 5;
  const pageIds = ['preworld', 'products', 'help', 'onboarding', 'notsupportedcustomertype'];

  const getCustomer = () => sessionStorage.getItem(customerKey) || '100';
  const firstCustomer = getCustomer();
  const getSection = () => location.pathname.split('/')[2];
  const getShownTab = () => pageIds.find((pageId) => pageId === getSection());
  /** The app starts at home, unless it is opened at the address of another tab or of a product's page. */
  const firstTab = getShownTab() ?? (getSection() === 'dashboard' ? 'products' : 'preworld');
  const startAgain = () => location.replace(document.baseURI);
  const onlyTell = () => null;

  const plugins = {
    QOXNavigationPlugin: {
      getPageId,
      startLogin: () => changeCustomer('100'),
      startLogout: () => changeCustomer('0'),
      openUrl: () => 'true',
      openExternalUrl: () => 'true',
      openPDF: onlyTell,
      openApp: onlyTell,
      openNotSupportedCustomerPage: onlyTell,
      acceptTOS: onlyTell,
      activatePushNotifications: onlyTell,
      closeApp: onlyTell,
      closeOnboarding,
      reset,
    },
    QOXSettingsPlugin: {
      getItem: (key) => sessionStorage.getItem(key),
      setItem: (key, value) => sessionStorage.setItem(key, value),
      removeItem: (key) => sessionStorage.removeItem(key),
    },
    QOXAuthPlugin: {
      getAuthTokens: () => JSON.stringify(getTokens(getCustomer())),
      startStepUp: onlyTell,
    },
    QOXSysInfoPlugin: {
      getBuildInfo: () =>
        JSON.stringify([
          { title: 'Version', value: '0.0.1' },
          { title: 'Build', value: '1' },
          { title: 'BuildTime', value: '202601010800' },
        ]),
      getShopBannerData: () =>
        JSON.stringify(Object.fromEntries(['de', 'en', 'fr', 'it'].map((language) => [language, getBanner(language)]))),
    },
    QOXAnalyticsPlugin: {
      trackAction: onlyTell,
      trackState: onlyTell,
    },
  };

  window.nativeBridge = {
    exec(success, failure, pluginName, functionName, args = []) {
      window.parent.postMessage({ functionName, args }, location.origin);
      const action = plugins[pluginName]?.[functionName];
      if (!action) {
        setTimeout(() => failure(`The phone has no "${functionName}" in "${pluginName}"`), answerTime);
        return;
      }
      const answer = action(...args) ?? null;
      setTimeout(() => success(answer), answerTime);
    },

    changeCustomer,
    startFirstRun,
  };

  // The page's own scripts have run by then.
  document.addEventListener('DOMContentLoaded', () => tell('deviceready'));
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') tell('resume');
  });
  window.addEventListener('online', () => tell('online'));
  window.addEventListener('offline', () => tell('offline'));

  function tell(event) {
    document.dispatchEvent(new Event(event));
  }

  /** The next customer finds nothing of the last one but the language. */
  function changeCustomer(customer) {
    const language = sessionStorage.getItem('language') ?? '';
    sessionStorage.clear();
    sessionStorage.setItem('language', language);
    sessionStorage.setItem(customerKey, customer);
    startAgain();
  }

  /** As if the app had just been installed. */
  function startFirstRun() {
    changeCustomer('0');
    sessionStorage.setItem(firstRunKey, 'true');
  }

  function closeOnboarding() {
    sessionStorage.removeItem(firstRunKey);
    startAgain();
  }

  /** The developer menu may have chosen another customer, who has other lines. */
  function reset() {
    if (getCustomer() !== firstCustomer) sessionStorage.removeItem('main_number');
    startAgain();
  }

  function getPageId() {
    if (sessionStorage.getItem(firstRunKey)) return 'onboarding';
    if (getCustomer() === notServedCustomer) return 'notsupportedcustomertype';
    return getShownTab() ?? firstTab;
  }

  function getTokens(customer) {
    if (customer === '0') return { status: 1, token: {} };
    return {
      status: 0,
      token: { accessToken: getToken('access', customer), idToken: getToken('id', customer) },
      representsOwnerVcn: customer,
      customerSegment: customer === notServedCustomer ? 'sme' : 'res',
    };
  }

  /** Has the form of a token and opens nothing. */
  function getToken(kind, customer) {
    const parts = [JSON.stringify({ alg: 'none' }), JSON.stringify({ kind, sub: customer }), 'demo'];
    return parts.map((part) => btoa(part).replaceAll('=', '')).join('.');
  }

  function getBanner(language) {
    return {
      'card-m': '/www/shop-banner.svg',
      'card-l': '/www/shop-banner.svg',
      'card-xl': '/www/shop-banner.svg',
      link: `https://www.tarvelo.example/${language.toUpperCase()}?customer=${getCustomer()}`,
      trackingId: 'demo-banner',
    };
  }
})();
