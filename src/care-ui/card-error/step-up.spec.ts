/*
 * Creates the box and the locked card with tracking, navigation and the URL builder replaced,
 * clicks in them and compares the recorded calls. create configures the module and returns the
 * rendered element, and trackedEvents reduces the recorded events to short rows. The two mocks are
 * shared by all tests, so they are cleared after each one.
 */
import { inputBinding, Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ReglevelStepupUrlBuilderService, UrlService } from '@care-core';
import { TrackingService } from '@front-end-library';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { CardErrorReglevelComponent } from './card-error-reglevel.component';
import { StepUpBoxComponent } from './step-up-box.component';

/**
 * Has its question mark already, since the box appends the language with '&'.
 */
const stepUp = 'https://tarvelo.example/identity?&returnurl=x';

describe('step-up', () => {
  const trackEvent = vi.fn();
  const navigateToUrl = vi.fn();

  // Inputs are bound at creation, so they are in place when ngOnInit tracks the view event. Set
  // afterwards, they would come too late for it.
  async function create(component: Type<unknown>, inputs: Record<string, unknown> = {}): Promise<HTMLElement> {
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        { provide: TrackingService, useValue: { trackEvent } },
        { provide: UrlService, useValue: { navigateToUrl } },
        { provide: ReglevelStepupUrlBuilderService, useValue: { createReglevelStepupUrl: () => stepUp } },
      ],
    });
    TestBed.inject(TranslateService).use('fr');
    const fixture = TestBed.createComponent(component, {
      bindings: Object.entries(inputs).map(([name, value]) => inputBinding(name, () => value)),
    });
    await fixture.whenStable();
    return fixture.nativeElement;
  }

  // A function, so that it reads the calls made up to the moment it is asked.
  const trackedEvents = () =>
    trackEvent.mock.calls.map(([{ action, location, category, label }]) => [action, location, category, label]);

  afterEach(() => vi.clearAllMocks());

  it('of the box opens the check in the language of the customer', async () => {
    const box = await create(StepUpBoxComponent);

    box.querySelector('button')?.click();

    expect(navigateToUrl).toHaveBeenCalledExactlyOnceWith(`${stepUp}&lang=fr`);
    expect(trackedEvents()).toEqual([
      ['view', 'tile-product-step-up', 'stepup', 'initial_error_reg_level'],
      ['button', 'tile-product-step-up', 'stepup', 'login'],
    ]);
  });

  // A tile also reacts to a tap on its title, a plain card only to its button. The count of 1 for
  // a tile's button also shows that one tap there doesn't start the check twice.
  it.each([
    { asTile: true, on: 'button', opened: 1 },
    { asTile: true, on: 'h3', opened: 1 },
    { asTile: false, on: 'button', opened: 1 },
    { asTile: false, on: 'h3', opened: 0 },
  ])('of the card starts $opened times by a tap on its $on (tile: $asTile)', async ({ asTile, on, opened }) => {
    const tracking = { optionalTrackingLocation: 'hub', optionalTrackingCategory: 'mail' };
    const card = await create(CardErrorReglevelComponent, { cardTitle: 'Mail', asTile, ...tracking });

    card.querySelector<HTMLElement>(on)?.click();

    expect(navigateToUrl.mock.calls).toEqual(Array(opened).fill([stepUp]));
    // The first event is the view event from ngOnInit. Where nothing should open, the expected
    // array is empty, so an unwanted event would fail the test.
    expect(trackedEvents().slice(1)).toEqual(Array(opened).fill(['button', 'hub', 'mail', 'login']));
  });

  // Only the category is left out, which is enough to silence both the view and the button event.
  it('of a card that lacks a tracking input is not tracked', async () => {
    const card = await create(CardErrorReglevelComponent, { optionalTrackingLocation: 'hub' });

    card.querySelector('button')?.click();

    expect(trackEvent).not.toHaveBeenCalled();
    // The check must open even when nothing is tracked.
    expect(navigateToUrl).toHaveBeenCalledOnce();
  });
});
