/*
 * Opens and closes sections on a click on their toggle. The class on the section is the state:
 * _onClick() reads it to find the open section, and toggleSection() flips it along with the
 * toggle's mark. The body slides on its own time, and gets its final state only at the end of the
 * slide.
 */
import { DomElement } from '../dom-element';
import { css, hasClass, parentWithClass } from '../dom-functions';
import { OPEN, markExpanded, markToggleExpanded } from '../expanded';
import { Listeners } from '../listeners';
import { slideOpen, slideShut } from '../slide';
import { searchAndInitialize } from '../utils';

export function initAccordion(): void {
  searchAndInitialize('.accordion', (accordion) => new Accordion(accordion));
}

/** Sections of which one is open at a time, or any number with the class "accordion__keep-open". */
export class Accordion extends DomElement {
  /** The style sheet makes it invisible at the widths where the accordion is off. */
  private readonly _hiddenIndicator?: DomElement;
  private readonly _listeners = new Listeners();

  constructor(accordion: HTMLElement) {
    super(accordion);
    if (accordion.className.includes('accordion--hidden-')) {
      this._hiddenIndicator = new DomElement('input').setAttribute('type', 'hidden').addClass('js-hidden');
      this.appendChild(this._hiddenIndicator);
    }
    for (const toggle of accordion.querySelectorAll('.accordion__toggle')) {
      const section = parentWithClass(toggle.parentElement, 'accordion__item');
      if (!section) continue;
      // The markup may have a section open from the start, so the toggle takes its state from
      // there.
      markToggleExpanded(toggle, hasClass(section, OPEN));
      this._listeners.add(toggle, 'click', () => this._onClick(section));
    }
  }

  destroy(): void {
    this._listeners.clear();
  }

  private _onClick(section: Element): void {
    // Asked on each click, since the width of the page may have changed in between.
    if (this._hiddenIndicator && css(this._hiddenIndicator.element, 'visibility') !== 'visible') return;

    const open = this.element.querySelector(`.accordion__item.${OPEN}`);
    // The clicked section is left out here: toggled twice, it would close and open again instead
    // of just closing.
    if (open && open !== section && !this.hasClass('accordion__keep-open')) toggleSection(open);
    toggleSection(section);
  }
}

function toggleSection(section: Element): void {
  const open = !hasClass(section, OPEN);
  const toggle = section.querySelector('.accordion__toggle');
  const body = section.querySelector<HTMLElement>('.accordion__collapse');
  if (toggle) markToggleExpanded(toggle, open);
  if (body) void moveBody(body, open); // first: it starts from the look that the section's class still gives it
  section.classList.toggle(OPEN, open);
}

async function moveBody(body: HTMLElement, open: boolean): Promise<void> {
  const slide = open ? slideOpen : slideShut;
  // A slide that gives a falsy result changes nothing more here. With two quick clicks, the first
  // must not mark the body open after the second has begun to close it.
  if (!(await slide(body, { styles: { opacity: open ? '1' : '0' } }))) return;
  markExpanded(body, open);
  // A fixed height would not follow content that grows or wraps later.
  if (open) body.style.height = 'auto';
}
