import { AriaSetFocusOnInitDirective } from '../attention/aria-set-focus-on-init.directive';
import { CardSpotLightDirective } from '../attention/card-spot-light.directive';
import { TrackerDirective } from '../tracking/tracker';
import { TrackingDirective } from '../tracking/tracking.directive';
import { CardAgentInfoComponent } from './card-agent-info.component';
import { CardButtonComponent } from './card-button.component';
import { CardErrorComponent } from './card-error.component';
import { CardProcessCheckComponent } from './card-process-check.component';
import { CardProcessChooseComponent } from './card-process-choose.component';
import { CardProcessErrorComponent } from './card-process-error.component';
import { CardProcessStartComponent } from './card-process-start.component';
import { CardProcessStateComponent } from './card-process-state.component';
import { CardTitleComponent } from './card-title.component';
import { CardComponent } from './card.component';

/** All that the library has for the template of a card. The features take theirs from `CARD_KIT`, which holds more. */
export const CARD_ELEMENTS = [
  CardComponent,
  CardTitleComponent,
  CardButtonComponent,
  CardAgentInfoComponent,
  CardProcessStartComponent,
  CardProcessChooseComponent,
  CardProcessCheckComponent,
  CardProcessStateComponent,
  CardProcessErrorComponent,
  CardErrorComponent,
  AriaSetFocusOnInitDirective,
  CardSpotLightDirective,
  TrackerDirective,
  TrackingDirective,
] as const;
