/** Words of the tracking events that several pages send. */
export const ANALYTICS = {
  DEFAULT_LOCATION: 'home',
  NOTIFICATION_ACTION: 'link',
  NOTIFICATION_LABEL: 'notification',
  FEEDBACK_ACTION: 'link',
  FEEDBACK_CATEGORY: 'feedback',
  FEEDBACK_LABEL: 'feedback',
  SET_MAIN_NUMBER_ACTION: 'button',
  SET_MAIN_NUMBER_CATEGORY: 'main-number',
  SET_MAIN_NUMBER_LABEL: 'set-main-number',
  HELP_ACTION: 'link',
  HELP_LOCATION: 'help',
  HELP_CATEGORY: 'help',
  HELP_LABEL: 'help',
  CONTACT_HELP_ACTION: 'link',
  CONTACT_HELP_LOCATION: 'help-contact',
  CONTACT_HELP_CATEGORY: 'help-contact',
} as const;
