import { VynIcon } from '@design-system';
import { CARD_ELEMENTS } from '@front-end-library';
import { CareCardErrorComponent } from '../card-error/card-error.component';
import { FadeAndHeightComponent } from '../disclosure/fade-and-height.component';
import { HubLinkDirective } from '../links/hub-link.directive';
import { AgentInfoComponent } from './agent-info.component';

/** All that the template of a card uses. */
export const CARD_KIT = [
  CARD_ELEMENTS,
  AgentInfoComponent,
  CareCardErrorComponent,
  FadeAndHeightComponent,
  HubLinkDirective,
  VynIcon,
] as const;
