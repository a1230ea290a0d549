export enum InteractionConstants {
  APPLICATION = 'QOX',
  TYPE = 'Profile',
  SUBTYPE = 'Overview',
  TOUCHPOINT = 'selfcare',
  STATUS = 'completed',
  OUTCOME = 'OK',
  BILLING_TYPE = 'billing inquiry',
  BILLING_SUBTYPE = SUBTYPE,
  ACTIVITIES_TYPE = 'Check activities',
  ACTIVITIES_SUBTYPE_DETAILS = 'Details',
  ACTIVITIES_SUBTYPE_OVERVIEW = SUBTYPE,
  ACTIVITIES_DETAILS = 'Activities Details',
  LINEUP = 'Lineup',
  LINEUP_DELETED = 'TV Lineup Deleted',
  LINEUP_CREATED = 'TV Lineup Created',
}

/** An entry of the operator's journal of what a customer looked at or changed, as far as the app fills it. */
export interface UserInteraction {
  commonAttributes: InteractionCommonAttributes;
  interactionItems: InteractionItems;
  specificAttributes?: InteractionSpecificAttributes;
}

interface InteractionCommonAttributes {
  partyIdentification: PartyIdentification;
  interactionIdentification: InteractionIdentification;
  application: string;
  originApplication: string;
  interactionContext: InteractionContext;
  language: string | null;
  touchPoint: string;
  creationTimestamp: string;
  statusTimestamp: string;
  status: string;
  outcome?: string;
}

interface PartyIdentification {
  system: string;
}

interface InteractionIdentification {
  interactionId: string;
  referencedInteractionId?: string;
}

export interface InteractionContext {
  type: string;
  subtype: string;
}

interface InteractionItems {
  customerId: string;
  actingOnlineUser: ActingOnlineUser;
}

interface ActingOnlineUser {
  contactId?: string;
  /** The user's account number. */
  subjectId?: string | null;
}

export interface InteractionSpecificAttributes {
  productClass?: string;
  productInfo?: string;
  activityDetail?: InteractionUnstructuredContent;
  touchPointInfo?: string;
  offerReaction?: string;
  offerReactionReason?: string;
}

interface InteractionUnstructuredContent {
  template: string;
  content: string;
}
