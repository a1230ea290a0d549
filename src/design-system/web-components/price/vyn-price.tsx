import { Component, Prop, h } from '@stencil/core';

const LARGEST_HEADING = 6;

/** An amount of francs, with a dash for missing francs or centimes. */
@Component({ tag: 'vyn-price', styleUrl: 'vyn-price.scss', shadow: true })
export class VynPrice {
  @Prop() amount = 0;
  @Prop() period = '';
  /** 1 (smallest) to 9 */
  @Prop() size = 2;
  /** What screen readers say in place of the drawn price */
  @Prop() srHint = '';

  render() {
    const sizeClass = this.size > LARGEST_HEADING ? `text-d${10 - this.size}` : `text-h${7 - this.size}`;
    return [
      <span class={{ component: true, [sizeClass]: true, integer: Number.isInteger(this.amount) }} aria-hidden="true">
        {formatAmount(this.amount)}
        <span class="period">{this.period}</span>
      </span>,
      <span class="sr-only">{this.srHint}</span>,
    ];
  }
}

function formatAmount(amount: number): string {
  const centimes = Math.round(amount * 100);
  const text = (centimes / 100).toFixed(2);
  return text.endsWith('.00') ? text.replace(/00$/, '–') : text.replace(/^0/, '–');
}
