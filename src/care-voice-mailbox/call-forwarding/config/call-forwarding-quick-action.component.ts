import { Component, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TrackingDirective } from '@front-end-library';
import { TranslatePipe } from '@ngx-translate/core';

/** Whether the line's hub has a switch for the forwarding. */
@Component({
  selector: 'care-call-forwarding-quick-action',
  imports: [ReactiveFormsModule, TrackingDirective, TranslatePipe],
  template: `
    <label class="choice">
      <input
        type="checkbox"
        name="voxilo-quickaction"
        id="voxilo-quick-action"
        qoxTracking
        trackingAction="checkbox"
        trackingLabel="voxilo-quickaction-setting"
        [formControl]="quickActionCheckboxControl()"
      />
      {{ 'VOXILO.QUICKACTION.DESCRIPTION' | translate }}
    </label>
  `,
})
export class CallForwardingQuickActionComponent {
  readonly quickActionCheckboxControl = input.required<FormControl<boolean>>();
}
