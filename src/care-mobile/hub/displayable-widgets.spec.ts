import { addReport, displayableOf, haveAllReported, noReports } from './displayable-widgets';
import { MobileHubWidget } from './widget-report';

const all = Object.values(MobileHubWidget).reverse();
const { SIMPLE_PAY_WIDGET, OPTIONS_WIDGET, CHANGE_SUBSCRIPTION_WIDGET } = MobileHubWidget;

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

  expect(haveAllReported(reports.reduce(addReport, noReports))).toBe(false);
});

it('lets a late report through the limit', () => {
  const widgets = addReport(reportAll(), { name: CHANGE_SUBSCRIPTION_WIDGET, isDisplayable: true });

  expect(displayableOf(widgets)).toHaveLength(5);
});
