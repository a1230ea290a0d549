/*
 * Turns the state of the surrounding card and an optional failed answer into a message, a kind of
 * outcome and a list of advised links. The state comes from the card part directive on the same
 * host; everything else is computed from it and the inputs, so nothing has to be reset when the
 * card moves on. Each time it comes into view it reports a view, and closing reports a click
 * before it tells the parent.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { isRefusal } from '../access/refusal';
import { onShown } from '../attention/on-shown';
import { CardOutcomeComponent } from './card-outcome.component';
import { CARD_PART, CardPartDirective } from './card-part.directive';
import { CardState } from './card-state';

/** Follows the state of its card and shows itself when a load or a change failed. */
@Component({
  selector: 'qox-card-error',
  imports: [CardOutcomeComponent, TranslatePipe],
  templateUrl: './card-error.component.html',
  hostDirectives: [CARD_PART],
  host: { '[hidden]': '!isError()' },
})
export class CardErrorComponent {
  readonly optionalTrackingLabel = input<string | null>();
  readonly optionalHttpErrorResponse = input<Partial<Pick<HttpErrorResponse, 'status' | 'error'>> | null>();
  /** Markup, which the framework cleans. */
  readonly optionalProcessErrorMessage = input<string | null>();
  readonly asTile = input(false, { transform: booleanAttribute });
  /** Completes the addresses that the back end advises. */
  readonly adviceUrlFilter = input<(url: string) => string>((url) => url);
  readonly closable = input(true, { transform: booleanAttribute });
  readonly onClose = output<void>();

  private readonly part = inject(CardPartDirective);
  protected readonly isInitialError = computed(() => this.part.state() === CardState.INITIAL_ERROR);
  protected readonly isProcessError = computed(() => this.part.state() === CardState.PROCESS_ERROR);
  protected readonly isError = computed(() => this.isInitialError() || this.isProcessError());
  /**
   * False outside PROCESS_ERROR, so a message left over from a change cannot appear when a first
   * load fails.
   */
  protected readonly ownMessage = computed(() => this.isProcessError() && this.optionalProcessErrorMessage());
  protected readonly kind = computed(() => {
    // A message of its own outweighs the refusal: status 403 in PROCESS_ERROR gives "forbidden",
    // but with the message "No." it gives "error".
    if (isRefusal(this.optionalHttpErrorResponse()) && !this.ownMessage()) return 'forbidden';
    return this.isInitialError() ? 'unavailable' : 'error';
  });
  protected readonly defaultMessage = computed(() => {
    // Comes first, so a tile keeps its own text even for a refusal.
    if (this.asTile()) return 'SHARED_FRONTEND.CARD.ERROR_TILE';
    if (this.kind() === 'forbidden') return 'SHARED_FRONTEND.CARD.NOT_AUTHORIZED.DESCRIPTION';
    return this.isInitialError() ? 'SHARED_FRONTEND.CARD.INITIAL_ERROR' : 'SHARED_FRONTEND.CARD.PROCESS_ERROR';
  });
  /**
   * Entries are checked before the filter runs, so adviceUrlFilter gets only strings.
   */
  protected readonly advices = computed(() =>
    readAdvices(this.optionalHttpErrorResponse()?.error).map(({ label, url }) => ({
      label,
      url: this.adviceUrlFilter()(url),
    })),
  );

  constructor() {
    // Runs when the element goes from hidden to shown, and reads the label and state at that
    // moment. An empty label falls back to the name of the error.
    onShown(() =>
      this.part.track(
        'view',
        this.optionalTrackingLabel() || (this.isInitialError() ? 'initial-error' : 'process-error'),
      ),
    );
  }

  protected close(): void {
    this.part.track('button', 'close');
    this.onClose.emit();
  }
}

interface Advice {
  label?: string;
  url: string;
}

/** The body of a failed answer can be anything. */
function readAdvices(body: unknown): Advice[] {
  // With null, undefined or a plain text as the body this gives undefined, and the list is then
  // empty.
  const advices: unknown = (body as { advices?: unknown } | null | undefined)?.advices;
  return Array.isArray(advices) ? advices.filter(isAdvice) : [];
}

/**
 * The url alone decides: null and { label: 'no address' } are dropped, while an entry with just a
 * url stays.
 */
const isAdvice = (entry: Partial<Advice> | null): entry is Advice => typeof entry?.url === 'string';
