import { Component, signal } from '@angular/core';
import { VynPieChart, VynProgressFull, VynProgressFullStep } from '@design-system';

@Component({
  selector: 'care-progress-section',
  imports: [VynPieChart, VynProgressFull, VynProgressFullStep],
  template: `
    <div class="examples">
      <h3>Pie chart</h3>
      <vyn-pie-chart value="40 GB" description="Verbrauch im Mai" [data]="usage" />
      <vyn-pie-chart value="40 GB" legendPosition="right" [data]="usage.slice(0, 2)" />
      <div class="night">
        <vyn-pie-chart size="small" backgroundTheme="dark" value="30%" [data]="left" />
      </div>

      <h3>Progress steps</h3>
      <vyn-progress-full stepsLabel="Schritte" [step]="step()" [stepChangeCallback]="follow">
        @for (label of steps; track label) {
          <vyn-progress-full-step>{{ label }}</vyn-progress-full-step>
        }
      </vyn-progress-full>
      <button type="button" class="button" (click)="step.set((step() % steps.length) + 1)">Nächster Schritt</button>
    </div>
  `,
  styles: `
    .night {
      padding: var(--space-4);
      background: var(--night);
    }
  `,
})
export default class ProgressSection {
  protected readonly usage = [
    { value: 24, color: 'azure', label: 'Video', srHint: 'Video: 24 GB' },
    { value: 15, color: 'turquoise', label: 'Musik', srHint: 'Musik: 15 GB' },
    { value: 1, color: 'orchid', label: 'Anderes', srHint: 'Anderes: 1 GB' },
  ];
  protected readonly left = [{ value: 30, color: 'turquoise', srHint: '30 Prozent übrig' }, { value: 70 }];

  protected readonly steps = ['Abo', 'Gerät', 'Nummer', 'Adresse', 'Zahlung', 'Prüfen'];
  protected readonly step = signal(4);
  protected readonly follow = (step: number) => this.step.set(step);
}
