import { Component } from '@angular/core';
import { LinkModel } from '@care-core';
import {
  AccordionComponent,
  CollapsibleComponent,
  CollapsibleHintComponent,
  RelatedTopicsComponent,
  ScrollToTopComponent,
} from '@care-ui';

const tracking = { trackingLocation: 'gallery', trackingProductCategory: 'gallery', trackingLabel: 'link' };

@Component({
  selector: 'care-disclosure-section',
  imports: [
    AccordionComponent,
    CollapsibleComponent,
    CollapsibleHintComponent,
    RelatedTopicsComponent,
    ScrollToTopComponent,
  ],
  template: `
    <div class="column">
      <care-accordion
        isExpanded
        accordionTitle="Login & Passwort"
        accordionSubtitle="anna.muster@mail.example"
        iconClass="icon-account"
      >
        <div accordion-content>
          <p>Ihr Passwort ist 214 Tage alt.</p>
          <care-collapsible>
            <span collapsible-title>Weitere Informationen</span>
            <p collapsible-content>Ein gutes Passwort ist lang und gilt nur an einem Ort.</p>
          </care-collapsible>
          <care-collapsible-hint nrOfHint="1" disclaimer="Ohne Gewähr." />
          <care-collapsible-hint
            nrOfHint="2"
            disclaimer="Verbindungen im Ausland erscheinen bis zu 30 Tage später in Ihrem Verbrauch."
          />
          <care-accordion compactDisplay accordionTitle="Frühere Anmeldungen">
            <p accordion-content>Gestern, 18:04 Uhr</p>
          </care-accordion>
        </div>
      </care-accordion>
      <care-accordion
        accordionId="bill-address"
        accordionTitle="Rechnungsadresse"
        accordionSubtitle="Musterweg 1, 3000 Musterstadt"
        iconClass="icon-bill"
      >
        <care-related-topics accordion-content [linkList]="topics" />
      </care-accordion>
    </div>
    <care-scroll-to-top />
  `,
})
export default class DisclosureSection {
  protected readonly topics: LinkModel[] = [
    { ...tracking, labelKey: 'Internet Security', url: 'gallery/hub' },
    { ...tracking, labelKey: 'Geschwindigkeit Ihres Anschlusses prüfen und erhöhen', url: 'gallery/hub' },
  ];
}
