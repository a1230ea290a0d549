/** Another app of the operator. */
export interface OtherApp {
  readonly name: string;
  /** Its picture in assets/img/device-icons. */
  readonly icon: string;
  /** Its id in the App Store. */
  readonly ios: string;
  /** Its package id. */
  readonly android: string;
  /** The address that opens it on iOS. */
  readonly scheme: string;
}

export const otherApps: readonly OtherApp[] = [
  { name: 'TV Flux', icon: 'tvFlux', ios: 'id100000001', android: 'example.tarvelo.tvflux', scheme: 'tvflux://open' },
  {
    name: 'myVaulto',
    icon: 'myVaulto',
    ios: 'id100000002',
    android: 'example.tarvelo.myvaulto',
    scheme: 'myvaulto://open',
  },
  {
    name: 'Domisto',
    icon: 'domisto',
    ios: 'id100000003',
    android: 'example.tarvelo.domisto',
    scheme: 'domisto://open',
  },
  {
    name: 'Orbivia',
    icon: 'orbivia',
    ios: 'id100000004',
    android: 'example.tarvelo.orbivia',
    scheme: 'orbivia://open',
  },
];
