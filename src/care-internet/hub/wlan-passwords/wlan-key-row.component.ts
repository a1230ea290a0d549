import { booleanAttribute, Component, computed, input, signal } from '@angular/core';
import { AccordionComponent, QrCodeComponent } from '@care-ui';
import { VynIcon } from '@design-system';
import { Wlan, WlanKey } from '../../device/wlan';
import { generate } from '../../device/wlan-qr-code';
import { injectTexts } from '../../texts/texts';
import { SelectableButtonTextDirective, SelectOnLongPressDirective } from './copy-on-long-press';

/** One WLAN with its password. Where a QR code is on offer, the row opens to it. */
@Component({
  selector: 'care-wlan-key-row',
  imports: [AccordionComponent, QrCodeComponent, SelectableButtonTextDirective, SelectOnLongPressDirective, VynIcon],
  templateUrl: './wlan-key-row.component.html',
  styleUrl: './wlan-key-row.component.scss',
})
export class WlanKeyRowComponent {
  readonly wlanKey = input.required<WlanKey>();
  /** Missing when the router has more WLANs than the back end knows of. */
  readonly wlan = input<Wlan>();
  readonly index = input.required<number>();
  readonly offersQrCode = input(false);
  readonly compact = input(false, { transform: booleanAttribute });

  protected readonly t = injectTexts('INTERNET_HUB.WLAN_PASSWORDS');
  protected readonly tShow = injectTexts('WLAN_SUBPAGE.WLAN_PASSWORD_SHOW');
  /** No code is drawn before somebody wants to see it. */
  protected readonly wasOpened = signal(false);
  protected readonly qrText = computed(() => {
    const { ssid, key } = this.wlanKey();
    const wlan = this.wlan();
    return generate(ssid, wlan?.encryptionType, key, !!wlan && !wlan.broadcastEnabled);
  });
}
