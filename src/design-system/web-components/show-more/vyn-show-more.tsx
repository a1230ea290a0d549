/*
 * Keeps the number of entries shown, raises it at each press of the button and tells the page the
 * new number. Loading and every new total set it back to the start.
 */
import { Component, Prop, State, Watch, h } from '@stencil/core';
import type { ButtonTheme } from '../button/vyn-button';
import { toCallback, type Callback } from '../foundation/callback';

/** The pager under a long list. It counts; the page shows the entries. */
@Component({ tag: 'vyn-show-more', styleUrl: 'vyn-show-more.scss', shadow: true })
export class VynShowMore {
  @Prop() start = 1;
  @Prop() incrementBy = 10;
  /** Shown at first; with 0, one increment */
  @Prop() initialItems = 0;
  @Prop() totalItems = 0;
  @Prop() fromLabel = 'from';
  @Prop() moreLabel = 'Show more';
  @Prop() buttonTheme: ButtonTheme = 'primary';
  @Prop() incrementCallback?: Callback<[shown: number]>;

  @State() currentlyDisplayedItems = 0;

  componentWillLoad() {
    this.reset();
  }

  /**
   * Never exceeds the total: 25 items give 10 at first, 4 items give 4. Changes to the other props
   * take effect here only at the next reset.
   */
  @Watch('totalItems')
  reset() {
    this.currentlyDisplayedItems = Math.min(this.initialItems || this.incrementBy, this.totalItems);
  }

  private readonly showMore = () => {
    const remaining = this.totalItems - this.currentlyDisplayedItems;
    if (remaining <= 0) return;
    // The last step may be smaller: from 20 of 25 it adds 5, not 10.
    this.currentlyDisplayedItems += Math.min(this.incrementBy, remaining);
    toCallback(this.incrementCallback)(this.currentlyDisplayedItems);
  };

  render() {
    return (
      <div class="component">
        <span role="status">{`${this.start} – ${this.currentlyDisplayedItems} ${this.fromLabel} ${this.totalItems}`}</span>
        <vyn-button label={this.moreLabel} theme={this.buttonTheme} onClick={this.showMore} />
      </div>
    );
  }
}
