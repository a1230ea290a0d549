/** The SIMs of one mobile number. */
export class DeviceConfig {
  constructor(
    /** In the form that it was asked for with. */
    readonly msisdn: string,
    readonly devices: readonly MobileDevice[],
    readonly spamFilterActive?: boolean,
  ) {}

  /** A device that is alone is the main one, whatever it says. */
  getMainDevice(): MobileDevice | undefined {
    return this.devices.length === 1 ? this.devices[0] : this.devices.find(({ main }) => main === true);
  }

  getDevice(iccid: string): MobileDevice | undefined {
    return this.devices.find((device) => device.iccid === iccid);
  }

  getMainDeviceId(): string | undefined {
    return this.getMainDevice()?.iccid;
  }

  getBlockedDevice(): MobileDevice | undefined {
    return this.devices.find(({ connectivityStatus }) => connectivityStatus === 'blocked');
  }

  /** Replacement SIMs that wait to be activated. */
  getPendingDevices(): MobileDevice[] {
    return this.devices.filter(({ connectivityStatus }) => connectivityStatus === 'pending');
  }

  hasPendingDevices(): boolean {
    return this.getPendingDevices().length > 0;
  }

  withStatus(iccid: string, change: (status: string) => string): DeviceConfig {
    const devices = this.devices.map((device) =>
      device.iccid === iccid ? device.withStatus(change(device.connectivityStatus)) : device,
    );
    return new DeviceConfig(this.msisdn, devices, this.spamFilterActive);
  }
}

/** A SIM with the device that it sits in. */
export class MobileDevice {
  readonly iccid: string;
  readonly deviceModel?: string;
  readonly deviceBrand?: string;
  readonly main?: boolean;
  /** "active", "blocked" or "pending"; empty while a SIM is being activated. */
  readonly connectivityStatus: string;
  readonly simCardNumber: string;
  /** "eSIM", "eSIM-signio", or a kind of card. */
  readonly simCardType?: string;
  readonly connectivityCfsId: string;
  /** Of an additional device: "MultiDevice", "Wearable" or "Tracker". */
  readonly serviceFlavour?: string;

  constructor({ simCard, device, ...connectivity }: Connectivity) {
    this.iccid = simCard.serialNumber;
    this.deviceModel = device.model;
    this.deviceBrand = device.brand;
    this.main = connectivity.main;
    this.connectivityStatus = connectivity.connectivityStatus;
    this.simCardNumber = simCard.serialNumber;
    this.simCardType = simCard.simCardType;
    this.connectivityCfsId = connectivity.connectivityCfsId;
    this.serviceFlavour = connectivity.serviceFlavour;
  }

  getDisplayName(fallback = ''): string {
    const name = [this.deviceBrand, this.deviceModel].filter(Boolean).join(' ');
    return name || (this.simCardType ? `SIM (${this.simCardType})` : fallback);
  }

  withStatus(connectivityStatus: string): MobileDevice {
    return Object.assign(Object.create(MobileDevice.prototype) as MobileDevice, this, { connectivityStatus });
  }
}

export interface SimCardStatus {
  simCardNumber: string;
  /** Translation key. */
  simStatus: string;
}

/** A SIM as the back end tells it. */
export interface Connectivity {
  connectivityStatus: string;
  connectivityCfsId: string;
  main?: boolean;
  serviceFlavour?: string;
  simCard: { serialNumber: string; simCardType?: string };
  device: { brand?: string; model?: string };
}
