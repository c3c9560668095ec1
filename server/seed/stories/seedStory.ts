export interface SeedStory {
  /** The handle of whoever published it. */
  by: string;
  chatId: string;
  title: string;
  likes: number;
  /** What its last page costs, in keps; a story without a price can be read to its end. */
  price?: number;
  /** See `readTalk`; "!" before its words marks the highlight. The chat's own opening comes before. */
  text: string;
}
