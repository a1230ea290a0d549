/*
 * Turns an order into a change of the contract's booked options, without altering the contract it
 * is given.
 */
import { Change } from '@front-end-library';
import { WirelessContractModel } from '../../contract/wireless-contract';

interface OptionOrder {
  code: string;
  title?: string;
  active: boolean;
}

export const withOption =
  ({ code, title = '', active }: OptionOrder): Change<WirelessContractModel> =>
  (contract) => {
    const options = contract.options ?? [];
    // Already as ordered: the same object goes back, so repeating an order adds no duplicate.
    if (options.some(({ elasticPathId }) => elasticPathId === code) === active) return contract;
    const others = options.filter(({ elasticPathId }) => elasticPathId !== code);
    return { ...contract, options: active ? [...others, { title, elasticPathId: code }] : others };
  };
