import { Typography, type TypographyProps } from '@/design/Typography';

interface AgeAndJobProps extends Omit<TypographyProps, 'children'> {
  age?: number | null;
  job?: string;
}

const EMPTY_LINE = '\u00a0';

/** "25, Student". Without either the line stays, so that cards in a row are alike. */
export function AgeAndJob({ age, job, ...rest }: AgeAndJobProps) {
  const about = [age, job].filter(Boolean).join(', ');
  return <Typography {...rest}>{about || EMPTY_LINE}</Typography>;
}
