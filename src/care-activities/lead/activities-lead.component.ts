/*
 * Prepares one lead for its template: flags for the kind of lead, and the address and subscription
 * as strings of markup. The values are computed from the activityDetailModel input, so a new model
 * renews them the next time they are read. Both strings go through asLines, the one place here
 * where text is escaped.
 */
import { Component, computed, input, output } from '@angular/core';
import { CareDatePipe } from '@care-core';
import { escapeMarkup } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';
import { CommonBoxComponent } from '../detail/common-box.component';
import { LabelValueComponent } from '../detail/label-value.component';
import { injectTexts } from '../texts/texts';
import { LeadDeleteComponent } from './lead-delete.component';
import { LeadDetailModel, LeadProductGroup, LeadType } from './lead-detail.service';

@Component({
  selector: 'care-activities-lead',
  imports: [CareDatePipe, CommonBoxComponent, LabelValueComponent, LeadDeleteComponent, TranslatePipe],
  templateUrl: './activities-lead.component.html',
})
export class ActivitiesLeadComponent {
  readonly activityDetailModel = input.required<LeadDetailModel>();
  readonly integrationId = input.required<string>();
  readonly deleteActivity = output<string>();

  protected readonly t = injectTexts('ACTIVITIES');

  protected readonly isShopLead = computed(() => this.activityDetailModel().leadType === LeadType.SHOP);
  protected readonly isCallLead = computed(() => this.activityDetailModel().leadType === LeadType.CALL);
  protected readonly isWireless = computed(
    () => this.activityDetailModel().leadProductGroup === LeadProductGroup.WIRELESS,
  );

  /**
   * Street "Weg", number "3", zip "8000" and city "Ort" give the two lines "Weg 3," and "8000
   * Ort". A part that is absent leaves no spare blank, because words drops it before joining.
   */
  protected readonly addressString = computed(() => {
    const { address } = this.activityDetailModel();
    if (!address) return undefined;

    return asLines([`${words(address.street, address.houseNumber)},`, words(address.zipCode, address.city)]);
  });

  /**
   * The name decides: without aboName no bundle names are listed either. "Abo" with the content
   * "TV" gives the lines "Abo" and "- TV".
   */
  protected readonly subscription = computed(() => {
    const { aboName, bundleContentNames } = this.activityDetailModel();
    return aboName && asLines([aboName, ...(bundleContentNames ?? []).map((name) => `- ${name}`)]);
  });
}

const words = (...texts: (string | undefined)[]) => texts.filter(Boolean).join(' ');

/**
 * Escapes before joining. The other way round, the line breaks would be escaped too and show up as
 * text.
 */
const asLines = (texts: string[]) => texts.map(escapeMarkup).join('<br />');
