import { RouterDeviceType } from '../device/router';

const imageIds = new Map<RouterDeviceType | undefined, string>([
  [RouterDeviceType.ROUTELIA_PLUS, 'RZplus'],
  [RouterDeviceType.ROUTELIA_LIGHT, 'RZlight'],
  [RouterDeviceType.ROUTELIA_STANDARD, 'RZstandard'],
  [RouterDeviceType.ROUTELIA_2, 'RZ2'],
  [RouterDeviceType.ROUTELIA_3, 'RZ3'],
  [RouterDeviceType.DUNMIRA_BUSINESS_1, 'KVB1'],
  [RouterDeviceType.DUNMIRA_BUSINESS_2, 'KVB2'],
  [RouterDeviceType.DUNMIRA_GRANDE, 'KVG'],
]);

/** The picture of a router with what is attached to it; none for a model that isn't ours. */
export function calculateImageUrl(
  deviceType: RouterDeviceType | undefined,
  { hasFailoverStick, hasToolkit }: { hasFailoverStick?: boolean; hasToolkit?: boolean },
): string | undefined {
  const id = imageIds.get(deviceType);
  const prefix = hasFailoverStick ? 'BackupStick_' : hasToolkit ? 'Toolkit_' : '';
  return id && `assets/care-internet/images/router/${prefix}${id}.jpg`;
}
