/*
 * Fetches a sound as a blob and lends it to a native audio element, with one button that switches
 * between play and pause. An effect starts the download once there is an address, the host has
 * come within reach of the viewport and the player isn't disabled. The cleanup of that effect
 * takes the sound back. The element's own events feed the signals canPlay, playing and duration,
 * from which the template draws the button and the length, so the button stays off until the
 * browser reports that it can play.
 */
import { HttpClient } from '@angular/common/http';
import {
  afterNextRender,
  booleanAttribute,
  Component,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  output,
  Signal,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { VynIcon } from '@design-system';
import { injectNearestTracker } from '@front-end-library';
import { catchError, EMPTY, Observable, switchMap } from 'rxjs';

/** Plays one sound of the back end. An audio element sends no token, so the bytes come through the HTTP client. */
@Component({
  selector: 'care-audio-player',
  imports: [VynIcon],
  template: `
    @let isOff = !canPlay() || disabled();

    <audio
      #audio
      preload="none"
      (canplay)="canPlay.set(true)"
      (loadedmetadata)="duration.set(formatDuration(audio.duration))"
      (ended)="playing.set(false)"
      (pause)="playing.set(false)"
      (error)="playing.set(false)"
    ></audio>
    @if (label()) {
      <p class="text-small text-quiet">{{ label() }}</p>
    }
    <div class="controls" aria-live="off">
      <button
        type="button"
        [disabled]="isOff"
        [attr.aria-disabled]="isOff"
        [attr.aria-label]="playing() ? pauseSRHint() : playSRHint()"
        (click)="togglePlay()"
      >
        <vyn-icon size="3" [iconName]="playing() ? 'icon-pause-filled' : 'icon-play-filled'" />
      </button>
      @if (showDuration()) {
        <span class="duration figures" aria-hidden="true">{{ duration() }}</span>
      }
    </div>
  `,
  styleUrl: './audio-player.component.scss',
  host: { '[class.as-box]': 'showAsBox()' },
})
export class AudioPlayerComponent {
  /** An address of the back end. It is asked once the player comes near the screen and may play. */
  readonly audioSrc = input<string | null>();
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly label = input<string | null>();
  readonly playSRHint = input<string | null>();
  readonly pauseSRHint = input<string | null>();
  readonly showDuration = input(true, { transform: booleanAttribute });
  readonly showAsBox = input(true, { transform: booleanAttribute });
  readonly trackingLocation = input<string | null>();
  readonly trackingProductCategory = input<string | null>();
  /** The sound has really begun. */
  readonly onPlaying = output<void>();

  private readonly http = inject(HttpClient);
  private readonly destroyRef = inject(DestroyRef);
  private readonly tracker = injectNearestTracker(this.trackingLocation, this.trackingProductCategory);
  private readonly audio = viewChild.required<ElementRef<HTMLAudioElement>>('audio');
  private readonly wasInSight = injectWasInSight();

  /**
   * Set by togglePlay ahead of the element, then corrected by its ended, pause and error events.
   */
  protected readonly playing = signal(false);
  protected readonly canPlay = signal(false);
  protected readonly duration = signal('');
  protected readonly formatDuration = formatDuration;

  constructor() {
    // The signals read before the load are the triggers. wasInSight never returns to false, so
    // scrolling away keeps the sound, while a new address or disabling the player unsubscribes and
    // runs the teardown in lendToElement.
    effect((onCleanup) => {
      const address = this.audioSrc();
      if (!address || !this.wasInSight() || this.disabled()) return;
      // Untracked, so that a signal read while subscribing doesn't become a further trigger and
      // start the download again.
      const sound = untracked(() => this.load(address).subscribe());
      onCleanup(() => sound.unsubscribe());
    });
  }

  protected togglePlay(): void {
    const audio = this.audio().nativeElement;
    // The signal flips first, so the event carries the new state: a click on a resting player
    // tracks 'play'.
    this.playing.update((playing) => !playing);
    this.tracker.track('button', this.playing() ? 'play' : 'pause');
    if (!this.playing()) return audio.pause();

    // One sound at a time. The pause event of another player's element resets that player's own
    // signal, so its button follows without any link between the two.
    for (const other of document.querySelectorAll('audio')) if (other !== audio) other.pause();
    // The promise can settle after the component is gone, and a destroyed output throws on emit,
    // hence the check. If the browser refuses to play, the button goes back to play.
    audio.play().then(
      () => this.destroyRef.destroyed || this.onPlaying.emit(),
      () => this.playing.set(false),
    );
  }

  /** A sound that does not come leaves the button off. */
  private load(address: string): Observable<never> {
    // The inner observable neither emits nor completes, so the subscription stays open and holds
    // the sound until the effect ends it.
    return this.http.get(address, { responseType: 'blob' }).pipe(
      switchMap((bytes) => this.lendToElement(bytes)),
      catchError(() => EMPTY),
    );
  }

  /** For as long as the subscription lasts. */
  private lendToElement(bytes: Blob): Observable<never> {
    return new Observable(() => {
      const audio = this.audio().nativeElement;
      const objectAddress = URL.createObjectURL(bytes);
      audio.src = objectAddress;
      audio.load();
      return () => {
        if (this.playing()) audio.pause();
        audio.removeAttribute('src');
        // The browser keeps the blob in memory as long as its object address exists, so each
        // address created above needs this release.
        URL.revokeObjectURL(objectAddress);
        this.playing.set(false);
        this.canPlay.set(false);
        this.duration.set('');
      };
    });
  }
}

/** Of a hundred players in a list, only those that the customer scrolls to need their sound. */
function injectWasInSight(): Signal<boolean> {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const wasInSight = signal(false);
  // The signal is only ever set to true. With the margins, a player 150px below the visible area
  // already counts, also inside a scrolling container.
  const observer = new IntersectionObserver(
    (entries) => entries.some(({ isIntersecting }) => isIntersecting) && wasInSight.set(true),
    { rootMargin: '200px', scrollMargin: '200px' },
  );
  afterNextRender(() => observer.observe(element));
  inject(DestroyRef).onDestroy(() => observer.disconnect());
  return wasInSight;
}

/** "mm:ss", or nothing while the length isn't known. */
function formatDuration(duration: number): string {
  // An audio element reports NaN before its metadata and Infinity for a stream without an end.
  if (!Number.isFinite(duration) || duration <= 0) return '';
  // Rounding comes before the split: 59.6 becomes 60 and reads 01:00, not 00:60. Minutes don't
  // roll over into hours, so 3725 reads 62:05.
  const seconds = Math.round(duration);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
