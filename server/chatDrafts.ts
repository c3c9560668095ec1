/*
 * Writes a character draft from a signed-in user's description and sends it back without storing
 * it here.
 */
import { Hono } from 'hono';

import { type ApiEnv, badRequest, bodyOf, requireUser, sendItem, textField } from './answers';
import { writeDraft } from './drafts/writeDraft';
import type { LocalServer } from './server';

const MAX_LENGTH = 1500;

/** Characters that are written from a description. */
export function chatDraftRoutes({ random }: LocalServer) {
  return new Hono<ApiEnv>().post('/user/chat-drafts', async (c) => {
    requireUser(c);
    const description = textField(await bodyOf(c), 'content', MAX_LENGTH);
    // Trimming serves this test alone; the draft is written from the text as it was sent.
    if (description.trim() === '') badRequest('Describe the character.');
    return sendItem(c, writeDraft(description, random));
  });
}
