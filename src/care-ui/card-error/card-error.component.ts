import { HttpErrorResponse } from '@angular/common/http';
import { booleanAttribute, Component, EventEmitter, inject, input, Output } from '@angular/core';
import { replaceAdviceUrlPlaceholders } from '@care-core';
import { CardErrorComponent, CardState, LocationRef } from '@front-end-library';

/** The error of a card: the library's, with the gaps in advised addresses filled. */
@Component({
  selector: 'care-card-error',
  imports: [CardErrorComponent],
  templateUrl: './card-error.component.html',
  styles: ':host { display: block; }',
})
export class CareCardErrorComponent {
  readonly currentState = input<CardState | null>();
  readonly optionalHttpErrorResponse = input<Partial<Pick<HttpErrorResponse, 'status' | 'error'>> | null>();
  readonly optionalProcessErrorMessage = input<string | null>();
  readonly asTile = input(false, { transform: booleanAttribute });
  readonly tracked = input(false, { transform: booleanAttribute });
  readonly optionalTrackingLocation = input<string | null>();
  readonly optionalTrackingCategory = input<string | null>();
  readonly optionalTrackingLabel = input<string | null>();
  /** Unlike output() it knows whether anybody listens: a close icon that does nothing is not shown. */
  @Output() readonly onClose = new EventEmitter<void>();

  private readonly locationRef = inject(LocationRef);
  protected readonly adviceUrlFilter = (url: string) => replaceAdviceUrlPlaceholders(this.locationRef, url);
}
