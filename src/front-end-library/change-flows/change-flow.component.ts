import { Component, computed, effect, inject, input, untracked } from '@angular/core';
import { tap } from 'rxjs';
import { CARD_ELEMENTS } from '../card/card-elements';
import { CardState } from '../card/card-state';
import { CardSubjects } from '../card/card-subjects';
import { cardWalk } from '../card/card-walk';
import type table from '../texts/de.json';
import { textsOf } from '../texts/texts-of';
import { injectTracker } from '../tracking/tracker';
import { changeFlowAddress, ChangeFlowKind, ChangeFlowService, Choice } from './change-flow.service';

const injectTexts = textsOf<typeof table>();

/** The group of each kind's texts, and its order lines for switching on and off. */
const TEXTS = {
  'abo-change': { group: 'ABO_CHANGE', on: 'ABO_CHANGE.ORDER', off: 'ABO_CHANGE.ORDER' },
  'option-change': { group: 'OPTION_CHANGE', on: 'OPTION_CHANGE.ORDER', off: 'OPTION_CHANGE.CANCEL' },
  'tv-flux': { group: 'TV_FLUX', on: 'TV_FLUX.ORDER', off: 'TV_FLUX.CANCEL' },
  'temporary-disconnection': { group: 'DISCONNECTION', on: 'DISCONNECTION.ORDER', off: 'DISCONNECTION.CANCEL' },
  'simple-pay-termination': { group: 'SIMPLE_PAY', on: 'SIMPLE_PAY.CANCEL', off: 'SIMPLE_PAY.CANCEL' },
} as const;

let flows = 0;

/** The card of every change flow: offer, choose, confirm, and only then order. */
@Component({
  selector: 'qox-change-flow',
  imports: [CARD_ELEMENTS],
  templateUrl: './change-flow.component.html',
  styleUrl: './change-flow.component.scss',
})
export class ChangeFlowComponent {
  readonly kind = input.required<ChangeFlowKind>();
  readonly vcn = input<string | null>();
  readonly assetIntegrationId = input<string | null>();
  /** The number of the line that changes, as the customer knows it. */
  readonly phoneNumber = input<string | null>();
  /** Rules out what can't be changed here. Whether the rest is switched on or off follows from its state now. */
  readonly isPossible = input<(choice: Choice) => boolean>(() => true);
  /** Gets what was ordered once the back end has taken it, also when the customer has left by then. */
  readonly whenOrdered = input<(order: Choice) => void>();
  /** The code of the choice that the customer came for. */
  readonly target = input<string | null>();

  private readonly service = inject(ChangeFlowService);
  private readonly address = computed(() => {
    const [id, vcn] = [this.assetIntegrationId(), this.vcn()];
    return id && vcn ? changeFlowAddress(this.kind(), id, vcn) : undefined;
  });

  protected readonly radioGroup = `change-flow-${++flows}`;
  protected readonly t = injectTexts('SHARED_FRONTEND');
  protected readonly tracker = injectTracker(() => `tile-${this.kind()}`, 'change-flow');
  protected readonly title = computed(() => this.t(`${TEXTS[this.kind()].group}.TITLE`));
  protected readonly description = computed(() => {
    const { group } = TEXTS[this.kind()];
    const isLineOff = group === 'DISCONNECTION' && this.offers().some(({ active }) => active);
    return this.t(isLineOff ? 'DISCONNECTION.LINE_OFF' : `${group}.DESCRIPTION`);
  });

  protected readonly nothingToChange = computed(() => {
    const isPaidOff = this.kind() === 'simple-pay-termination' && !!this.walk.content()?.length;
    return this.t(isPaidOff ? 'SIMPLE_PAY.PAID_OFF' : 'CHANGE_FLOW.NOTHING');
  });

  protected readonly walk = cardWalk({
    subject: this.address,
    load: (address) => this.service.getChoices(address),
    rest: (): CardState => {
      if (this.targetOffer()) return CardState.PROCESS_CHOOSE;
      return this.offers().length ? CardState.PROCESS_START : CardState.DEFAULT;
    },
  });

  protected readonly offers = computed((): Choice[] =>
    (this.walk.content() ?? []).filter((choice) => this.isPossible()(choice)),
  );
  private readonly targetOffer = computed((): Choice | undefined =>
    this.offers().find(({ code }) => code === this.target()),
  );

  protected readonly picked = this.walk.ownStep<Choice | undefined>(undefined);
  protected readonly chosen = computed(
    () => this.offers().find((offer) => offer === this.picked()) ?? this.targetOffer() ?? this.offers().at(0),
  );
  /** What the customer is asked to confirm. It stays as it was shown, whatever the inputs do. */
  protected readonly check = this.walk.ownStep<{ choice: Choice; stepBefore: CardState } | undefined>(undefined);

  constructor() {
    const subjects = inject(CardSubjects);
    // The order may change the very thing for which a page shows this card.
    const touched = computed(() => (this.walk.isTouched() ? (this.assetIntegrationId() ?? undefined) : undefined));
    effect((onCleanup) => onCleanup(untracked(() => subjects.watch(touched))));
  }

  protected orderLine({ active, title = '' }: Choice): string {
    const { on, off } = TEXTS[this.kind()];
    return this.t(active ? off : on, { title });
  }

  protected priceLine({ price }: Choice): string | undefined {
    if (typeof price !== 'number') return undefined;
    const amount = price.toFixed(2);
    const isPaidOnce = this.kind() === 'simple-pay-termination';
    return isPaidOnce ? `CHF ${amount}` : this.t('CHANGE_FLOW.PER_MONTH', { price: amount });
  }

  protected start(): void {
    if (this.offers().length > 1) this.walk.goTo(CardState.PROCESS_CHOOSE);
    else this.askToConfirm();
  }

  protected askToConfirm(): void {
    const choice = this.chosen();
    if (!choice) return this.walk.close();
    this.check.set({ choice, stepBefore: this.walk.state() });
    this.walk.goTo(CardState.PROCESS_CHECK);
  }

  protected back(): void {
    this.walk.goTo(this.check()?.stepBefore ?? CardState.PROCESS_START);
  }

  protected confirm(): void {
    const [address, check] = [this.address(), this.check()];
    if (!address || !check) return;

    const order = { ...check.choice, active: !check.choice.active };
    const whenOrdered = this.whenOrdered();
    const replacesOthers = this.kind() === 'abo-change';
    this.walk.order({
      title: this.orderLine(check.choice),
      send: () => this.service.order(address, order, replacesOthers).pipe(tap(() => whenOrdered?.(order))),
      isChangeFlow: true,
    });
  }
}
