import { ActivityDetailsTemplate } from './activity-details-template';
import { ActivityType } from './activity-type';

export const ActivityStatus = {
  OPEN: 'Open',
  COMPLETED: 'Completed',
  INPROGRESS: 'In Progress',
  EMPTY: 'Empty',
} as const;
export type ActivityStatus = (typeof ActivityStatus)[keyof typeof ActivityStatus];

/** An order, an incident or a document, as the lists show it. */
export interface Activity {
  integrationId: string;
  interactionId: string;
  title: string;
  details?: string;
  type: ActivityType;
  creationDate: string;
  lastUpdatedDate?: string;
  numberOfDocuments: number;
  numberOfMessages: number;
  /** The address of its details. */
  activityDetails: string;
  activityDetailsTemplate: ActivityDetailsTemplate;
}

export interface ActivitiesResponse {
  activities: Activity[];
  activityCount: string;
  /** "-1" on the last page. */
  nextCursor?: string;
}
