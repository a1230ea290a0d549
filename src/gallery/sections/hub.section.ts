import { Component } from '@angular/core';
import {
  BadgeContainerComponent,
  HubComponent,
  HubTitleBundleInformationComponent,
  InfoboxContainerComponent,
  LinkComponent,
  SwitchComponent,
  WirelineBadgeContainerComponent,
} from '@care-ui';
import { CardComponent, CardTitleComponent } from '@front-end-library';

@Component({
  selector: 'care-hub-section',
  imports: [
    BadgeContainerComponent,
    CardComponent,
    CardTitleComponent,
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
