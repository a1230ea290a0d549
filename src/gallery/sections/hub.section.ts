import { Component } from '@angular/core';
import {
  BadgeContainerComponent,
  CARD_KIT,
  HubComponent,
  HubTitleBundleInformationComponent,
  InfoboxContainerComponent,
  LinkComponent,
  SwitchComponent,
  WirelineBadgeContainerComponent,
} from '@care-ui';

@Component({
  selector: 'care-hub-section',
  imports: [
    BadgeContainerComponent,
    CARD_KIT,
    HubComponent,
    HubTitleBundleInformationComponent,
    InfoboxContainerComponent,
    LinkComponent,
    SwitchComponent,
    WirelineBadgeContainerComponent,
  ],
  templateUrl: './hub.section.html',
})
export default class HubSection {}
