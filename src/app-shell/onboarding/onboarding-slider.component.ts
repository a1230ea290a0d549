/*
 * Leads through three slides in an Embla carousel and ends by asking the native app to close the
 * onboarding. The carousel is built after the first render, because it needs the viewport's
 * element. From then on its `select` event sets `currentIndex`, whatever moved the slides, and the
 * signals derived from it follow.
 */
import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  Injector,
  signal,
  viewChild,
} from '@angular/core';
import { prefersReducedMotion } from '@care-core';
import { TranslatePipe } from '@ngx-translate/core';
import EmblaCarousel, { EmblaCarouselType } from 'embla-carousel';
import { NativeAction } from '../native/native-action';
import { NativeBridgeService } from '../native/native-bridge.service';
import { NavigationService, withoutHeader } from '../navigation/navigation.service';
import { PicturePageComponent } from '../picture-page/picture-page.component';
import { AnimationComponent } from './animation.component';

/** Whether the offer of push notifications follows the slides. */
const showPushNotificationSettingsInOnboarding = false;

/** In milliseconds: the first slide is seen alone. */
const skipButtonDelay = 1000;
/** In the carousel's own measure; a slide is in its place after 500 ms. */
const slideDuration = 20;

@Component({
  selector: 'kiv-onboarding-slider',
  imports: [AnimationComponent, PicturePageComponent, TranslatePipe],
  templateUrl: './onboarding-slider.component.html',
  styleUrl: './onboarding-slider.component.scss',
})
export class OnboardingSliderComponent {
  private readonly navigationService = inject(NavigationService);
  private readonly nativeBridge = inject(NativeBridgeService);
  /**
   * `nextSlide` runs outside an injection context, where `afterNextRender` needs the injector
   * handed to it.
   */
  private readonly injector = inject(Injector);
  private readonly destroyRef = inject(DestroyRef);
  private readonly viewport = viewChild.required<ElementRef<HTMLElement>>('viewport');
  /**
   * Not required, unlike the viewport: while the template doesn't show the button, this is
   * undefined and the focus call is skipped.
   */
  private readonly lastButton = viewChild<ElementRef<HTMLElement>>('lastButton');
  private carousel?: EmblaCarouselType;

  /**
   * The position picks the drawing: `OVERVIEW` at index 0 gets `onboarding-1`, so a new order of
   * the keys also changes which drawing goes with which text.
   */
  protected readonly slides = ['OVERVIEW', 'SETUP', 'SUPPORT'].map((key, index) => ({
    animation: { path: `assets/animations/onboarding/onboarding-${index + 1}` },
    translationTitleKey: `ONBOARDING_SLIDES.${key}.TITLE`,
    translationTextKey: `ONBOARDING_SLIDES.${key}.TEXT`,
    translationButtonTextKey: `ONBOARDING_SLIDES.${key}.BUTTON_TEXT`,
    key,
  }));

  protected readonly currentIndex = signal(0);
  /**
   * Turns true with the first `select` or after the delay, whichever comes first, and is not set
   * back.
   */
  private readonly hasBegun = signal(false);
  /**
   * With three slides it can be true at index 0 and 1, and is false at 2, the last.
   */
  protected readonly showSkipButton = computed(() => this.hasBegun() && this.currentIndex() < this.slides.length - 1);

  constructor() {
    afterNextRender(() => this.start());
  }

  protected nextSlide(): void {
    // The argument makes the carousel jump instead of glide. Embla emits `select` within this
    // call, so the check below already sees the new slide: from index 1 to 2 it is false, and the
    // focus moves on.
    this.carousel?.scrollNext(prefersReducedMotion());
    if (this.showSkipButton()) return;

    // The button that had the focus is going.
    afterNextRender(() => this.lastButton()?.nativeElement.focus({ preventScroll: true }), { injector: this.injector });
  }

  protected next(): void {
    if (showPushNotificationSettingsInOnboarding) {
      void this.navigationService.goTo('onboarding/onboarding-push-notifications', { queryParams: withoutHeader });
    } else {
      this.nativeBridge.call(NativeAction.CLOSE_ONBOARDING);
    }
  }

  private start(): void {
    // Without `containScroll: false` Embla may merge snap points at the ends, and the snap's index
    // would no longer be sure to be the slide's index.
    const carousel = EmblaCarousel(this.viewport().nativeElement, { containScroll: false, duration: slideDuration });
    this.carousel = carousel;
    carousel.on('select', () => {
      this.currentIndex.set(carousel.selectedScrollSnap());
      this.hasBegun.set(true);
    });
    const timer = setTimeout(() => this.hasBegun.set(true), skipButtonDelay);
    // The timer and the carousel's listeners would otherwise outlive the component.
    this.destroyRef.onDestroy(() => {
      clearTimeout(timer);
      carousel.destroy();
    });
  }
}
