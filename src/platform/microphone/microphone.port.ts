export interface Clip {
  /** Base64. */
  audio: string;
  mime: string;
}

/** One recording, from the moment the microphone is open. */
export interface Take {
  /** How loud it is now, from 0 to 1. */
  amplitude(): number;
  /** Never fails. */
  stop(): Promise<void>;
  /** What was recorded until the stop, if anything. */
  read(): Promise<Clip | null>;
  /** Gives the microphone back and throws the recording away. Never fails. */
  release(): Promise<void>;
}

export interface Microphone {
  canRecord(): boolean;
  /** Asks for permission where needed. When it fails, it holds nothing. */
  record(): Promise<Take>;
}
