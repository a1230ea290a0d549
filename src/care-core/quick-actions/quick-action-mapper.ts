import { createPhoneNumberModel } from '../phone-numbers/phone-number';
import {
  CallForwardingQuickAction,
  QuickActionConfiguration,
  QuickActionModel,
  QuickActionOption,
  QuickActionResponse,
} from './quick-action';

/** Call forwarding is the only quick action that the app knows. Throws when it cannot be shown or switched. */
export function getQuickActionsFromResponse(entries: QuickActionResponse[]): QuickActionOption[] {
  return entries.filter(({ name }) => name === CallForwardingQuickAction.CALLFORWARDING).map(createQuickAction);
}

export function getQuickActionsModel(entry: QuickActionResponse): QuickActionModel {
  return {
    name: entry.name,
    isVisible: entry.isVisible === 'visible',
    toggleState: entry.toggleState,
    configuration: entry.configuration ?? { type: ' ', value: ' ' },
    links: entry.links ?? [],
  };
}

function createQuickAction(entry: QuickActionResponse): QuickActionOption {
  const { configuration, links, toggleState } = entry;
  const href = links?.at(1)?.href;
  if (!configuration || !toggleState || !href) throw new Error('The call forwarding lacks its target, state or toggle');

  const description = getQuickActionDescription(configuration);
  return {
    title: CallForwardingQuickAction.CALLFORWARDING_DISPLAY,
    description,
    subDescription: description === CallForwardingQuickAction.ALL_ON ? configuration.value : '',
    id: entry.name,
    checked: isQuickActionActivated(entry),
    href,
  };
}

function getQuickActionDescription({ type, value }: QuickActionConfiguration): CallForwardingQuickAction {
  if (type === CallForwardingQuickAction.ADVANCED) return CallForwardingQuickAction.EXTENDED_CALLFORWARDING;
  return createPhoneNumberModel(value).isVoxilo
    ? CallForwardingQuickAction.ALL_ON_VOXILO
    : CallForwardingQuickAction.ALL_ON;
}

const isQuickActionActivated = ({ toggleState }: QuickActionResponse) =>
  toggleState === CallForwardingQuickAction.ACTIVATED;
