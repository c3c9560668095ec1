export interface PickedImage {
  /** Empty when the device does not tell. */
  name: string;
  uri: string;
  type: string;
}

export interface PickOptions {
  /** What a cropped picture measures. */
  width: number;
  height: number;
  isCropped: boolean;
  isMultiple: boolean;
  maxCount?: number;
}

export interface ImagePicker {
  /** Photos only; nothing when the person changed their mind. */
  pick(options: PickOptions): Promise<PickedImage[] | undefined>;
}
