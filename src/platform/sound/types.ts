export interface SoundListeners {
  /** It can be heard now. Called once. */
  onPlaying: () => void;
  /** Called once, after the end or when it can't go on. */
  onDone: (error?: Error) => void;
}

export interface Sound {
  /** Plays a file from an address; the answer ends it, and nobody is told any more. */
  play(url: string, listeners: SoundListeners): () => void;
}
