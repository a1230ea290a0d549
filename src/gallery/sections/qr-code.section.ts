import { Component } from '@angular/core';
import { QrCodeComponent } from '@care-ui';

@Component({
  selector: 'care-qr-code-section',
  imports: [QrCodeComponent],
  template: `
    <div class="examples">
      <care-qr-code qrData="WIFI:T:WPA;S:Bergblick;P:Grüezi #1;;" srHint="QR-Code für Bergblick" />
      <care-qr-code small qrData="WIFI:T:nopass;S:Gäste;;" srHint="QR-Code für Gäste" />
    </div>
  `,
})
export default class QrCodeSection {}
