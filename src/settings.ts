/**
 * Every build setting, read and checked once at start. `.env.example` explains each.
 * The bundler puts the values in where it sees the full name, so each is written out.
 */
const raw = {
  API_URL: process.env.EXPO_PUBLIC_API_URL as unknown,
  MEDIA_URL: process.env.EXPO_PUBLIC_MEDIA_URL as unknown,
  INGEST_URL: process.env.EXPO_PUBLIC_INGEST_URL as unknown,
  GEO_URL: process.env.EXPO_PUBLIC_GEO_URL as unknown,
  SPLASH: process.env.EXPO_PUBLIC_SPLASH as unknown,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN as unknown,
  SINGULAR_API_KEY: process.env.EXPO_PUBLIC_SINGULAR_API_KEY as unknown,
  SINGULAR_SECRET_KEY: process.env.EXPO_PUBLIC_SINGULAR_SECRET_KEY as unknown,
  SINGULAR_FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_SINGULAR_FACEBOOK_APP_ID as unknown,
  SINGULAR_LINK_HOST: process.env.EXPO_PUBLIC_SINGULAR_LINK_HOST as unknown,
  SINGULAR_ACCOUNT_CODE: process.env.EXPO_PUBLIC_SINGULAR_ACCOUNT_CODE as unknown,
  SINGULAR_CHAT_LINK_CODE: process.env.EXPO_PUBLIC_SINGULAR_CHAT_LINK_CODE as unknown,
  SINGULAR_CREATOR_LINK_CODE: process.env.EXPO_PUBLIC_SINGULAR_CREATOR_LINK_CODE as unknown,
  SINGULAR_INVITE_LINK_CODE: process.env.EXPO_PUBLIC_SINGULAR_INVITE_LINK_CODE as unknown,
  SINGULAR_STORY_LINK_CODE: process.env.EXPO_PUBLIC_SINGULAR_STORY_LINK_CODE as unknown,
  MIXPANEL_TOKEN: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN as unknown,
  BRAZE_API_KEY: process.env.EXPO_PUBLIC_BRAZE_API_KEY as unknown,
  BRAZE_ENDPOINT: process.env.EXPO_PUBLIC_BRAZE_ENDPOINT as unknown,
  UPDATES_PROJECT_ID: process.env.EXPO_PUBLIC_UPDATES_PROJECT_ID as unknown,
  GOOGLE_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID as unknown,
  SITE_URL: process.env.EXPO_PUBLIC_SITE_URL as unknown,
  TERMS_JA_URL: process.env.EXPO_PUBLIC_TERMS_JA_URL as unknown,
  PRIVACY_JA_URL: process.env.EXPO_PUBLIC_PRIVACY_JA_URL as unknown,
  NOTICE_URL: process.env.EXPO_PUBLIC_NOTICE_URL as unknown,
  NOTICE_JA_URL: process.env.EXPO_PUBLIC_NOTICE_JA_URL as unknown,
  COMMUNITY_URL: process.env.EXPO_PUBLIC_COMMUNITY_URL as unknown,
  OUTAGE_EVENTS_PATH: process.env.EXPO_PUBLIC_OUTAGE_EVENTS_PATH as unknown,
  OUTAGE_WARNING_PATH: process.env.EXPO_PUBLIC_OUTAGE_WARNING_PATH as unknown,
  ONESIGNAL_APP_ID: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID as unknown,
  REWARDED_AD_UNIT_ID: process.env.EXPO_PUBLIC_REWARDED_AD_UNIT_ID as unknown,
  NOTICE_ACCOUNT_ID: process.env.EXPO_PUBLIC_NOTICE_ACCOUNT_ID as unknown,
  NOTICE_ACCOUNT_EMAIL: process.env.EXPO_PUBLIC_NOTICE_ACCOUNT_EMAIL as unknown,
  SUPPORT_EMAIL: process.env.EXPO_PUBLIC_SUPPORT_EMAIL as unknown,
  STRIPE_KEY: process.env.EXPO_PUBLIC_STRIPE_KEY as unknown,
  WELCOME_OFFER_ACCOUNT_IDS: process.env.EXPO_PUBLIC_WELCOME_OFFER_ACCOUNT_IDS as unknown,
  EVENT_CREATOR_HANDLE: process.env.EXPO_PUBLIC_EVENT_CREATOR_HANDLE as unknown,
  OWN_HOSTS: process.env.EXPO_PUBLIC_OWN_HOSTS as unknown,
  CHANNEL_PLUGIN_KEY: process.env.EXPO_PUBLIC_CHANNEL_PLUGIN_KEY as unknown,
  HIGH_SPENDER_IDS: process.env.EXPO_PUBLIC_HIGH_SPENDER_IDS as unknown,
  REFERRAL_ABUSER_IDS: process.env.EXPO_PUBLIC_REFERRAL_ABUSER_IDS as unknown,
  REFUND_ABUSER_IDS: process.env.EXPO_PUBLIC_REFUND_ABUSER_IDS as unknown,
  COMMENT_ABUSER_IDS: process.env.EXPO_PUBLIC_COMMENT_ABUSER_IDS as unknown,
  UPDATE_CHANNEL: process.env.EXPO_PUBLIC_UPDATE_CHANNEL as unknown,
  APP_ENV: process.env.EXPO_PUBLIC_APP_ENV as unknown,
  APP_VARIANT: process.env.EXPO_PUBLIC_APP_VARIANT as unknown,
  BUILD_PROFILE: process.env.EXPO_PUBLIC_BUILD_PROFILE as unknown,
  SENTRY_ORG: process.env.EXPO_PUBLIC_SENTRY_ORG as unknown,
  SENTRY_PROJECT: process.env.EXPO_PUBLIC_SENTRY_PROJECT as unknown,
  SENTRY_URL: process.env.EXPO_PUBLIC_SENTRY_URL as unknown,
  FORMS_URL: process.env.EXPO_PUBLIC_FORMS_URL as unknown,
  FEEDBACK_FORM: process.env.EXPO_PUBLIC_FEEDBACK_FORM as unknown,
  FEEDBACK_USER_IDS: process.env.EXPO_PUBLIC_FEEDBACK_USER_IDS as unknown,
  ARAB_LAUNCH_FORM: process.env.EXPO_PUBLIC_ARAB_LAUNCH_FORM as unknown,
  ARAB_LAUNCH_USER_IDS: process.env.EXPO_PUBLIC_ARAB_LAUNCH_USER_IDS as unknown,
  ARAB_LAUNCH_ARABIC_FORM: process.env.EXPO_PUBLIC_ARAB_LAUNCH_ARABIC_FORM as unknown,
  ARAB_LAUNCH_ARABIC_USER_IDS: process.env.EXPO_PUBLIC_ARAB_LAUNCH_ARABIC_USER_IDS as unknown,
};

type Name = keyof typeof raw;

function text(name: Name): string {
  const value: unknown = raw[name];
  return typeof value === 'string' ? value.trim() : '';
}

/** A list whose entries stand apart by commas or blanks. */
const words = (name: Name): string[] =>
  text(name)
    .split(/[\s,]+/)
    .filter(Boolean);

/** On a phone Expo makes up a location, which is the bundler's address. */
const origin =
  process.env.EXPO_OS === 'web'
    ? (globalThis as { location?: { origin?: string } }).location?.origin
    : undefined;

function fail(name: Name, problem: string): never {
  throw new Error(`Build setting EXPO_PUBLIC_${name} ${problem}`);
}

/** A base address; the web build falls back to a path on the server that it came from. */
function address(name: Name, path: string): string {
  const value = text(name);
  if (value === '') {
    if (origin !== undefined) return origin + path;
    if (process.env.NODE_ENV === 'test') return `http://127.0.0.1${path}`;
    return fail(name, 'is missing: it must hold an http(s) address');
  }
  if (!/^https?:\/\/[^\s/]+/.test(value)) fail(name, 'must be an http(s) address');
  return value.replace(/\/+$/, '');
}

function flag(name: Name, whenAbsent: boolean): boolean {
  const value = text(name);
  if (value === '') return whenAbsent;
  if (value !== 'on' && value !== 'off') fail(name, 'must be "on" or "off"');
  return value === 'on';
}

/** The product's web site; a build for phones may do without it. */
const siteUrl = origin === undefined && text('SITE_URL') === '' ? '' : address('SITE_URL', '/site');

/** The form service may be missing in a build for phones, too. */
const formsUrl =
  origin === undefined && text('FORMS_URL') === '' ? '' : address('FORMS_URL', '/forms');

/** A page of the web site, unless a setting of its own names another. */
function page(path: string, name?: Name): string {
  if (name && text(name) !== '') return address(name, '');
  return siteUrl && siteUrl + path;
}

/** A key of an outside service; absent, the service stays quiet. */
function key(name: Name, form: RegExp): string {
  const value = text(name);
  if (value !== '' && !form.test(value)) fail(name, `does not have the form ${form.source}`);
  return value;
}

export const settings = {
  /** Where people find the app; empty when the build does not know. */
  appAddress: origin ?? siteUrl,
  /** The API's base, without its closing "/api". */
  apiUrl: address('API_URL', ''),
  /** Pictures, videos, sound and subtitles are paths below this address. */
  mediaUrl: address('MEDIA_URL', '/media'),
  /** Takes the batches of recommendation events. */
  ingestUrl: address('INGEST_URL', '/ingest'),
  /** Answers with the device's rough location in its headers. */
  geoUrl: address('GEO_URL', '/geo'),
  /** Off for tests and measurements: the first screen comes without the animated splash. */
  showSplash: flag('SPLASH', true),
  sentryDsn: text('SENTRY_DSN'),
  singular: {
    apiKey: key('SINGULAR_API_KEY', /^\w+_[0-9a-f]{32}_[0-9a-f]{8}$/),
    secretKey: key('SINGULAR_SECRET_KEY', /^[0-9a-f]{32}$/),
    facebookAppId: key('SINGULAR_FACEBOOK_APP_ID', /^\d{16}$/),
    /** The host of short links, for example "go.example.com". */
    linkHost: key('SINGULAR_LINK_HOST', /^[a-z0-9-]+(\.[a-z0-9-]+)+$/),
    /** The first part of a short link's path ... */
    accountCode: key('SINGULAR_ACCOUNT_CODE', /^\w+$/),
    /** ... and the second, by what the link opens. */
    linkCodes: {
      'world-detail': key('SINGULAR_CHAT_LINK_CODE', /^\w+$/),
      creator: key('SINGULAR_CREATOR_LINK_CODE', /^\w+$/),
      story: key('SINGULAR_STORY_LINK_CODE', /^\w+$/),
    },
    /** The same for a link that invites to the app. */
    inviteLinkCode: key('SINGULAR_INVITE_LINK_CODE', /^\w+$/),
  },
  mixpanelToken: key('MIXPANEL_TOKEN', /^[0-9a-f]{32}$/),
  braze: {
    apiKey: key('BRAZE_API_KEY', /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/),
    endpoint: key('BRAZE_ENDPOINT', /^[a-z0-9-]+(\.[a-z0-9-]+)+$/),
  },
  /** Push messages. */
  oneSignalAppId: key('ONESIGNAL_APP_ID', /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/),
  /** Our place for ads that reward whoever watches them. */
  rewardedAdUnitId: key('REWARDED_AD_UNIT_ID', /^ca-app-pub-\d+\/\d+$/),
  /** Paths of our server that count its errors and pass a warning on; empty, neither is asked. */
  outage: {
    eventsPath: key('OUTAGE_EVENTS_PATH', /^\/[\w/-]+$/),
    warningPath: key('OUTAGE_WARNING_PATH', /^\/[\w/-]+$/),
  },
  /** The one account that our answer could not reach is asked to write again. */
  unreachableAccount: { id: text('NOTICE_ACCOUNT_ID'), email: text('NOTICE_ACCOUNT_EMAIL') },
  /** Goes with every analytics event. */
  updatesProjectId: text('UPDATES_PROJECT_ID') || 'unknown',
  /** Google Sign-In's id of our web client; the server takes tokens made out to it. */
  googleClientId: text('GOOGLE_CLIENT_ID'),
  /** Addresses of web pages; an empty one means that there is no such page. */
  pages: {
    termsOfService: { en: page('/terms-of-service/'), ja: page('/ja/terms/', 'TERMS_JA_URL') },
    privacyPolicy: { en: page('/privacy-policy/'), ja: page('/ja/privacy/', 'PRIVACY_JA_URL') },
    notice: { en: page('/notice/', 'NOTICE_URL'), ja: page('/ja/notice/', 'NOTICE_JA_URL') },
    community: page('/community/', 'COMMUNITY_URL'),
    /** Where packs are paid for by card. */
    checkout: page('/purchase'),
    faq: (language: string) => page(`/${language}/faq`),
  },
  /** The card provider's publishable key, for the checkout page. */
  stripeKey: key('STRIPE_KEY', /^pk_live_[A-Za-z0-9]{99}$/),
  /** Accounts that have the welcome offer at any time, for trying it out. */
  welcomeOfferAccountIds: words('WELCOME_OFFER_ACCOUNT_IDS'),
  /** The creator whose characters carry the mark of an event. */
  eventCreatorHandle: text('EVENT_CREATOR_HANDLE'),
  /** Web hosts of ours: only a banner that leads there is told who the user is. */
  ownHosts: words('OWN_HOSTS').map((host) => host.toLowerCase()),
  /** The service through which users talk with our support. */
  channelPluginKey: key('CHANNEL_PLUGIN_KEY', /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i),
  /** Ids of the users whom the operators treat in a way of their own. */
  operatorLists: {
    whaleUserIdList: words('HIGH_SPENDER_IDS'),
    referralCodeBlockedUsers: words('REFERRAL_ABUSER_IDS'),
    refundAbuseUsers: words('REFUND_ABUSER_IDS'),
    commentBlockedUsers: words('COMMENT_ABUSER_IDS'),
  },
  /** For the browser, where no service of updates tells it. */
  updateChannel: text('UPDATE_CHANNEL'),
  /** What the build was made for; only the lab shows it. */
  build: {
    APP_ENV: text('APP_ENV'),
    APP_VARIANT: text('APP_VARIANT'),
    BUILD_PROFILE: text('BUILD_PROFILE'),
    SENTRY_ORG: text('SENTRY_ORG'),
    SENTRY_PROJECT: text('SENTRY_PROJECT'),
    SENTRY_URL: text('SENTRY_URL'),
  },
  /** The outside service that holds our surveys, with the code of each form and who is invited. */
  surveys: {
    baseUrl: formsUrl,
    feedback: { form: text('FEEDBACK_FORM'), userIds: words('FEEDBACK_USER_IDS') },
    arabLaunch: { form: text('ARAB_LAUNCH_FORM'), userIds: words('ARAB_LAUNCH_USER_IDS') },
    arabLaunchInArabic: {
      form: text('ARAB_LAUNCH_ARABIC_FORM'),
      userIds: words('ARAB_LAUNCH_ARABIC_USER_IDS'),
    },
  },
  /** Stands in the texts that ask people to write to us. */
  supportEmail: text('SUPPORT_EMAIL') || 'support@vantrel.example',
};
