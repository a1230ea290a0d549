import { CustomerSegment, SessionChannel } from './session';

/** The logged-in user as the log-in service describes it. */
export interface UserProfile {
  email?: string;
  userSalutation?: string;
  locale?: string;
  familyName?: string;
  givenName?: string;
  username?: string;
  sessionChannel?: SessionChannel;
  sessionFlavor?: string;
  /** Number of the customer that the user acts for. */
  representsOwnerVcn?: string;
  permittedObjects?: PermittedObject[];
  customerSegment?: CustomerSegment;
  /** The person who really sits at the screen, when it is not the user. */
  actor?: { subjectId?: string } | null;
  address?: { streetName?: string; zipCode?: string; city?: string; houseNo?: string; houseName?: string };
  subjectId?: string;
}

export interface PermittedObject {
  type: string;
  id: string;
}

/** Kinds of objects that only business customers are permitted on. */
export enum ReferencedObjectType {
  CMN_SERVICE_TYPE = 'CMNServiceType',
  BUSINESS_MOBILE_SERVICE_TYPE = 'BusinessMobileServiceType',
  WORKPLACE_ACCOUNT_TYPE = 'WorkplaceAccountType',
}

type User<Field extends keyof UserProfile> = Pick<UserProfile, Field> | null | undefined;

export const UserFunctions = {
  /** An agent who logged in through the call centre's own channel. */
  isVeko(user: User<'sessionChannel'>): boolean {
    return user?.sessionChannel === SessionChannel.VEKO;
  },

  /** An agent who acts inside the customer's own session. */
  isVeko4User(user: User<'actor'>): boolean {
    return !!user?.actor?.subjectId;
  },
};

export const UserProfileFunctions = {
  containsOneOfPermittedObjectTypes(user: User<'permittedObjects'>, types: readonly string[]): boolean {
    return !!user?.permittedObjects?.some(({ type }) => types.includes(type));
  },
};
