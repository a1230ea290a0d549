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

/** All elements of a card, for components that use many of them. */
export const CARD_KIT = [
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
  TrackerDirective,
  TrackingDirective,
] as const;
