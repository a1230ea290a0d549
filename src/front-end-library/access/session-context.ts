import { SessionChannel, SessionContext } from './session';

export const SessionContextFunctions = {
  /** The word for the session in the portals' addresses; without a known channel there is none. */
  mapToSessionContext(channel?: SessionChannel | null, flavor?: string | null): SessionContext | undefined {
    switch (channel) {
      case SessionChannel.SELFCARE:
        return flavor === 'pold' ? SessionContext.ONLINE_4_POLD : SessionContext.ONLINE;
      case SessionChannel.VEKO:
        return flavor === 'norvel' ? SessionContext.NORVEL : SessionContext.POLD;
      default:
        return undefined;
    }
  },
};
