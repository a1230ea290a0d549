/*
 * Checks by table how channel and flavour give the session's context, and how an agent is
 * recognised in a profile.
 */
import { SessionChannel, SessionContext } from './session';
import { SessionContextFunctions } from './session-context';
import { UserFunctions, UserProfile } from './user-profile';

// An unknown flavour falls back to its channel's default: 'online' under VEKO gives POLD.
it.each([
  [SessionChannel.SELFCARE, 'pold', SessionContext.ONLINE_4_POLD],
  [SessionChannel.SELFCARE, undefined, SessionContext.ONLINE],
  [SessionChannel.VEKO, 'norvel', SessionContext.NORVEL],
  [SessionChannel.VEKO, 'online', SessionContext.POLD],
  [undefined, 'online', undefined],
])('the session of channel %s and flavour %s is %s', (channel, flavor, context) => {
  expect(SessionContextFunctions.mapToSessionContext(channel, flavor)).toBe(context);
});

// The two results are independent: the VEKO channel sets the first, an actor the second. A null
// actor counts as none.
it.each<[UserProfile | undefined, boolean, boolean]>([
  [undefined, false, false],
  [{ sessionChannel: SessionChannel.SELFCARE, actor: null }, false, false],
  [{ sessionChannel: SessionChannel.VEKO }, true, false],
  [{ sessionChannel: SessionChannel.SELFCARE, actor: { subjectId: 'AGENT-1' } }, false, true],
])('knows the agent in %o', (user, isVeko, isVeko4User) => {
  expect([UserFunctions.isVeko(user), UserFunctions.isVeko4User(user)]).toEqual([isVeko, isVeko4User]);
});
