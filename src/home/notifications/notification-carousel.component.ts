import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { NotificationItem } from '@care-core';
import EmblaCarousel from 'embla-carousel';
import { NotificationBoxComponent } from './notification-box.component';

const MAX_SLIDES = 3;

@Component({
  selector: 'kiv-notification-carousel',
  imports: [NotificationBoxComponent],
  template: `
    <div #viewport class="viewport">
      <div class="slides">
        @for (slide of slides(); track $index) {
          <div
            #card
            role="link"
            tabindex="0"
            [class]="getNotificationClass($index)"
            (click)="onClick.emit($index)"
            (keydown.enter)="card.click()"
          >
            <kiv-notification-box [notificationItem]="slide" />
          </div>
        }
      </div>
    </div>
    @if (slides().length > 1) {
      <div class="dots" aria-hidden="true">
        @for (slide of slides(); track $index) {
          <i [class]="getIndicatorClass($index)"></i>
        }
      </div>
    }
  `,
  styleUrl: './notification-carousel.component.scss',
})
export class NotificationCarouselComponent {
  readonly notifications = input.required<NotificationItem[]>();
  readonly onClick = output<number>();

  private readonly destroyRef = inject(DestroyRef);
  private readonly viewport = viewChild.required<ElementRef<HTMLElement>>('viewport');
  private readonly currentSlideIndex = signal(0);

  protected readonly slides = computed(() => this.notifications().slice(0, MAX_SLIDES));

  constructor() {
    afterNextRender(() => this.followSwipes());
  }

  protected getNotificationClass(index: number): string {
    return index === this.currentSlideIndex() ? 'selected' : 'off-screen';
  }

  protected getIndicatorClass(index: number): string {
    return index === this.currentSlideIndex() ? 'filled-dot' : 'hollow-dot';
  }

  /** Embla follows the finger and then jumps; the style sheet makes a move of the jump, in a time that it can set. */
  private followSwipes(): void {
    const carousel = EmblaCarousel(this.viewport().nativeElement, { duration: 0 });
    const { classList } = carousel.containerNode();
    carousel
      .on('select', () => this.currentSlideIndex.set(carousel.selectedScrollSnap()))
      .on('pointerDown', () => classList.add('held'))
      .on('pointerUp', () => {
        classList.remove('held');
        carousel.scrollTo(carousel.selectedScrollSnap());
      });
    this.destroyRef.onDestroy(() => carousel.destroy());
  }
}
