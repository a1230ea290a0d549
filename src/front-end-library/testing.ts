import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { inject, Injectable, provideEnvironmentInitializer, Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService, TranslationObject } from '@ngx-translate/core';
import libraryTexts from './texts/en.json';
import { TrackingEvent } from './tracking/tracking-event';
import { TrackingService } from './tracking/tracking.service';

export * from './back-end.testing';

/** A back end that the test answers for, analytics that it reads, and the library's English with the given tables. */
export const provideCardSurroundings = (...tables: TranslationObject[]) => [
  provideHttpClient(),
  provideHttpClientTesting(),
  provideTranslateService(),
  { provide: TrackingService, useExisting: RecordedTracking },
  provideEnvironmentInitializer(() => {
    const translateService = inject(TranslateService);
    [libraryTexts, ...tables].forEach((table) => translateService.setTranslation('en', table, true));
    translateService.use('en');
  }),
];

/**
 * A card as the customer meets it. Every function brings the view up to date, so there is nothing to wait for.
 * Controls go by their text or label, or else by a selector.
 */
export function openCard(component: Type<unknown>, inputs: Record<string, unknown> = {}) {
  const fixture = TestBed.createComponent(component);
  const element: HTMLElement = fixture.nativeElement;

  function find<Found extends HTMLElement = HTMLElement>(selector: string): Found | null {
    TestBed.tick();
    return element.querySelector<Found>(selector);
  }

  function control(name: string): HTMLElement {
    TestBed.tick();
    const controls = [...element.querySelectorAll<HTMLElement>('a, button, input, select, textarea')];
    const found = controls.find((control) => namesOf(control).includes(name)) ?? find(name);
    if (!found) throw new Error(`No "${name}" among ${JSON.stringify(controls.flatMap(namesOf))}`);
    return found;
  }

  function setInputs(values: Record<string, unknown>): void {
    Object.entries(values).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    TestBed.tick();
  }

  setInputs(inputs);
  return {
    fixture,
    find,
    setInputs,
    leave: () => fixture.destroy(),
    state: () => find('qox-card')?.dataset['state'],
    /** What stands below the title, unless a selector names something else. */
    text: (selector = '.body-section') => textOf(find(selector)),
    /** By their names. */
    icons(selector = 'vyn-icon, .icon'): (string | undefined)[] {
      TestBed.tick();
      return [...element.querySelectorAll<HTMLElement>(selector)].map(iconOf);
    },
    /** Each as "action location category label". */
    events: () => {
      TestBed.tick();
      return TestBed.inject(RecordedTracking).events;
    },
    press(name: string): void {
      control(name).click();
      TestBed.tick();
    },
    /** Fills a field and leaves it. */
    type(name: string, value: string): void {
      const field = Object.assign(control(name), { value });
      ['input', 'change', 'blur'].forEach((type) => field.dispatchEvent(new Event(type, { bubbles: true })));
      TestBed.tick();
    },
  };
}

@Injectable({ providedIn: 'root' })
class RecordedTracking extends TrackingService {
  readonly events: string[] = [];

  override trackEvent({ action, location, category, label, interactionType }: TrackingEvent): void {
    this.events.push([action, location, category, label, interactionType].filter(Boolean).join(' '));
  }
}

function namesOf(control: HTMLElement & { labels?: Iterable<HTMLElement> | null }): string[] {
  const texts = [control, ...(control.labels ?? [])].map(textOf);
  return [...texts, control.getAttribute('aria-label') ?? ''].filter(Boolean);
}

/** Two ways to name one: a property and a class. */
const iconOf = (icon: HTMLElement & { iconName?: string }) =>
  icon.iconName ?? icon.className.match(/icon-\w[\w-]*/)?.[0];

/** As one reads it: without what only keeps a word on one line. */
function textOf(node: Node | null): string {
  if (!node || node instanceof Comment) return '';
  const text = node instanceof Text ? node.data : [...node.childNodes].map(textOf).join(' ');
  return text.replaceAll('\u2060', '').replace(/\s+/g, ' ').trim();
}
