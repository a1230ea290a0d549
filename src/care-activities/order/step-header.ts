/*
 * Turns a step of the back end's answer into the header that the step components show. The state's
 * name is looked up in one table, which gives icon and colour together. The two exported states
 * also serve headers that are built without a wire state.
 */
import { WirePair } from '../detail/wire-pair';
import { WireStep } from './order-answer';
import { OrderStepHeader } from './order-detail.model';

type PanelState = Pick<OrderStepHeader, 'icon' | 'iconColor'>;

export const DONE: PanelState = { icon: 'icon-check-mark-circle', iconColor: 'int-green--active' };
export const HELD_UP: PanelState = { icon: 'icon-warning', iconColor: 'int-orange--active' };
const FAILED: PanelState = { icon: 'icon-exclamation-mark-circle', iconColor: 'int-orange--active' };
const UNDER_WAY: PanelState = { icon: 'icon-backup', iconColor: 'int-blue--active' };

/**
 * An unlisted state gives neither icon nor colour, and so does the empty string that stands in for
 * a missing one. NONE is listed and counts as under way.
 */
const panelStates: Partial<Record<string, PanelState>> = {
  COMPLETE: DONE,
  EASYPICKUP_PICKED_UP: DONE,
  EXCEPTION: HELD_UP,
  BLOCKED: HELD_UP,
  ERROR: FAILED,
  EASYPICKUP_READY_FOR_PICKUP: UNDER_WAY,
  PARTIALLY_COMPLETE: UNDER_WAY,
  NONE: UNDER_WAY,
};

/**
 * The title goes through whole; cutting off an order number is left to callers of getTitle.
 */
export function getStepHeader({ title, panelState = '' }: WireStep, expectedDate?: WirePair): OrderStepHeader {
  return {
    title,
    expectedDate,
    icon: getPanelStateIcon(panelState),
    iconColor: getPanelStateIconColor(panelState),
    expandable: true,
  };
}

/** What follows an en dash is an order number. */
export const getTitle = (title?: string) => title?.split('–')[0];

/** The date without the time that may follow it. */
export const getEstimatedDate = (date?: WirePair) => date?.value?.split(' ')[0];

const getPanelStateIcon = (panelState: string) => panelStates[panelState]?.icon;
const getPanelStateIconColor = (panelState: string) => panelStates[panelState]?.iconColor;
