import { Platform, type TextStyle } from 'react-native';

/** A phone's field grows with its text; a browser has to be told. */
export const growing = Platform.select({ web: { fieldSizing: 'content' } as TextStyle });
