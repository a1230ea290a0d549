import { TestBed } from '@angular/core/testing';
import { ScrollService } from './scroll.service';

describe('ScrollService', () => {
  let page: Element;
  let scrollService: ScrollService;

  /** 2000 pixels of page in a window of 500, below a header of 50. */
  beforeEach(() => {
    vi.useFakeTimers();
    document.body.innerHTML = `
      <main>
        <router-outlet></router-outlet>
        <div class="page" style="overflow-y: auto"><div style="overflow-y: auto"><p></p></div></div>
      </main>`;
    page = find('.page');
    Object.defineProperties(page, { clientHeight: { value: 500 }, scrollHeight: { value: 2000, configurable: true } });
    vi.spyOn(page, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 50));

    scrollService = TestBed.inject(ScrollService);
  });

  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    document.body.innerHTML = '';
  });

  function find(selector: string): Element {
    const element = document.querySelector(selector);
    if (!element) throw new Error(`${selector} is missing`);
    return element;
  }

  function anchorAt(top: number): Element {
    const anchor = find('p');
    vi.spyOn(anchor, 'getBoundingClientRect').mockImplementation(() => new DOMRect(0, 50 + top - page.scrollTop));
    return anchor;
  }

  it('follows a link to a place on the page without changing the address', async () => {
    anchorAt(900).id = 'prices';
    page.insertAdjacentHTML('afterbegin', '<a href="#prices"><b>Prices</b></a>');

    const isLeftToBrowser = find('b').dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }));
    await vi.advanceTimersByTimeAsync(500);

    expect([isLeftToBrowser, page.scrollTop]).toEqual([false, 900]);
  });

  it('brings one anchor after the other to its place', async () => {
    scrollService.animate({ anchor: anchorAt(900), options: { offset: 100 } });
    scrollService.animate({ anchor: document.createElement('p') });
    scrollService.animate({ anchor: 0 });

    await vi.advanceTimersByTimeAsync(200);
    expect(page.scrollTop).toBeGreaterThan(400);
    expect(page.scrollTop).toBeLessThan(800);

    await vi.advanceTimersByTimeAsync(240);
    expect(page.scrollTop).toBe(800);

    await vi.advanceTimersByTimeAsync(500);
    expect(page.scrollTop).toBe(0);
  });

  it('goes on after a scroll that failed', async () => {
    vi.spyOn(console, 'error').mockReturnValueOnce();
    scrollService.animate({ anchor: null as never });
    scrollService.animate({ anchor: 300 });
    await vi.advanceTimersByTimeAsync(500);
    expect(page.scrollTop).toBe(300);
  });

  it('gives the focus back to the link that led on, once it is there', async () => {
    const links = '<a href="#a">Home</a><a href="#b">Bills</a>';
    page.innerHTML = links;
    page.querySelector<HTMLElement>('[href="#b"]')?.focus();
    const place = scrollService.getPlace();
    page.innerHTML = '';

    if (place) scrollService.returnTo(place);
    await vi.advanceTimersByTimeAsync(50);
    page.innerHTML = links;
    await vi.advanceTimersByTimeAsync(50);

    expect(document.activeElement?.textContent).toBe('Bills');
  });

  it('holds the place that the customer came back to while the page loads, until he goes on', async () => {
    let height = 600;
    let top = 0;
    Object.defineProperties(page, {
      scrollHeight: { get: () => height },
      scrollTop: { get: () => top, set: (wanted: number) => (top = Math.min(wanted, height - 500)) },
    });
    const grow = async (to: number) => {
      height = to;
      await vi.advanceTimersByTimeAsync(20);
      return page.scrollTop;
    };

    scrollService.returnTo({ top: 900, height: 2000 });
    expect(page.scrollTop).toBe(100);
    scrollService.animate({ anchor: anchorAt(300) });
    expect([await grow(1200), await grow(1900)]).toEqual([700, 900]);

    document.dispatchEvent(new Event('pointerdown'));
    page.scrollTop = 400;
    expect(await grow(2000)).toBe(400);
  });

  it('jumps for customers who want less motion', async () => {
    vi.stubGlobal('matchMedia', () => ({ matches: true }));
    scrollService.animate({ anchor: anchorAt(900) });
    await vi.advanceTimersByTimeAsync(20);
    expect(page.scrollTop).toBe(900);
  });
});
