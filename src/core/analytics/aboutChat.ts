/** The only chat that an event is about, as the recommendations want it. */
export const aboutChat = (chat?: { id?: string; tags?: string[] }) => ({
  chats: [{ chat_id: chat?.id ?? '', tags: chat?.tags ?? [], position: 0 }],
});
