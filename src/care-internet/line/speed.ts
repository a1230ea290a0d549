export enum SpeedUnit {
  MBITS = 'Mbit/s',
  GBITS = 'Gbit/s',
}

/** In Mbit/s. */
const FLOAT_COMPARISON_TOLERANCE = 0.001;

/** A speed to show and to compare. One that is no number is neither greater than nor equal to any other. */
export class Speed {
  /** The number to show before the unit. */
  readonly speed: number;
  readonly unit: SpeedUnit;

  constructor(readonly speedInMbits: number) {
    const isGigabit = speedInMbits >= 1000;
    // Sums and quotients carry noise in their last digits.
    this.speed = Number((isGigabit ? speedInMbits / 1000 : speedInMbits).toPrecision(12));
    this.unit = isGigabit ? SpeedUnit.GBITS : SpeedUnit.MBITS;
  }

  /** Of the number that a text like "100 Mbit/s" begins with. */
  static parse(text: string | number): Speed {
    return new Speed(parseFloat(String(text)));
  }

  get speedInMbit(): number {
    return this.speedInMbits;
  }

  /** The key of the unit as it is spoken. */
  get speedUnitTag() {
    return this.unit === SpeedUnit.GBITS ? 'INTERNET.SPEED.UNIT.GBITS' : 'INTERNET.SPEED.UNIT.MBITS';
  }

  isGreaterThan(other: Speed): boolean {
    return this.speedInMbits - other.speedInMbits > FLOAT_COMPARISON_TOLERANCE;
  }

  isEqualTo(other: Speed): boolean {
    return Math.abs(this.speedInMbits - other.speedInMbits) < FLOAT_COMPARISON_TOLERANCE;
  }

  isGreaterThanOrEqual(other: Speed): boolean {
    return this.isGreaterThan(other) || this.isEqualTo(other);
  }

  /** "2.5 Gbit/s", always on one line. */
  toString(): string {
    return `${this.speed}\u00a0${this.unit}`;
  }
}
