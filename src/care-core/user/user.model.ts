import { UserProfile } from '@front-end-library';

/** The logged-in user as the back end describes it. */
export interface UserModel extends Omit<UserProfile, 'familyName' | 'givenName'> {
  /** Account number. */
  bavn?: string;
  lastName?: string;
  firstName?: string;
  isRegLevelAbove24: boolean;
}

/** Has no caller. */
export function hasValidVcn(user: UserModel | null | undefined): boolean {
  return !!user?.representsOwnerVcn && user.representsOwnerVcn !== '0';
}
