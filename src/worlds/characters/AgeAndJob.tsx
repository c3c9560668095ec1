import { Typography, type TypographyProps } from '@/design/Typography';

interface AgeAndJobProps extends Omit<TypographyProps, 'children'> {
  age?: number | null;
  job?: string;
}

/** "25, Student". */
export function AgeAndJob({ age, job, ...rest }: AgeAndJobProps) {
  return <Typography {...rest}>{[age, job].filter(Boolean).join(', ')}</Typography>;
}
