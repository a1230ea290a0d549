/*
 * Builds a message bar, puts it into a container and removes it again after a click. The click
 * listener on the whole bar runs the message callback and closes unless that returns false, while
 * the close button has a listener of its own that runs the cancel callback instead. Closing
 * happens in two steps: the open class goes at once, the element 300 ms later.
 */
import { DomElement } from '../dom-element';
import { Listeners } from '../listeners';

const OPEN = 'notification--open';
const CLOSING_TIME = 300;

type NotificationCallback = (notification: NotificationHeader) => unknown;

/** Adds a bar to the element with this id. The message is markup: escape what comes from outside. */
export function showOnHeader(
  containerId: string,
  message = '',
  messageClickCallback?: NotificationCallback,
  cancelCallback?: NotificationCallback,
  additionalClass?: string,
): NotificationHeader {
  const container = document.getElementById(containerId);
  if (!container) throw new Error(`Could not find the container with id ${containerId}`);

  const notification = new NotificationHeader();
  if (additionalClass) notification.addClass(additionalClass);
  notification.message = message;
  notification.messageClickCallback = messageClickCallback;
  notification.cancelCallback = cancelCallback;
  // Appended before it opens, so that listeners on the container can hear "opened". The message is
  // set earlier still, so a rejected one leaves nothing in the page.
  container.append(notification.element);
  notification.open();
  return notification;
}

/** A bar with a message and a close button. Fires "opened" and "closed". */
export class NotificationHeader extends DomElement {
  private readonly _body = new DomElement('div').addClass('notification__body');
  private readonly _closeButton = createCloseButton();
  private readonly _closeListeners = new Listeners();
  private _messageClickCallback?: NotificationCallback;
  private _cancelCallback?: NotificationCallback;

  constructor() {
    super('div');
    const content = new DomElement('div').addClass('notification__content');
    content.appendChild(this._body).appendChild(this._closeButton);
    this.addClass('notification-header').addClass(OPEN).appendChild(content);
    this.addEventListener('click', (event) => {
      event.preventDefault();
      // Only the value false keeps the bar: a callback that returns undefined or 0, or no callback
      // at all, lets it close.
      if (this._messageClickCallback?.(this) !== false) this.close();
    });
  }

  set message(markup: string) {
    this._body.setHtml(markup);
  }

  /** Returning false keeps the bar open. */
  set messageClickCallback(callback: NotificationCallback | undefined) {
    this._messageClickCallback = callback;
  }

  set cancelCallback(callback: NotificationCallback | undefined) {
    this._cancelCallback = callback;
  }

  open(): void {
    this.addClass(OPEN);
    // Clearing first keeps a repeated open() from running the cancel callback twice for one click.
    this._closeListeners.clear().add(this._closeButton.element, 'click', (event) => {
      event.preventDefault();
      // Otherwise the click would go on to the bar and run the message callback as well.
      event.stopPropagation();
      this._cancelCallback?.(this);
      this.close();
    });
    this.dispatchEvent('opened');
  }

  close(): void {
    this.removeClass(OPEN);
    this._closeListeners.clear();
    setTimeout(() => this.element.remove(), CLOSING_TIME);
    this.dispatchEvent('closed');
  }
}

function createCloseButton(): DomElement {
  // The icon is hidden from screen readers, so the label gives the button its name.
  return new DomElement('button')
    .setAttribute('class', 'notification__close notification-cancel')
    .setAttribute('aria-label', 'Close')
    .setHtml('<i class="icon icon-022-close" aria-hidden="true"></i>');
}
