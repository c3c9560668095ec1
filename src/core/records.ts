export type Gender = 'male' | 'female' | 'non_binary' | 'none';

/** An answer that holds one record. */
export interface ItemAnswer<T> {
  item: T;
}

/** An answer that holds a whole list. */
export interface ItemsAnswer<T> {
  items: T[];
}

/** A page of a first-generation list; no cursor marks the last one. */
export interface CursorPage<T> {
  items: T[];
  cursor?: ({ url?: string } & Record<string, unknown>) | null;
}

/** A page of a second-generation list. */
export interface CursorPageV2<T> {
  items: T[];
  cursor?: { next?: string | number | null; has_next: boolean } | null;
}

export type MediaSource =
  'character_media' | 'chat_media' | 'media_generation' | 'chat_comment_media';

/** A picture or video on the media CDN; `url` is a path below its base. */
export interface MediaProfile {
  id: string;
  url: string;
  source?: MediaSource;
  type?: 'image' | 'video';
}
