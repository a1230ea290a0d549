/*
 * Two stateless lookups for showing an activity: its type leads to an icon name and its status to
 * a CSS class. Both give undefined when nothing fits, so the fallback is up to the caller.
 */
import { ActivityStatus, ActivityType } from '@care-core';
import { IconName } from '@design-system';

/**
 * Being a full Record, this doesn't compile while an ActivityType member lacks an icon.
 */
const icons: Record<ActivityType, IconName> = {
  [ActivityType.ORDER]: 'icon-shopping-trolley',
  [ActivityType.INCIDENT_MAINTENANCE]: 'icon-setting',
  [ActivityType.INCIDENT_OUTAGE]: 'icon-flash',
  [ActivityType.INCIDENT_INFO]: 'icon-information-circle',
  [ActivityType.ADJUSTMENT]: 'icon-edit',
  [ActivityType.CHANGE_REVIREVIDI]: 'icon-edit',
  [ActivityType.SPECIAL_OFFER]: 'icon-present',
  [ActivityType.NOTE]: 'icon-exclamation-mark-circle',
  [ActivityType.ADVICE]: 'icon-call-centre',
  [ActivityType.INVOICE_AND_PAYMENT]: 'icon-bill',
  [ActivityType.HELP_AND_SUPPORT]: 'icon-lifesaver',
  [ActivityType.TERMINATION]: 'icon-clear-circle',
  [ActivityType.LEAD]: 'icon-flag',
  [ActivityType.DELETED_ACTIVITY]: 'icon-check-mark-circle',
  [ActivityType.MESSAGE]: 'icon-speech-bubble',
  [ActivityType.DOCUMENT]: 'icon-attachment',
};

/** None for a type that the app doesn't know. */
export const getNotificationIcon = (type: ActivityType): IconName | undefined => icons[type];

const blueStatuses: ActivityStatus[] = [ActivityStatus.OPEN, ActivityStatus.INPROGRESS, ActivityStatus.COMPLETED];

/**
 * OPEN gives 'status__blue', while a status outside the list gives undefined, so no class.
 */
export const getStyleForStatus = (status: ActivityStatus) =>
  blueStatuses.includes(status) ? 'status__blue' : undefined;
