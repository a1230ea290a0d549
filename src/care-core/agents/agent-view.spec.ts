/*
 * Opens two cards before the user is known, then logs the user in, answers the whitelist request
 * and compares what the cards' signals read. A third card, opened after the answer, must read the
 * same values, which shows that the stored result serves late cards too.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { SessionChannel } from '@front-end-library';
import { Store } from '@ngrx/store';
import { provideStoreAndBackEnd } from '../testing';
import { UserModel } from '../user/user.model';
import { provideUserStore, userLoaded } from '../user/user.store';
import { injectAgentView, injectIsAgentWhitelisted } from './agent-view';
import { provideWhitelistStore } from './whitelist.store';

const { SELFCARE, VEKO } = SessionChannel;
const locked = 'SHOW_AGENT_INFO_AND_DISABLE_BUTTONS';

// The third row sends the actor's id, with its slash escaped, in place of the user's own. The last
// row fails the request: the agent view stays, as it depends on the user alone, while the
// whitelist answer falls to false.
it.each<[Partial<UserModel>, string | undefined, number, unknown[]]>([
  [{ sessionChannel: SELFCARE }, undefined, 200, [undefined, false]],
  [{ sessionChannel: VEKO }, 'USER', 200, [locked, true]],
  [{ sessionChannel: VEKO, actor: { subjectId: 'A/1' } }, 'A%2F1', 200, [locked, true]],
  [{ sessionChannel: VEKO }, 'USER', 500, [locked, false]],
])('cards of the user %o ask the whitelist once for %s (%i)', (user, subjectId, status, view) => {
  TestBed.configureTestingModule({
    providers: [provideStoreAndBackEnd(), provideUserStore(), provideWhitelistStore()],
  });
  const http = TestBed.inject(HttpTestingController);
  const openCard = () => TestBed.runInInjectionContext(() => [injectAgentView(), injectIsAgentWhitelisted()]);
  const cards = [openCard(), openCard()];

  TestBed.inject(Store).dispatch(userLoaded({ user: { subjectId: 'USER', isRegLevelAbove24: true, ...user } }));
  // A customer's row has no id, so the final verify fails if any request went out.
  if (subjectId) {
    http
      .expectOne(`/qox/dax/v1/qox_dax_common/whitelists/vavavezir4agents/${subjectId}`)
      .flush({ status: true }, { status, statusText: 'Answer' });
  }

  [...cards, openCard()].forEach((card) => expect(card.map((read) => read())).toEqual(view));
  http.verify();
});
