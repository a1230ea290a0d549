import { LabelValuePair } from '../activities/label-value-pair';
import { NotificationStatus } from './notification-status';

export interface NotificationsResponse {
  /** The most important first. */
  notifications?: NotificationItem[];
}

/** Its texts may be codes of the table "NOTIFICATIONS". */
export interface NotificationItem {
  title: string;
  status: NotificationStatus;
  subTitle?: LabelValuePair;
  descriptionOne?: LabelValuePair;
  descriptionTwo?: LabelValuePair;
  detailsLink?: string;
}

/** A tip that the home page shows when there is nothing to notify of. */
export interface ProactiveHintModel {
  proactiveHintType: string;
  id: string;
  /** May hold "{name}" for the customer's name. */
  title: string;
  /** Markup. */
  text: string;
  endpointUrl?: LabelValuePair;
}
