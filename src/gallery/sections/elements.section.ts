import { Component } from '@angular/core';
import {
  VynAccordion,
  VynAccordionItem,
  VynAccordionItemBody,
  VynAccordionItemHeader,
  VynButton,
  VynButtonGroup,
  VynShowMore,
  VynStickerCircle,
  VynTextTruncate,
} from '@design-system';

@Component({
  selector: 'care-elements-section',
  imports: [
    VynAccordion,
    VynAccordionItem,
    VynAccordionItemBody,
    VynAccordionItemHeader,
    VynButton,
    VynButtonGroup,
    VynShowMore,
    VynStickerCircle,
    VynTextTruncate,
  ],
  template: `
    <div class="examples">
      <h3>Button</h3>
      <vyn-button-group>
        <vyn-button label="Speichern" />
        <vyn-button label="Bestellen" theme="confirm" iconName="icon-check-mark" iconSize="2" />
        <vyn-button label="Verwerfen" theme="secondary" />
      </vyn-button-group>
      <vyn-button-group layout="fill">
        <vyn-button label="Senden" disabled />
        <vyn-button theme="transparent" iconName="icon-copy" iconSize="2" srHint="Passwort kopieren" />
      </vyn-button-group>
      <div class="night"><vyn-button label="Mehr erfahren" background="dark" href="gallery" /></div>

      <h3>Accordion</h3>
      <vyn-accordion>
        <vyn-accordion-item open>
          <vyn-accordion-item-header>Mobile-Abo</vyn-accordion-item-header>
          <vyn-accordion-item-body>Telefonieren und surfen, auch im Ausland.</vyn-accordion-item-body>
        </vyn-accordion-item>
        <vyn-accordion-item>
          <vyn-accordion-item-header>Prepaid</vyn-accordion-item-header>
          <vyn-accordion-item-body>Sie bezahlen nur, was Sie brauchen.</vyn-accordion-item-body>
        </vyn-accordion-item>
      </vyn-accordion>
      <vyn-accordion arrowPosition="left">
        <vyn-accordion-item>
          <vyn-accordion-item-header>Ansage aufnehmen</vyn-accordion-item-header>
          <vyn-accordion-item-body>Rufen Sie Ihre VOXILO an.</vyn-accordion-item-body>
        </vyn-accordion-item>
      </vyn-accordion>

      <h3>Cut text, pager, sticker</h3>
      <vyn-text-truncate>Name: Anna Katharina Muster-Beispielmann von Musterhausen</vyn-text-truncate>
      <vyn-show-more totalItems="45" incrementBy="20" fromLabel="von" moreLabel="20 weitere anzeigen" />
      <vyn-sticker-circle top="0" left="0" bgColorClass="tl-navy" srHint="Neu im Angebot">
        <b slot="text">Neu</b>
      </vyn-sticker-circle>
    </div>
  `,
  styles: `
    .night {
      padding: var(--space-4);
      background: var(--night);
    }
  `,
})
export default class ElementsSection {}
