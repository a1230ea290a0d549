import glyphs from '../../../../generated/icons/glyphs.json';
import { type FlipDirection, flipOf } from './flip';
import css from './vyn-icon.scss?tag=vyn-icon';

/** An empty one draws nothing. */
export type IconName = `icon-${keyof typeof glyphs}` | '';

const defaults = {
  /** The glyph's class, "icon-" included */
  iconName: '',
  /** A class of the palette; without one the glyph has the colour of the text around it */
  colorClass: '',
  /** 1 to 6: 16, 24, 32, 40, 48 and 56 px */
  size: 1,
  /** Mirrors the glyph, once: a later direction changes nothing */
  flip: 'none' as FlipDirection,
  /** Scales the glyph out of sight */
  hidden: false,
  srHint: '',
};
type Name = keyof typeof defaults;

const names = Object.keys(defaults) as Name[];
const attributeOf = (name: Name) => name.replace(/[A-Z]/, (letter) => `-${letter.toLowerCase()}`);

const characters = new Map(
  Object.entries(glyphs).map(([name, number]) => [`icon-${name}`, `'${String.fromCodePoint(0xe000 + number)}'`]),
);
const look = sheetOf(css());

/**
 * One glyph of the icon font. It draws at once and needs no other element, so that it never comes later than the text
 * beside it: the other elements wait until the first page stands.
 */
class VynIcon extends HTMLElement {
  static readonly observedAttributes = names.map(attributeOf);

  private readonly props = { ...defaults };
  private readonly glyph = document.createElement('span');
  private readonly hint = document.createElement('span');

  static {
    for (const name of names) {
      Object.defineProperty(this.prototype, name, {
        get(this: VynIcon) {
          return this.props[name];
        },
        set(this: VynIcon, value: unknown) {
          Object.assign(this.props, { [name]: value });
          if (this.isConnected) this.draw();
        },
      });
    }
  }

  constructor() {
    super();
    this.glyph.setAttribute('aria-hidden', 'true');
    this.hint.className = 'sr-only';
    const root = this.attachShadow({ mode: 'open' });
    root.adoptedStyleSheets = [look];
    root.append(this.glyph, this.hint);
    queueMicrotask(() => (this.glyph.style.transform = flipOf(this.props.flip)));
  }

  /** Once, when its props are there. */
  connectedCallback() {
    this.draw();
  }

  attributeChangedCallback(attribute: string, _before: string | null, text: string | null) {
    const name = names.find((name) => attributeOf(name) === attribute);
    if (name) Object.assign(this, { [name]: text === null ? defaults[name] : parse(text, typeof defaults[name]) });
  }

  private draw() {
    const { iconName, colorClass, size, hidden, srHint } = this.props;
    this.glyph.className = ['icon', iconName, colorClass, `s${size}`, hidden && 'out'].filter(Boolean).join(' ');
    // Not by a style sheet: each icon would bring the rules of all glyphs into the page.
    this.glyph.style.setProperty('--glyph', characters.get(iconName) ?? '');
    this.hint.textContent = srHint;
  }
}

function parse(text: string, type: string): string | number | boolean {
  if (type === 'number') return Number(text);
  return type === 'boolean' ? text !== 'false' : text;
}

function sheetOf(rules: string): CSSStyleSheet {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(rules);
  return sheet;
}

/** Call it before a page with icons is drawn. Its plain elements with the class "icon" take the glyphs' classes too. */
export function defineIcon(): void {
  if (customElements.get('vyn-icon')) return;
  customElements.define('vyn-icon', VynIcon);
  const rules = [...characters].map(([name, character]) => `.${name}{--glyph:${character}}`);
  document.adoptedStyleSheets.push(sheetOf(rules.join('')));
}
