/** The kind of a loaded detail, which chooses its view. */
export const ActivityDetailType = {
  ORDER_DETAIL: 'order-detail',
  INCIDENT_DETAIL: 'incident-detail',
  TAMSA_DETAIL: 'tamsa-detail',
  LEAD_DETAIL: 'lead-detail',
  REPAIR_DETAIL: 'repair-detail',
  DOCUMENT_DETAIL: 'document-detail',
  MESSAGE_DETAIL: 'message-detail',
} as const;
export type ActivityDetailType = (typeof ActivityDetailType)[keyof typeof ActivityDetailType];
