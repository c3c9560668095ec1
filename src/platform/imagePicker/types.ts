export interface PickedImage {
  /** Empty when the device does not tell. */
  name: string;
  uri: string;
  type: string;
}

export interface PickOptions {
  /** What a cropped picture measures, and a compressed one at most. */
  width: number;
  height: number;
  isCropped: boolean;
  isMultiple: boolean;
  maxCount?: number;
  /** From 0 to 1: scales pictures down and makes JPEGs of them. */
  quality?: number;
}

export interface ImagePicker {
  /** Photos only; nothing when the person changed their mind. */
  pick(options: PickOptions): Promise<PickedImage[] | undefined>;
}
