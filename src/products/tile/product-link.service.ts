import { inject, Injectable } from '@angular/core';
import {
  injectLanguage,
  ItemModel,
  OutgoingDeepLinkUseCase,
  ParametersEncrypterService,
  ProductType,
  UserModel,
} from '@care-core';
import { isObservable, map, Observable, of } from 'rxjs';

/** The pages of the operator's portals that products lead to. */
@Injectable({ providedIn: 'root' })
export class ProductLinkService {
  private readonly encrypter = inject(ParametersEncrypterService);
  private readonly language = injectLanguage();

  hasProductLink({ productType, link }: ItemModel): boolean {
    return productType === ProductType.FIXORA || productType === ProductType.VISTACAST_OTT || !!link;
  }

  /** Gives the address to open. */
  createProductLink({ productType, link, integrationId }: ItemModel, user: UserModel, vcn: string): Observable<string> {
    switch (productType) {
      case ProductType.FIXORA:
        return this.encrypter
          .encryptParameters(
            OutgoingDeepLinkUseCase.FIXORA_CHANGE_SUBSCRIPTION,
            this.encrypter.buildRoVovaruvCrmHttpParams(user),
          )
          .pipe(map((address) => `${address}&lang=${this.language()}`));
      case ProductType.VISTACAST_OTT:
        return this.encrypter.encryptParameters(
          OutgoingDeepLinkUseCase.VISTACAST_MODIFICATION,
          this.encrypter.buildWendrixHttpParams(integrationId, vcn),
        );
      default:
        return isObservable(link) ? link : of(link);
    }
  }
}
