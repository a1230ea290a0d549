import { Component, input } from '@angular/core';
import { CARD_KIT } from '@care-ui';
import { CardWalk } from '@front-end-library';
import { injectTexts } from '../texts/texts';

/** A setting that could not be loaded or changed. Only of a failed load is the answer passed on. */
@Component({
  selector: 'care-voxilo-setting-error',
  imports: [CARD_KIT],
  template: `
    <qox-card-error
      tracked
      [optionalProcessErrorMessage]="message() ?? t('REQUEST_NOT_SUCCESSFUL')"
      [optionalHttpErrorResponse]="walk().state() === 'INITIAL_ERROR' ? walk().error() : null"
      (onClose)="walk().close()"
    />
  `,
  styles: ':host { display: contents; }',
})
export class VoxiloSettingErrorComponent {
  readonly walk = input.required<Pick<CardWalk<unknown>, 'state' | 'error' | 'close'>>();
  readonly message = input<string>();

  protected readonly t = injectTexts('VOXILO.SETTINGS.ERROR');
}
