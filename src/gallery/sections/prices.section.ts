import { Component } from '@angular/core';
import { VynPrice, VynRibbon } from '@design-system';

@Component({
  selector: 'care-prices-section',
  imports: [VynPrice, VynRibbon],
  template: `
    <div class="examples">
      <h3>Price</h3>
      <vyn-price amount="0.5" size="3" period="/SMS" srHint="50 Rappen pro SMS" />
      <vyn-price amount="19.9" size="5" period="/Mt." srHint="19 Franken 90 pro Monat" />
      <vyn-price amount="59" size="6" period="/Mt." srHint="59 Franken pro Monat" />
      <vyn-price amount="120" size="9" period="/Mt." srHint="120 Franken pro Monat" />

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
