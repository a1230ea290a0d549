import { addReport, decide, displayableOf, noReports } from './displayable-widgets';
import { MobileHubWidget } from './widget-report';

const all = Object.values(MobileHubWidget).reverse();
const { CHANGE_SUBSCRIPTION_WIDGET, OPTIONS_WIDGET, SIMPLE_PAY_WIDGET } = MobileHubWidget;

const reportAll = (...empty: MobileHubWidget[]) =>
  all.reduce((widgets, name) => addReport(widgets, { name, isDisplayable: !empty.includes(name) }), noReports);

it.each([
  [[], ['simple-pay', 'quick-access', 'usage', 'active-options']],
  [
    [SIMPLE_PAY_WIDGET, OPTIONS_WIDGET],
    ['quick-access', 'usage', 'mobile-device', 'new-Quadra-mobile-subscriptions'],
  ],
  [all, []],
])('keeps the first four widgets that have something to show (%#)', (empty, shown) => {
  expect(displayableOf(reportAll(...empty))).toEqual(shown);
});

it('waits for every widget, however often one reports', () => {
  const reports = [...all.slice(1), all[1]].map((name) => ({ name, isDisplayable: true }));

  expect(reports.reduce(addReport, noReports).late).toBeUndefined();
});

it('lets a late report through the limit, which takes nothing away any more', () => {
  expect(displayableOf(addReport(reportAll(), { name: all[0], isDisplayable: true }))).toHaveLength(5);
});

it.each([
  [SIMPLE_PAY_WIDGET, [SIMPLE_PAY_WIDGET]],
  [CHANGE_SUBSCRIPTION_WIDGET, []],
])('holds a place for %s when it is late only where it would have one in time', (late, held) => {
  const displayable = all.map((name) => ({ name, isDisplayable: true }));
  const decided = decide(displayable.filter(({ name }) => name !== late).reduce(addReport, noReports));
  expect(decided.held).toEqual(held);

  expect(displayableOf(addReport(decided, { name: late, isDisplayable: true }))).toEqual(displayableOf(reportAll()));
});
