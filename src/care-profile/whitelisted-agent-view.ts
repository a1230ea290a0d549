import { computed, Signal } from '@angular/core';
import { injectIsAgentWhitelisted } from '@care-core';
import { CardAgentView } from '@front-end-library';

/** For cards that anybody may use, and that have a notice for the agents on the whitelist. */
export function injectWhitelistedAgentView(): Signal<CardAgentView | undefined> {
  const isWhitelisted = injectIsAgentWhitelisted();
  return computed(() => (isWhitelisted() ? 'SHOW_AGENT_INFO' : undefined));
}
