import { colors } from '@/design/colors';

const { white } = colors;

/** The first three stand out. */
export const rankColors = (rank: number) =>
  rank <= 3 ? { rank: white[100], name: white[100] } : { rank: white[60], name: white[40] };
