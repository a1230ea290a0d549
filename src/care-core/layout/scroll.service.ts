import { Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { fromEvent, merge } from 'rxjs';
import { getPageElement } from './page-element';
import { prefersReducedMotion } from './reduced-motion';

export enum ScrollSpeed {
  /** How long a scroll takes, in milliseconds. */
  Speed_400 = 400,
}

export enum ScrollEasing {
  EaseOutCubic = 'easeOutCubic',
}

interface ScrollAnchorOptions {
  speed?: ScrollSpeed;
  easing?: ScrollEasing;
  /** Pixels that stay free above the anchor. */
  offset?: number;
  /** The address stays as it is. */
  updateURL?: false;
}

interface ScrollAnchor {
  /** An element, or a position on the current page. */
  anchor: Element | number;
  options?: ScrollAnchorOptions;
}

/** How far a page is scrolled, how high it is altogether, and the text of the link or button that led on. */
export interface ScrollPlace {
  top: number;
  height: number;
  link?: string | null;
}

/** In milliseconds. */
const LOADING_TIME = 5_000;

/** Every page scrolls inside an element of its own, so the document never does. */
@Injectable({ providedIn: 'root' })
export class ScrollService {
  private lastScroll = Promise.resolve();
  /** The page that the customer has come back to, until he goes on from his place. */
  private pageAtRest: Element | null = null;

  constructor() {
    fromEvent(document, 'click')
      .pipe(takeUntilDestroyed())
      .subscribe((event) => this.followLinkWithinPage(event));
    merge(
      ...['pointerdown', 'wheel', 'keydown'].map((type) => fromEvent(document, type, { capture: true, passive: true })),
    )
      .pipe(takeUntilDestroyed())
      .subscribe(() => (this.pageAtRest = null));
  }

  getPlace(): ScrollPlace | null {
    const page = getPageElement();
    return (
      page && {
        top: page.scrollTop,
        height: page.scrollHeight,
        link: page.querySelector(':focus')?.textContent,
      }
    );
  }

  /**
   * Shows the place where the customer left the page. What the page still loads makes it longer and moves the rest, so
   * the place is taken again until the page is as high as it was. The focus returns to its link once that is there.
   */
  returnTo({ top, height, link }: ScrollPlace): void {
    const page = (this.pageAtRest = getPageElement());
    if (!page) return;

    const end = performance.now() + LOADING_TIME;
    let heightNow = 0;
    const follow = () => {
      if (this.pageAtRest !== page) return;
      if (page.scrollHeight !== heightNow) {
        heightNow = page.scrollHeight;
        page.scrollTop = top;
      }
      const links = link ? [...page.querySelectorAll<HTMLElement>('a, button, [role=link]')] : [];
      const found = links.find(({ textContent }) => textContent === link);
      // What slides in can't hold the focus from the start.
      if (found?.matches(':focus')) link = null;
      else found?.focus({ preventScroll: true });
      if ((link || heightNow < height) && performance.now() < end) requestAnimationFrame(follow);
    };
    follow();
  }

  /** One scroll follows the other: this one starts when those asked for before have ended, or failed. */
  animate({ anchor, options = {} }: ScrollAnchor): void {
    this.lastScroll = this.lastScroll
      .then(() => this.scroll(anchor, options))
      .catch((error: unknown) => console.error(error));
  }

  /** The address stays as it is. */
  private followLinkWithinPage(event: Event): void {
    const link = event.target instanceof Element && event.target.closest<HTMLAnchorElement>('a[href^="#"]');
    const anchor = link && document.getElementById(link.hash.slice(1));
    if (!anchor || event.defaultPrevented) return;
    event.preventDefault();
    this.animate({ anchor });
  }

  private async scroll(
    anchor: Element | number,
    { speed = ScrollSpeed.Speed_400, offset = 0 }: ScrollAnchorOptions,
  ): Promise<void> {
    const start = await nextFrame();
    const page = typeof anchor === 'number' ? getPageElement() : scrollingAncestor(anchor);
    // What the address names was shown with the first visit.
    if (!page || page === this.pageAtRest) return;

    const from = page.scrollTop;
    const distance = (typeof anchor === 'number' ? anchor - from : topWithin(page, anchor)) - offset;
    const duration = prefersReducedMotion() ? 0 : speed;
    for (let elapsed = 0; elapsed < duration; elapsed = (await nextFrame()) - start) {
      page.scrollTop = from + distance * easeOutCubic(elapsed / duration);
    }
    page.scrollTop = from + distance;
  }
}

const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));

function scrollingAncestor(element: Element): Element | null {
  const parent = element.parentElement;
  if (!parent || scrollsVertically(parent)) return parent;
  return scrollingAncestor(parent);
}

/** A table that only scrolls sideways says "auto" too. */
const scrollsVertically = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

const topWithin = (page: Element, element: Element) =>
  element.getBoundingClientRect().top - page.getBoundingClientRect().top;

const easeOutCubic = (progress: number) => 1 - (1 - progress) ** 3;
