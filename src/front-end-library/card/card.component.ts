import {
  afterNextRender,
  booleanAttribute,
  Component,
  computed,
  effect,
  ElementRef,
  EnvironmentInjector,
  inject,
  Injector,
  input,
  linkedSignal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CardAgentView } from './card-options';
import { CardState } from './card-state';

/** The frame of nearly every screen: a title, and below it what belongs to the state. */
@Component({
  selector: 'qox-card',
  imports: [TranslatePipe],
  templateUrl: './card.component.html',
  styleUrls: ['./card.component.scss', './card-in-hub.scss'],
  encapsulation: ViewEncapsulation.None,
  host: {
    '[attr.data-state]': 'state()',
    '[style.min-height.px]': 'heightWhileBusy()',
    '[class.card-tile]': 'asTile()',
    '[class.card-double-height]': 'doubleHeight()',
    '[class.card-hover]': 'asTile() && hoverEffect()',
  },
})
export class CardComponent {
  readonly currentState = input<CardState | null>();
  readonly agentView = input<CardAgentView | null>();
  readonly asTile = input(false, { transform: booleanAttribute });
  readonly doubleHeight = input(false, { transform: booleanAttribute });
  readonly hoverEffect = input(true, { transform: booleanAttribute });

  readonly state = computed(() => this.currentState() ?? CardState.DEFAULT);
  /** Agents may look, but not order. */
  readonly controlsDisabled = computed(() => this.agentView() === 'SHOW_AGENT_INFO_AND_DISABLE_BUTTONS');

  protected readonly hasContent = computed(() => CONTENT_STATES.includes(this.state()));
  protected readonly hasButtons = computed(() => this.hasContent() && this.state() !== CardState.DISABLED);
  protected readonly isBusy = computed(() => BUSY_STATES.includes(this.state()));
  /** Nothing jumps when an order is sent. */
  protected readonly heightWhileBusy = linkedSignal<CardState, number | null>({
    source: this.state,
    computation: (state, previous) => (previous && state === CardState.SPINNER ? this.heightAtPress : null),
  });

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  /** Of the last step shown: once the card has a new state, that step may be gone already. */
  private heightAtPress = 0;
  private readonly title = viewChild.required<ElementRef<HTMLElement>>('title');
  private readonly body = viewChild.required<ElementRef<HTMLElement>>('body');
  private readonly controls = viewChild.required<ElementRef<HTMLElement>>('controls');

  constructor() {
    this.element.addEventListener('click', () => (this.heightAtPress = this.element.offsetHeight), { capture: true });
    this.keepInSight();
    this.keepFocusInBody();
    this.keepFocusAfterPress();
    this.element.addEventListener('click', (event) => this.stopDisabledControl(event), { capture: true });
  }

  /**
   * After a long step, the short one that follows can stand above the visible page. A customer who has scrolled away
   * from the card stays where he is.
   */
  private keepInSight(): void {
    const injector = inject(Injector);

    effect(() => {
      if (CONTENT_STATES.includes(this.state()) || !this.heightAtPress) return;

      afterNextRender(
        () => {
          const { top } = this.element.getBoundingClientRect();
          const wasInSight = top + this.heightAtPress > 0 && top < window.innerHeight;
          if (wasInSight) this.title().nativeElement.scrollIntoView({ block: 'nearest' });
        },
        { injector },
      );
    });
  }

  /** With a new state the button just pressed is gone. Keyboard users carry on from the same card. */
  private keepFocusInBody(): void {
    const injector = inject(Injector);

    effect(() => {
      const isBusy = this.isBusy();
      const body = this.body().nativeElement;
      this.state();
      if (!this.element.contains(document.activeElement)) return;

      afterNextRender(
        () => {
          const isGone = !this.element.contains(document.activeElement);
          const isHidden = isBusy && body.contains(document.activeElement);
          if (isGone || isHidden) body.focus({ preventScroll: true });
        },
        { injector },
      );
    });
  }

  /**
   * A button may also go without a new state: it opened or closed a step of the card's own, or the last one of a card
   * that isn't needed any more. Then the card that has taken its place goes on.
   */
  private keepFocusAfterPress(): void {
    const injector = inject(EnvironmentInjector); // outlives the card
    const watch = () => {
      const pressed = document.activeElement;
      if (!pressed || !this.element.contains(pressed)) return;
      const body = this.body().nativeElement;
      const place = findBodies().indexOf(body);

      afterNextRender(
        () => {
          const isLost = !pressed.isConnected && document.activeElement === document.body;
          const heir = body.isConnected ? body : (findBodies()[place] ?? findBodies().at(-1));
          if (isLost) heir?.focus({ preventScroll: true });
        },
        { injector },
      );
    };
    this.element.addEventListener('click', watch, { capture: true });
  }

  /** The fieldset switches off its own buttons, but neither links nor what stands in a shadow root. */
  private stopDisabledControl(event: Event): void {
    if (!this.controlsDisabled()) return;

    const path = event.composedPath();
    const insideControls = path.slice(0, Math.max(0, path.indexOf(this.controls().nativeElement)));
    if (!insideControls.some(isControl)) return;

    event.preventDefault();
    event.stopImmediatePropagation();
  }
}

const CONTENT_STATES: CardState[] = [CardState.DEFAULT, CardState.DISABLED, CardState.SPINNER];
const BUSY_STATES: CardState[] = [CardState.INITIAL_LOADING, CardState.SPINNER];

const isControl = (target: EventTarget) => target instanceof Element && target.matches('a, button, [role="button"]');

const findBodies = () => [...document.querySelectorAll<HTMLElement>('qox-card > .body-section')];
