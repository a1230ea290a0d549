/** The kind of a loaded detail, which chooses its view. */
export enum ActivityDetailType {
  ORDER_DETAIL = 'order-detail',
  INCIDENT_DETAIL = 'incident-detail',
  TAMSA_DETAIL = 'tamsa-detail',
  LEAD_DETAIL = 'lead-detail',
  REPAIR_DETAIL = 'repair-detail',
  DOCUMENT_DETAIL = 'document-detail',
  MESSAGE_DETAIL = 'message-detail',
}
