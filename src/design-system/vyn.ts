/** The widgets' script, for pages without the framework. The app does not load it. */
import * as library from './vyn/index';
import * as utils from './vyn/utils';

const VERSION = '2.5.0';

const START_ORDER = [
  'initInputField',
  'initTextarea',
  'initSelect',
  'initLoaderBar',
  'initAutocomplete',
  'initProgressLight',
  'initProgressFull',
  'initRange',
  'initModal',
  'initAccordion',
  'initCollapse',
  'initMenuFlyout',
  'initNavigation',
  'initNavigationSide',
  'initSearchInput',
  'initEmptyState',
  'initCarousel',
  'initTable',
  'initPieChart',
  'initBarChartHorizontal',
  'initBarChartVertical',
] as const;

const page = window as { vyn?: object };

// What the page has put there before wins, but takes no part in the start.
page.vyn = { ...library, utils: { ...utils }, ...page.vyn, VERSION };
utils.onDocumentReady(() => START_ORDER.forEach((name) => library[name]()));
