import { colors } from '../colors';

/** `speed` is the time, in milliseconds, in which the highlight crosses a placeholder. */
export const defaultSkeletonSetting = {
  backgroundColor: colors.white[20],
  highlightColor: '#fcfcfc',
  speed: 1000,
};
