import { DomElement } from '../dom-element';
import { create, getRequired, getRootElement } from '../dom-functions';
import { searchAndInitialize } from '../utils';

const DRAG_EVENTS = ['drag', 'dragstart', 'dragend', 'dragover', 'dragenter', 'dragleave', 'drop'];
const BORDER = 'empty-state__border';
const MODAL_BORDER = 'empty-state__border--modal';
const NO_POINTER = 'pointer-events: none;';

export function initEmptyState(): void {
  searchAndInitialize('.empty-state', (zone) => new EmptyState(zone));
}

/** A zone that takes dropped files into its file input. In a modal, all of the modal's content takes them. */
export class EmptyState extends DomElement {
  private readonly _fileInput = getRequired<HTMLInputElement>(this.element, 'input[type="file"]');
  private readonly _label = this.find('label');
  private readonly _border: Element;
  private _isDragging = false;

  constructor(zone: HTMLElement) {
    super(zone);
    const modalContent = this.hasClass('empty-state--modal') ? zone.closest<HTMLElement>('.modal__content') : null;
    const dragArea = modalContent ?? zone;
    this._border = modalContent ? createModalBorder(modalContent) : getPageBorder();

    for (const element of [zone, zone.querySelector('form'), dragArea]) {
      DRAG_EVENTS.forEach((name) => element?.addEventListener(name, keepFromBrowser));
    }
    // On the way down: the form and the zone let nothing come back up.
    const capture = { capture: true };
    for (const name of ['dragover', 'dragenter']) dragArea.addEventListener(name, () => this._highlight(true), capture);
    for (const name of ['dragend', 'drop']) dragArea.addEventListener(name, () => this._highlight(false), capture);
    dragArea.addEventListener('dragleave', (event) => staysIn(dragArea, event) || this._highlight(false), capture);
    dragArea.addEventListener('drop', (event) => this._takeFiles(event), capture);
    this._fileInput.addEventListener('change', () => this._markFiles());
  }

  get files(): FileList | null {
    return this._fileInput.files;
  }

  private _highlight(dragging: boolean): void {
    if (dragging === this._isDragging) return;
    this._isDragging = dragging;
    this._label?.setAttribute('style', dragging ? NO_POINTER : '');
    this.classes.toggle('is-active', dragging);
    this._border.classList.toggle('is-active', dragging);
  }

  private _takeFiles({ dataTransfer }: DragEvent): void {
    if (!dataTransfer?.files.length) return; // a text or a link takes no file away
    this._fileInput.files = dataTransfer.files;
    this._markFiles();
  }

  private _markFiles(): void {
    this.classes.toggle('has-files', !!this.files?.length);
  }
}

function createModalBorder(modalContent: HTMLElement): Element {
  const body = getRequired(modalContent, '.modal__body');
  body.setAttribute('style', NO_POINTER);
  return body.appendChild(create('div', `${BORDER} ${MODAL_BORDER}`));
}

/** All zones of a page share one. */
function getPageBorder(): Element {
  const root = getRootElement();
  const shared = root.querySelector(`.${BORDER}:not(.${MODAL_BORDER})`);
  return shared ?? root.appendChild(create('div', BORDER));
}

/** Moving from one part of the area to another is told as leaving too. */
function staysIn(area: Element, { relatedTarget }: DragEvent): boolean {
  return relatedTarget instanceof Node && area.contains(relatedTarget);
}

/** It would open a dropped file itself. */
function keepFromBrowser(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}
