import { TestBed } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { ScrollService } from '@care-core';
import { TrackingEvent, TrackingService } from '@front-end-library';
import { openCard } from '@front-end-library/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { AccordionComponent } from './accordion.component';
import { CollapsibleHintComponent } from './collapsible-hint.component';
import { FadeAndHeightComponent } from './fade-and-height.component';

const tracked = { trackingLocation: 'l', trackingProductCategory: 'c', trackingLabel: 'x' };

describe('what opens and closes', () => {
  let happened: unknown[];
  let router: Router;

  beforeEach(() => {
    happened = [];
    TestBed.configureTestingModule({
      providers: [
        provideRouter([]),
        provideTranslateService(),
        { provide: TrackingService, useValue: { trackEvent: ({ action }: TrackingEvent) => happened.push(action) } },
        { provide: ScrollService, useValue: { animate: () => happened.push('scrolled') } },
      ],
    });
    router = TestBed.inject(Router);
  });

  afterEach(() => vi.useRealTimers());

  it('writes an open accordion into the address, beside what stands there', async () => {
    await router.navigateByUrl('/?a=1');
    const { fixture, press } = openCard(AccordionComponent, { accordionId: 'bills', ...tracked });
    (fixture.componentInstance as AccordionComponent).onAccordionExpanded.subscribe(() => happened.push('expanded'));
    press('button');
    await vi.waitFor(() => expect(router.url).toBe('/?a=1&openAccordion=bills'));
    press('button');
    await vi.waitFor(() => expect(router.url).toBe('/?a=1'));
    expect(happened).toEqual(['open', 'expanded', 'close']);
  });

  it('leaves address and analytics alone without id and label', async () => {
    await router.navigateByUrl('/?openAccordion=');
    vi.useFakeTimers();
    const { press } = openCard(AccordionComponent, { ...tracked, trackingLabel: '' });
    await vi.advanceTimersByTimeAsync(5);
    press('button');
    await vi.advanceTimersByTimeAsync(5);
    expect([router.url, happened]).toEqual(['/?openAccordion=', []]);
  });

  it('opens the accordion that the address names and scrolls to it, untracked', async () => {
    await router.navigateByUrl('/?openAccordion=bills');
    const { find } = openCard(AccordionComponent, { accordionId: 'bills', ...tracked });
    await vi.waitFor(() => expect(find('button')?.getAttribute('aria-expanded')).toBe('true'));
    expect(happened).toEqual(['scrolled']);
  });

  it.each([
    [33, false],
    [34, true],
  ])('opens a footnote of %i characters: %s', (length, opens) => {
    const { find, press } = openCard(CollapsibleHintComponent, { nrOfHint: 1, disclaimer: 'x'.repeat(length - 1) });
    press('.hint');
    expect(!!find('.open')).toBe(opens);
  });

  it.each([
    [true, 0],
    [false, 2],
  ])('shows at once what the page opens with (%s), and moves with each new step', (preventOnLoadAnimation, first) => {
    const animate = vi.fn(() => ({ cancel: () => undefined }));
    onTestFinished(() => void Reflect.deleteProperty(Element.prototype, 'animate'));
    Object.assign(Element.prototype, { animate });
    vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(100);

    const { fixture } = openCard(FadeAndHeightComponent, { preventOnLoadAnimation, animationActivator: 'first' });
    expect(animate).toHaveBeenCalledTimes(first);
    fixture.componentRef.setInput('animationActivator', 'second');
    fixture.detectChanges();
    expect(animate).toHaveBeenCalledTimes(first + 2);
  });
});
