import { inject, Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { CardAgentView } from '@front-end-library';
import { map } from 'rxjs';
import { UserStoreService } from '../user/user-store.service';
import { WhitelistStoreService } from './whitelist-store.service';

/** For a card's `agentView`: the given view for an agent, none for a customer. */
export function injectAgentView(
  view: CardAgentView = 'SHOW_AGENT_INFO_AND_DISABLE_BUTTONS',
): Signal<CardAgentView | undefined> {
  const isAgent = inject(UserStoreService).isAgent();
  return toSignal(isAgent.pipe(map((isAgent) => (isAgent ? view : undefined))));
}

/** Only agents on the whitelist get a card's notice for agents. */
export function injectIsAgentWhitelisted(): Signal<boolean> {
  return toSignal(inject(WhitelistStoreService).isVavavezirWhitelistedAgent(), { initialValue: false });
}
