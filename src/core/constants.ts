/** Times in seconds and prices in keps, unless a name says otherwise. */
export const CONSTANTS = {
  MIDNIGHT_CALL_IS_BETA: true,
  MIDNIGHT_CALL_ENTRY_KEP: 20,
  MIDNIGHT_CALL_FREE_TIME: 60,
  /** The daily window: from this hour of the device's day ... */
  MIDNIGHT_CALL_ENTER_START_HOUR: 18,
  /** ... to this one, which still belongs to it. */
  MIDNIGHT_CALL_ENTER_UNTIL_HOUR: 2,
  MIDNIGHT_CALL_KEP_PER_SEC: 2,
  MIDNIGHT_CALL_SUBTITLE_ONOFF_DEFAULT: false,
  MIDNIGHT_CALL_ANDROID_MIN_RUNTIME_VERSION: '1.3.12',
  APP_SCHEME: 'vantrelapp://',
  PERSONA_SLOT_PURCHASE_COST: 2953,
  PERSONA_EDIT_COST: 1,
  PERSONA_DEFAULT_ORDER: 0,
  PERSONA_MAX_SLOTS: 4,
  PERSONA_NAME_MAX_LENGTH: 20,
  PERSONA_DESCRIPTION_MAX_LENGTH: 200,
  PERSONA_OCCUPATION_MAX_LENGTH: 20,
  PERSONA_AGE_MAX_LENGTH: 10,
  STORY_PUBLISH_MIN_COUNT: 20,
  STORY_PUBLISH_MAX_COUNT: 200,
} as const;

export const STORAGE_KEYS = {
  ACCESS_TOKEN: 'accessToken',
  APP_LANGUAGE: '@app_language',
  /** The user id last handed to the attribution service. */
  SINGULAR_USER_ID: 'singularUserId',
  /** What the user has written and the server does not have. */
  UNSAVED_WORLDS: 'unsavedWorlds',
} as const;
