import { isFinal } from './failure';

/** What a query knows of its first answer. */
export interface FirstAnswer {
  isLoading: boolean;
  isLoadingError: boolean;
  error: unknown;
}

/** Whether the first answer may still come: also between two tries of a read that is asked again. */
export const isAwaited = ({ isLoading, isLoadingError, error }: FirstAnswer): boolean =>
  isLoading || (isLoadingError && !isFinal(error));
