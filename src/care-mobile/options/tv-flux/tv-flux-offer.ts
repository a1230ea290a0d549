import { Change } from '@front-end-library';
import { WirelessContractModel, WirelessOtherOption } from '../../contract/wireless-contract';

/** The ids by which a contract's other options tell what may be done with TV Flux. */
enum TvFluxUseCase {
  TVFLUX_ORDER = 'TVFLUX_ORDER',
  TVFLUX_MANAGE = 'TVFLUX_MANAGE',
  TVFLUX_ADD_OPTIONS = 'TVFLUX_ADD_OPTIONS',
  TVFLUX_CANCEL = 'TVFLUX_CANCEL',
}

export interface TvFluxOffer {
  /** It can be ordered or cancelled; `hasTvFlux` tells which. */
  showTvFluxLib?: boolean;
  hasTvFlux?: boolean;
  configureTvFlux?: WirelessOtherOption;
  configureTvFluxOptions?: WirelessOtherOption;
}

export function mapOptionToTvFluxOption(offer: TvFluxOffer, option: WirelessOtherOption): TvFluxOffer {
  switch (option.id as TvFluxUseCase) {
    case TvFluxUseCase.TVFLUX_ORDER:
      return { ...offer, showTvFluxLib: true, hasTvFlux: false };
    case TvFluxUseCase.TVFLUX_CANCEL:
      return { ...offer, showTvFluxLib: true, hasTvFlux: true };
    case TvFluxUseCase.TVFLUX_MANAGE:
      return { ...offer, configureTvFlux: option };
    case TvFluxUseCase.TVFLUX_ADD_OPTIONS:
      return { ...offer, configureTvFluxOptions: option };
    default:
      return offer;
  }
}

/** Whether it can be ordered or cancelled next, its element knows itself. */
export const withTvFlux =
  ({ title = 'TV Flux', active }: { title?: string; active: boolean }): Change<WirelessContractModel> =>
  (contract) => {
    const options = contract.otherOptions ?? [];
    const { TVFLUX_MANAGE, TVFLUX_ADD_OPTIONS } = TvFluxUseCase;
    if (options.some(({ id }) => id === TVFLUX_MANAGE) === active) return contract;
    const others = options.filter(({ id }) => id !== TVFLUX_MANAGE && id !== TVFLUX_ADD_OPTIONS);
    return {
      ...contract,
      otherOptions: active ? [...others, { id: TVFLUX_MANAGE, title, countAsOption: true }] : others,
    };
  };
