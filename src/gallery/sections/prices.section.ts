import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';

@Component({
  selector: 'care-prices-section',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <div class="examples">
      <h3>Price</h3>
      <vyn-price amount="0.5" size="3" period="/SMS" sr-hint="50 Rappen pro SMS" />
      <vyn-price amount="19.9" size="5" period="/Mt." sr-hint="19 Franken 90 pro Monat" />
      <vyn-price amount="59" size="6" period="/Mt." sr-hint="59 Franken pro Monat" />
      <vyn-price amount="120" size="9" period="/Mt." sr-hint="120 Franken pro Monat" />

      <h3>Ribbon</h3>
      <vyn-ribbon label="Aktion"><p>Internet</p></vyn-ribbon>
      <vyn-ribbon label="Neu" position="left" size="small"><p>TV</p></vyn-ribbon>
      <vyn-ribbon label="Beliebt" design="bookmark" size="large"><p>Mobile</p></vyn-ribbon>
      <vyn-ribbon label="Neu" design="bookmark" position="left" size="small"><p>Prepaid</p></vyn-ribbon>
    </div>
  `,
  styles: `
    p {
      display: grid;
      place-items: center;
      margin: 0;
      background: var(--ground);
    }
  `,
})
export default class PricesSection {}
