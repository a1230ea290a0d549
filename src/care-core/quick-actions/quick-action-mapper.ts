/*
 * Turns the back end's entries for quick actions into the switches of the hub and the model of a
 * single action. The list and the single action are checked differently: an entry of the list
 * throws if it cannot be switched, whereas the model only insists on knowing its visibility.
 * `createQuickAction` and `describeTarget` also work on their own, for callers that already hold
 * the parts.
 */
import { required } from '../http/required';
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
  // Other actions are dropped before the check, so their missing fields do no harm. The toggle
  // address is taken from the second link by position, whatever its `rel` says.
  return entries
    .filter(({ name }) => name === CallForwardingQuickAction.CALLFORWARDING)
    .map((entry) =>
      required(
        createQuickAction(entry, entry.links?.at(1)?.href),
        'The call forwarding lacks its target, state or toggle',
      ),
    );
}

export function getQuickActionsModel(entry: QuickActionResponse): QuickActionModel {
  // Any visibility other than "visible" counts as hidden; only a missing one throws. The blank
  // configuration is still an object, so it passes the check in `createQuickAction`.
  return {
    name: entry.name,
    isVisible: required(entry.isVisible, 'The quick action does not say whether it is shown') === 'visible',
    toggleState: entry.toggleState,
    configuration: entry.configuration ?? { type: ' ', value: ' ' },
    links: entry.links ?? [],
  };
}

/** Undefined for one that cannot be shown or switched. */
export function createQuickAction(
  { name, configuration, toggleState }: Omit<QuickActionResponse, 'isVisible'>,
  href: string | undefined,
): QuickActionOption | undefined {
  if (!configuration || !toggleState || !href) return undefined;

  return {
    title: CallForwardingQuickAction.CALLFORWARDING_DISPLAY,
    ...describeTarget(configuration),
    id: name,
    checked: isQuickActionActivated(toggleState),
    href,
  };
}

export function describeTarget(
  configuration: QuickActionConfiguration,
): Pick<QuickActionOption, 'description' | 'subDescription'> {
  const description = getQuickActionDescription(configuration);
  // For a basic forwarding to 41443334455 the number is shown as well; for one to the mailbox
  // 41860790000001 it stays empty.
  return { description, subDescription: description === CallForwardingQuickAction.ALL_ON ? configuration.value : '' };
}

function getQuickActionDescription({ type, value }: QuickActionConfiguration): CallForwardingQuickAction {
  // Tested before the number, so an advanced forwarding to a mailbox is still described as
  // extended.
  if (type === CallForwardingQuickAction.ADVANCED) return CallForwardingQuickAction.EXTENDED_CALLFORWARDING;
  return createPhoneNumberModel(value).isVoxilo
    ? CallForwardingQuickAction.ALL_ON_VOXILO
    : CallForwardingQuickAction.ALL_ON;
}

const isQuickActionActivated = (toggleState: string) => toggleState === CallForwardingQuickAction.ACTIVATED;
