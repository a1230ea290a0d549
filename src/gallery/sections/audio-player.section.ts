/*
 * Shows the audio player twice with the same recording: once with a label and a counter of starts,
 * once disabled and without box and duration.
 */
import { Component, signal } from '@angular/core';
import { AudioPlayerComponent } from '@care-ui';

@Component({
  selector: 'care-audio-player-section',
  imports: [AudioPlayerComponent],
  template: `
    <div class="examples">
      <care-audio-player
        label="Begrüssung abspielen (Deutsch)"
        playSRHint="Begrüssung abspielen"
        pauseSRHint="Pause"
        [audioSrc]="greeting"
        (onPlaying)="starts.set(starts() + 1)"
      />
      <p>Starts: {{ starts() }}</p>
      <h3>Bare, and not allowed</h3>
      <care-audio-player
        disabled
        playSRHint="Nachricht abspielen"
        [audioSrc]="greeting"
        [showAsBox]="false"
        [showDuration]="false"
      />
    </div>
  `,
})
export default class AudioPlayerSection {
  protected readonly greeting = '/qox/rir/voxilo/v1/41790000001/greeting/DEFAULT/play';
  /**
   * Makes the player's output visible: it rises by one with each `onPlaying`, so a start that was
   * reported twice would show as 2.
   */
  protected readonly starts = signal(0);
}
