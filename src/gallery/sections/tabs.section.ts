import { Component, signal } from '@angular/core';
import { VynDummy, VynNumericStepper, VynScrollToTop, VynTabs, VynTabsItem } from '@design-system';

@Component({
  selector: 'care-tabs-section',
  imports: [VynDummy, VynNumericStepper, VynScrollToTop, VynTabs, VynTabsItem],
  template: `
    <div class="examples">
      <h3>Tabs</h3>
      <vyn-tabs [changeCallback]="onTab">
        <vyn-tabs-item label="Mobile" iconName="icon-smartphone">Zwei Abos und eine Prepaid-Karte.</vyn-tabs-item>
        <vyn-tabs-item label="Internet" iconName="icon-wlan">Ein Anschluss mit 1 Gbit/s.</vyn-tabs-item>
        <vyn-tabs-item label="TV" iconName="icon-tv">Eine Box im Wohnzimmer.</vyn-tabs-item>
        <vyn-tabs-item label="Festnetz" iconName="icon-handset" disabled />
        <vyn-tabs-item label="E-Mail" iconName="icon-e-mail">Drei Adressen.</vyn-tabs-item>
      </vyn-tabs>
      <p>Gewechselt zu: {{ tab() }}</p>

      <h3>Stepper</h3>
      <vyn-numeric-stepper label="TV-Boxen" srHint="1 bis 5" max="5" [value]="boxes()" [changeCallback]="onBoxes" />
      <p>Anzahl: {{ boxes() }}</p>
      <vyn-numeric-stepper label="SIM-Karten" value="120" validationMessage="Zu viele" [valid]="false" />

      <h3>Plain container, way to the top</h3>
      <vyn-dummy>Unverändert</vyn-dummy>
      <vyn-scroll-to-top position="static" demo />
    </div>
  `,
})
export default class TabsSection {
  protected readonly tab = signal('–');
  protected readonly boxes = signal(1);
  protected readonly onTab = ({ label }: { label: string }) => this.tab.set(label);
  protected readonly onBoxes = (boxes: number) => this.boxes.set(boxes);
}
