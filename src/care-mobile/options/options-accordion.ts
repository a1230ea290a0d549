/** The sections of the options page. As the last segment of its address, each opens its section. */
export enum OptionsAccordion {
  ADDITIONAL_OPTIONS = 'additionalOptionsOpen',
  MULTI_DEVICE_OPTIONS = 'multiDeviceOptionsOpen',
  OTHER_OPTIONS = 'otherOptionsOpen',
}
