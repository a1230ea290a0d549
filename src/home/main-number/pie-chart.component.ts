import { afterRenderEffect, Component, ElementRef, input, viewChild } from '@angular/core';

const TRACK_COLOR = '#DDE3E6';
const TWELVE_O_CLOCK = -Math.PI / 2;
/** In radians. Without it the track of an empty ring would end where it begins. */
const GAP = 0.01;

/** A ring that is filled clockwise. It stays empty when its percentage is no finite number. */
@Component({
  selector: 'kiv-pie-chart',
  template: '<canvas #canvas [style.width.px]="size()" [style.height.px]="size()"></canvas>',
  host: { 'aria-hidden': 'true' },
  styles: `
    :host {
      display: flex;
      flex: none;
      align-items: center;
      justify-content: center;
      max-height: 30px;
    }
  `,
})
export class PieChartComponent {
  readonly percentage = input.required<number>();
  readonly size = input(30);
  readonly borderWidth = input(4);
  readonly color = input('#FF8B2F');

  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');
  private readonly pixelRatio = window.devicePixelRatio;

  constructor() {
    afterRenderEffect(() => this.drawChart(this.percentage()));
  }

  private drawChart(percentage: number): void {
    const canvas = this.canvas().nativeElement;
    const context = canvas.getContext('2d');
    if (!context) return;

    const size = this.size() * this.pixelRatio;
    const width = this.borderWidth() * this.pixelRatio;
    const centre = size / 2;
    const end = TWELVE_O_CLOCK + (Math.PI * percentage) / 50;
    canvas.width = canvas.height = size;
    context.lineWidth = width;

    const arcs = [
      { color: TRACK_COLOR, to: end + GAP, counterclockwise: true },
      { color: this.color(), to: end, counterclockwise: false },
    ];
    for (const { color, to, counterclockwise } of arcs) {
      context.beginPath();
      context.arc(centre, centre, centre - width, TWELVE_O_CLOCK, to, counterclockwise);
      context.strokeStyle = color;
      context.stroke();
    }
  }
}
