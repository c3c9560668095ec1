/** A picture that fills its box; what doesn't fit is cut off. */
export interface FillingPictureProps {
  url: string;
  /** Where the picture's part lies that is never cut off. */
  top: `${number}%`;
  /** It is there, or never will be. */
  onSettled: () => void;
}
