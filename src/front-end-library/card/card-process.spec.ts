import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { TrackingService } from '../tracking/tracking.service';
import { CARD_ELEMENTS } from './card-elements';

@Component({
  imports: [CARD_ELEMENTS],
  template: `
    <qox-card-process-start
      buttonText="Begin"
      optionalTrackingLocation="place"
      optionalTrackingCategory="pin"
      (buttonClicked)="heard.push('start')"
    />
    <qox-card-process-choose
      optionalTrackingLocation="place"
      optionalTrackingCategory="pin"
      (nextButtonClicked)="heard.push('next')"
      (closeButtonClicked)="heard.push('close')"
    />
    <qox-card-process-check
      optionalConfirmButtonText="Yes"
      optionalTrackingLocation="place"
      (confirmButtonClicked)="heard.push('confirm')"
      (backButtonClicked)="heard.push('back')"
    />
    <qox-card-process-state
      processMessage="Done"
      optionalTrackingLocation="place"
      optionalTrackingCategory="pin"
      (onClose)="heard.push('done')"
    />
  `,
})
class HostComponent {
  readonly heard: string[] = [];
}

describe('the parts of a change', () => {
  it('work outside a card and report only where they know place and category', async () => {
    const trackEvent = vi.fn();
    TestBed.configureTestingModule({
      providers: [provideTranslateService(), { provide: TrackingService, useValue: { trackEvent } }],
    });
    const fixture = TestBed.createComponent(HostComponent);
    await fixture.whenStable();
    const buttons = [...(fixture.nativeElement as HTMLElement).querySelectorAll('button')];

    buttons.forEach((button) => button.click());

    expect(buttons.map((button) => button.getAttribute('aria-label') ?? button.textContent.trim())).toEqual([
      'Begin',
      'SHARED_FRONTEND.CARD.SCREEN_READER.CANCEL',
      'SHARED_FRONTEND.CARD.PROCESS_CHOOSE.NEXT_BUTTON',
      'Yes',
      'SHARED_FRONTEND.CARD.PROCESS_CHECK.BACK_BUTTON',
      'SCREEN_READER.VALIDATION_STATUS.SUCCESS.CLOSE',
    ]);
    expect(fixture.componentInstance.heard).toEqual(['start', 'close', 'next', 'confirm', 'back', 'done']);
    expect(
      trackEvent.mock.calls.map(([{ action, location, category, label }]) => [action, location, category, label]),
    ).toEqual([
      ['view', 'place', 'pin', 'success'],
      ['button', 'place', 'pin', 'start'],
      ['button', 'place', 'pin', 'close'],
      ['button', 'place', 'pin', 'next'],
      ['button', 'place', 'pin', 'close'],
    ]);
  });
});
