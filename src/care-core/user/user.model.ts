import { CustomerSegment, SessionChannel } from '@front-end-library';

export interface PermittedObject {
  type: string;
  id: string;
}

interface UserAddress {
  streetName?: string;
  zipCode?: string;
  city?: string;
  houseNo?: string;
  houseName?: string;
}

/** The logged-in user as the back end describes it. */
export interface UserModel {
  /** Account number. */
  bavn?: string;
  email?: string;
  userSalutation?: string;
  locale?: string;
  lastName?: string;
  firstName?: string;
  username?: string;
  sessionChannel?: SessionChannel;
  /** Number of the customer that the user acts for. */
  representsOwnerVcn?: string;
  permittedObjects?: PermittedObject[];
  isRegLevelAbove24: boolean;
  customerSegment?: CustomerSegment;
  sessionFlavor?: string;
  actor?: { subjectId?: string } | null;
  address?: UserAddress;
  subjectId?: string;
}

export function hasValidVcn(user: UserModel | null | undefined): boolean {
  return !!user?.representsOwnerVcn && user.representsOwnerVcn !== '0';
}
