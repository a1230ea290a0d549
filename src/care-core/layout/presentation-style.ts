export enum PresentationStyle {
  DESKTOP = 'desktop',
  TABLET = 'tablet',
  PHONE = 'phone',
}
