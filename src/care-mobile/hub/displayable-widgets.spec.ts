import { addReport, decide, displayableOf, noReports } from './displayable-widgets';
import { MobileHubWidget } from './widget-report';

const all = Object.values(MobileHubWidget).reverse();
const { SIMPLE_PAY_WIDGET, OPTIONS_WIDGET } = MobileHubWidget;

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
  const displayable = all.map((name) => ({ name, isDisplayable: true }));
  const inTime = decide(displayable.slice(0, 5).reduce(addReport, noReports));

  expect(displayableOf(addReport(reportAll(), displayable[0]))).toHaveLength(5);
  expect(displayableOf(addReport(inTime, displayable[5]))).toEqual([displayable[5].name, ...displayableOf(inTime)]);
});
