/** By number: name and what they are good for. */
const customers = {
  100: ['Anna Muster', 'The everyday household'],
  101: ['Beat Beispiel', 'Thirty mobile lines in every state there is'],
  102: ['Carla Caduff', 'Ten homes: outage, slow line, no router'],
  103: ['Dario Demont', 'Next to nothing: how empty pages look'],
  104: ['Eva Egger', 'Still has to prove who she is'],
  105: ['Anna, second try', 'The first start fails, “Try again” helps'],
  106: ['Anna, no start', 'Every start fails: there is no way in'],
  107: ['Anna, no products', 'The products can’t be loaded'],
  111: ['Felix Frick', 'Prepaid only, in Liechtenstein'],
  150: ['Gina Gasser', 'One of everything and hardly any rights'],
  200: ['Halder Holzbau AG', 'A company with business products and links'],
  201: ['A company, not served', 'The app sends them on to the web site'],
  202: ['Anna, through an agent', 'What our staff see and may do for her'],
};

/**
 * `Infinity` keeps the full size from ever fitting beside the panel, however wide the window is.
 */
const widths = { phone: 375, tablet: 820, full: Infinity };
const panelWidth = 400;

/** Each order replaces the one before. */
const backEndOrders = {
  well: {},
  slow: { rules: forEveryRequest({ delay: 2000 }) },
  failing: { rules: forEveryRequest({ status: 500 }) },
  anew: { reset: true },
};

/** What somebody at the phone would notice. */
const visibleActions = {
  openUrl: 'Opens in the in-app browser',
  openExternalUrl: 'Opens outside the app',
  openPDF: 'Shows a PDF',
  openApp: 'Opens another app',
  openNotSupportedCustomerPage: 'Shows its page for other customers',
  startLogin: 'Logs in',
  startLogout: 'Logs out',
  startStepUp: 'Asks for a stronger log-in, level',
  activatePushNotifications: 'Asks whether it may send notifications',
  closeOnboarding: 'Ends the first run',
  closeApp: 'Closes the app',
  reset: 'Starts the app again',
};
/**
 * These go to the log without a notice. A function name found in neither table is not logged at
 * all.
 */
const silentActions = {
  acceptTOS: 'Notes that the terms are accepted',
  setItem: 'Stores',
  removeItem: 'Forgets',
  trackState: 'Counts a visit of',
  trackAction: 'Counts',
};

const panel = document.querySelector('.panel');
const frame = document.querySelector('iframe');
/** Stays the same whatever page the frame shows. */
const app = frame.contentWindow;

/**
 * The name of a clicked button picks the handler here, and the button's value becomes its
 * argument.
 */
const choose = {
  page: openTab,
  customer: changeCustomer,
  size: changeSize,
  language: changeLanguage,
  backEnd: order,
  firstRun: () => app.nativeBridge.startFirstRun(),
};

// `Object.entries` gives integer-like keys in ascending order, so the list follows the customer
// numbers, not the order they are written in above.
document.querySelector('.customers ul').append(...Object.entries(customers).map(createCustomer));
document.addEventListener('click', ({ target }) => {
  // A click often lands on the name or the icon inside a button, so the button is looked for
  // upwards from there.
  const button = target.closest('button[name]');
  if (!button) return;
  choose[button.name](button.value);
  // While the panel stands beside the phone it has no popover attribute, and `hidePopover` would
  // throw.
  if (panel.popover) panel.hidePopover();
});
window.addEventListener('resize', layOut);
// Messages from other windows or origins are dropped. The buttons are updated here too, because a
// change of route within a page fires no `load` on the frame.
window.addEventListener('message', ({ source, origin, data }) => {
  if (source !== app || origin !== location.origin) return;
  list(data);
  showState();
});
frame.addEventListener('load', showState);

// A reload brings back the page that was shown.
window.addEventListener('pagehide', () => {
  // A page without the bridge is not remembered, so the address stored before it stays.
  if (app.nativeBridge) sessionStorage.setItem('shownPage', app.location.href);
});
app.location.replace(sessionStorage.getItem('shownPage') ?? '/www/');
mark('page', 'preworld');
mark('backEnd', localStorage.getItem('backEnd') ?? 'well');
layOut();

/** At a root page the app takes any tap for "scroll up", because on a phone each tab has a web view of its own. */
function openTab(pageId) {
  // `/www/help/preview` still counts as the root page `help`. `/www/help/x` gives undefined and so
  // leads to the event below.
  const rootPage = /^\/www\/(preworld|products|help)(\/preview)?$/.exec(app.location.pathname)?.[1];
  if (rootPage && rootPage !== pageId) {
    app.location.replace(`/www/${pageId}`);
  } else {
    app.document.dispatchEvent(new CustomEvent('onTabButtonTapped', { detail: { pageId } }));
  }
}

function changeCustomer(customer) {
  app.nativeBridge.changeCustomer(customer);
}

function changeSize(size) {
  localStorage.setItem('size', size);
  layOut();
}

/** The app reads the language whenever it comes into view. */
function changeLanguage(language) {
  // Stored before the event, because `dispatchEvent` runs the listeners at once.
  sessionStorage.setItem('language', language);
  app.dispatchEvent(new Event('viewDidAppear'));
  showState();
}

/**
 * A failed connection and an error status end alike: with a notice, and with the stored and marked
 * state untouched.
 */
async function order(name) {
  const request = { method: 'POST', body: JSON.stringify(backEndOrders[name]) };
  const response = await fetch('/demo/control', request).catch(() => undefined);
  if (!response?.ok) {
    notify('The demo back end doesn’t answer');
    return;
  }
  // Starting anew is a single act, not a state that lasts, so `well` is what gets stored and
  // marked.
  const state = name === 'anew' ? 'well' : name;
  localStorage.setItem('backEnd', state);
  mark('backEnd', state);
  if (name === 'anew') app.location.replace('/www/');
}

function forEveryRequest(effect) {
  // `{ delay: 2000 }` becomes three rules, the first being `{ request: '/qox/', delay: 2000 }`.
  // The function is hoisted, which lets `backEndOrders` call it further up.
  return ['/qox/', 'GET /voxilo/', 'GET /telephony/'].map((request) => ({ request, ...effect }));
}

/** The panel stands beside the phone where there is room for it, else it opens over it. */
function layOut() {
  const size = localStorage.getItem('size') ?? 'phone';
  // A phone needs 375 + 400 = 775 pixels to have the panel beside it, a tablet 820 + 400 = 1220.
  const isBeside = window.innerWidth >= widths[size] + panelWidth;
  mark('size', size);
  document.body.dataset.size = size;
  document.body.classList.toggle('is-beside', isBeside);
  panel.popover = isBeside ? null : 'auto';
}

function showState() {
  const customer = sessionStorage.getItem('selectedMockVcn') || '100';
  const [, , section] = app.location.pathname.split('/');
  const logButton = document.querySelector('.customers__log');
  // The button holds the customer to change to: with 101 logged in it holds 0, for nobody. From 0
  // it leads to 100, not back to 101.
  logButton.value = customer === '0' ? '100' : '0';
  logButton.textContent = customer === '0' ? 'Log in' : 'Log out';
  mark('customer', customer);
  mark('language', sessionStorage.getItem('language'));
  // On any other page, such as `/www/activities`, the tab marked last stays marked.
  if (['preworld', 'products', 'help'].includes(section)) mark('page', section);
}

/**
 * Works like a radio group: buttons of this name whose value differs are released. A null value,
 * as for a language not yet chosen, releases them all.
 */
function mark(name, value) {
  for (const button of document.querySelectorAll(`button[name='${name}']`)) {
    button.setAttribute('aria-pressed', button.value === value);
  }
}

/** Mere questions are left out. */
function list({ functionName, args }) {
  const text = visibleActions[functionName] ?? silentActions[functionName];
  if (!text) return;

  // Records are for machines.
  const values = args.filter((value) => !String(value).startsWith('{')).join(' ');
  const time = create('time', new Date().toLocaleTimeString('en-GB'));
  document.querySelector('.log ol').prepend(create('li', time, `${text} `, create('b', values)));
  if (visibleActions[functionName]) notify(`${text} ${values}`);
}

/** A new element starts its animation anew, which takes it away again. */
function notify(text) {
  document.querySelector('.phone__notice').replaceChildren(create('p', text));
}

/**
 * Takes one entry such as `['100', ['Anna Muster', 'The everyday household']]`. The number is a
 * string by now and reaches `changeCustomer` as the button's value.
 */
function createCustomer([number, [name, reason]]) {
  const chosen = create('i');
  chosen.className = 'icon icon-check-mark';
  chosen.ariaHidden = 'true';
  const button = create('button', create('span', number), create('b', name), create('small', reason), chosen);
  button.name = 'customer';
  button.value = number;
  return create('li', button);
}

/**
 * Strings in the content become text nodes, so markup in them is shown and not parsed.
 */
function create(tagName, ...content) {
  const element = document.createElement(tagName);
  element.append(...content);
  return element;
}
