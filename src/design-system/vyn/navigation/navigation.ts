/*
 * Opens and closes the parts of the page header in answer to clicks on its links and its
 * hamburger. A click is turned into a NavigationTarget, set against the link that is active in the
 * same row, and handed to the section functions, which do the moving. The active class on links
 * and hamburger is the state from which the next step is worked out; no field stores what is open.
 * While something is marked as opened, a press outside the header calls close(), which closes one
 * part per call.
 */
import { DomElement } from '../dom-element';
import { getOrDetached, hasClass, isHidden } from '../dom-functions';
import { OPEN } from '../expanded';
import { Listeners, passesThrough } from '../listeners';
import { SearchInput } from '../search/search-input';
import { searchAndInitialize } from '../utils';
import {
  FOLD_TIME,
  NavigationTarget,
  closeSection,
  hideColumns,
  openSection,
  settleSection,
  showColumns,
} from './sections';
import { ACTIVE, setActive } from './toggles';

const HEADER_LINK = '.nav-link--header';

export function initNavigation(): void {
  searchAndInitialize('.nav', (element) => new Navigation(element));
}

/** The page header: a top bar with sections, the main entries, their menu on a phone, and the search. */
export class Navigation extends DomElement {
  private readonly _level0 = getOrDetached(this.element, '.nav__level0');
  private readonly _level0Panel = getOrDetached(this._level0, '.nav__subnav');
  private readonly _level0Links = [...this._level0.querySelectorAll<HTMLElement>(`.nav-link${HEADER_LINK}`)];
  private readonly _mainNavigation = getOrDetached(this.element, '.nav__level1 .nav__mainnav');
  private readonly _mainLinks = [...this._mainNavigation.querySelectorAll<HTMLElement>(HEADER_LINK)];
  private readonly _mobileMenu = getOrDetached(this._mainNavigation, '.nav__primary');
  private readonly _hamburger = getOrDetached(this.element, '.nav-hamburger');
  private readonly _outsideListeners = new Listeners();

  constructor(element: HTMLElement) {
    super(element);
    listen(this._level0Links, (link) => this._toggleLevel0(link));
    listen(this._mainLinks, (link) => this._toggleEntry(link));
    listen([this._hamburger], () => this._toggleMenu());

    const searches = [...element.querySelectorAll<HTMLElement>('.search__input')].map((one) => new SearchInput(one));
    // The desktop search is the one whose element carries the class itself or is a direct child of
    // an element that does.
    const desktopSearch = searches.find((search) => search.element.matches('.search--desktop, .search--desktop > *'));
    getOrDetached(element, '.nav-search').addEventListener('click', () => desktopSearch?.open());
  }

  /** Closes the open main entry, else the menu, else the open section of the top bar. */
  close(): void {
    const target = this._openTarget();
    if (!target) return;

    setActive(target.link, false);
    if (!this._isMobile) hideColumns(target.section);
    // Folds the section itself even for the top bar, where a toggle would fold the shared panel;
    // the panel then loses its open class when the section is shut.
    closeSection({ ...target, folds: 'section' });
    this._markOpened(false);
  }

  /**
   * The layout is read from whether the hamburger is hidden, anew at each use, so a resized window
   * counts from the next press on.
   */
  private get _isMobile(): boolean {
    return !isHidden(this._hamburger, true);
  }

  private _toggleLevel0(link: HTMLElement): void {
    const target = this._level0Target(link);
    // The top bar does not unfold on a phone, and a link whose data-toggle matches no id has
    // nothing to open.
    if (this._isMobile || !target.section) return;

    const previousLink = activeOf(this._level0Links);
    const previous = previousLink && this._level0Target(previousLink);
    // They share one panel, so a section that is still closing in it has to make way.
    for (const section of this._level0.querySelectorAll<HTMLElement>(`.nav-section.${OPEN}`)) {
      if (section !== target.section && section !== previous?.section) settleSection(section, false);
    }
    this._toggle(target, previous);
  }

  private _toggleEntry(link: HTMLElement): void {
    const previousLink = activeOf(this._mainLinks);
    this._toggle(entryTarget(link), previousLink && entryTarget(previousLink));
  }

  private _toggle(target: NavigationTarget, previous?: NavigationTarget): void {
    // Must be read before the marks change below, as they are what it depends on.
    const opens = !hasClass(target.link, ACTIVE);
    const isDesktop = !this._isMobile;
    // Pressing the active link closes its own part; pressing another one closes the part that was
    // open before, if there is one.
    const leaving = opens ? previous : target;

    if (leaving) {
      setActive(leaving.link, false);
      hideColumns(leaving.section);
      closeSection(leaving);
    }
    if (opens) {
      setActive(target.link, true);
      // On a desktop the new section waits the 300 ms in which the previous one folds. On a phone
      // both move at once.
      openSection(target, isDesktop && previous?.section ? FOLD_TIME : 0);
      // Has to follow openSection, which cancels the plans of the section and would take the
      // column steps with them.
      showColumns(target.section);
    }
    // On a phone the hamburger alone decides about the menu, so an entry leaves its mark
    // untouched.
    if (isDesktop) this._markOpened(opens);
  }

  /** An open entry stays open in the closed menu. */
  private _toggleMenu(): void {
    const opens = !hasClass(this._hamburger, ACTIVE);
    if (opens) openSection(this._menuTarget());
    else closeSection(this._menuTarget());
    this._markOpened(opens);
  }

  private _markOpened(opened: boolean): void {
    this._mobileMenu.classList.toggle(OPEN, opened);
    this._mobileMenu.parentElement?.classList.toggle(OPEN, opened);
    setActive(this._hamburger, opened);
    // Cleared in both cases, so that several openings in a row leave one watch and not one for
    // each.
    this._outsideListeners.clear();
    // No delay is needed here: the links and the hamburger lie inside the header, so the press
    // that opens a part passes through it and is ignored.
    if (opened) this._outsideListeners.onPress((event) => passesThrough(event, this.element) || this.close());
  }

  private _openTarget(): NavigationTarget | undefined {
    const mainLink = activeOf(this._mainLinks);
    if (mainLink) return entryTarget(mainLink);
    // The hamburger is marked active on a desktop too, although hidden. Without the layout check,
    // close() would fold the whole menu there instead of the top bar's section.
    if (this._isMobile && hasClass(this._hamburger, ACTIVE)) return this._menuTarget();
    const level0Link = activeOf(this._level0Links);
    return level0Link && this._level0Target(level0Link);
  }

  private _level0Target(link: HTMLElement): NavigationTarget {
    // Comparing ids spares building a selector from the attribute, so its value needs no escaping.
    // Without a match the section stays undefined.
    const section = [...this._level0.querySelectorAll<HTMLElement>('[id]')].find(
      ({ id }) => id === link.dataset.toggle,
    );
    return { link, container: this._level0Panel, section, folds: 'container' };
  }

  private _menuTarget(): NavigationTarget {
    return { link: this._hamburger, container: this._mainNavigation, section: this._mobileMenu, folds: 'section' };
  }
}

function listen(toggles: HTMLElement[], onClick: (toggle: HTMLElement) => void): void {
  for (const toggle of toggles) {
    // Takes over the state that the markup came with, so a link rendered as active counts as the
    // open one at the first press.
    setActive(toggle, hasClass(toggle, ACTIVE));
    toggle.addEventListener('click', () => onClick(toggle));
  }
}

function activeOf(links: HTMLElement[]): HTMLElement | undefined {
  return links.find((link) => hasClass(link, ACTIVE));
}

/**
 * The link has to be a direct child of its entry, because body and footer are looked up from the
 * link's parent.
 */
function entryTarget(link: HTMLElement): NavigationTarget {
  const entry = link.parentElement;
  return {
    link,
    container: entry,
    section: entry?.querySelector<HTMLElement>('.nav-body'),
    footer: entry?.querySelector<HTMLElement>('.nav-footer'),
    folds: 'section',
  };
}
