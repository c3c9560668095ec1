/**
 * Build settings of an app that talks to the local server, in place of those in `.env`. Without an
 * address the web app uses the server that it came from.
 */
export function localSettings(server = '') {
  const below = (path: string) => server && server + path;
  return {
    EXPO_PUBLIC_API_URL: server,
    EXPO_PUBLIC_MEDIA_URL: below('/media'),
    EXPO_PUBLIC_INGEST_URL: below('/ingest'),
    EXPO_PUBLIC_GEO_URL: below('/geo'),
    EXPO_PUBLIC_SITE_URL: below('/site'),
    EXPO_PUBLIC_OUTAGE_EVENTS_PATH: '/app/chat-errors',
    EXPO_PUBLIC_OUTAGE_WARNING_PATH: '/app/warnings',
    EXPO_PUBLIC_SINGULAR_LINK_HOST: 'link.vantrel.example',
  };
}
