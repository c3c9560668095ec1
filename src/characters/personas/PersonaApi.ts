/*
 * Reads, changes, adds and deletes the user's personas over HTTP. Each method takes the payload
 * out of its envelope, so callers get personas and not responses. Nothing is caught here: a failed
 * request rejects, and the caller has to deal with it.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer, ItemsAnswer } from '@/core/records';

import type { Persona, PersonaUpdate } from './personaRecords';

export const PersonaApi = {
  async getPersonas(): Promise<Persona[]> {
    const { data } = await apiClient.get<ItemsAnswer<Persona>>('/user/personas');
    return data.items;
  },

  async updatePersonas(id: string, dto: PersonaUpdate): Promise<Persona> {
    const { data } = await apiClient.put<ItemAnswer<Persona>>(path`/user/personas/${id}`, dto);
    return data.item;
  },

  /** Answers with the new, empty persona. */
  async purchaseSlot(): Promise<Persona> {
    const { data } = await apiClient.post<ItemAnswer<Persona>>('/user/personas', {});
    return data.item;
  },

  // Answers with a persona too, not with an empty result.
  async deletePersona(id: string): Promise<Persona> {
    const { data } = await apiClient.delete<ItemAnswer<Persona>>(path`/user/personas/${id}`);
    return data.item;
  },
};
