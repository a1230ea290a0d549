import { Component, inject } from '@angular/core';
import { MailUrlFactoryService } from '@care-core';
import { RelatedTopicsComponent, topicsOf } from '@care-ui';
import { DeepLinkUseCase } from '@front-end-library';

const topic = topicsOf('IDENTITY_RELATED_TOPICS', 'my-data');

/** The passwords and codes that are not those of the log-in. */
@Component({
  selector: 'care-identity-related-topics',
  imports: [RelatedTopicsComponent],
  template: `<care-related-topics [linkList]="relatedTopicLinks" />`,
})
export class IdentityRelatedTopicsComponent {
  private readonly mailUrlFactoryService = inject(MailUrlFactoryService);

  protected readonly relatedTopicLinks = [
    topic('WLAN_PASSWORD', 'change-wlan-password', deepLink(DeepLinkUseCase.MANAGE_WLAN_ROUTER)),
    topic('ROUTER_PASSWORD', 'change-router-password', deepLink(DeepLinkUseCase.ROUTER_PASSWORD)),
    topic('EMAIL_PASSWORD', 'change-email-password', this.mailUrlFactoryService.createMailPasswordResetUrl()),
    topic('PUK_INFORMATION', 'puk-information', deepLink(DeepLinkUseCase.VIEW_PUK)),
  ];
}

const deepLink = (useCase: DeepLinkUseCase) => `/vavavezir/d?useCase=${useCase}`;
