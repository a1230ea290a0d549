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

const { NOT_SET, LATE, DISPLAYABLE, NOT_DISPLAYABLE } = WidgetDisplayableState;

/** What the widgets of one line have reported. */
export interface DisplayableWidgets {
  readonly states: ReadonlyMap<MobileHubWidget, WidgetDisplayableState>;
  /** Those whose reports were missing when the hub decided what it shows; undefined until it has. */
  readonly late?: readonly MobileHubWidget[];
  /** Those of them that keep a place for what they may still have to show. */
  readonly held: readonly MobileHubWidget[];
}

export const noReports: DisplayableWidgets = { states: new Map(byPriority.map((name) => [name, NOT_SET])), held: [] };

/** The report that completes the set brings the decision. A later one only counts for its own widget. */
export function addReport(widgets: DisplayableWidgets, event: WidgetDisplayableEvent): DisplayableWidgets {
  // Without a place it would push the others away.
  if (widgets.late?.includes(event.name) && !widgets.held.includes(event.name)) return widgets;

  const states = new Map(widgets.states).set(event.name, stateAfter(event));
  const reported = { ...widgets, states };
  return [...states.values()].includes(NOT_SET) ? reported : decide(reported);
}

/** Applies the limit, once. A widget that is late keeps its rank, so the hub gets no higher than with all in time. */
export function decide(widgets: DisplayableWidgets): DisplayableWidgets {
  if (widgets.late) return widgets;
  const states = new Map(widgets.states);
  for (const name of widgetsThatAre(NOT_SET, widgets)) states.set(name, LATE);
  const late = widgetsThatAre(LATE, { states });
  const candidates = byPriority.filter((name) => states.get(name) !== NOT_DISPLAYABLE);
  for (const name of candidates.slice(MAXIMUM_DISPLAYED_WIDGETS)) states.set(name, NOT_DISPLAYABLE);
  return { states, late, held: widgetsThatAre(LATE, { states }) };
}

function stateAfter({ isDisplayable }: WidgetDisplayableEvent): WidgetDisplayableState {
  if (isDisplayable === null) return LATE;
  return isDisplayable ? DISPLAYABLE : NOT_DISPLAYABLE;
}

export const displayableOf = (widgets: DisplayableWidgets) => widgetsThatAre(DISPLAYABLE, widgets);

const widgetsThatAre = (state: WidgetDisplayableState, { states }: Pick<DisplayableWidgets, 'states'>) =>
  byPriority.filter((name) => states.get(name) === state);
