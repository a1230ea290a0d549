import { booleanAttribute, Component, input, resource } from '@angular/core';

/** A text for another phone's camera. The library that draws it is loaded with the first code. */
@Component({
  selector: 'care-qr-code',
  template: `
    <div role="img" [class.small]="small()" [attr.aria-label]="srHint()">
      @if (picture.hasValue()) {
        <img alt="" [src]="picture.value()" />
      }
    </div>
  `,
  styles: `
    :host {
      display: block;
    }

    div {
      --size: 256px;

      min-height: var(--size);
    }

    .small {
      --size: 128px;
    }

    img {
      display: block;
      width: var(--size);
      max-width: 100%;
      margin-inline: auto;
    }
  `,
})
export class QrCodeComponent {
  readonly qrData = input<string | null>();
  readonly srHint = input<string | null>();
  readonly small = input(false, { transform: booleanAttribute });

  protected readonly picture = resource({
    params: () => this.qrData() || undefined,
    loader: ({ params }) => draw(params),
  });
}

async function draw(text: string): Promise<string> {
  const { default: qrCode } = await import('qrcode');
  const svg = await qrCode.toString(text, { type: 'svg', errorCorrectionLevel: 'M' });
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
