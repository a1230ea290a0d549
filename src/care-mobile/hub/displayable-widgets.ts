import { MobileHubWidget, WidgetDisplayableEvent, WidgetDisplayableState } from './widget-report';

const MAXIMUM_DISPLAYED_WIDGETS = 4;

/** When too many have something to show, the last ones give way. This is not their order on the screen. */
const byPriority = [
  MobileHubWidget.SIMPLE_PAY_WIDGET,
  MobileHubWidget.QUICKACTIONS_WIDGET,
  MobileHubWidget.USAGE_WIDGET,
  MobileHubWidget.OPTIONS_WIDGET,
  MobileHubWidget.DEVICE_INFORMATION_WIDGET,
  MobileHubWidget.CHANGE_SUBSCRIPTION_WIDGET,
];

const { NOT_SET, DISPLAYABLE, NOT_DISPLAYABLE } = WidgetDisplayableState;

type DisplayableWidgets = ReadonlyMap<MobileHubWidget, WidgetDisplayableState>;

export const noReports: DisplayableWidgets = new Map(byPriority.map((name) => [name, NOT_SET]));

/** The limit is applied once, by the report that completes the set. A later one only counts for its own widget. */
export function addReport(widgets: DisplayableWidgets, event: WidgetDisplayableEvent): DisplayableWidgets {
  const reported = new Map(widgets).set(event.name, event.isDisplayable ? DISPLAYABLE : NOT_DISPLAYABLE);
  return haveAllReported(reported) && !haveAllReported(widgets) ? applyHubDisplayableLogic(reported) : reported;
}

export const haveAllReported = (widgets: DisplayableWidgets): boolean => ![...widgets.values()].includes(NOT_SET);

export const displayableOf = (widgets: DisplayableWidgets): MobileHubWidget[] =>
  byPriority.filter((name) => widgets.get(name) === DISPLAYABLE);

function applyHubDisplayableLogic(widgets: DisplayableWidgets): DisplayableWidgets {
  const shown = displayableOf(widgets).slice(0, MAXIMUM_DISPLAYED_WIDGETS);
  return new Map(byPriority.map((name) => [name, shown.includes(name) ? DISPLAYABLE : NOT_DISPLAYABLE]));
}
