import { BundleModel, InternetSpeed, WirelineInternetDetails } from '@care-core';
import { Speed } from '../line/speed';

export interface LineSpeedFigures extends AccessSpeeds {
  /** What the subscription allows. */
  aboDownSpeed: Speed;
  aboUpSpeed: Speed;
  /** What the customer can use. */
  effectiveDownSpeed: Speed;
  effectiveUpSpeed: Speed;
  /** What the best technology at the address would give. */
  maxPossibleDownSpeed?: Speed;
  maxPossibleUpSpeed?: Speed;
}

interface AccessSpeeds {
  /** What the line carries. */
  mainLineDownSpeed: Speed;
  mainLineUpSpeed: Speed;
  /** What the mobile network adds, in Mbit/s. */
  mainBondingSpeed?: InternetSpeed | null;
}

type KnownSpeeds = Omit<LineSpeedFigures, 'effectiveDownSpeed' | 'effectiveUpSpeed'>;

/** Throws when the inventory doesn't know the line's speed. */
export function getAccessSpeeds({ bundleAdditionalParameters: line }: BundleModel): AccessSpeeds {
  const { downloadSpeed, uploadSpeed } = line?.mainLineSpeed ?? {};
  if (typeof downloadSpeed !== 'number' || typeof uploadSpeed !== 'number') throw new Error('Line speed missing');
  return {
    mainLineDownSpeed: new Speed(downloadSpeed),
    mainLineUpSpeed: new Speed(uploadSpeed),
    mainBondingSpeed: line?.mainBondingSpeed,
  };
}

/** Throws when the details don't tell the subscription's speed. */
export function getLineSpeedFigures(access: AccessSpeeds, details: WirelineInternetDetails): LineSpeedFigures {
  const { downloadSpeed, uploadSpeed } = details;
  if (!downloadSpeed || !uploadSpeed) throw new Error('Subscription speed missing.');

  const speeds = { ...access, aboDownSpeed: Speed.parse(downloadSpeed), aboUpSpeed: Speed.parse(uploadSpeed) };
  return {
    ...speeds,
    effectiveDownSpeed: getEffectiveDownSpeed(speeds),
    effectiveUpSpeed: getEffectiveUpSpeed(speeds),
  };
}

const getEffectiveDownSpeed = ({ mainLineDownSpeed, mainBondingSpeed, aboDownSpeed }: KnownSpeeds) =>
  getLowerSpeed(mainLineDownSpeed.speedInMbit + (mainBondingSpeed?.downloadSpeed ?? 0), aboDownSpeed);

const getEffectiveUpSpeed = ({ mainLineUpSpeed, mainBondingSpeed, aboUpSpeed }: KnownSpeeds) =>
  getLowerSpeed(mainLineUpSpeed.speedInMbit + (mainBondingSpeed?.uploadSpeed ?? 0), aboUpSpeed);

function getLowerSpeed(speedInMbit: number, cap: Speed): Speed {
  const candidate = new Speed(speedInMbit);
  return candidate.isGreaterThan(cap) ? cap : candidate;
}
