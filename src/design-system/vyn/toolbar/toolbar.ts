import { motionTime } from '../../web-components/foundation/motion';
import { DomElement } from '../dom-element';

const SHOWN = 'item--show';
const FIRST_ITEM_DELAY = 100;
const ITEM_INTERVAL = 50;

/** Shows its items one after another, and hides them the other way round. */
export class Toolbar extends DomElement {
  show(): void {
    inTurn(this._items, (item) => item.classList.add(SHOWN));
  }

  hide(): void {
    inTurn(this._items.reverse(), (item) => item.classList.remove(SHOWN));
  }

  toggle(): void {
    if (this.find(`.${SHOWN}`)) this.hide();
    else this.show();
  }

  private get _items(): Element[] {
    return [...this.element.querySelectorAll('.toolbar__item')];
  }
}

function inTurn(items: Element[], change: (item: Element) => void): void {
  items.forEach((item, index) => setTimeout(() => change(item), motionTime(FIRST_ITEM_DELAY + ITEM_INTERVAL * index)));
}
