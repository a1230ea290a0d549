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

  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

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
    [33, { touch: true }, false],
    [34, { touch: true }, true],
    [34, { touch: false }, false],
  ])('opens a footnote of %i characters (%o): %s', (length, { touch }, opens) => {
    vi.spyOn(window, 'matchMedia').mockReturnValue({ matches: touch } as MediaQueryList);
    const { find, press } = openCard(CollapsibleHintComponent, { nrOfHint: 1, disclaimer: 'x'.repeat(length - 1) });
    press('.hint');
    expect(!!find('.open')).toBe(opens);
  });

  describe('of changing height', () => {
    let moved: string[];

    beforeEach(() => {
      moved = [];
      vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(100);
      vi.spyOn(Element.prototype, 'animate').mockImplementation((frames) => {
        moved.push(...Object.keys(frames ?? {}));
        return { cancel: () => undefined } as Animation;
      });
    });

    const open = (preventOnLoadAnimation = true) => {
      const { fixture } = openCard(FadeAndHeightComponent, { preventOnLoadAnimation, animationActivator: 'first' });
      const goOn = (step: string) => {
        moved = [];
        fixture.componentRef.setInput('animationActivator', step);
        fixture.detectChanges();
      };
      return { element: fixture.nativeElement as HTMLElement, goOn };
    };

    it.each([true, false])('shows at once what the page opens with (%s), and moves with each new step', (atOnce) => {
      const { goOn } = open(atOnce);
      expect(moved.includes('height')).toBe(!atOnce);
      goOn('second');
      expect(moved).toContain('height');
    });

    it('shows at once what its card has loaded', () => {
      const { element, goOn } = open();
      element.remove(); // as the card does with its content while it loads
      goOn('loaded');
      expect(moved).toEqual([]);
    });
  });
});
