import { computed, inject, signal } from '@angular/core';
import { CardState, injectTracker } from '@front-end-library';
import { Observable, tap } from 'rxjs';
import { injectTexts } from '../texts/texts';
import { GreetingStoreService } from './greeting-store.service';
import { greetingWalk } from './greeting-walk';
import { GreetingType, MainGreetingType } from './greeting.model';

/** What a save has done to its greeting. */
export interface GreetingChange {
  wasActive: boolean;
  isActive: boolean;
  previouslyActiveGreetingType: MainGreetingType | undefined;
}

/** Where the card of one greeting stands, and how it saves. Needs an injection context. */
export class GreetingCard {
  readonly walk = greetingWalk(() => this.msisdn());
  readonly mode = this.walk.ownStep<'INFO' | 'EDIT'>('INFO');
  readonly settings = computed(() => this.walk.content()?.data);
  readonly lastChange = signal<GreetingChange | undefined>(undefined);
  readonly tracker = injectTracker(() => trackingLocationOf(this.greetingType()), 'greetings');

  private readonly t = injectTexts('VOXILO.GREETINGS');
  private readonly greetingStoreService = inject(GreetingStoreService);

  constructor(
    private readonly msisdn: () => string,
    readonly greetingType: () => GreetingType,
  ) {}

  save(before: { active: boolean }, after: { active: boolean }, send: (msisdn: string) => Observable<unknown>): void {
    const [msisdn, type] = [this.msisdn(), this.greetingType()];
    const change = {
      wasActive: before.active,
      isActive: after.active,
      previouslyActiveGreetingType: this.settings()?.getActiveGreetingType(),
    };
    this.walk.order({
      title: `${this.t(`BUTTON.${orderOf(change)}`)} – ${this.t(`${type}.TEXT`)}`,
      send: () =>
        send(msisdn).pipe(
          tap(() => this.greetingStoreService.write(msisdn, (settings) => settings.withGreeting(type, after))),
        ),
      done: () => this.lastChange.set(change),
    });
  }

  /** Another greeting has taken its place. */
  withdrawActivation(): void {
    if (this.walk.state() === CardState.PROCESS_SUCCESS && this.lastChange()?.isActive) this.walk.withdraw();
  }

  loadAgain(): void {
    this.walk.close();
    this.greetingStoreService.loadGreetings(this.msisdn());
  }
}

function orderOf({ wasActive, isActive }: GreetingChange) {
  if (isActive === wasActive) return 'EDIT';
  return isActive ? 'ACTIVATE' : 'DEACTIVATE';
}

export const trackingLocationOf = (type: GreetingType) =>
  `tile-${type === 'DEFAULT' ? 'standard' : type.toLowerCase()}-greeting`;
