/** The detail view of an activity. */
export enum ActivityDetailsTemplate {
  SERVICE_REQUEST = 'SERVICE_REQUEST',
  INCIDENT = 'INCIDENT',
  LEAD = 'LEAD',
  REPAIR = 'REPAIR',
  DOCUMENT = 'DOCUMENT',
  JORA = 'JORA',
  DEFAULT = 'DEFAULT',
}
