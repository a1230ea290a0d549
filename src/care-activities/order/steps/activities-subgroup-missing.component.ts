/*
 * Derives header, contact rows and form address from a status and two optional pieces of
 * information. The status picks the icon and a class on the host, by which the styles choose the
 * box's colour. The route supplies the way back that is appended to the form's address.
 */
import { Component, computed, inject, input, model } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { ActivityStatus } from '@care-core';
import { WirePair } from '../../detail/wire-pair';
import { injectTexts } from '../../texts/texts';
import { OrderStepHeader, PortinInfo, RevisableInfo } from '../order-detail.model';
import { DONE, HELD_UP } from '../step-header';
import { OrderStepComponent } from '../order-step.component';

/** Asks for what the order waits for: details of the line's last owner, or a power of attorney. */
@Component({
  selector: 'care-activities-subgroup-missing',
  imports: [OrderStepComponent],
  templateUrl: './activities-subgroup-missing.component.html',
  styles: `
    .info-box {
      --box-colour: var(--action-strong);

      padding: var(--space-4);
      border-radius: var(--radius-control);
      font: var(--type-body);
      text-align: start;
    }

    :host(.missing-information--completed) .info-box {
      --box-colour: var(--ok);
    }

    h5 {
      margin: 0;
      font: var(--type-strong);
    }
  `,
  host: { class: 'missing-information', '[class]': '"missing-information--" + status().toLowerCase()' },
})
export class ActivitiesSubgroupMissingComponent {
  readonly status = input.required<ActivityStatus>();
  readonly revisableInfo = input<RevisableInfo>();
  readonly portinInfo = input<PortinInfo>();
  readonly expanded = model(false);

  private readonly segments = toSignal(inject(ActivatedRoute).url, { initialValue: [] });

  protected readonly t = injectTexts('ACTIVITIES.REVISE_ORDER');
  protected readonly isStatusOpen = computed(() => this.status() === ActivityStatus.OPEN);
  protected readonly isStatusCompleted = computed(() => this.status() === ActivityStatus.COMPLETED);

  /**
   * Spreading false adds nothing, so a status that is neither open nor completed leaves the header
   * without icon and colour. Port-in information without a panel title gives an empty title, not
   * the general request text.
   */
  protected readonly header = computed((): OrderStepHeader => ({
    title: this.portinInfo() ? (this.portinInfo()?.panelTitle ?? '') : this.t('REQUEST'),
    ...(this.isStatusOpen() && HELD_UP),
    ...(this.isStatusCompleted() && DONE),
    expandable: true,
  }));

  /**
   * Rows of the property management come first and get a colon, 'Name' becoming 'Name:'; the
   * port-in labels stay as they arrive. Pairs without a label drop out, and with no information at
   * all the list is empty.
   */
  protected readonly details = computed(() => {
    const { propertyManagementName, propertyManagementPhoneNumber } = this.revisableInfo() ?? {};
    const { provider, phoneNumber } = this.portinInfo() ?? {};
    const management = [propertyManagementName, propertyManagementPhoneNumber].filter(hasLabel);
    return [
      ...management.map(({ label, value }) => ({ label: `${label}:`, value })),
      ...[provider, phoneNumber].filter(hasLabel),
    ];
  });

  /** The form leads back to the activity that the page's address names. */
  protected appendReturnUrlWithPoaUrl(address?: string): string | undefined {
    if (!address) return undefined;

    // Encoding comes before joining, so a comma inside a segment turns into %2C and cannot pass
    // for the separator. Segments 'activities' and 'A' added to 'form?a=1' give
    // 'form?a=1&returnUrl=activities,A'; without the question mark, one is put in front instead.
    const returnUrl = this.segments().map(({ path }) => encodeURIComponent(path));
    return `${address}${address.includes('?') ? '&' : '?'}returnUrl=${returnUrl.join()}`;
  }
}

/**
 * An empty label counts as none. The value is not looked at, so a labelled pair without a value
 * stays.
 */
const hasLabel = (pair?: WirePair | null): pair is WirePair => !!pair?.label;
