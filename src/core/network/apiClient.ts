import { type AxiosResponse, create, isAxiosError } from 'axios';

import { currentSession } from '@/core/auth/session';
import { settings } from '@/settings';

import { errorCodes, failureOf } from './failure';
import { isRenewing, renewTokens } from './renewTokens';
import { requestHeaders } from './requestHeaders';
import { readConfig } from './silence';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Set on the request that started a renewal: a second refusal is final. */
    _retry?: boolean;
    /** The session that the request was made in. */
    session?: number;
  }
}

/** Every request of the app to its server. */
export const apiClient = create({
  baseURL: `${settings.apiUrl}/api`,
  allowAbsoluteUrls: false, // a token must not leave for another server
});

apiClient.get = (url, config) =>
  apiClient.request({ ...readConfig(), ...config, method: 'get', url });

/** For requests that nobody waits for: a phone opens few connections, and people need them. */
export const inBackground = { timeout: 10_000 };

apiClient.interceptors.request.use(async (request) => {
  request.session ??= currentSession();
  const headers = await requestHeaders();
  request.headers.delete('Authorization');
  request.headers.set(headers);
  return request;
});

/** The request to send again with new tokens, if the server refused it for its old ones. */
function refusedRequest(error: unknown) {
  if (!isAxiosError(error)) return undefined;
  const { config } = error;
  const { status, code } = failureOf(error);
  if (!config || (status !== 401 && status !== 403)) return undefined;
  const isFinal =
    config._retry ||
    config.session !== currentSession() ||
    code === errorCodes.ACCOUNT_DELETED ||
    code === errorCodes.FORBIDDEN ||
    config.url?.startsWith('/auth/signin/');
  return isFinal ? undefined : config;
}

/** An answer for someone who has signed out meanwhile must reach nobody's screen or cache. */
function refuseLateAnswer(answer: AxiosResponse): AxiosResponse {
  if (answer.config.session !== currentSession()) throw new Error('Signed out');
  return answer;
}

apiClient.interceptors.response.use(refuseLateAnswer, async (error: unknown) => {
  const request = refusedRequest(error);
  if (!request) throw error;
  if (!isRenewing()) request._retry = true;
  await renewTokens();
  return apiClient.request(request);
});
